import type { AppState } from './state';

export const actionTypes = {
  make_socket_instance: 'make_socket_instance',
  set_time_zone: 'set_time_zone',
  set_user_time_zone: 'set_user_time_zone',
  set_admin_time_zone: 'set_admin_adtime_zone',
  set_is_chat_allow: 'set_is_chat_allow',
  set_current_screen_name: 'set_current_screen_name',
  set_settings_and_profile: 'set_settings_and_profile',
  set_chat_screen_Id: 'set_chat_screen_Id',
  set_unread_notification_count: 'set_unread_notification_count',
  set_side_bar: 'set_side_bar',
  set_unread_msg_count: 'set_unread_msg_count',
  set_all_at_start: 'set_all_at_start',
  set_all_Wo_auth: 'set_all_Wo_auth',
  set_unread_counts: 'set_unread_counts',
  set_cart_data: 'set_cart_data',
  set_navbar: 'set_navbar',
  set_member: 'set_member',
  set_affiliate: 'set_affiliate',
  set_deepLink_mission: 'set_deeplink_mission',
  set_deepLink_page: 'set_deeplink_page',
  set_onboard_answers: 'set_onboard_answers',
  set_upgrade_modal_shown: 'set_upgrade_modal_shown',
  set_book_call_modal_shown: 'set_book_call_modal_shown',
  set_address_verify_modal_shown: 'set_address_verify_modal_shown',
  set_affiliate_for_mission: 'set_affiliate_for_mission',
  set_membership_settings: 'set_membership_settings',
} as const;

/** A change of the state: its name, and the values that the reducer puts in place. */
export type Action = { type: string; data: Record<string, unknown> };
type Field<Name extends keyof AppState> = AppState[Name];

export const makeSocketInstance = (instance: Field<'socket'>) => ({
  type: actionTypes.make_socket_instance,
  data: { instance },
});
export const setTimeZone = (userTime: Field<'userTimeZone'>, adminTime: Field<'adminTimeZone'>) => ({
  type: actionTypes.set_time_zone,
  data: { userTime, adminTime },
});
export const setUserTimeZone = (userTime: Field<'userTimeZone'>) => ({
  type: actionTypes.set_user_time_zone,
  data: { userTime },
});
export const setAdminTimeZone = (adminTime: Field<'adminTimeZone'>) => ({
  type: actionTypes.set_admin_time_zone,
  data: { adminTime },
});
export const setIsChatAllow = (isChatAllow: Field<'isChatAllow'>) => ({
  type: actionTypes.set_is_chat_allow,
  data: { isChatAllow },
});
export const setCurrenScreenName = (screenName: Field<'screenName'>) => ({
  type: actionTypes.set_current_screen_name,
  data: { screenName },
});
export const setSettingsAndProfile = (settings: Field<'settings'>, profile: Field<'profile'>) => ({
  type: actionTypes.set_settings_and_profile,
  data: { settings, profile },
});
export const setChatScreenId = (Id: Field<'chatScreenId'>) => ({
  type: actionTypes.set_chat_screen_Id,
  data: { Id },
});
export const setUnreadNotificationCount = (count: Field<'unReadNotificationCount'>) => ({
  type: actionTypes.set_unread_notification_count,
  data: { count },
});
export const setSideBarScreen = (screen: Field<'sideBarScreen'>) => ({
  type: actionTypes.set_side_bar,
  data: { screen },
});
export const setUnreadMsgCount = (count: Field<'unReadMsgCount'>) => ({
  type: actionTypes.set_unread_msg_count,
  data: { count },
});
export const setCounts = (
  notificationCount: Field<'unReadNotificationCount'>,
  msgCount: Field<'unReadMsgCount'>,
) => ({ type: actionTypes.set_unread_counts, data: { notificationCount, msgCount } });
export const setCart = (cartItems: Field<'cartItems'>) => ({
  type: actionTypes.set_cart_data,
  data: { cartItems },
});
export const setNavbar = (navbar: Field<'navbar'>) => ({ type: actionTypes.set_navbar, data: { navbar } });
export const setMember = (member: Field<'member'>) => ({ type: actionTypes.set_member, data: { member } });
export const setAffilateUrl = (url: Field<'affiliate'>) => ({
  type: actionTypes.set_affiliate,
  data: { url },
});
export const setDeepLinkMission = (mission: Field<'deepLinkMission'>) => ({
  type: actionTypes.set_deepLink_mission,
  data: { mission },
});
export const setDeepLinkPage = (page: Field<'deeplinkPage'>) => ({
  type: actionTypes.set_deepLink_page,
  data: { page },
});
export const setOnBoardAnswers = (answers: Field<'onboardAnswers'>) => ({
  type: actionTypes.set_onboard_answers,
  data: { answers },
});
export const setUpgradeModalShown = (shown: Field<'canUpdgradeModalShow'>) => ({
  type: actionTypes.set_upgrade_modal_shown,
  data: { shown },
});
export const setBookCallModalShown = (shown: Field<'canBookCallModalShow'>) => ({
  type: actionTypes.set_book_call_modal_shown,
  data: { shown },
});
export const setVerifyModalShown = (shown: Field<'isAddressVerfiyCanShow'>) => ({
  type: actionTypes.set_address_verify_modal_shown,
  data: { shown },
});
export const setAffliateForMission = (affiliate: Field<'missionAffiliate'>) => ({
  type: actionTypes.set_affiliate_for_mission,
  data: { affiliate },
});
export const setMembershipSettings = (membership: Field<'upgradeMembershipSetting'>) => ({
  type: actionTypes.set_membership_settings,
  data: { membership },
});

