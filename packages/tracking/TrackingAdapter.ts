import type { UserDetail } from 'packages/auth';

export type EventProperties = Record<string, unknown>;

export type Revenue = {
  amount: number | string;
  /** The currency code or token symbol of the asset. */
  productId: string;
  properties: EventProperties & {
    /** One of the `K_TRACKING_DOVRA_REVENUE_...` texts. */
    type: string;
    amountIDR?: number | string;
    /** What attribution reports in place of `amount`. */
    amountAppsFlyer?: number | string;
  };
};

export type TrackedUser = Partial<UserDetail> & { appVersion?: string; kycStatus?: string | null };

/** What the app reports, and what each back end takes. */
export interface TrackingAdapter {
  logEvent(name: string, properties?: EventProperties): void;
  revenue(record: Revenue): void;
  /** Without a user: nobody is signed in. `onDone` runs once the messaging back end knows the user. */
  setUser(user?: TrackedUser | null, onDone?: () => void): void;
  setUserProperties(key: string, value: unknown): void;
}
