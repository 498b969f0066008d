import { PrependCurency } from '@/core/text';

import type { Transaction } from './records';

const titleOf: Partial<Record<string, (transaction: Transaction) => string | undefined>> = {
  payment_request: ({ payment_request }) => payment_request?.request_title,
  payment_plan: ({ sale_page }) => sale_page?.sale_page_title,
  quest: ({ mission_info }) => `Quest | ${mission_info?.title ?? ''}`,
};

const capitalised = (text = '') => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase());

/** What was paid for and how much: the lines of a payment's card, by their labels. */
export function transactionLines(transaction: Transaction): Record<string, string | number> {
  const { transaction_type: type = '', transaction_request_type, amount = '', discount_info } = transaction;
  const { discount_amount, coins_deduction } = discount_info ?? {};
  const sign = PrependCurency(transaction.currency?.toLowerCase() ?? '');
  return {
    'Transaction:': `${titleOf[type]?.(transaction) ?? ''} | ${capitalised(transaction_request_type)}`,
    'Amount:': `${sign}${amount}`,
    ...(discount_amount && { 'Discount:': `${sign}${discount_amount}` }),
    ...(coins_deduction && { 'Coins Deducted:': coins_deduction }),
  };
}
