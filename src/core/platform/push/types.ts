/** What a push message says about itself: every value is a text, some of them JSON. */
export type PushData = Partial<Record<string, string>>;

export type PushMessage = { id?: string; title?: string; body?: string; data?: PushData };

export type Permission = 'granted' | 'denied' | 'undetermined';

type Subscribe = (listener: (message: PushMessage) => void) => () => void;

/** Messages that the server sends to this device. Nothing here throws. */
export type Push = {
  /** Registers what the system calls while the app is not on the screen; comes before everything else. */
  start: () => void;
  /** The address of this device, under which the server finds it; "" when there is none. */
  getToken: () => Promise<string>;
  /** Gives up that address at sign-out. Where that fails it is tried again at the next start. */
  forgetDevice: () => Promise<void>;
  /** Asks whether notices may be shown, and returns the answer. The system asks the member once. */
  askPermission: () => Promise<Permission>;
  /** Whether the device lets the app show notices. */
  permission: () => Promise<Permission>;
  /** Opens the device's settings, where the member allows them. */
  openSettings: () => Promise<void>;
  /** Messages that arrive while the app is on the screen: the system does not show those. */
  onMessage: Subscribe;
  /** Shows such a message as a notice; a second one with the same id replaces the first. */
  show: (message: PushMessage) => Promise<void>;
  /** Takes the notice with this id away, where there is one. */
  withdraw: (id: string) => Promise<void>;
  /** The message of each pressed notice, once: also of one that woke the app or started it. */
  onTap: Subscribe;
};
