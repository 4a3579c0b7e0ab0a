import axios from 'axios';
import type { ContentCard, messaging as onPhones } from './index';

export type { ContentCard } from './index';

const nothing = async () => undefined;

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;
let customer = '';

/** In builds that speak to the sandbox it has cards for whoever is logged in; a browser has none else. */
const cards = {
  getContentCards: async (): Promise<ContentCard[] | undefined> =>
    sandbox === undefined
      ? undefined
      : (await axios.get(`${sandbox}/cards`, { params: { customer }, timeout: 30_000 })).data,
  report: async (id: string, what: 'viewed' | 'clicked') => {
    if (sandbox !== undefined) await axios.post(`${sandbox}/cards/${id}/${what}`, { customer });
  },
};

/** The service reaches customers on their phones only. */
export const messaging: typeof onPhones = {
  logEvent: nothing,
  changeUser: async (id) => {
    customer = id;
  },
  forgetCustomer: async () => {
    customer = '';
  },
  setEmail: nothing,
  setPhoneNumber: nothing,
  setLanguage: nothing,
  setAttribute: nothing,
  getDeviceId: nothing,
  getContentCards: cards.getContentCards,
  logContentCardClicked: (id) => cards.report(id, 'clicked'),
  logContentCardImpression: (id) => cards.report(id, 'viewed'),
  holdInAppMessages: nothing,
  onPushEvent: () => () => {},
};

export const getBrazeInitialUrl = nothing;
