export type StoreVersion = {
  isNewer: boolean;
  /** The version that runs here. */
  version: string;
  storeUrl: string;
};

/** Asks the app store for a newer version; nothing when it does not answer in time. Never throws. */
export type CheckStoreVersion = () => Promise<StoreVersion | undefined>;
