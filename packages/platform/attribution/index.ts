import type AppsFlyer from 'react-native-appsflyer';
import type { ConversionData } from 'react-native-appsflyer';
import { outsideKit, required } from '../outsideKit';

type AttributionSettings = {
  appId: string | undefined;
  devKey: string | undefined;
  brandedDomain: string;
  templateKey: string;
  /** The messaging kit's id of this device, by which the two services match their customers. */
  deviceId: string | undefined;
};

/** `deeplink` is the app's own address to open; anything else travels to the service as it is. */
type ShareLink = { channel: string; deeplink?: string; [parameter: string]: string | undefined };
type InstallData = ConversionData['data'];

type Kit = typeof AppsFlyer;

const linkListeners = new Set<(url: string) => void>();
const installListeners = new Set<(data: InstallData) => void>();
let installData: InstallData | undefined;

let isStarted = false;
let begin: (settings: AttributionSettings) => void = () => {};
const settings = new Promise<AttributionSettings>((resolve) => {
  begin = resolve;
});

const kit = outsideKit('Attribution', async () => {
  const { appId, devKey, brandedDomain, templateKey, deviceId } = await settings;
  const key = required('APPSFLYER_DEV_KEY', devKey);
  const { default: appsFlyer } = await import('react-native-appsflyer');
  // The kit reports a link and the install data as soon as it starts, so whoever listens must be known before.
  appsFlyer.onDeepLink(({ deepLinkStatus, data }) => {
    const url = data?.deep_link_value || data?.af_dp;
    if (deepLinkStatus === 'FOUND' && url) for (const listener of linkListeners) listener(url);
  });
  appsFlyer.onInstallConversionData(({ data }) => {
    installData = data;
    for (const listener of installListeners) listener(data);
  });
  appsFlyer.setAppInviteOneLinkID(templateKey);
  appsFlyer.setOneLinkCustomDomains([brandedDomain], ignore, ignore);
  if (deviceId) appsFlyer.setAdditionalData({ brazeCustomerId: deviceId });
  const options = { devKey: key, appId, onDeepLinkListener: true, onInstallConversionDataListener: true };
  // Its answer comes from the network; without one the kit keeps what it is told and tries again.
  appsFlyer.initSdk(options, ignore, ignore);
  return appsFlyer;
});

/** Where an installation came from. Test builds never start it, so nothing is recorded there and no link arrives. */
export const attribution = {
  start(newSettings: AttributionSettings): void {
    isStarted = true;
    begin(newSettings);
    kit.tell(() => {});
  },

  onDeepLink: (listener: (url: string) => void) => subscribe(linkListeners, listener),
  /** Who listens late still hears of the installation. */
  onInstallData(listener: (data: InstallData) => void): () => void {
    if (installData) listener(installData);
    return subscribe(installListeners, listener);
  },

  logEvent: (name: string, properties: object) => kit.tell((appsFlyer) => appsFlyer.logEvent(name, properties)),
  setUserId: (id: string) => kit.tell((appsFlyer) => appsFlyer.setCustomerUserId(id)),

  async createLink({ channel, deeplink, ...parameters }: ShareLink): Promise<string> {
    const userParams = { deep_link_value: deeplink, af_dp: deeplink, ...parameters };
    const make = (appsFlyer: Kit) =>
      new Promise<unknown>((resolve, reject) => {
        appsFlyer.generateInviteLink({ channel, userParams }, resolve, reject);
      });
    const link = isStarted ? await kit.ask(make) : undefined;
    if (typeof link !== 'string') throw new Error('No link can be made: attribution is off');
    return link;
  },
};

const ignore = () => {};

function subscribe<Listener>(listeners: Set<Listener>, listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
