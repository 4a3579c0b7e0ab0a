// What other forms about a customer take from that of the identity.
export { type BirthDate, readBirthDate, toDate } from '../../birthDate';
export { KYCSuccessIcon, VerifyIDReject } from '../../illustrations/identityCards';
export { findOption } from '../../options/findOption';
export {
  type ListSettings,
  useQueryAverageAnnualIncomes,
  useQueryDictionary,
  useQueryMaritalStatuses,
  useQueryOccupations,
  useQuerySourceOfFunds,
  useQueryUsagePurposes,
} from '../../options/queries';
export type { KYCOption } from '../../options/types';
export { K_DEFAULT_COUNTRY } from '../draft/draft';
export { IdentityScreenWrapper } from '../IdentityScreenWrapper';
export { deliver } from '../submission/deliver';
export { AddressForm } from './AddressForm';
export { BirthDateField, ChoiceField, LockedField, TextField } from './fields';
export { birthDay, REQUIRED, regionIn, requiredText } from './rules';
