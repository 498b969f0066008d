/** A file that the member has chosen, taken or recorded. */
export type LocalFile = {
  uri: string;
  name: string;
  /** Its MIME type. */
  type: string;
  /** The browser's own object of it. */
  file?: Blob;
};

/** Sends a form; `fetch` in all but the long-lasting requests of phones. */
export type SendForm = (
  address: string,
  request: { method: string; headers: Record<string, string>; body: FormData; signal: AbortSignal },
) => Promise<{ ok: boolean; status: number; text: () => Promise<string> }>;

export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>;
