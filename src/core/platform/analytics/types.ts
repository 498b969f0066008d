/** Logs one event. May throw. */
export type LogEvent = (name: string, parameters: Record<string, string | number>) => Promise<void>;
