/*
 * Lists up to four figures about a token, each on a row with an icon. The amounts arrive as
 * finished text and are neither calculated nor formatted here; a figure that wasn't sent leaves
 * out its row. Pressing a row opens a popup with the explanation that was handed to it.
 */
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Fire, HelpOutline } from 'packages/icons';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { MarketStatsIcon, MaxSupplyIcon, SupplyIcon } from './icons';

/**
 * These names are the names of the settings in the content service, which Widget spreads as props.
 * Renaming one here alone would make its row disappear.
 */
type Props = {
  market_capitalization?: string;
  supply?: string;
  max_supply?: string;
  /**
   * The two burned amounts share one row, which appears as soon as either is there: this one on
   * the upper line, the rupiah amount in smaller type below.
   */
  burned_in_dvq?: string;
  burned_in_idr?: string;
};

/** The figures of the exchange's own token, as the exchange writes them. */
export function WidgetMarketStatistic(props: Props) {
  const { t } = useTranslation();
  // Derives the key of the explanation from that of the label: "trading.metric.max_supply" becomes
  // "trading.metric.max_supply.help". A new figure that uses this needs both texts. The burn row
  // has a key of another form and so passes its explanation directly.
  const help = (key: string) => t(`${key}.help`, { currency: 'DVQ' });
  const { market_capitalization, supply, max_supply, burned_in_dvq, burned_in_idr } = props;
  return (
    <Box>
      <Text variant="h3" accessibilityRole="header">
        {t('trading.metric.title')}
      </Text>
      {market_capitalization && (
        <StatisticItem
          Icon={MarketStatsIcon}
          label={t('trading.metric.market_cap')}
          help={help('trading.metric.market_cap')}
          amount={market_capitalization}
        />
      )}
      {supply && (
        <StatisticItem
          Icon={SupplyIcon}
          label={t('trading.metric.circulating_supply')}
          help={help('trading.metric.circulating_supply')}
          amount={supply}
        />
      )}
      {max_supply && (
        <StatisticItem
          Icon={MaxSupplyIcon}
          label={t('trading.metric.max_supply')}
          help={help('trading.metric.max_supply')}
          amount={max_supply}
        />
      )}
      {(burned_in_idr || burned_in_dvq) && (
        <StatisticItem
          Icon={Fire}
          label={t('trading.metric.burn')}
          help={t('trading.metric.burn.pop_up.desc')}
          amount={burned_in_dvq}
          secondAmount={burned_in_idr}
        />
      )}
      <Text variant="label12" color="inkTertiary" mt="xs">
        {t('dvq.landing.metric.disclaimer')}
      </Text>
    </Box>
  );
}

/**
 * help is text that is already translated, not a key. secondAmount adds a smaller line under the
 * amount and is left out when empty.
 */
type ItemProps = { Icon: IconComponent; label: string; help: string; amount?: string; secondAmount?: string };

/** A figure that explains itself when it is pressed. */
function StatisticItem({ Icon, label, help, amount, secondAmount }: ItemProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The popup only informs, so it has no cancel button and its result is ignored. The row's label
  // serves as its title.
  const explain = () =>
    void PopupService.show({
      title: label,
      description: help,
      confirmText: t('portfolio.summary.popup.cta'),
      showCancel: false,
    });
  // The whole row is the press target, not just the question mark, which is therefore hidden from
  // screen readers along with the leading icon.
  return (
    <TouchableHighlight flexDirection="row" alignItems="center" gap="xs" minHeight={46} onPress={explain}>
      <Icon width={16} height={16} color={colors.productPrimary} aria-hidden />
      <Text flex={1} variant="label14" numberOfLines={1}>
        {label}
      </Text>
      <Box alignItems="flex-end">
        <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
          {amount}
        </Text>
        {secondAmount && (
          <Text variant="label12" color="inkSecondary">
            {secondAmount}
          </Text>
        )}
      </Box>
      <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableHighlight>
  );
}
