/*
 * Lays out the top of a token's page: its name and shortened contract address, the figures passed
 * in as children, and its logo with that of its chain. Without a token the shape stands where the
 * name would be, and the children are drawn all the same. Copying the address goes through
 * useCopyContract, which asks the backup guard before it touches the clipboard.
 */
import type { W3WScreenerToken, W3WToken } from 'modules/web3-wallet/core/public';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import type { ReactNode } from 'react';
import { useTrackTokenDetailActivities } from '../useTrackTokenDetailActivities';

type Props = {
  /**
   * Either kind will do, as only the name, symbol, contract address and the two images are read.
   */
  token?: W3WToken | W3WScreenerToken;
  /** In place of a name that isn't known yet. */
  shape?: ReactNode;
  /** Its price, and how that has changed. */
  children: ReactNode;
};

/** Which token this is: strangers choose names, so its address stands beside it. */
export const TokenHead = ({ token, shape, children }: Props) => (
  <Box flexDirection="row" gap="m" px="m" pt="xs">
    <Box flex={1} minWidth={0}>
      <Box flexDirection="row" alignItems="center" gap="xs" minHeight={24}>
        {token ? (
          <Text
            variant="label14"
            fontFamily="Inter-SemiBold"
            numberOfLines={1}
            flexShrink={1}
            accessibilityRole="header"
          >
            {token.name ?? token.symbol}
          </Text>
        ) : (
          shape
        )}
        {token?.contract_address ? <ContractAddress address={token.contract_address} /> : null}
      </Box>
      {children}
    </Box>
    <W3WTokenLogo
      tokenImageUrl={token?.image_url}
      networkImageUrl={token?.blockchain.image_url}
      size={40}
      networkSize={25}
    />
  </Box>
);

/**
 * Stands only beside a token that has a contract address. What is seen and read aloud is
 * shortened, while the copy and the tracking get the whole address.
 */
function ContractAddress({ address }: { address: string }) {
  const { colors } = useTheme();
  const copy = useCopyContract(address);
  const { trackClickCopyContractAddress } = useTrackTokenDetailActivities();
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      hitSlop={12}
      onPress={() => {
        // The press is tracked whether or not the backup guard lets the copy go ahead.
        copy();
        trackClickCopyContractAddress(address);
      }}
      accessibilityLabel={t('web3.market_screener.token_detail.copy.label', { address: truncateAddress(address) })}
    >
      <Text variant="label12" fontFamily="IBMPlexMono-Regular" color="inkTertiary" numberOfLines={1}>
        {truncateAddress(address)}
      </Text>
      <Copy width={14} height={14} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}

/** Whoever copies it may be about to buy the token elsewhere and send it here: a phone without a backup could lose that. */
export function useCopyContract(address: string) {
  const { save } = useClipboard();
  const { handleBackupGuard } = useBackupGuard('W3WReceiveScreen');
  // The saving is passed to the guard as a function, so nothing is copied until the guard calls
  // it. Calling save directly would skip the question about a backup.
  return () => void handleBackupGuard({ func: () => void save(address) });
}
