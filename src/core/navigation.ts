import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

import { type RouteKey, routes, type ScreenName } from './routes';
import type { ParamsOf } from './screenParams';

/** The app's one navigator; set by the root. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** One screen of a navigation state, with those that lie inside it, bottom first. */
export type Entry = { screen: RouteKey; params?: object; stack?: Entry[] };

type WithParams<Key extends RouteKey> =
  undefined extends ParamsOf<Key> ? [params?: ParamsOf<Key>] : [params: ParamsOf<Key>];

/** Describes one screen of a state that `resetAll` builds. */
export const entry = <Key extends RouteKey>(screen: Key, ...[params]: WithParams<Key>): Entry => ({
  screen,
  params: params as object | undefined,
});

/** A tab with the screens of its stack, bottom first. */
export const tab = (screen: RouteKey, stack: Entry[]): Entry => ({ screen, stack });

interface NavigationState {
  index: number;
  routes: { name: string; params?: object; state?: NavigationState }[];
}

const stateOf = (entries: Entry[]): NavigationState => ({
  index: entries.length - 1,
  routes: entries.map(({ screen, params, stack }) => ({
    name: routes[screen],
    params,
    state: stack && stateOf(stack),
  })),
});

/** Replaces everything that is open. The last entry is shown; going back leads through the others. */
export function resetAll(entries: Entry[]) {
  if (navigationRef.isReady()) navigationRef.resetRoot(stateOf(entries));
}

/** Leaves one screen open and nothing else. */
export const resetTo = <Key extends RouteKey>(screen: Key, ...params: WithParams<Key>) =>
  resetAll([entry(screen, ...params)]);

/** Opens a screen, or goes back to it where it is open already. */
export function openScreen<Key extends RouteKey>(screen: Key, ...[params]: WithParams<Key>) {
  if (navigationRef.isReady())
    navigationRef.dispatch(CommonActions.navigate(routes[screen], params as object, { pop: true }));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

const keys = new Map(Object.entries(routes).map(([key, name]) => [name, key as RouteKey]));

/** The key of a screen's name. */
export const keyOf = (name: string) => keys.get(name as ScreenName);

/** The screen that is shown now. */
export const currentScreen = () => keyOf(navigationRef.getCurrentRoute()?.name ?? '');
