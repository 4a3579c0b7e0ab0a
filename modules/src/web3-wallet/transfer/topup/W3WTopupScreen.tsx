/*
 * Lists the customer's coins on the exchange with their balance and value. Pressing one opens the
 * choice of a network for it, or tells that there isn't enough where its balance is zero. The list
 * comes from useQueryRetailTokenList, and useListOf adds what stands there when it is empty.
 */
import { useNavigation } from '@react-navigation/native';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN } from 'modules/web3-wallet/core/public';
import { amountsOf, TokenItemCard } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useEffect } from 'react';
import { chooseTopUpNetwork } from './chooseTopUpNetwork';
import { type RetailToken, useQueryRetailTokenList } from './retailTokens';
import { getIsZeroBalance, tellTopUpNotEnough } from './useTopUpNavigationHelper';

/** Brings coins from the exchange into the web3 wallet. */
export default function W3WTopupScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('web3.receive.top_up.header') });
  // Set as soon as the screen opens, whether or not anything is topped up afterwards.
  useEffect(() => defaultKVStore.set(K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN, true), []);
  const tokens = useQueryRetailTokenList();
  // Rows are keyed by symbol, so a symbol may stand in the list only once. The column headings
  // wait for at least one coin: over an empty or still unknown list they would head nothing.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledFlatList
        data={tokens.data}
        keyExtractor={({ symbol }) => symbol}
        renderItem={({ item }) => <TopUpTokenItem token={item} />}
        ListHeaderComponent={
          <Box px="m" pt="s" pb="xs">
            <Text variant="h3" accessibilityRole="header" mb="s">
              {t('web3.receive.exchange_wallet.header')}
            </Text>
            {tokens.data?.length ? (
              <Box flexDirection="row" justifyContent="space-between">
                <Text variant="label12" color="inkTertiary">
                  {t('web3.top_up.asset.label')}
                </Text>
                <Text variant="label12" color="inkTertiary">
                  {t('web3.top_up.available_balance.label')}
                </Text>
              </Box>
            ) : null}
          </Box>
        }
        {...useListOf(tokens, {
          empty: (
            <EmptyState
              title={t('web3\u200b.\u200btoken_search.top_up_dovra.error.title')}
              text={t('web3\u200b.\u200btoken_search.top_up_dovra.error.desc')}
            />
          ),
        })}
      />
    </ScreenContainer>
  );
}

/**
 * One coin of the exchange. The press looks at active_balance as it came and not at the rounded
 * balance, so an amount too small to be shown still counts as something to top up with.
 */
function TopUpTokenItem({ token }: { token: RetailToken }) {
  const { i18n } = useTranslation();
  const { symbol, name, logo, active_balance, price } = token;
  // Rounded before it is multiplied, so the value belongs to the balance that the row shows.
  const balance = bn(active_balance).dp(K_MAX_DP_WALLET);
  // Without a price there is no value, which is not the same as a value of zero. Otherwise it is
  // rounded up to a whole number: a balance of 0.5 at a price of 1001 makes 500.5, and shows as
  // 501.
  const value = price === undefined ? undefined : balance.times(price).integerValue(bn.ROUND_CEIL);
  return (
    <TokenItemCard
      tokenImageUrl={logo}
      title={name ?? symbol}
      description={symbol}
      {...amountsOf({ balance, symbol, value, canHide: true }, i18n.language)}
      onPress={() => (getIsZeroBalance(active_balance) ? tellTopUpNotEnough(symbol) : chooseTopUpNetwork(token))}
      testId={{ card: 'lbl-token-item', title: 'lbl-token-name', description: 'lbl-token-symbol' }}
    />
  );
}
