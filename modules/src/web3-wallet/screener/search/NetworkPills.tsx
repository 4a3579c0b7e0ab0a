/*
 * Shows the screener's networks as wrapping pills under a short prompt and hands the pressed one
 * to onChoose. The search screen puts them in place of its filters when an address has no hits and
 * no network narrows the search.
 */
import { useQueryScreenerBlockchains, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { NetworkName } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { Keyboard } from 'react-native';

/** Asks on which network an address may be. */
export function NetworkPills({ onChoose }: { onChoose: (network: W3WNetworkChoice) => void }) {
  const { t } = useTranslation();
  // Until the networks have come, or if they fail to, the list is empty and the prompt stands
  // alone.
  const { data: networks = [] } = useQueryScreenerBlockchains();
  return (
    <Box px="m" pb="s" gap="xs">
      <Text variant="label12" color="inkTertiary">
        {t('wallet.\u200bweb3\u200b.market_screener.\u200btoken_search_suggestion')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {networks.map((network) => (
          <TouchableOpacity
            key={network.id}
            minHeight={36}
            justifyContent="center"
            px="s"
            borderWidth={1}
            borderColor="borderSecondary"
            borderRadius="full"
            hitSlop={4}
            onPress={() => {
              // The pills stand outside the result list, so that list's own keyboard handling
              // doesn't reach them.
              Keyboard.dismiss();
              onChoose(network);
            }}
            testID={`pill-network-${network.name}`}
          >
            <NetworkName network={network} size={20} />
          </TouchableOpacity>
        ))}
      </Box>
    </Box>
  );
}
