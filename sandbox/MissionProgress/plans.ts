import type { QuestPaymentPlan } from '../../src/screensV2/MissionProgress/records.ts';

/** How the paid quests are sold, by quest. */
export const plans: Record<string, QuestPaymentPlan> = {
  'quest-vision': {
    plan_currency: 'gbp',
    payment_mode: 'sandBox',
    payment_access: 'onetime',
    allowed_payment_methods: ['credit_card', 'google_pay', 'fire', 'paypal'],
    plan_options: [
      {
        _id: 'vision-group',
        is_plan_option: true,
        option_title: 'In a group',
        total_amount_after_discount: 49,
        discount_amount: 12.25,
        discount_type: 'percentage',
        discount_percentage: 20,
        description: '<p>Three sessions with Sofia, and <b>eleven others</b> who are on the same road.</p>',
      },
      {
        _id: 'vision-coach',
        is_plan_option: true,
        option_title: 'With a coach of your own, who reads every line that you write',
        total_amount_after_discount: 149,
        discount_amount: 10,
        discount_type: 'fixed',
        use_with_coins: true,
        coins_to_deduct: 200,
        description: '<p>The same sessions, and an hour a week for you alone.</p>',
      },
      {
        _id: 'vision-listen',
        is_plan_option: true,
        option_title: 'Listen only',
        is_free: true,
        description: '<p>You hear everything, and take part in nothing.</p>',
      },
    ],
  },
  'quest-circle': {
    plan_currency: 'gbp',
    payment_mode: 'sandBox',
    payment_access: 'recursion',
    allowed_payment_methods: ['credit_card', 'google_pay', 'paypal'],
    plan_options: [
      {
        _id: 'circle-month',
        option_title: 'Every month',
        total_amount_after_discount: 19.5,
        description: '<p>You can leave at any time.</p>',
      },
    ],
  },
};
