export * from './contacts/api';
export {
  useMutateContacts,
  useMutateCreateContact,
  useMutateUpdateContact,
  useQueryContact,
  useQueryContacts,
} from './contacts/queries';
export { type KnownRecipient, useFindRecipient } from './contacts/useFindRecipient';
