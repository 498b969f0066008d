/** Lets a button rest: what moves into its place must not be hit by the second press of a quick pair. */
export const pause = () => new Promise(resolve => setTimeout(resolve, 500));
