/*
 * Collects an address in two steps. The form here gathers label, network, address and memo;
 * submitting it saves nothing yet but opens ProTravelRuleScreen, which asks for the owner. Its
 * answer comes back through a callback in the route params, and only then is everything sent
 * together.
 */
import { isMemoRequired } from 'modules/coins/public';
import { AddressForm, FormPage, NetworkField, useAddressEntry } from 'modules/contacts/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { renameIDRT } from 'modules/pro/core/public';
import { chooseNetwork } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Cell } from 'packages/tessel-ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Recipient } from '../routes';
import { NetworkLogo } from './EntryRow';
import { useMutateAddWithdrawalAddress, useQueryIsAddressValid, useTakenNames } from './queries';
import { useSaveEntry } from './useSaveEntry';

/** Saves an address outside of the exchange, for one asset on one of its networks. */
export default function ProAddOnChainAddressScreen() {
  const { navigationService, route, t } = useCommonProps<'ProAddOnChainAddressScreen'>();
  const { name, symbol } = route.params.asset;
  const entry = useAddressEntry();
  // An empty string means that no network has been chosen; the field and the form then both get
  // undefined in its place.
  const [network, setNetwork] = useState('');
  /** What was told of an address's owner stays, should it not be saved at the first try. */
  const [told, setTold] = useState<{ address: string; owner: Recipient }>();
  // Checks the entry's settled address for this asset on the chosen network, so all three make up
  // the question.
  const check = useQueryIsAddressValid({ address: entry.settled, asset: symbol, network });
  const { mutateAsync: add } = useMutateAddWithdrawalAddress('snackbar.address_created');
  const save = useSaveEntry();

  const choose = () => {
    Keyboard.dismiss();
    chooseNetwork({
      symbol,
      transactionType: 'send',
      // Whether a memo is possible depends on the network, so one typed for the previous network
      // is cleared and cannot be sent along with the new choice.
      onNetwork: (chosen) => {
        setNetwork(chosen);
        entry.setMemo('');
      },
    });
  };
  return (
    <FormPage title={t('settings.addressbook.header_new_address')} isPadded>
      <AddressForm
        entry={entry}
        taken={useTakenNames()}
        asset={<Cell icon={<ProAssetLogo symbol={symbol} />} title={name || symbol} description={renameIDRT(symbol)} />}
        networkField={
          <NetworkField
            network={network ? { logo: <NetworkLogo name={network} />, name: network } : undefined}
            onPress={choose}
          />
        }
        network={network ? { name: network, canHaveMemo: isMemoRequired({ blockchain: network }) } : undefined}
        check={check}
        onSubmit={({ name: label, address, memo }) =>
          void navigationService.push('ProTravelRuleScreen', {
            recipient: told?.address === address ? told.owner : undefined,
            // Runs after the owner form has been submitted. The owner is remembered with the
            // address before saving: a second try with the same address opens the form filled in,
            // while another address starts it empty.
            onSubmit: (owner) => {
              setTold({ address, owner });
              // The owner form answers in camel case, the exchange expects snake case.
              const { fullName: full_name, residentialAddress: residential_address } = owner;
              save(() => add({ label, address, asset: symbol, network, memo, full_name, residential_address }));
            },
          })
        }
      />
    </FormPage>
  );
}
