import type AppsFlyer from 'react-native-appsflyer';
import type { ConversionData } from 'react-native-appsflyer';
import { type OutsideKit, outsideKit, required } from '../outsideKit';

export type AttributionSettings = {
  appId: string | undefined;
  devKey: string | undefined;
  brandedDomain: string;
  templateKey: string;
  /** The messaging kit's id of this device, by which the two services match their customers. */
  deviceId: string | undefined;
};

/** `deeplink` is the app's own address to open; anything else travels to the service as it is. */
export type ShareLink = { channel: string; deeplink?: string; [parameter: string]: string | undefined };
export type InstallData = ConversionData['data'];

let kit: OutsideKit<typeof AppsFlyer> | undefined;
const linkListeners = new Set<(url: string) => void>();
const installListeners = new Set<(data: InstallData) => void>();

/** Where an installation came from. Without `start`, as in test builds, nothing is recorded and no link arrives. */
export const attribution = {
  start({ appId, devKey, brandedDomain, templateKey, deviceId }: AttributionSettings): void {
    kit = outsideKit('Attribution', async () => {
      const key = required('APPSFLYER_DEV_KEY', devKey);
      const { default: appsFlyer } = await import('react-native-appsflyer');
      // The kit reports a link and the install data as soon as it starts, so whoever listens must be known before.
      appsFlyer.onDeepLink(({ deepLinkStatus, data }) => {
        const url = data?.deep_link_value || data?.af_dp;
        if (deepLinkStatus === 'FOUND' && url) for (const listener of linkListeners) listener(url);
      });
      appsFlyer.onInstallConversionData(({ data }) => {
        for (const listener of installListeners) listener(data);
      });
      appsFlyer.setAppInviteOneLinkID(templateKey);
      appsFlyer.setOneLinkCustomDomains([brandedDomain], ignore, ignore);
      if (deviceId) appsFlyer.setAdditionalData({ brazeCustomerId: deviceId });
      await appsFlyer.initSdk({
        devKey: key,
        appId,
        onDeepLinkListener: true,
        onInstallConversionDataListener: true,
      });
      return appsFlyer;
    });
  },

  onDeepLink: (listener: (url: string) => void) => subscribe(linkListeners, listener),
  onInstallData: (listener: (data: InstallData) => void) => subscribe(installListeners, listener),

  logEvent: (name: string, properties: object) => kit?.tell((appsFlyer) => appsFlyer.logEvent(name, properties)),
  setUserId: (id: string) => kit?.tell((appsFlyer) => appsFlyer.setCustomerUserId(id)),

  async createLink({ channel, deeplink, ...parameters }: ShareLink): Promise<string> {
    const link = await kit?.ask(
      (appsFlyer) =>
        new Promise((resolve, reject) => {
          const userParams = { deep_link_value: deeplink, af_dp: deeplink, ...parameters };
          appsFlyer.generateInviteLink({ channel, userParams }, resolve, reject);
        }),
    );
    if (typeof link !== 'string') throw new Error('No link can be made: attribution is off');
    return link;
  },
};

const ignore = () => {};

function subscribe<Listener>(listeners: Set<Listener>, listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
