/*
 * Shows the watchlist, or suggestions in its place. One query hook supplies all three parts:
 * suggestions win as soon as there are any, otherwise tokens fill the list, and list is only
 * passed on so that SuggestedTokens can add to it. The header leads to the screen that edits the
 * watchlist.
 */
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useQueryScreenerWatchlist } from 'modules/web3-wallet/core/public';
import { TokenSection } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { ScreenerTokenList } from '../list/ScreenerTokenList';
import { SuggestedTokens } from './SuggestedTokens';

/** The tokens that the customer follows, or some to begin with. */
export function ScreenerWatchlistScene() {
  const { t } = useTranslation();
  const { list, tokens, suggestions } = useQueryScreenerWatchlist();
  // The hooks stand above this return, so switching between the two views doesn't change their
  // order. Without suggestions, or before they have come, the watchlist is shown.
  if (suggestions.data?.length) return <SuggestedTokens tokens={suggestions.data} list={list} />;
  return (
    <ScreenerTokenList
      data={tokens.data}
      ListHeaderComponent={tokens.data?.length ? <Head /> : undefined}
      ListEmptyComponent={<TokenSection of={tokens} empty={<EmptyState title={t('web3.watchlist.empty_state')} />} />}
    />
  );
}

/**
 * Drawn only above tokens; a loading or empty list has no header. The column titles match the rows
 * below: symbol and market cap on the left, price change on the right.
 */
function Head() {
  const { t } = useTranslation();
  return (
    <Box px="m" pt="m" pb="xs" gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <Text variant="h3" accessibilityRole="header" flexShrink={1}>
          {t('market.filter.watchlist')}
        </Text>
        <Button
          variant="text-button"
          onPress={() => void navigationService.navigate('W3WScreenerWatchlistEditScreen')}
          testID="btn-manage-watchlist"
        >
          {t('web3.market_screener.watchlist.manage_cta')}
        </Button>
      </Box>
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        <Text variant="label12" color="inkTertiary" flexShrink={1}>
          {`${t('web3.market_screener.all_tokens.title')} / ${t('web3.market_screener.market_cap.title')}`}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {t('web3.market_screener.price_change.title', { time: '(24H)' })}
        </Text>
      </Box>
    </Box>
  );
}
