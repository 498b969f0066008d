import type { AppendFile, SendForm } from './types';

export type { LocalFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, name, type }) =>
  form.append(field, { uri, name, type } as unknown as Blob);

/** The phones' `fetch` takes no files from the disk, and would read a film into memory as a whole. */
export const sendForm: SendForm = (address, { method, headers, body, signal }) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.onload = () =>
      resolve({
        ok: request.status >= 200 && request.status < 300,
        status: request.status,
        text: async () => request.responseText,
      });
    request.onerror = () => reject(new TypeError('Network request failed'));
    request.onabort = () => reject(new Error('Aborted'));
    signal.addEventListener('abort', () => request.abort());
    request.send(body);
  });
