/** One entry of a list that the exchange gives, in the language that was asked for. */
export type KYCOption = { id: string; name: string; need_detail: boolean };

/** A province, a city or a district. */
export type Region = { id: string; name: string };

export type KYCCountry = {
  country_name: string;
  /** Two letters. */
  country_code?: string;
  /** Whether futures are open to people who live there. */
  futures_allowed: boolean;
};
