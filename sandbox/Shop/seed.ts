import type { Product, ProductCategory, ShopSettings } from '../../src/screensV2/Shop/records.ts';

export type StoredProduct = Product & { categoryId: string; remaining_quantity: number };

export const categories: ProductCategory[] = [
  {
    _id: 'category-journals',
    title: 'Journals and Cards',
    short_description: 'For the pages that nobody else reads',
    image: { thumbnail_1: 'photos/journal.jpg', thumbnail_2: 'photos/journal_thumb.jpg' },
  },
  {
    _id: 'category-calm',
    title: 'A Calm Home',
    short_description: 'Small things that make an evening yours',
    image: { thumbnail_1: 'photos/candle.jpg', thumbnail_2: 'photos/candle_thumb.jpg' },
  },
  {
    _id: 'category-move',
    title: 'Move',
    image: { thumbnail_1: 'photos/track.jpg', thumbnail_2: 'photos/track_thumb.jpg' },
  },
];

const product = (
  categoryId: string,
  _id: string,
  name: string,
  price: number,
  remaining_quantity: number,
  picture: string,
  detailed_description: string,
): StoredProduct => ({
  _id: `product-${_id}`,
  categoryId,
  name,
  price,
  currency: 'gbp',
  remaining_quantity,
  image: [1, 2, 3].map(side => ({ image: `shop/${picture}-${side}.jpg` })),
  detailed_description,
  product_category: { title: categories.find(one => one._id === categoryId)?.title },
});

const editions = [
  'Forest',
  'Midnight',
  'Harvest',
  'First Light',
  'Winter',
  'Riverside',
  'Lantern',
  'Meadow',
  'Harbour',
  'Juniper',
];

/** The shop's things as a fresh world has them. */
export const products = (): StoredProduct[] => [
  product(
    'category-journals',
    'journal',
    'The Daily Journal',
    24.5,
    40,
    'journal',
    '<p>Ninety days, three questions a morning. <strong>Thread-bound</strong>, lies flat, and closes with a golden band.</p><ul><li>240 pages of 100 g paper</li><li>Two ribbons</li><li>A pocket for what you want to keep</li></ul>',
  ),
  product(
    'category-journals',
    'cards',
    'Fifty Questions for the Two of You, or for Anybody You Have Always Wanted to Know Better',
    18,
    3,
    'cards',
    '<p>One card at dinner, and the phones stay in the hall.</p>',
  ),
  ...editions.map((edition, i) =>
    product(
      'category-journals',
      `journal-${i}`,
      `Pocket Journal, ${edition}`,
      9.99,
      i === 2 ? 0 : 12,
      'journal',
      `<p>The small one, for the inside pocket: the ${edition} edition.</p>`,
    ),
  ),
  product(
    'category-calm',
    'candle',
    'Evening Candle',
    32,
    15,
    'candle',
    '<p>Cedar, orange and a little smoke. It burns for about forty evenings; light it when the laptop closes, and let it end the day for you.</p><p>Poured by hand in Cork.</p>',
  ),
  product(
    'category-calm',
    'cup',
    'Morning Cup',
    14.95,
    60,
    'cup',
    '<p>Stoneware with a golden rim. Holds 350 ml, and the first ten minutes of your day.</p>',
  ),
  product(
    'category-move',
    'bottle',
    'Steel Bottle',
    27,
    25,
    'bottle',
    '<p>Cold for a day, hot for a night.</p>',
  ),
  product(
    'category-move',
    'mat',
    'Practice Mat',
    59,
    8,
    'mat',
    '<p>Natural rubber, 5 mm, with two straps.</p>',
  ),
];

/** Every text of the shop is written by its administrators. */
export const shopSettings = (): ShopSettings => ({
  Shop_cart_heading: 'Your cart',
  subtotal_text: 'Sub Total :',
  tex_text: 'Tax :',
  grand_total_text: 'Grand Total :',
  proceed_to_checkout_button_text: 'Proceed to Checkout',
  check_out_heading: 'Checkout',
  order_detail_heading: 'Your order',
  billing_details_heading: 'Billing details',
  save_in_profile_text: 'Save this address in my profile',
  shopping_details_heading: 'Where shall we send it?',
  same_as_billing_detail_text: 'To my billing address',
  send_to_friend_text: 'To a friend',
  allow_discount_code: true,
  order_detail_subtotal_text: 'Sub Total :',
  discount_info: 'Discount :',
  custom_duty_text: 'Shipping and duty :',
  order_detail_grand_total_text: 'Grand Total :',
  currency_conversion_text: 'Your bank pays in {to_currency}. One pound is {exchange_rate} of it today.',
  payment_mode: 'sandBox',
  payment_method_heading: 'How would you like to pay?',
  bank_text: 'From my bank account',
  credit_card_text: 'By card',
  enter_card_details_heading: 'Your card',
  pay_now_button_text: 'Pay Now',
  shop_thaks_page_content:
    '<h2>Thank you for your order!</h2><p>We pack it by hand, and write to you as soon as it is on its way. Until then: <b>one small step today.</b></p>',
  thanks_page_button_text: 'Back to the shop',
  view_history_button_text: 'My orders',
});
