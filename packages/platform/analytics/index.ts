import type * as Amplitude from '@amplitude/analytics-react-native';
import { nativeBuildVersion } from 'expo-application';
import { type OutsideKit, outsideKit, required } from '../outsideKit';

type Kit = typeof Amplitude;
type Properties = Record<string, unknown>;

let kit: OutsideKit<Kit> | undefined;

/** A build that speaks to the sandbox sends its events there too, where a developer can read what leaves the device. */
const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;

/** The kit names the customer when it sends; by then another one may have signed in. */
const byCurrentUser = ({ getUserId }: Kit) => ({ user_id: getUserId() });

/** Product analytics. What is reported before `start` is not recorded. */
export const analytics = {
  start(key: string | undefined, appVersion: string): void {
    kit = outsideKit('Product analytics', async () => {
      const apiKey = required('AMPLITUDE_KEY', key);
      const amplitude = await import('@amplitude/analytics-react-native');
      await amplitude.init(apiKey, undefined, {
        appVersion: nativeBuildVersion ? `${appVersion}.${nativeBuildVersion}` : appVersion,
        serverUrl: sandbox && `${sandbox}/analytics`,
        // Recording touches by itself would report the PIN key by key, so nobody may switch that on from afar.
        autocapture: false,
        // In a browser the kit would wait for the answer to a campaign report, and lose what it was told until then.
        attribution: { disabled: true },
        remoteConfig: { fetchRemoteConfig: false },
      }).promise;
      return amplitude;
    });
  },

  track: (name: string, properties?: Properties) =>
    kit?.tell((amplitude) => amplitude.track(name, properties, byCurrentUser(amplitude))),

  revenue: (record: { productId: string; price: number; properties: Properties }) =>
    kit?.tell((amplitude) => {
      const revenue = new amplitude.Revenue()
        .setProductId(record.productId)
        .setPrice(record.price)
        .setEventProperties(record.properties as Record<string, string>);
      return amplitude.revenue(revenue, byCurrentUser(amplitude));
    }),

  setUserId: (id: string | undefined) => kit?.tell(({ setUserId }) => setUserId(id)),

  setUserProperties: (properties: Properties) =>
    kit?.tell((amplitude) => {
      const identity = new amplitude.Identify();
      for (const [key, value] of Object.entries(properties)) identity.set(key, value as string);
      return amplitude.identify(identity, byCurrentUser(amplitude));
    }),

  /** Fulfilled when the kit has started and knows everything that it was told until now. */
  settled: async () => void (await kit?.ask(() => {})),
};
