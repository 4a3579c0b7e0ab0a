import { type FetchConfig, request } from 'packages/network';
import { type Formed, flag, maybe, or, text } from 'packages/network/form';

const bilingual = { en: maybe(text), id: maybe(text) };

/** Something that may move the market, on its day. */
const cryptoEvent = {
  id: text,
  name: bilingual,
  description: or(bilingual, {}),
  /** "bullish", "bearish", or neither. */
  sentiment: or(text, ''),
  start_date: text,
  /** Codes of the coins that it is about. */
  related_tokens: maybe([text]),
  /** The first one is the coin that the event's page leads to. */
  call_to_actions: maybe([text]),
};
export type CryptoEvent = Formed<typeof cryptoEvent>;

const reminder = { active: flag, visible: flag };
export type CryptoEventReminder = Formed<typeof reminder>;
const cryptoEventDetail = { crypto_event: cryptoEvent, reminder: maybe(reminder) };
export type CryptoEventDetail = Formed<typeof cryptoEventDetail>;

type Id = { id: number | string };

export const getCryptoEvents = (params: { limit: number; page: number }) =>
  request({
    url: '/v3/marketing/crypto-event/list',
    params,
    showSnackbarOnError: false,
    answer: { data: { crypto_events: maybe([cryptoEvent]) } },
  });

/** Guests have an address of their own, where no event has a reminder. */
export const getCryptoEvent = ({ id, isLoggedIn }: Id & { isLoggedIn: boolean }) =>
  request({
    url: `/v3/marketing/crypto-event${isLoggedIn ? '' : '/guest'}`,
    params: { id },
    showSnackbarOnError: false,
    answer: { data: cryptoEventDetail },
  });

export const setReminder = (params: Id): FetchConfig => ({
  method: 'POST',
  url: '/v3/marketing/crypto-event/reminder',
  params,
});

export const deleteReminder = (params: Id): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/marketing/crypto-event/reminder',
  params,
});
