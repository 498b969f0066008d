import { useSyncExternalStore } from 'react';

import { storage } from '../platform/storage';
import { StorageKey } from '../session/storageKeys';
import { type Action, setTimeZone } from './actions';
import { reducers } from './reducers';
import { type AppState, initialState } from './state';

type Dispatch = typeof dispatch;
type AsyncAction<Result> = (dispatch: Dispatch, getState: () => AppState) => Result;

let state = initialState;
const listeners = new Set<() => void>();

export const getState = () => state;

/** Changes the state at once, or runs an action that takes its time and dispatches as it goes. */
export function dispatch(action: Action): void;
export function dispatch<Result>(action: AsyncAction<Result>): Result;
export function dispatch(action: Action | AsyncAction<unknown>) {
  if (typeof action === 'function') return action(dispatch, getState);
  const next = reducers(state, action);
  if (next === state) return;
  state = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Reads the smallest piece that a screen needs; it is drawn again when that piece changes. */
export function useApp<Piece>(choose: (state: AppState) => Piece): Piece {
  const read = () => choose(state);
  return useSyncExternalStore(subscribe, read, read);
}

/** The zones of the last session, so that times are right before the server has answered. */
export async function restoreTimeZones() {
  const keys = [StorageKey.ClientTimeZone, StorageKey.AdminTimeZone];
  const stored = await storage.multiGet(keys).catch(() => []);
  const [member, admin] = stored.map(([, zone]) => zone);
  // A session start that was faster knows better
  if (member && admin && !state.adminTimeZone) dispatch(setTimeZone(member, admin));
}
