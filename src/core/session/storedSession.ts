import { resetTo } from '../navigation';
import { secureStore } from '../platform/secureStore';
import { storage } from '../platform/storage';
import type { Member } from '../records/member';
import type { MobileSettings, PagesDescription, SiteSettings } from '../records/memberInit';
import { StorageKey } from './storageKeys';

export type StoredSession = {
  token: string;
  userData: Member;
  PagesDescription: PagesDescription;
  feedSetting?: Record<string, unknown>;
  mobileSettings?: MobileSettings;
  stripeKey?: string;
  calendarSettings?: SiteSettings;
};

/** The session token: null when none is stored, an empty text when it can't be read. Never throws. */
export async function getToken(): Promise<string | null> {
  try {
    const text = await secureStore.read(StorageKey.Token);
    return text === null ? null : (JSON.parse(text) as string);
  } catch {
    return '';
  }
}

/** Stores the session of a member who has just signed in. Throws when the device refuses. */
export async function storeSession(token: string, member: Member) {
  await secureStore.write(StorageKey.Token, JSON.stringify(token));
  await storeValues({ memberProfile: member, ClientTimeZone: member.time_zone });
}

/** Removes the token; a device that refuses once is asked again. */
export async function removeToken() {
  storage.removeItem(StorageKey.home).catch(() => {}); // it belongs to whoever was signed in
  const remove = () => secureStore.remove(StorageKey.Token);
  await remove().catch(remove);
}

type StoredValues = Partial<Record<keyof typeof StorageKey, unknown>>;

/**
 * Writes values under their keys, texts as they stand and everything else as JSON.
 * Storage holds texts only: a missing value removes its key.
 */
export async function storeValues(values: StoredValues) {
  const rows = Object.entries(values).map(([name, value]) => {
    const text = value === undefined || typeof value === 'string' ? value : JSON.stringify(value);
    return [StorageKey[name as keyof typeof StorageKey], text] as const;
  });
  const present = rows.flatMap(([key, text]) =>
    text === undefined ? [] : [[key, text] as [string, string]],
  );
  const missing = rows.flatMap(([key, text]) => (text === undefined ? [key] : []));
  if (present.length > 0) await storage.multiSet(present);
  if (missing.length > 0) await storage.multiRemove(missing);
}

/** The stored session with its settings, or false when there is no complete one. Never throws. */
export async function getDataFromlocalStorage(
  options: { toSignIn?: boolean } = {},
): Promise<StoredSession | false> {
  const leave = () => options.toSignIn && resetTo('login');
  try {
    const keys = [
      'memberProfile',
      'PagesDescription',
      'feedSetting',
      'mobileSettings',
      'stripeKey',
      'calendarSettings',
    ];
    const [token, rows] = await Promise.all([secureStore.read(StorageKey.Token), storage.multiGet(keys)]);
    const stored = new Map(rows);
    const decoded = <Value>(key: string) => {
      const text = stored.get(key);
      return text ? (JSON.parse(text) as Value) : undefined;
    };
    const userData = decoded<Member>('memberProfile');
    const PagesDescription = decoded<PagesDescription>('PagesDescription');
    if (!token || !userData || !PagesDescription) {
      leave();
      await Promise.all([removeToken(), storage.removeItem(StorageKey.memberProfile)]).catch(() => {});
      return false;
    }
    return {
      token: JSON.parse(token) as string,
      userData,
      PagesDescription,
      feedSetting: decoded('feedSetting'),
      mobileSettings: decoded('mobileSettings'),
      stripeKey: stored.get('stripeKey') ?? undefined,
      calendarSettings: decoded('calendarSettings'),
    };
  } catch {
    leave();
    return false;
  }
}
