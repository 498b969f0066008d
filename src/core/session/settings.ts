import type { SiteSettings } from '../records/memberInit';

/** The card processor's publishable key for the mode that the site runs in. */
export const stripeKeyOf = (site: SiteSettings | undefined) =>
  site?.stripe_mode === 'sandBox' ? site.sandBox_publish_key : site?.live_publish_key;
