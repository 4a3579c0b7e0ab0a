import type { SupportedCurrency } from 'modules/coins/public';

/** Rupiah, as a number or as decimal text: "100000.00" is a hundred thousand. `readDecimalText` reads both. */
type Amount = string | number;

export type DCAPlanKind = 'hourly' | 'daily' | 'weekly' | 'monthly';
export type DCAPlanStatus = 'active' | 'paused';

export type DCASchedule = {
  plan: DCAPlanKind;
  /** Of the device's own day, 0 to 23. An hourly plan starts counting from it. */
  hour: number;
  /** Hours between two purchases of an hourly plan. */
  interval: number;
  /** 0 is Sunday. */
  day: number;
  date: number;
  /** With the offset of the device. A plan without one goes on until it is stopped. */
  end_date?: string;
};

/** One asset's share of a plan, in per cent. */
export type DCAAllocation = {
  /** The `currency_id` of the catalogue. */
  id: number;
  allocation: number;
};

export type DCAPlan = {
  id: string;
  status: DCAPlanStatus;
  schedule: DCASchedule;
  amount: Amount;
  title: string;
  /** Code of the asset, of the first one in a basket. */
  asset: string;
  /** A plan with two or more is a basket. */
  assets: DCAAllocation[];
  asset_name: string;
  asset_img: string;
  asset_img_color: string;
  payment_method: string;
  is_under_maintenance: boolean;
};

/** What a customer has, and can choose, for one asset. */
export type DCAPlanAssets = {
  dca_plans: DCAPlan[];
  /** A plan takes the first one. */
  payment_methods: { id: string }[];
  /** Kinds of plan that the asset offers; "end_of_month" may be among them, which the app doesn't. */
  plans: string[];
};

/** A plan as it was typed, to be priced. */
export type DCAConfirmationRequest = {
  action: 'create' | 'update';
  assets: DCAAllocation[];
  payment_method: string;
  /** Whole rupiah, digits only. */
  purchase_amount: string;
  schedule: DCASchedule;
  /** Of a basket. */
  title?: string;
};

/** What the exchange makes of it, to be sent back once the customer agrees. */
export type DCAConfirmationDetail = {
  asset: string;
  asset_name: string;
  asset_img: string;
  asset_img_color: string;
  assets: (DCAAllocation & { amount?: Amount })[];
  /** In the language of the request. */
  calculation_details: { calculation_name: string; calculation_amount?: Amount }[];
  payment_method: string;
  purchase_amount: Amount;
  title: string;
};

/** A whole plan, as it is created and changed; `toPlanPayload` builds it. */
export type DCAPlanPayload = {
  amount: number;
  asset: string;
  assets: DCAAllocation[];
  payment_method: string;
  schedule: DCASchedule;
  title: string;
  /** Of a change only. */
  is_paused?: boolean;
};

export type DCAPurchaseLimits = { min_amount?: Amount; max_amount?: Amount };

/** Every asset of a plan takes one of the quota. */
export type DCAQuota = { max_quota?: number; quota_left?: number };

export type DCAOrderStatus =
  'all_success' | 'partial_success' | 'insufficient_balance' | 'unsupported_asset' | 'all_failed';

/** One purchase of a plan, with an order for each of its assets. */
export type DCAOrder = {
  created_at: string;
  amount: Amount;
  status: DCAOrderStatus;
  total_order: number;
  failed_order: number;
};

export type DCASummaryAsset = DCAAllocation & {
  /** Rupiah spent on it so far. */
  amount?: Amount;
  /** How much of it has been bought so far. */
  amount_crypto?: string;
  /** Null once it has left the catalogue: its share goes on under its `id`. */
  asset: SupportedCurrency | null;
};

export type DCASummary = {
  /** May be empty; screens then show the name of the first asset. */
  title: string;
  status: DCAPlanStatus;
  schedule: DCASchedule;
  purchase_amount: Amount;
  assets: DCASummaryAsset[];
  is_maintenance: boolean;
  orders: DCAOrder[];
  total_purchase: number;
  total_purchase_amount?: Amount;
};

/** A coin that can be bought by plan. */
export type DCAAsset = {
  asset: string;
  is_dca_enabled: boolean;
  /** Over how many months the past of a plan can be worked out. */
  intervals?: number[];
};
