import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Closes the screen once its work is done; does nothing when the member has gone on meanwhile. */
export function useLeave() {
  const navigation = useContext(NavigationContext);
  return () => {
    if (navigation?.isFocused()) navigation.goBack();
  };
}
