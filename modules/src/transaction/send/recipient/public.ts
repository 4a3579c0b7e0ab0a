export { useQueryValidNetworks } from '../network/useQueryValidNetworks';
export { AddressNotSupportedBottomSheet } from './AddressNotSupportedBottomSheet';
export { AddressBookContactCard, RecipientCard, RecipientUsernameCard } from './cards/RecipientCard';
export * from './contacts/api';
export {
  useMutateContacts,
  useMutateCreateContact,
  useMutateUpdateContact,
  useQueryContact,
  useQueryContacts,
} from './contacts/queries';
export { useAddressOwner } from './contacts/useAddressOwner';
export { isFillTravelRuleRequired, useFindRecipient } from './contacts/useFindRecipient';
