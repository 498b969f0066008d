import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native';
import { useContext } from 'react';

import type { RouteKey } from './routes';
import { routes } from './routes';

/** Puts another screen into the place of this one, also while the member looks at another tab. */
export function useReplace() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return (screen: RouteKey) =>
    navigation?.dispatch({
      ...StackActions.replace(routes[screen]),
      source: route?.key,
      target: navigation.getState().key,
    });
}
