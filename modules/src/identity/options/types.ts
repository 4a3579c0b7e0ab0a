import { type Formed, flag, maybe, text } from 'packages/network/form';

/** One entry of a list that the exchange gives, in the language that was asked for. */
export const kycOption = { id: text, name: text, need_detail: flag };
export type KYCOption = Formed<typeof kycOption>;

/** A province, a city or a district. */
export const region = { id: text, name: text };
export const kycCountry = {
  country_name: text,
  /** Two letters. */
  country_code: maybe(text),
  /** Whether futures are open to people who live there. */
  futures_allowed: flag,
};
export type KYCCountry = Formed<typeof kycCountry>;