/** What a session start brings: the name it has there, and the field it fills. */
export const sessionFields = {
  memberTimeZone: 'userTimeZone',
  adminTimeZone: 'adminTimeZone',
  socket: 'socket',
  sideBarScreen: 'sideBarScreen',
  setUnreadNotificationCount: 'unReadNotificationCount',
  msgCount: 'unReadMsgCount',
  cartItems: 'cartItems',
  shopSettings: 'shopSettings',
  isShopAllowed: 'isShopAllowed',
  test_stripeKey: 'stripeKey_test',
  live_stripeKey: 'stripeKey_live',
  member: 'member',
  navbar: 'navbar',
  settings: 'settings',
  mobileSettings: 'mobileSettings',
  bottomTabsAccess: 'bottomTabsAccess',
  isWheelOfLife: 'isWheelOfLife',
  isDashboard: 'isDashboard',
  onboardQuestions: 'onboardQuestions',
  isGrothToolsMeditationAccess: 'isGrothToolsMeditationAccess',
  isAffiliateLinksAccess: 'isAffiliateLinksAccess',
  isOrivelSessionAccess: 'isOrivelSessionAccess',
  upgradeMembershipSetting: 'upgradeMembershipSetting',
  bookcallSetting: 'bookcallSetting',
  isAddressVerfiyCanShow: 'isAddressVerfiyCanShow',
  canUpdgradeModalShow: 'canUpdgradeModalShow',
  canBookCallModalShow: 'canBookCallModalShow',
  bankCurrencies: 'bankCurrencies',
} as const satisfies Record<string, keyof AppState>;

type SessionFields = typeof sessionFields;
export type SessionData = { [Name in keyof SessionFields]: AppState[SessionFields[Name]] };
export const setAll = (data: SessionData) => ({ type: actionTypes.set_all_at_start, data });

/** What a guest's start brings. */
export type GuestData = Pick<AppState, 'adminTimeZone' | 'mobileSettings' | 'onboardQuestions'>;
export const setAllWithOutAuth = (data: GuestData) => ({ type: actionTypes.set_all_Wo_auth, data });
