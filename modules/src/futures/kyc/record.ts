import { kycData } from 'packages/network/customer';
import { type Formed, flag, maybe, oneOf, text } from 'packages/network/form';

/** The second verification, which futures need on top of the one for the exchange. */
const futuresData = {
  status: maybe(oneOf('approved', 'drafted', 'pending', 'rejected', '')),
  /** Why it was rejected. */
  verification_notes: maybe(text),
  bank_account_number: maybe(text),
  bank_code: maybe(text),
  /** The id of a saved account; empty for one that was typed in. */
  bank_id: maybe(text),
  bank_name: maybe(text),
  current_occupation_company_address: maybe(text),
  current_occupation_company_name: maybe(text),
  emergency_full_name: maybe(text),
  emergency_phone_number: maybe(text),
  emergency_relation: maybe(text),
  gov_related_member: flag,
  have_bankrupt_before: flag,
  house_ownership_status: maybe(text),
  investment_experience: flag,
  spouse_name: maybe(text),
};
export type PerpsKYCData = Formed<typeof futuresData>;

export const perpsKYCRecord = { kyc_data: maybe(kycData), kyc_futures: maybe(futuresData) };
export type PerpsKYCRecord = Formed<typeof perpsKYCRecord>;
