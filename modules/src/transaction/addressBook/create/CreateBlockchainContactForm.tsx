/*
 * Collects a name, an address and a network and saves them as a contact, with a further step when
 * the owner has to be given. A query checks the address against the chosen chain while the form is
 * filled in. On submit the recipient is looked up, and the contact is either saved at once or kept
 * in `asked` until the owner page answers.
 */
import type { WalletChild } from 'modules/coins/public';
import { getTokenNameFromWalletChild, isMemoRequired, type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { AddressForm, useAddressEntry } from 'modules/contacts/public';
import {
  type BlockchainContact,
  useFindRecipient,
  useMutateCreateContact,
  useQueryValidNetworks,
} from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Cell, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { saveContact } from '../saveContact';
import { AddressBookAddressDetailModal } from './AddressBookAddressDetailModal';
import { WalletChildInput } from './WalletChildInput';

type NewAddress = BlockchainContact & { contact_name: string };

/** An address for a currency, on the network that it is meant for. */
export function CreateBlockchainContactForm({ wallet }: { wallet: SupportedCurrency }) {
  const { t } = useTranslation();
  const entry = useAddressEntry();
  const [network, setNetwork] = useState<WalletChild>();
  // The contact that waits for its owner's details; the owner page is open for as long as this is
  // set.
  const [asked, setAsked] = useState<NewAddress>();
  const [isBusy, setIsBusy] = useState(false);
  const { mutateAsync: create } = useMutateCreateContact();
  const findRecipient = useFindRecipient();

  // Empty until a network is chosen, which keeps the query below switched off.
  const chain = network?.blockchainName ?? '';
  // The answer is a list of networks, which the form gets as whether the chosen chain is among
  // them. Before there is an answer that is undefined and not false, so an unchecked address
  // differs from an invalid one.
  const valid = useQueryValidNetworks(entry.settled, [chain], Boolean(entry.settled && chain));

  const save = (contact: NewAddress) => saveContact(() => create(contact));
  // A contact is saved directly if a username was found and its currency doesn't contain IDRT;
  // otherwise the owner is asked for.
  const goOn = async (contact: NewAddress) => {
    setIsBusy(true);
    // The busy state ends after a failure too, but the rejection goes on, so nothing is then saved
    // and no page opens.
    const { username } = await findRecipient(contact).finally(() => setIsBusy(false));
    // Rupiah tokens have no owner here: the law asks for everybody.
    if (username && !contact.currency.includes('IDRT')) save(contact);
    else setAsked(contact);
  };
  // `onSubmit` reads `network!`, so the form must not submit before a network is chosen. An empty
  // memo is passed on as undefined.
  return (
    <>
      <AddressForm
        entry={entry}
        asset={
          <Cell
            icon={<WalletLogo wallet={wallet} />}
            title={wallet.name}
            description={getTokenNameFromWalletChild(network ?? wallet.wallets[0])}
            value={
              <Text variant="label14" color="productPrimary">
                {t('addressbook.contact_detail.button_edit')}
              </Text>
            }
            onPress={() => void navigationService.back()}
          />
        }
        networkField={
          <WalletChildInput
            wallet={wallet}
            value={network}
            onChange={(next) => {
              setNetwork(next);
              // A memo typed for one network must not be carried over to another.
              entry.setMemo('');
            }}
          />
        }
        network={network && { name: chain, canHaveMemo: isMemoRequired(network) }}
        check={{ ...valid, data: valid.data?.includes(chain) }}
        isBusy={isBusy}
        onSubmit={({ name, address, memo }) =>
          void goOn({ contact_name: name, address, currency: network!.tokenSymbol, memo: memo || undefined })
        }
      />
      <AddressBookAddressDetailModal
        preContact={asked}
        closeModal={(details) => {
          // Closes the page in either case. `asked` still holds the contact on the next line,
          // because setting the state doesn't change this render's variable.
          setAsked(undefined);
          if (asked && details) save({ ...asked, ...details });
        }}
      />
    </>
  );
}
