/*
 * Shows the whole holding of one currency, its worth in rupiah now, and that worth over a chosen
 * period. The current balance and the chart history come from separate queries; both go to
 * ValueOverTime together with the headline built here. The headline gives the worth first and, for
 * a coin, the amount of the coin below it.
 */
import {
  FormattedBalanceText,
  formatRupiah,
  inRupiah,
  LeadingFigure,
  useQueryBalanceWallet,
} from 'modules/coins/public';
import { K_CHART_WALLET_DETAIL_SCREEN } from 'modules/shared/charts/ChartTimelineButtons';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { hasNoAnswer } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_DETAIL_SCREEN } from 'packages/tracking/events';
import { useAssetValueInfoPopup } from '../tab/useAssetValueInfoPopup';
import { useQueryAssetValueChart } from '../valueChart/queries';
import { useValuePeriod, ValueOverTime } from '../valueChart/ValueOverTime';

/** What the customer has of a currency in all, with what open orders hold back, and what that is and was worth. */
export function AssetValue({ wallet: { currencyGroup, name } }: { wallet: { currencyGroup: string; name: string } }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { show } = useAssetValueInfoPopup(name);
  const balance = useQueryBalanceWallet({ currencyGroup, enableRefetch: true });
  // dp(0) rounds to whole rupiah. The result is an object even when it is zero, so an empty wallet
  // still counts as having a worth, and a loaded balance turns total into an error only if
  // inRupiah gives nothing for it.
  const worth = balance.data && inRupiah(balance.data)?.dp(0);
  // What is no number now will not become one by waiting.
  const total = { ...balance, data: worth, isError: balance.isError || (balance.data && !worth) === true };
  // One period object serves both sides: its timeframe chooses the history to fetch, and
  // ValueOverTime gets the same object, so the chart and the query follow a single choice.
  const period = useValuePeriod();
  const history = useQueryAssetValueChart({ timeframe: period.timeframe, currency: currencyGroup });
  return (
    <ValueOverTime
      {...{ period, history, total }}
      chartType={K_CHART_WALLET_DETAIL_SCREEN}
      share={{ asset: name, currencyGroups: [] }}
      shareEvent={K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_DETAIL_SCREEN}
      headline={
        <Box alignItems="flex-start">
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            gap="xs"
            hitSlop={{ top: 16, bottom: 4 }}
            onPress={show}
          >
            <Text variant="label12" color="inkTertiary">
              {t('wallet.total_asset.title', { token_name: name })}
            </Text>
            <HelpOutline width={17} height={17} color={colors.inkTertiary} />
          </TouchableOpacity>
          <LeadingFigure mt="xxxs" maxWidth="100%" isError={hasNoAnswer(total)}>
            {worth && formatRupiah(worth)}
          </LeadingFigure>
          {currencyGroup !== 'IDR' && balance.data && (
            <FormattedBalanceText
              enableObfuscation
              color="inkSecondary"
              prefix={currencyGroup}
              value={balance.data.summarized_balance}
              testID="lbl-asset-total-coin"
            />
          )}
        </Box>
      }
    />
  );
}
