/** The number on the app's icon. Nothing here throws; where there is no such number, nothing happens. */
export type Badge = {
  set: (count: number) => Promise<void>;
  /** Adds `by`, never below 0. */
  change: (by: number) => Promise<void>;
};
