/*
 * Looks up who owns an address and picks the next screen. It hands back a function instead of
 * navigating at once, so the caller decides when to move on.
 */
import type { Next } from 'modules/shared/screen/useFollow';
import { navigationService } from 'packages/navigation';
import type { AddressBookContact, BlockchainAddress } from '../recipient/contacts/api';
import { isFillTravelRuleRequired, useFindRecipient } from '../recipient/contacts/useFindRecipient';
import type { OnNetwork } from '../routes';

/** The step after a complete address: who stands behind it, if the law wants to know that, or how much. */
export function useGoOnToAddress() {
  const findRecipient = useFindRecipient();
  return async (recipient: BlockchainAddress, on: OnNetwork, chosen?: AddressBookContact): Promise<Next> => {
    const found = await findRecipient(recipient);
    // A contact that the lookup finds goes before the one the customer chose, which only fills the
    // gap.
    const known = { ...found, contact: found.contact ?? chosen };
    if (isFillTravelRuleRequired(known, recipient.currency)) {
      const details = { blockchainAddress: recipient, contact: known.contact, ...on };
      return () => navigationService.navigate('SendAddressDetailScreen', details);
    }
    // Without a contact both details stay undefined, and the send goes on without them.
    const { full_name: fullName, residential_address: residentialAddress } = known.contact?.blockchain_contact ?? {};
    const { address, memo } = recipient;
    return () => navigationService.navigate('SendAmountScreen', { address, memo, fullName, residentialAddress, ...on });
  };
}
