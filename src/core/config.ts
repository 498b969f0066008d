import { sandboxOrigin } from './platform/sandboxOrigin';

/**
 * The addresses and keys of this build. A release takes them from its settings (see the README);
 * development and test builds fall back on the stand-in server.
 */
const set = {
  server: process.env.EXPO_PUBLIC_SERVER_URL,
  images: process.env.EXPO_PUBLIC_IMAGES_URL,
  socket: process.env.EXPO_PUBLIC_SOCKET_URL,
  website: process.env.EXPO_PUBLIC_WEBSITE_URL,
  client: process.env.EXPO_PUBLIC_CLIENT_URL,
  delegate: process.env.EXPO_PUBLIC_DELEGATE_URL,
  player: process.env.EXPO_PUBLIC_PLAYER_URL,
  vimeo: process.env.EXPO_PUBLIC_VIMEO_URL,
  vimeoPlayer: process.env.EXPO_PUBLIC_VIMEO_PLAYER_URL,
  processor: process.env.EXPO_PUBLIC_PROCESSOR_URL,
  places: process.env.EXPO_PUBLIC_PLACES_URL,
  merchantCountry: process.env.EXPO_PUBLIC_MERCHANT_COUNTRY,
  apiKey: process.env.EXPO_PUBLIC_API_KEY,
  placesKey: process.env.EXPO_PUBLIC_PLACES_KEY,
  googleScheme: process.env.EXPO_PUBLIC_GOOGLE_SCHEME,
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID,
};
const usesSandbox = process.env.EXPO_PUBLIC_SANDBOX === '1' || __DEV__;
const sandbox = usesSandbox ? sandboxOrigin() : '';
// Pages that the app shows inside itself hold foreign code, so they live on another origin
const otherSandbox = sandbox.includes('//localhost')
  ? sandbox.replace('//localhost', '//127.0.0.1')
  : sandbox.replace('//127.0.0.1', '//localhost');

function address(name: string, value: string | undefined, standIn: string) {
  const chosen = value || (usesSandbox ? standIn : '');
  if (!chosen) throw new Error(`The setting for the ${name} address is missing in this build`);
  if (!chosen.endsWith('/')) throw new Error(`The ${name} address has to end in "/"`);
  return chosen;
}

/** The application server. */
export const domain = address('server', set.server, `${sandbox}/`);
/** The file store: replies name pictures and files by a key below it. */
export const Imagesdomain = address('image', set.images, `${sandbox}/files/`);
/** The socket server, without a closing "/". */
export const socketUrl = set.socket || sandbox;
/** The programme's member website. */
export const websiteBaseUrl = address('website', set.website, `${otherSandbox}/website/`);
/** The member portal, to which payments return. */
export const clientUrl = address('client', set.client, `${otherSandbox}/client/`);
/** The delegates' portal. */
export const delegateURL = address('delegate', set.delegate, `${sandbox}/delegate/`);
/** The hosted page that plays a video. */
export const playerURL = address('player', set.player, `${otherSandbox}/player/`);
/** Vimeo's site, which describes a video, and the site of its player pages. */
export const vimeoUrl = address('Vimeo', set.vimeo, `${otherSandbox}/vimeo/`);
export const vimeoPlayerUrl = address('Vimeo player', set.vimeoPlayer, `${otherSandbox}/vimeo/player/`);
/** The card processor's interface, to which card data goes directly. */
export const processorUrl = address('card processor', set.processor, `${sandbox}/processor/`);
/** Google's web services that find an address. */
export const placesUrl = address('places', set.places, `${sandbox}/google/`);
/** The country whose merchant Google Pay names. */
export const merchantCountry = set.merchantCountry || 'IR';

export const apiKey = set.apiKey || (usesSandbox ? 'sandbox@key0for0the0stand0in' : '');
/** Under this address Google's sign-in comes back to the app of an iPhone. */
export const googleScheme = set.googleScheme || (usesSandbox ? 'com.googleusercontent.apps.sandbox-ios' : '');
/** The number under which the App Store lists the app. */
export const appStoreId = set.appStoreId || (usesSandbox ? '1234567890' : '');
export const googlePlacesKey = set.placesKey || (usesSandbox ? 'sandbox-places-key' : '');

/** Shows the pictures of "live" posts. */
export const isDev = false;

/** Whether an address lies below one of ours. */
export const isOwnAddress = (url: string) =>
  [domain, Imagesdomain, websiteBaseUrl, clientUrl, delegateURL, playerURL].some(base =>
    url.startsWith(base),
  );

export const rewardLevels = [
  { title: 'Kestrix Level', value: 'kestrix' },
  { title: 'Brannic level', value: 'brannic' },
  { title: 'Veltra Level', value: 'veltra' },
  { title: 'Cadrel Level', value: 'cadrel' },
  { title: 'Pelmory Level', value: 'pelmort' },
  { title: 'Zerith Level', value: 'zerith' },
  { title: 'Orivel Level', value: 'orivel' },
] as const;

export const communityLevelWithAllArr = [
  { title: 'Kestrix', value: 'kestrix' },
  { title: 'YOV', value: 'yov' },
  { title: 'Idrel', value: 'idrel' },
  { title: 'Tamsel', value: 'fennic' },
] as const;
