import type { Order } from '@/screensV2/Shop';

/** A payment that the programme's staff ask a member for. Amounts are in major units of `currency`. */
export type PaymentRequestRecord = {
  payment_request_slug: string;
  request_title?: string;
  /** "onetime", or "recurring": a deposit, then monthly instalments. */
  request_type?: string;
  /** In lower case. */
  currency?: string;
  total_amount?: number;
  initial_amount?: number;
  installment_amount?: number;
  payment_status?: string;
  /** Whether the whole price or the deposit has been paid. */
  is_first_paid?: boolean;
  agreement_config?: AgreementConfig;
  is_agreement_signed?: boolean;
  updatedAt?: string;
};

export type AgreementConfig = {
  is_sign_agreement?: boolean;
  /** HTML */
  agreement_description?: string;
};

/** A country whose members may pay from their bank account. */
export type BankCountry = {
  /** As in the member's `country`. */
  value?: string;
  which_currency_using?: string;
  fire_payment_enabled?: boolean;
  cost_in_one_pound?: number;
};

export type Transaction = {
  _id?: string;
  /** "payment_request", "payment_plan", "quest", "kestrix_product_purchase", or something newer. */
  transaction_type?: string;
  transaction_request_type?: string;
  amount?: number;
  /** In any case. */
  currency?: string;
  discount_info?: { discount_amount?: number; coins_deduction?: number };
  payment_request?: Pick<PaymentRequestRecord, 'payment_request_slug' | 'request_title'>;
  sale_page?: { sale_page_title?: string };
  mission_info?: { title?: string };
  product_order_id?: Order;
  /** A key in the file store. */
  agrement_pdf_url?: string;
  updatedAt?: string;
};

/** As the card processor keeps it. */
export type SavedCard = {
  /** Without it there is no card. */
  last4?: string;
  name?: string;
  exp_month?: number;
  exp_year?: number;
  brand?: string;
};

/** What a member pays regularly. */
export type Subscription = {
  _id: string;
  subscription_status?: boolean;
  cancelation_requested?: boolean;
  /** "ios" and "android" stand for the apps, anything else for the website. */
  subscription_created_by?: string;
  subscription_date?: string;
  subscription_cancelled_date?: string;
  cancelation_requested_date?: string;
  next_invoice_date?: string;
  updatedAt?: string;
  mission_info?: { title?: string };
  /** In the list. */
  sale_page?: { sale_page_title?: string };
  /** The same, in the detail. */
  page?: { sale_page_title?: string };
  plan?: { plan_title?: string };
  payment_request_info?: Pick<PaymentRequestRecord, 'request_title' | 'request_type'>;
  currency?: string;
  initial_amount?: number;
  installment_amount?: number;
};

export type SubscriptionTransaction = {
  transaction_date?: string;
  amount?: number;
  currency?: string;
  transaction_status?: string;
};
