/** A store for the few texts that must not lie in plain storage. Every operation may throw. */
export type SecureStore = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
