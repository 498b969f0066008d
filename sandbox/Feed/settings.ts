import type { FeedSetting } from '../../src/screensV2/Feed/records.ts';

export const feedSetting = (): FeedSetting => ({
  kestrix_badge: 'badges/kestrix.png',
  idrel_badge: 'badges/idrel.png',
  fennic_badge: 'badges/fennic.png',
  enable_mention_user: true,
  enable_poll_feed: true,
  enable_survey_feed: true,
  poll_winner_description:
    '<p style="text-align: center">The community has chosen</p><h3 style="text-align: center">{winner_option}</h3>',
});
