import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Whether a screen stands in the stack of a tab. The others cover the tabs: the cart, the chats and the notifications
 * can't be opened from them without closing what the member does there.
 */
export const useIsInTabs = () => useContext(NavigationContext)?.getParent() !== undefined;
