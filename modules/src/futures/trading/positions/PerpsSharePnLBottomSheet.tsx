/*
 * Composes a picture of a position's result and wraps it in the sheet that shares it. The position
 * is frozen when the sheet first renders, and percentage, side, colour and background are all
 * derived from that copy. The invitation is drawn inside the same picture, so it is shared along
 * with the result. The component is the default export because it is loaded with lazy, which
 * expects one.
 */
import {
  getPercentageColor,
  getPnlPercentage,
  getPnlPlusMinusSign,
  K_PERPS_SHARE_FILE_PREFIX,
  type PerpsPosition,
  usePerpsConfigExperiment,
  usePerpsFormatter,
} from 'modules/pro/core/public';
import { ReferralImageSection } from 'modules/referral/share/public';
import { Kawung } from 'modules/shared/Kawung';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons/DovraLogo';
import { Box, Image, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { MarketName } from '../orders/MarketName';
import { SideBadge } from '../orders/SideBadge';

/**
 * Only the position is frozen below. The leverage is used as it is passed, so the caller has to
 * hand over one that fits.
 */
type Props = { position: PerpsPosition; leverage: number };

/** How a position stands, as a picture with the customer's invitation. It tells no amounts. */
export default function PerpsSharePnLBottomSheet({ position, leverage }: Props) {
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  // Given to both the sheet and the picture, which is how the sheet reaches the view it is to
  // share.
  const picture = useRef<View>(null);
  // What is shared is what was pressed, wherever the price goes meanwhile.
  const [{ symbol, size, entryPrice, markPrice, maintenanceMargin, unrealizedPnL }] = useState(position);
  // The result is measured against the maintenance margin and is a percentage, so the picture can
  // show success without telling how much money is behind it.
  const result = getPnlPercentage({ maintenanceMargin: bn(maintenanceMargin), unrealizedPnL: bn(unrealizedPnL) });
  const { pnlLossBackgroundImageUrl, pnlProfitBackgroundImageUrl } = usePerpsConfigExperiment();
  // A result of exactly 0 takes the profit image. Either image may be missing from the
  // configuration, in which case a pattern in the colour of the result is drawn instead.
  const background = result.lt(0) ? pnlLossBackgroundImageUrl : pnlProfitBackgroundImageUrl;
  // The size serves only to tell the side; the number itself doesn't appear in the picture.
  const isLong = size > 0;
  const color = getPercentageColor(result.toNumber());
  // The type keeps each entry a pair of label and price. Without it both would be inferred as
  // string or number, and neither t nor formatPrice could take them. The label is also the React
  // key, so it must not occur twice.
  const prices: [string, number][] = [
    ['pro.futures.positions.entry_price.label', entryPrice],
    ['pro.futures.positions.mark_price.label', markPrice],
  ];
  // Everything inside SharedPicture belongs to the image, while the title is the sheet's own. The
  // percentage is written without its sign after the sign has been put in front, so a minus can't
  // appear twice: 12.5 is written as 12.50 whichever way it went.
  return (
    <ShareCaptureSheet
      title={t('general.label.share_image')}
      filename={`${K_PERPS_SHARE_FILE_PREFIX}${symbol}`}
      viewRef={picture}
    >
      <SharedPicture viewRef={picture}>
        <Box p="m" gap="m" overflow="hidden">
          {background ? (
            <Box position="absolute" top={0} bottom={0} left={0} right={0} opacity={0.3}>
              <Image source={background} width="100%" height="100%" contentFit="cover" aria-hidden />
            </Box>
          ) : (
            <Kawung from="right" color={color} opacity={0.15} />
          )}
          <DovraLogo width={70} height={14} />
          <Box flexDirection="row" alignItems="center" gap="xxs">
            <Text variant="label16" fontFamily="Inter-SemiBold">
              <MarketName symbol={symbol} />
            </Text>
            <SideBadge isLong={isLong} label={isLong ? 'pro.futures.badge.long' : 'pro.futures.badge.short'} />
            <Text variant="label12" color="inkSecondary">{`${bn(leverage).dp(2).toFormat()}x`}</Text>
          </Box>
          <Text variant="h36" color={color}>
            {`${getPnlPlusMinusSign(result)}${result.abs().toFormat(2)}%`}
          </Text>
          <Box flexDirection="row" gap="xl">
            {prices.map(([label, price]) => (
              <Box key={label}>
                <Text variant="label12" color="inkTertiary">
                  {t(label)}
                </Text>
                <Text variant="label14" fontFamily="Inter-Medium">
                  {formatPrice(symbol, price)}
                </Text>
              </Box>
            ))}
          </Box>
        </Box>
        <ReferralImageSection />
      </SharedPicture>
    </ShareCaptureSheet>
  );
}
