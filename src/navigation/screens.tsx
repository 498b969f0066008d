import { type ComponentType, lazy, Suspense } from 'react';

import { ScreenFault } from '@/components/states/ScreenFault';
import type { RouteKey } from '@/core/routes';

import { PlaceholderScreen } from './PlaceholderScreen';

type AnyScreen = ComponentType<{ route: { key: string; params: never } }>;

/** The Welcome tab's home shares its route with the onboarding's carousel. */
export type ScreenKey = RouteKey | 'welcomeTab';

/** The screens that are built, each loaded when it is first opened. */
const built: Partial<Record<ScreenKey, () => Promise<AnyScreen>>> = {
  splash: () => import('@/screensV2/Start/screens/SplashScreen').then(file => file.SplashScreen),
  MenuScreen: () => import('@/screensV2/Shell/screens/MenuList').then(file => file.MenuList),
  notificationListOld: () =>
    import('@/screensV2/Notifications/screens/NotificationList').then(file => file.NotificationList),
  expireSubscription: () =>
    import('@/screensV2/Notifications/screens/ExpireSubscription').then(file => file.ExpireSubscription),
};

const made = new Map<ScreenKey, ComponentType<object>>();

/** The component of a route: loads its screen, and keeps a fault in it from the rest of the app. */
export function screenOf(key: ScreenKey): ComponentType<object> {
  const known = made.get(key);
  if (known) return known;
  const load = built[key];
  const Content = (
    load ? lazy(async () => ({ default: await load() })) : PlaceholderScreen
  ) as ComponentType<object>;
  const Screen = (props: object) => (
    <ScreenFault screen={key}>
      <Suspense fallback={null}>
        <Content {...props} />
      </Suspense>
    </ScreenFault>
  );
  made.set(key, Screen);
  return Screen;
}
