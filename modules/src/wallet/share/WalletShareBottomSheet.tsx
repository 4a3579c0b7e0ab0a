import { ChartLineV3 } from 'modules/coins/charts/public';
import { DiffPriceText } from 'modules/coins/public';
import { ReferralImageSection } from 'modules/referral/share/public';
import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import { getFormattedDateRange } from 'modules/shared/charts/getFormattedDateRange';
import {
  type ChartInterval,
  K_PRICE_CHART_INTERVAL_ALL,
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_WEEK,
} from 'modules/shared/charts/intervals';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { Switch } from 'modules/shared/controls/Switch';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { getEmojiForPriceChange } from './getEmojiForPriceChange';
import { WalletTopAssetList } from './WalletTopAssetList';

type WalletShare = {
  /** The name of the one asset whose value is shared; all of them without it. */
  asset?: string;
  /** What the customer holds. */
  currencyGroups: readonly string[];
  currentPrice: number;
  /** What the change is counted from. */
  diffPrice: number;
  interval: ChartInterval;
  /** Oldest first. */
  totalAccountValue: readonly ChartPoint[];
};

/**
 * For these intervals the label includes the day; any other range is asked for without it.
 */
const withDays: readonly ChartInterval[] = [
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_MONTH,
];

function usePeriod({ interval, totalAccountValue: points }: WalletShare): string {
  const { t, i18n } = useTranslation();
  const [first, last] = [points[0], points.at(-1)];
  // Without points there are no dates to name, so an empty chart gets the same label as the full
  // history. A single point serves as both start and end.
  if (!first || !last || interval === K_PRICE_CHART_INTERVAL_ALL) return t('sharing.label.alltime');
  return getFormattedDateRange({
    startDate: new Date(first.date),
    endDate: new Date(last.date),
    isShowDate: withDays.includes(interval),
    language: i18n.language,
  });
}

/** How the value of what a customer owns has moved, as a picture without amounts. */
export function WalletShareBottomSheet(share: WalletShare) {
  const { t } = useTranslation();
  // The sheet and the picture must get the same ref, as this is how the sheet reaches the view to
  // capture. The toggle stays outside the picture, so it isn't part of the image.
  const picture = useRef<View>(null);
  // Off at first, so currencies appear in the picture only after the customer chooses so.
  const [isShowAssets, setIsShowAssets] = useState(false);
  // Used twice, as the label inside the picture and as part of the file name.
  const period = usePeriod(share);
  return (
    <ShareCaptureSheet title={t('general.label.share_image')} filename={`dovra_wallet_${period}`} viewRef={picture}>
      <SharedPicture viewRef={picture}>
        <ShareImage {...share} isShowAssets={isShowAssets && share.currencyGroups.length > 0} label={period} />
      </SharedPicture>
      {share.currencyGroups.length > 0 && (
        <WalletShowAssetToggle isShowAssets={isShowAssets} handleToggleShowHide={setIsShowAssets} />
      )}
    </ShareCaptureSheet>
  );
}

type ToggleProps = { isShowAssets: boolean; handleToggleShowHide: (isShown: boolean) => void };

/**
 * Keeps no state of its own: the switch shows what the parent holds and reports changes back, so
 * picture and switch can't disagree.
 */
function WalletShowAssetToggle({ isShowAssets, handleToggleShowHide }: ToggleProps) {
  const { t } = useTranslation();
  return (
    <Box
      mx="m"
      px="m"
      py="xs"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
    >
      <Text flexShrink={1}>{t('sharing.label.show_asset')}</Text>
      <Switch value={isShowAssets} onChange={handleToggleShowHide} accessibilityLabel={t('sharing.label.show_asset')} />
    </Box>
  );
}

function ShareImage({
  asset,
  currencyGroups,
  currentPrice,
  diffPrice,
  totalAccountValue,
  isShowAssets,
  label,
}: WalletShare & { isShowAssets: boolean; label: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Undefined until the answer is there, and for customers without a username. The title then uses
  // the wording for one's own portfolio and changes once a name arrives.
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  const width = useColumnWidth() - 32;
  // The larger figure goes with the extra row of assets, so the height is worked out anew when the
  // toggle changes.
  const height = useChartHeight(isShowAssets ? 425 : 350);
  const whose = username ? 'portfolio' : 'own_portfolio';
  // The translation keys are put together here, four in all, such as
  // "sharing.label.asset_own_portfolio". A search for a full key won't find this use, so renaming
  // one means changing the parts as well.
  const title = asset
    ? t(`sharing.label.asset_${whose}`, { asset, username })
    : t(`sharing.label.${whose}`, { username });
  // An unchanged value counts as a gain for the line's colour: 100 against a start of 100 is drawn
  // in the success colour, 90 in the danger colour.
  return (
    <>
      <Box p="m" pb="none" gap="xxs">
        <Box flexDirection="row" justifyContent="space-between" alignItems="center" gap="m">
          <Text variant="label12" fontFamily="Inter-SemiBold" flexShrink={1}>
            {title}
          </Text>
          <DovraLogo width={50} height={10} />
        </Box>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <DiffPriceText
            {...{ currentPrice, diffPrice }}
            variant="h36"
            fontFamily="NeueHaasGroteskDisplayPro"
            enableObfuscation
            enablePriceSign
            showZeroPercentage
          />
          <Text variant="h2">{getEmojiForPriceChange(diffPrice, currentPrice)}</Text>
        </Box>
        <Text variant="label12" color="inkTertiary">
          {label}
        </Text>
      </Box>
      <ChartLineV3
        data={totalAccountValue}
        color={diffPrice <= currentPrice ? colors.alertSuccess : colors.alertDanger}
        enableObfuscation
        isShowPointView={false}
        {...{ width, height }}
      />
      {isShowAssets && <WalletTopAssetList wallets={currencyGroups} />}
      <ReferralImageSection />
    </>
  );
}
