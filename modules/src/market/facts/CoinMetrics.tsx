import { Widget } from 'modules/announcements/public';
import { CollapsibleCard } from 'modules/shared/cards/CollapsibleCard';
import { useTranslation } from 'packages/i18n';
import { CirculatingSupply, HelpOutline, MarketCap, PieChart, Volume } from 'packages/icons';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { bn } from 'packages/utils/bn';
import { formatCryptoAmount } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import { SplitBar } from '../SplitBar';
import type { CoinFigures } from './api';
import { DollarIcon, TradingActivityIcon, TradingVolumeIcon } from './icons';
import { useQueryCoinMetrics } from './queries';
import { explain, RowItem } from './RowItem';

/** What a coin is worth as a whole, and how much of it there is. */
export function CoinMetrics({ currency }: { currency: string }) {
  const { t } = useTranslation();
  const figures = useQueryCoinMetrics(currency).data;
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

type Row = {
  label: string;
  figure: keyof CoinFigures;
  Icon: IconComponent;
  isInUnits?: boolean;
  isOptional?: boolean;
};

const rows: Row[] = [
  { label: 'trading.metric.market_cap', figure: 'marketCap', Icon: MarketCap },
  { label: 'trading.metric.diluted_valuation', figure: 'fullyDilutedValuation', Icon: Volume },
  { label: 'trading.metric.circulating_supply', figure: 'circulatingSupply', Icon: CirculatingSupply, isInUnits: true },
  { label: 'trading.metric.max_supply', figure: 'maxSupply', Icon: PieChart, isInUnits: true },
  { label: 'trading.metric.trading_volume', figure: 'tradingVolume24h', Icon: TradingVolumeIcon },
  // Only coins that people lend or lock have it.
  { label: 'trading.metric.total_value_lock', figure: 'totalValueLock', Icon: DollarIcon, isOptional: true },
];

function Figures({ figures, currency }: { figures: CoinFigures; currency: string }) {
  const { t, i18n } = useTranslation();
  return (
    <>
      {rows.map(({ label, figure, Icon, isInUnits, isOptional }) => {
        // 0 stands for a figure that nobody knows.
        const known = readDecimalText(figures[figure])?.gt(0);
        if (!known && isOptional) return null;
        const short = formatCryptoAmount(String(figures[figure]), i18n.language);
        return (
          <RowItem
            key={figure}
            Icon={Icon}
            label={t(label)}
            value={!known ? '-' : isInUnits ? `${short} ${currency}` : `Rp ${short}`}
            helperText={t(`${label}.help`, { currency })}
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
  if (!buy.plus(sell).gt(0)) return null;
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
