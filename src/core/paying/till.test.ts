import { answerAlert, currentAlert } from '../feedback/alerts';
import { payments } from '../platform/payments';
import { beginSession, leaveSession } from '../session/present';
import type { Ordered, Seller, Standing, Wish } from './purchase';
import { makeTill } from './till';

jest.mock('../platform/payments', () => ({ payments: { stateOf: jest.fn() } }));

/** A seller whose steps end as a case wants it. */
const seller = {
  kind: 'test',
  order: jest.fn<Promise<Ordered<unknown>>, unknown[]>(),
  confirm: jest.fn(),
  claim: jest.fn(),
  look: jest.fn<Promise<Standing>, unknown[]>(),
  fromFirst: (stored: never) => stored,
};
const wish = (change: Partial<Wish<{ address: string }>> = {}): Wish<{ address: string }> => ({
  title: 'A candle',
  price: '£32',
  seen: '32',
  method: 'card',
  key: 'pk',
  details: { address: 'Bristol' },
  ...change,
});
let till = makeTill(seller as Seller<{ address: string }>);
let count = 0;
let id = '';

beforeEach(() => {
  id = `thing-${++count}`;
  for (const step of [seller.order, seller.confirm, seller.claim, seller.look]) step.mockReset();
  till = makeTill(seller as Seller<{ address: string }>);
  seller.look.mockResolvedValue({ has: 'no', seen: '32' });
  seller.claim.mockResolvedValue({ code: 200 });
  seller.confirm.mockResolvedValue({ state: 'notYet', problem: 'Declined' });
  seller.order.mockImplementation(async () => ({
    code: 200,
    message: '',
    client_secret: `s${seller.order.mock.calls.length}`,
  }));
  jest.mocked(payments.stateOf).mockResolvedValue('notYet');
});
const secrets = () => seller.confirm.mock.calls.map(([payment]) => payment.secret);

test.each([
  ['the same purchase is tried again under its secret', wish(), 'notYet', ['s1', 's1']],
  ['a corrected address is another purchase', wish({ details: { address: 'Bath' } }), 'notYet', ['s1', 's2']],
  ['a payment that the processor has cancelled makes room', wish(), 'never', ['s1', 's2']],
  ['one that was paid after all is not paid again', wish({ details: { address: 'Bath' } }), 'paid', ['s1']],
  ['nothing is paid while the processor can not be asked', wish(), 'unreached', ['s1']],
] as const)('after a declined card %s', async (_, next, state, expected) => {
  expect(await till.pay(id, wish())).toEqual({ is: 'refused', title: 'Declined' });
  jest.mocked(payments.stateOf).mockResolvedValue(state);
  await till.pay(id, next);
  expect(secrets()).toEqual(expected);
});

test.each<[string, Standing, object]>([
  ['has been bought on another device', { has: 'yes' }, { is: 'bought' }],
  ['costs something else by now', { has: 'no', seen: '64' }, { is: 'changed' }],
  ['is not known to the server right now', { has: 'unknown', message: 'Not now' }, { is: 'refused' }],
  ['comes without a price', { has: 'no' }, { is: 'refused' }],
])('nothing is charged for what %s', async (_, standing, ending) => {
  seller.look.mockResolvedValue(standing);
  expect(await till.pay(id, wish())).toMatchObject(ending);
  expect(seller.order).not.toHaveBeenCalled();
});

test('who has gone on to the bank is asked before paying again, also after the app was closed', async () => {
  seller.order.mockResolvedValueOnce({ code: 200, message: '', redirect_url: 'https://bank.example' });
  expect(await till.pay(id, wish({ method: 'bank' }))).toMatchObject({
    is: 'page',
    address: 'https://bank.example',
  });
  till = makeTill(seller as Seller<{ address: string }>);
  const answer = async (text: string) => {
    const ending = till.pay(id, wish());
    while (!currentAlert()) await new Promise(setImmediate);
    const alert = currentAlert()!;
    expect(alert.text).toContain('£32');
    answerAlert(
      alert,
      alert.buttons.find(button => button.text === text),
    );
    return ending;
  };
  expect(await answer('Wait')).toEqual({ is: 'refused', title: '' });
  expect(seller.confirm).not.toHaveBeenCalled();
  await answer('Pay now');
  expect(seller.confirm).toHaveBeenCalledTimes(1);
});

test('a second press waits for the first one, and pays nothing', async () => {
  seller.confirm.mockResolvedValue({ state: 'paid', problem: '' });
  seller.claim.mockImplementation(async () => {
    seller.look.mockResolvedValue({ has: 'yes' });
    return { code: 200 };
  });
  const endings = await Promise.all([till.pay(id, wish()), till.pay(id, wish())]);
  expect(endings).toMatchObject([{ is: 'bought' }, { is: 'bought' }]);
  expect(seller.confirm).toHaveBeenCalledTimes(1);
});

test('what an answer tells after a sign-out is written down, and nothing more is sent', async () => {
  const signIn = () => beginSession('token', { memberId: 'maya', isStored: false });
  signIn();
  seller.order.mockImplementationOnce(async () => {
    leaveSession();
    return { code: 200, message: '', client_secret: 'before' };
  });
  expect(await till.pay(id, wish())).toEqual({ is: 'refused', title: '' });
  expect(seller.confirm).not.toHaveBeenCalled();
  signIn();
  await till.pay(id, wish());
  expect(secrets()).toEqual(['before']);

  // A reply that an ended session waits for never comes
  seller.look.mockReturnValueOnce(new Promise(() => {}));
  const paying = till.pay(`${id}/other`, wish());
  leaveSession();
  expect(await paying).toEqual({ is: 'refused', title: '' });
});
