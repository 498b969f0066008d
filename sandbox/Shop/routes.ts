import { settings } from '../Start/routes.ts';
import { digits, number, text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { categories } from './seed.ts';
import { cartOf, findProduct, setLine, shop } from './store.ts';

member('GET', 'api/product_category/product_category_list_for_client', {}, () => ({ categories }));

member(
  'GET',
  'api/kestrix_product/list/client/:id',
  { query: { page: digits, limit: digits, search_text: text } },
  ({ world, params, query }) => {
    const all = shop(world).products.filter(({ categoryId }) => categoryId === params['id']);
    const [page, limit] = [Number(query['page']), Number(query['limit'])];
    return {
      product: all.slice(page * limit, (page + 1) * limit),
      total_pages: Math.ceil(all.length / limit),
    };
  },
);

member('GET', 'api/kestrix_product/kestrix_product_detail/:id', {}, ({ world, params }) => ({
  product: findProduct(world, params['id']),
}));

member('GET', 'api/cart', {}, ({ world, member: self }) => ({ user_cart: cartOf(world, self._id) }));

member(
  'POST',
  'api/cart',
  { body: { product_id: text, price: number, quantity: number } },
  ({ world, member: self, body }) => {
    const { _id, price, remaining_quantity: left } = findProduct(world, body['product_id']);
    const quantity = Number(body['quantity']);
    if (body['price'] !== price) throw new Refusal(409, 'The price has changed. Please look at it again.');
    if (!Number.isInteger(quantity) || quantity < 1) throw new Refusal(422, 'Choose at least one');
    if (quantity > left) throw new Refusal(409, `Only ${left} of these are left`);
    setLine(world, self._id, _id, quantity);
    return { cart_products: cartOf(world, self._id) };
  },
);

member(
  'POST',
  'api/cart/remove_item_from_cart',
  { body: { product_id: text } },
  ({ world, member: self, body }) => {
    setLine(world, self._id, String(body['product_id']), 0);
    return { cart: { cart_products: cartOf(world, self._id) } };
  },
);

member('DELETE', 'api/cart', {}, ({ world, member: self }) => void shop(world).carts.delete(self._id));

member(
  'GET',
  'admin_users/get_shop_orders_for_client',
  { query: { page: digits, limit: digits } },
  ({ world, member: self, query }) => {
    const all = shop(world).orders.filter(({ memberId }) => memberId === self._id);
    const [page, limit] = [Number(query['page']), Number(query['limit'])];
    return { order_list: all.slice(page * limit, (page + 1) * limit), total_count: all.length };
  },
);

member(
  'POST',
  'app/convert_currency/portal',
  { body: { amount: number, from: text, to: text } },
  ({ world, body }) => {
    const rate = settings(world).currencies.find(
      entry => entry.which_currency_using.toLowerCase() === body['to'],
    )?.cost_in_one_pound;
    if (!rate || body['from'] !== 'gbp') throw new Refusal(404, 'This currency is not known');
    return { data: Math.round(Number(body['amount']) * rate * 100) / 100 };
  },
);
