import type { Socket } from 'socket.io-client';

import type { Member } from '../records/member';
import type {
  BankCurrency,
  BookCallPopupSettings,
  CartItem,
  ContentSettings,
  LinkedMission,
  MenuEntry,
  MobileSettings,
  OnboardAnswers,
  OnboardQuestion,
  UpgradePopupSettings,
} from '../records/memberInit';

/** Which menu entry governs a tab, by the tab's screen name. */
export type TabAccess = Record<string, MenuEntry>;

/** What the whole session shares. Lives as long as the app; each session start replaces the session's part. */
export type AppState = {
  userTimeZone: string;
  /** The zone in which the server writes its date-times. */
  adminTimeZone: string;
  isChatAllow: boolean;
  screenName: string;
  settings: ContentSettings | null;
  mobileSettings: MobileSettings | null;
  profile: unknown;
  socket: Socket | null;
  chatScreenId: string;
  userCommunityLevel: string;
  /** A reply without the counts leaves them empty: count a missing value as 0. */
  unReadNotificationCount: number | undefined;
  unReadMsgCount: number | undefined;
  sideBarScreen: string;
  cartItems: CartItem[];
  navbar: MenuEntry[];
  isGoogleCalendarEnabled: boolean;
  shopSettings: Record<string, unknown> | null;
  isShopAllowed: boolean;
  stripeKey_test: string;
  stripeKey_live: string;
  member: Member | null;
  affiliate: string;
  missionAffiliate: string;
  bottomTabsAccess: TabAccess | null;
  isWheelOfLife: boolean;
  isDashboard: boolean;
  onboardQuestions: OnboardQuestion[];
  onboardAnswers: OnboardAnswers | undefined;
  deepLinkMission: LinkedMission | null;
  /** The sale page of an opened link, as a path below the website. */
  deeplinkPage: string;
  isGrothToolsMeditationAccess: boolean;
  isAffiliateLinksAccess: boolean;
  isOrivelSessionAccess: boolean;
  canUpdgradeModalShow: boolean;
  canBookCallModalShow: boolean;
  upgradeMembershipSetting: UpgradePopupSettings | null;
  bookcallSetting: BookCallPopupSettings | null;
  isAddressVerfiyCanShow: boolean;
  bankCurrencies: BankCurrency[];
};

export const initialState: AppState = {
  userTimeZone: '',
  adminTimeZone: '',
  isChatAllow: false,
  screenName: '',
  settings: null,
  mobileSettings: null,
  profile: null,
  socket: null,
  chatScreenId: '',
  userCommunityLevel: '',
  unReadNotificationCount: 0,
  unReadMsgCount: 0,
  sideBarScreen: '',
  cartItems: [],
  navbar: [],
  isGoogleCalendarEnabled: false,
  shopSettings: null,
  isShopAllowed: false,
  stripeKey_test: '',
  stripeKey_live: '',
  member: null,
  affiliate: '',
  missionAffiliate: '',
  bottomTabsAccess: null,
  isWheelOfLife: false,
  isDashboard: false,
  onboardQuestions: [],
  onboardAnswers: undefined,
  deepLinkMission: null,
  deeplinkPage: '',
  isGrothToolsMeditationAccess: false,
  isAffiliateLinksAccess: false,
  isOrivelSessionAccess: false,
  canUpdgradeModalShow: false,
  canBookCallModalShow: false,
  upgradeMembershipSetting: null,
  bookcallSetting: null,
  isAddressVerfiyCanShow: false,
  bankCurrencies: [],
};
