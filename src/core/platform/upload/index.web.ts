import type { AppendFile, SendForm } from './types';

export type { LocalFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, name, type, file }) => {
  const content = file ?? (await (await fetch(uri)).blob());
  form.append(field, content.type === type ? content : new Blob([content], { type }), name);
};

export const sendForm: SendForm = (address, request) => fetch(address, request);
