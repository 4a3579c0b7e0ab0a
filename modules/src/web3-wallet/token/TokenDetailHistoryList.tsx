/*
 * Lists the latest transactions of a token under a heading whose arrow opens the activity screen
 * for that token. The whole section, heading included, is left out as long as there is nothing to
 * list, be it that the query has not answered yet or that the token has no history.
 */
import { useQueryTransactionHistory, type W3WToken } from 'modules/web3-wallet/core/public';
import { TransactionItem } from 'modules/web3-wallet/transfer/history/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';

/**
 * Serves both as the limit of the request and as the cut before drawing, so a longer answer still
 * shows three rows.
 */
const LATEST = 3;

/** What has happened with a token lately; nothing where nothing has. */
export function TokenDetailHistoryList({ token }: { token: W3WToken }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: latest } = useQueryTransactionHistory({ limit: LATEST, token_id: token.id });
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!latest?.length) return null;
  return (
    <Box mt="l">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" pl="m" pr="xs">
        <Text fontFamily="Inter-SemiBold" accessibilityRole="header">
          {t('inbox.tab.system')}
        </Text>
        <IconButton
          variant="icon-20"
          onPress={() => void navigationService.navigate('W3WTokenActivityScreen', { token })}
          accessibilityLabel={t('web3.market_screener.token_detail.activity.label')}
          testID="btn-token-activity"
        >
          <ChevronRight width={16} height={16} color={colors.inkTertiary} />
        </IconButton>
      </Box>
      {latest.slice(0, LATEST).map((item) => (
        <TransactionItem key={item.transaction.id} item={item} />
      ))}
    </Box>
  );
}
