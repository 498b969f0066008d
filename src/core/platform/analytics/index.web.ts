import type { LogEvent } from './types';

/** Browser runs are not measured; tests read the names here. */
export const logEvent: LogEvent = async name => {
  const page = window as { orivelEvents?: string[] };
  page.orivelEvents = [...(page.orivelEvents ?? []), name];
};
