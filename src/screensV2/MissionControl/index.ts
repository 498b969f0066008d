export { AffiliateLinkRow } from './parts/AffiliateLinkRow';
export type { AffiliateLink } from './records';
