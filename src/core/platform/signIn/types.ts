/** What Google or Apple says about the person who has signed in there. */
export type SocialSignInData = {
  firstName: string;
  lastName: string;
  email: string;
  type: 'google' | 'apple';
  identityToken: string;
  /** Apple's id of the person. */
  id?: string;
  /** Apple only: the address forwards to a hidden one. */
  isPrivateEmail?: boolean;
};

/** The ids under which Google knows this app. */
export type GoogleClients = { client_id?: string; ios_client_id?: string; android_client_id?: string };

/** Nothing: the person has turned back. A problem has words for the member. */
export type SignInResult = SocialSignInData | { problem: string } | undefined;

/** Lets the person choose a Google account. Without clients Google refuses. Never throws. */
export type SignInWithGoogle = (clients: GoogleClients | undefined) => Promise<SignInResult>;

/** Lets the person sign in with Apple; nothing when it fails. Never throws. */
export type SignInWithApple = () => Promise<SocialSignInData | undefined>;

/** A code with which the server gets to the calendar, once. Nothing: the person has turned back. */
export type CalendarAccess = { code: string } | { problem: string } | undefined;

/** Lets the person choose an account and allow the use of its calendar. Never throws. */
export type AllowCalendar = (clients: GoogleClients) => Promise<CalendarAccess>;

/** Forgets the account on this device, and with `isRevoking` what it has allowed. Never throws. */
export type LeaveGoogle = (clients: GoogleClients, isRevoking: boolean) => Promise<void>;
