import type { KeptFiles } from './types';

const store = () => caches.open('files-to-send');
const address = (key: string) => `/files-to-send/${encodeURIComponent(key)}`;

/** What was picked or recorded lives only as long as its page. */
export const keptFiles: KeptFiles = {
  async keep(key, { uri, file }) {
    try {
      const content = file ?? (await (await fetch(uri)).blob());
      await (await store()).put(address(key), new Response(content));
    } catch {
      console.log('a file could not be kept');
    }
  },
  async restore(key, file) {
    const kept = await store()
      .then(files => files.match(address(key)))
      .catch(() => undefined);
    const content = await kept?.blob();
    return { ...file, file: content, uri: content ? URL.createObjectURL(content) : file.uri };
  },
  async forget(key) {
    try {
      await (await store()).delete(address(key));
    } catch {}
  },
};
