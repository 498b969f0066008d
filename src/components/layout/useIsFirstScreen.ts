import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Whether there is nothing beneath a screen in its stack: the way back would lead nowhere. */
export function useIsFirstScreen() {
  const route = useContext(NavigationRouteContext);
  return useContext(NavigationContext)?.getState().routes[0]?.key === route?.key;
}
