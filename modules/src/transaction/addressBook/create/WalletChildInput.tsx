import type { SupportedCurrency, WalletChild } from 'modules/coins/public';
import { getNetworkLabel, getTokenNameFromWalletChild, NetworkLogo } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons';
import { Box, Cell, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FullScreenModal } from './FullScreenModal';

type Props = { wallet: SupportedCurrency; value: WalletChild | undefined; onChange: (network: WalletChild) => void };

/** The network that an address belongs to. */
export function WalletChildInput({ wallet, value, onChange }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(false);
  const label = t('settings.addressbook.new_address.blockchain');
  const open = () => {
    setIsOpen(true);
    setWasOpen(true);
  };
  return (
    <Box gap="xxs">
      <Text variant="label12" fontFamily="Inter-SemiBold" aria-hidden>
        {label}
      </Text>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        minHeight={52}
        px="m"
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="s"
        accessibilityLabel={`${label} ${value ? getNetworkLabel(value) : ''}`}
        onPress={open}
        testID="btn-network"
      >
        {value && <NetworkLogo network={value} />}
        <Text flex={1} variant="label14" color={value ? 'inkPrimary' : 'inkTertiary'}>
          {value ? getNetworkLabel(value) : t('section_title.select_blockchain')}
        </Text>
        <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
      {wasOpen && !isOpen && !value && (
        <Text variant="label12" color="alertDanger" role="alert">
          {t('form.error.required')}
        </Text>
      )}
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
                  setIsOpen(false);
                }}
                testIDProps={{ cell: `btn-network-${network.tokenSymbol}` }}
              />
            ))}
        </ScrollView>
      </FullScreenModal>
    </Box>
  );
}
