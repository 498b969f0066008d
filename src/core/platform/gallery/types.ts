/** Saves a remote picture. True: saved. False: failed. Nothing: the member refused. */
export type DownloadImage = (address: string) => Promise<boolean | undefined>;
