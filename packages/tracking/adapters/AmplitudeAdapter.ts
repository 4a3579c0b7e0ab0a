/*
 * Hands events, revenues and the customer's traits to the shared `analytics` module. Constructing
 * the adapter starts that module, so the start comes before any call made through the instance.
 * The only thing kept here is the device id, which `setUser` sends with the profile.
 */
import { analytics } from 'packages/platform/analytics';
import { getAppVersion } from 'packages/platform/application';
import type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

/** Product analytics: every event as it is, under the customer's e-mail address. */
export class AmplitudeAdapter implements TrackingAdapter {
  constructor(
    apiKey: string | undefined,
    private readonly deviceId: string | undefined,
  ) {
    analytics.start(apiKey, getAppVersion());
  }

  logEvent(name: string, properties?: EventProperties): void {
    analytics.track(name, properties);
  }

  revenue({ amount, productId, properties }: Revenue): void {
    // `Number` makes 150.5 of the text "150.5", and NaN of text that is no number.
    analytics.revenue({ productId, price: Number(amount), properties });
  }

  setUser(user?: TrackedUser | null): void {
    analytics.setUserId(user?.email || undefined);
    // Without a customer only the id above changes; no profile is sent.
    if (!user) return;
    analytics.setUserProperties({
      user_id: user.user_id,
      kyc_status: user.kycStatus,
      email: user.email,
      phone_number: user.phone_number,
      preference_language: user.preference_language,
      segment: user.segment || '',
      google_auth_enabled: user.gauth?.enabled === true,
      app_device_id: this.deviceId,
    });
  }

  setUserProperties(key: string, value: unknown): void {
    analytics.setUserProperties({ [key]: value });
  }
}
