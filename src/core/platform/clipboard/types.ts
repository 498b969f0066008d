/**
 * A text, or one that is still on its way. Safari copies only what a press hands over: who waits for the text first
 * comes too late.
 */
export type Copied = string | Promise<string>;
