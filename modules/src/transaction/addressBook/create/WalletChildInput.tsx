/*
 * Lets the customer choose one of a currency's networks. The field shows the present choice and
 * opens a full-screen list; a press there reports the network to the parent, which holds the
 * value, and closes the list.
 */
import type { SupportedCurrency, WalletChild } from 'modules/coins/public';
import { getNetworkLabel, getTokenNameFromWalletChild, NetworkLogo } from 'modules/coins/public';
import { NetworkField } from 'modules/contacts/public';
import { useTranslation } from 'packages/i18n';
import { Cell } from 'packages/tessel-ui';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FullScreenModal } from './FullScreenModal';

type Props = { wallet: SupportedCurrency; value: WalletChild | undefined; onChange: (network: WalletChild) => void };

/** The network that an address belongs to. */
export function WalletChildInput({ wallet, value, onChange }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Never reset, so that the field isn't marked before the list was opened and closed once. The
  // mark doesn't look at `value`, which the field gets beside it.
  const [wasOpen, setWasOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    setWasOpen(true);
  };
  // Networks without a blockchain name are left out, as the form checks an address by that name.
  // The token symbol is the key, so it must differ between the networks of one currency.
  return (
    <>
      <NetworkField
        network={value && { logo: <NetworkLogo network={value} />, name: getNetworkLabel(value) }}
        isMissing={wasOpen && !isOpen}
        onPress={open}
      />
      <FullScreenModal title={t('send.chooseblockchain.header')} isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <ScrollView>
          {wallet.wallets
            ?.filter(({ blockchainName }) => blockchainName)
            .map((network) => (
              <Cell
                key={network.tokenSymbol}
                icon={<NetworkLogo network={network} />}
                title={getNetworkLabel(network)}
                description={t('send.chooseblockchain.desc', {
                  blockchain_name: network.blockchainName,
                  tokenSymbol: getTokenNameFromWalletChild(network),
                })}
                onPress={() => {
                  onChange(network);
                  // The back button closes the list without `onChange`, so an earlier choice
                  // stays.
                  setIsOpen(false);
                }}
                testIDProps={{ cell: `btn-network-${network.tokenSymbol}` }}
              />
            ))}
        </ScrollView>
      </FullScreenModal>
    </>
  );
}
