import type { FetchConfig } from 'packages/network';

type Bilingual = { en?: string; id?: string };

/** Something that may move the market, on its day. */
export type CryptoEvent = {
  id: number | string;
  name: Bilingual;
  description: Bilingual;
  /** "bullish", "bearish", or neither. */
  sentiment: string;
  start_date: string;
  /** Codes of the coins that it is about. */
  related_tokens?: string[];
  /** The first one is the coin that the event's page leads to. */
  call_to_actions?: string[];
};

export type CryptoEventReminder = { active?: boolean; visible?: boolean };
export type CryptoEventDetail = { crypto_event: CryptoEvent; reminder?: CryptoEventReminder };

type Id = { id: number | string };

export const getCryptoEvents = (params: {
  limit: number;
  page: number;
}): FetchConfig<{ data: { crypto_events?: CryptoEvent[] } }> => ({
  url: '/v3/marketing/crypto-event/list',
  params,
  showSnackbarOnError: false,
});

/** Guests have an address of their own, where no event has a reminder. */
export const getCryptoEvent = ({
  id,
  isLoggedIn,
}: Id & { isLoggedIn: boolean }): FetchConfig<{ data?: CryptoEventDetail }> => ({
  url: `/v3/marketing/crypto-event${isLoggedIn ? '' : '/guest'}`,
  params: { id },
  showSnackbarOnError: false,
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
