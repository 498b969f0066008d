import { appendFile, type LocalFile } from '../platform/upload';

type Value = string | number | boolean | null | undefined | LocalFile;

const isFile = (value: unknown): value is LocalFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

/** The form that an upload is sent as: one part for each text and file; a list gives several of one name. */
export async function formOf(fields: object) {
  const form = new FormData();
  for (const [name, given] of Object.entries(fields)) {
    for (const value of [given].flat() as Value[]) {
      if (isFile(value)) await appendFile(form, name, value);
      else if (value !== undefined && value !== null) form.append(name, String(value));
    }
  }
  return form;
}
