import { File, Paths } from 'expo-file-system';

import { call, endpoint } from '.';

const upload = endpoint<{ file: object[]; caption: string }>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/upload',
  isUpload: true,
  isForGuests: true,
});

test('a phone sends files from its disk, and leaves the type of the form to the request', async () => {
  const sent: { headers: string[]; parts: unknown[] } = { headers: [], parts: [] };
  class Request {
    status = 200;
    upload = {};
    responseText = '{"code": 200, "message": "", "key": "a/1.jpg"}';
    onload?: () => void;
    open() {}
    setRequestHeader(name: string) {
      sent.headers.push(name);
    }
    send(form: { getParts: () => unknown[] }) {
      sent.parts = form.getParts();
      this.onload?.();
    }
  }
  const { default: FormData } = jest.requireActual<{ default: unknown }>(
    'react-native/Libraries/Network/FormData',
  );
  Object.assign(globalThis, { XMLHttpRequest: Request, FormData });
  const { uri } = new File(Paths.cache, 'a.jpg');
  new File(uri).writeSync('pixels');
  const picture = { uri, name: 'a.jpg', type: 'image/jpeg' };
  const reply = await call(upload, { file: [picture, { ...picture, name: 'b.jpg' }], caption: 'Two' });
  expect(reply).toMatchObject({ code: 200, key: 'a/1.jpg' });
  expect(sent.headers).not.toContain('Content-Type');
  expect(sent.parts).toMatchObject([
    { fieldName: 'file', uri, type: 'image/jpeg' },
    { fieldName: 'file', name: 'b.jpg' },
    { fieldName: 'caption', string: 'Two' },
  ]);

  // A comment's former picture, which the file store is to delete
  const stored = { ...picture, uri: 'https://files.example/a.jpg' };
  expect(await call(upload, { file: [stored], caption: 'Former' })).toMatchObject({ code: 200 });

  new File(uri).delete();
  expect(await call(upload, { file: [picture], caption: 'Gone' })).toMatchObject({ code: 400 });
});
