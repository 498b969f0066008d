type PageMessage =
  /** `played` is the share of the video, from 0 to 1. */
  | { type: 'onProgress'; played: number; playedSeconds: number }
  | { type: 'onPause'; seconds: number; duration: number };

const isNumber = (value: unknown) => typeof value === 'number' && Number.isFinite(value);

/** What the hosted player page tells; nothing for whatever else a page may post. */
export function pageMessage(text: string): PageMessage | undefined {
  try {
    const said = JSON.parse(text) as Record<string, unknown> | null;
    const isProgress =
      said?.['type'] === 'onProgress' && isNumber(said['played']) && isNumber(said['playedSeconds']);
    const isPause = said?.['type'] === 'onPause' && isNumber(said['seconds']) && isNumber(said['duration']);
    return isProgress || isPause ? (said as PageMessage) : undefined;
  } catch {
    return undefined;
  }
}
