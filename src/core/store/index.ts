export * from './actions';
export type { AppState, TabAccess } from './state';
export { dispatch, getState, restoreTimeZones, useApp } from './store';
