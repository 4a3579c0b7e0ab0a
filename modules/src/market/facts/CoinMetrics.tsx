/*
 * Shows the market figures of a coin in a collapsible card: a row for each entry of
 * `coinFigureRows` that has something to show, then the split between buyers and sellers, and a
 * disclaimer. `CoinMetrics` asks for the figures and passes them to `Figures`, where `figureText`
 * makes text of them for the rows; `Activity` gets the same figures and picks out its two.
 */
import { Widget } from 'modules/announcements/public';
import { CollapsibleCard } from 'modules/shared/cards/CollapsibleCard';
import { useTranslation } from 'packages/i18n';
import { CirculatingSupply, HelpOutline, MarketCap, PieChart, Volume } from 'packages/icons';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { SplitBar } from '../SplitBar';
import type { CoinFigures } from './api';
import { coinFigureRows, figureText } from './coinFigureRows';
import { DollarIcon, TradingActivityIcon, TradingVolumeIcon } from './icons';
import { useQueryCoinMetrics } from './queries';
import { explain, RowItem } from './RowItem';

/** What a coin is worth as a whole, and how much of it there is. */
export function CoinMetrics({ currency }: { currency: string }) {
  const { t } = useTranslation();
  const figures = useQueryCoinMetrics(currency).data;
  // Loading and a failure without earlier data look alike here: the card is left out, with no
  // placeholder and no error.
  if (!figures) return null;
  return (
    <Box px="m">
      <CollapsibleCard
        title={t('trading.metric.title')}
        renderContent={() => <Figures figures={figures} currency={currency} />}
        testID="CoinMetrics"
      />
    </Box>
  );
}

/**
 * Partial because not every figure has a row, `activityBuy` for one. `Figures` takes an icon for
 * granted, so a new entry in `coinFigureRows` needs one here as well.
 */
const icons: Partial<Record<keyof CoinFigures, IconComponent>> = {
  marketCap: MarketCap,
  fullyDilutedValuation: Volume,
  circulatingSupply: CirculatingSupply,
  maxSupply: PieChart,
  tradingVolume24h: TradingVolumeIcon,
  totalValueLock: DollarIcon,
};

function Figures({ figures, currency }: { figures: CoinFigures; currency: string }) {
  const { t, i18n } = useTranslation();
  return (
    <>
      {coinFigureRows.map((row) => {
        const text = figureText(figures, row, i18n.language);
        // A figure without text loses its row only if the row is optional; otherwise the row stays
        // and shows a dash. Figures in units carry the code behind them, as in `21 BTC`, the
        // others `Rp` in front.
        if (!text && row.isOptional) return null;
        return (
          <RowItem
            key={row.figure}
            Icon={icons[row.figure]!}
            label={t(row.label)}
            value={!text ? '-' : row.isInUnits ? `${text} ${currency}` : `Rp ${text}`}
            helperText={t(`${row.label}.help`, { currency })}
          />
        );
      })}
      <Activity {...figures} />
      <Text variant="label12" color="inkTertiary" mt="s">
        {t('trading.metric.disclaimer')}
      </Text>
      <Box mt="s">
        <Widget widgetName="trading_disclaimer" language={i18n.language} />
      </Box>
    </>
  );
}

/** Whether the world buys or sells. */
function Activity({ activityBuy, activitySell }: CoinFigures) {
  const { t } = useTranslation();
  const buy = readDecimalText(activityBuy) ?? bn(0);
  const sell = readDecimalText(activitySell) ?? bn(0);
  // Guards the division below, where two zeros would give NaN. A side that could not be read
  // counts as 0, so one side alone is enough to go on.
  if (!buy.plus(sell).gt(0)) return null;
  // Dividing by the sum means the two need not add up to 1 or 100: 30 and 60 give 3000 / 90,
  // rounded to 33. The other side is shown as 100 - 33 = 67 and not rounded by itself, since 12.5
  // and 87.5 would then become 13 and 88, which is 101.
  const bought = buy.times(100).div(buy.plus(sell)).dp(0, bn.ROUND_HALF_UP).toNumber();
  const title = t('trading.metric.user_activity');
  return (
    <TouchableHighlight
      py="s"
      gap="xs"
      borderRadius="none"
      onPress={() => explain(title, t('trading.metric.user_activity.help'))}
    >
      <Box flexDirection="row" alignItems="center" gap="xs">
        <TradingActivityIcon aria-hidden />
        <Text color="inkSecondary" flex={1}>
          {title}
        </Text>
        <HelpOutline width={14} height={14} opacity={0.5} aria-hidden />
      </Box>
      <SplitBar left={bought} right={100 - bought} />
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="label12" color="productPrimary">
          {t('trading.metric.user_activity.buy', { percentage: bought })}
        </Text>
        <Text variant="label12" color="alertDanger">
          {t('trading.metric.user_activity.sell', { percentage: 100 - bought })}
        </Text>
      </Box>
    </TouchableHighlight>
  );
}
