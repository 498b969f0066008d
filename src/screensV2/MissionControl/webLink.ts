import { websiteBaseUrl } from '@/core/config';
import { pagePath } from '@/core/server';
import { getState } from '@/core/store';

import type { AffiliateLink } from './records';

/** The sale page's address, with the name by which the member's recommendations are known. */
export const webLink = ({ sale_page_title_slug: slug = '' }: AffiliateLink) =>
  websiteBaseUrl + pagePath([slug, getState().member?.affiliate_url_name].filter(Boolean).join('/'));
