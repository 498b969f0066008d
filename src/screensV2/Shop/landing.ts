import { getState } from '@/core/store';

const allows = (value: string) => getState().navbar.find(entry => entry.value === value)?.is_access === true;

/** Where a member goes on after an order, and which entry of the menu that is: their orders, where they have them. */
export function placeAfterOrder() {
  if (allows('order_history'))
    return { screen: 'shopOrderHistoyList', sideBar: 'Kestrix.OrderHistoryList' } as const;
  if (allows('mission_control'))
    return { screen: 'navigator_MissonControl', sideBar: 'Kestrix.Dashboard' } as const;
  return { screen: 'navigator_welcome', sideBar: 'Kestrix.WelcomeScreen' } as const;
}
