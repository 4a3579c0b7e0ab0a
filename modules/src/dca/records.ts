import type { SupportedCurrency } from 'modules/coins/public';
import { allOf, amount, type Formed, flag, maybe, number, oneOf, or, text, word } from 'packages/network/form';

export type DCAPlanKind = 'hourly' | 'daily' | 'weekly' | 'monthly';
export type DCAPlanStatus = 'active' | 'paused' | (string & {});

const schedule = {
  plan: oneOf('hourly', 'daily', 'weekly', 'monthly'),
  /** The hour of the device's own day, 0 to 23. An hourly plan starts counting from it. */
  hour: or(number, 0),
  /** Hours between two purchases of an hourly plan. */
  interval: or(number, 0),
  /** 0 is Sunday. */
  day: or(number, 0),
  date: or(number, 0),
  /** With the offset of the device. A plan without one goes on until it is stopped. */
  end_date: maybe(text),
};
export type DCASchedule = Formed<typeof schedule>;

/** One asset's share of a plan, in per cent. The `id` is the `currency_id` of the catalogue. */
const allocation = { id: number, allocation: number };
export type DCAAllocation = Formed<typeof allocation>;

/** How the asset of a plan is shown, or the first one of a basket; `asset` is its code. */
const face = { asset: text, asset_name: or(text, ''), asset_img: maybe(text), asset_img_color: maybe(text) };

/** Amounts are rupiah. */
export const dcaPlan = {
  ...face,
  id: text,
  status: word<DCAPlanStatus>(),
  schedule,
  amount,
  title: or(text, ''),
  /** A plan with two or more is a basket. */
  assets: maybe(allOf(allocation)),
  payment_method: or(text, ''),
  is_under_maintenance: flag,
};
export type DCAPlan = Formed<typeof dcaPlan>;

/** What a customer has, and can choose, for one asset. */
export const planAssets = {
  dca_plans: maybe([dcaPlan]),
  /** A plan takes the first one. */
  payment_methods: maybe([{ id: text }]),
  /** Kinds of plan that the asset offers; "end_of_month" may be among them, which the app doesn't. */
  plans: maybe([text]),
};

/** A plan as it was typed, to be priced. */
export type DCAConfirmationRequest = {
  action: 'create' | 'update';
  assets: DCAAllocation[];
  payment_method: string;
  /** Whole rupiah, digits only. */
  purchase_amount: string;
  schedule: DCASchedule;
  /** Only a basket has a title. */
  title?: string;
};

/** What the exchange makes of it, to be sent back once the customer agrees. */
export const confirmationDetail = {
  ...face,
  assets: allOf({ ...allocation, amount: maybe(amount) }),
  /** In the language of the request. */
  calculation_details: allOf({ calculation_name: text, calculation_amount: maybe(amount) }),
  payment_method: text,
  purchase_amount: amount,
  title: or(text, ''),
};
export type DCAConfirmationDetail = Formed<typeof confirmationDetail>;

/** A whole plan, as it is created and changed; `toPlanPayload` builds it. */
export type DCAPlanPayload = {
  amount: number;
  asset: string;
  assets: DCAAllocation[];
  payment_method: string;
  schedule: DCASchedule;
  title: string;
  /** Only a change sends this. */
  is_paused?: boolean;
};

/** What the form changes of a plan. */
export type PlanPart = 'amount' | 'assets' | 'schedule' | 'title';

export const purchaseLimits = { min_amount: maybe(amount), max_amount: maybe(amount) };
export type DCAPurchaseLimits = Formed<typeof purchaseLimits>;

/** Every asset of a plan takes one of the quota. */
export const quota = { max_quota: maybe(number), quota_left: maybe(number) };

export type DCAOrderStatus =
  'all_success' | 'partial_success' | 'insufficient_balance' | 'unsupported_asset' | 'all_failed' | (string & {});

/** One purchase of a plan, with an order for each of its assets. */
const order = {
  created_at: text,
  amount,
  status: word<DCAOrderStatus>(),
  total_order: or(number, 0),
  failed_order: or(number, 0),
};
export type DCAOrder = Formed<typeof order>;

/** One plan. */
export const planSummary = {
  /** May be empty; screens then show the name of the first asset. */
  title: or(text, ''),
  status: word<DCAPlanStatus>(),
  schedule,
  purchase_amount: amount,
  /** With the rupiah spent on each so far, and how much of it that has bought. */
  assets: maybe(allOf({ ...allocation, amount: maybe(amount), amount_crypto: maybe(amount) })),
  is_maintenance: flag,
  orders: maybe([order]),
  total_purchase: or(number, 0),
  total_purchase_amount: maybe(amount),
};
export type PlanSummary = Formed<typeof planSummary>;

export type DCASummaryAsset = PlanSummary['assets'][number] & {
  /** Null once it has left the catalogue: its share goes on under its `id`. */
  asset: SupportedCurrency | null;
};

export type DCASummary = Omit<PlanSummary, 'assets'> & { assets: DCASummaryAsset[] };

/** A coin that can be bought by plan. */
export const dcaAsset = {
  asset: text,
  is_dca_enabled: flag,
  /** Over how many months the past of a plan can be worked out. */
  intervals: maybe([number]),
};
export type DCAAsset = Formed<typeof dcaAsset>;
