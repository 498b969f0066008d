import type { RouteKey, ScreenName } from './routes';

export type WebPageParams = {
  pageLink: string;
  /** Leaving the page opens this screen alone, with these parameters; without it, the screen before. */
  screenName?: ScreenName;
  customParams?: object;
};

/**
 * What each screen takes when it is opened: ids and plain data, never functions, passwords or tokens.
 * A screen that is not listed takes nothing.
 */
export interface ScreenParams {
  webScreen: WebPageParams;
  // Missions
  missionListScreen: { levelId?: string };
  missionDetailScreen: { missionId: string };
  missionDasboardScreen: { missionId: string; tab?: number };
  // After sign-up
  howItWorks: { mission?: { _id: string; level_id?: string } };
  apptour: { mission?: { _id: string; level_id?: string } };
}

export type ParamsOf<Key extends RouteKey> = Key extends keyof ScreenParams ? ScreenParams[Key] : undefined;

/** What the navigator hands to a screen. */
export type ScreenProps<Key extends RouteKey> = { route: { key: string; params: ParamsOf<Key> } };
