/*
 * Shows the shareable picture of a trade in a sheet, with two rows of controls below it. The same
 * ref goes to the capture sheet and to `SharedPicture`, and the controls stand outside the latter,
 * so they are not part of the picture. Both rows change state held here, which flows down to
 * `ShareImageContent` as props.
 */
import type { TransactionRecord } from 'modules/records/public';
import { ReferralImageSection } from 'modules/referral/share/public';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useTranslation } from 'packages/i18n';
import { Apple, DovraLogo, Eye, EyeOff, PlayStore, Refresh } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { ShareImageContent } from './ShareImageContent';
import { useTradeByToday } from './useTradeByToday';

/** A trade beside today's price, as a picture for friends. The amount stays out of it unless the customer wants it in. */
export function TransactionDetailShareBottomSheet({ transaction }: { transaction: TransactionRecord }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const picture = useRef<View>(null);
  // Needed here only to tell when the picture is ready; `ShareImageContent` calls the same hook
  // for what it draws. A price of 0 arrives as undefined, so it does not count as ready.
  const { currentPrice } = useTradeByToday(transaction);
  // Kept in this component alone, so each newly opened sheet starts with the amount hidden.
  const [isAmountShown, setIsAmountShown] = useState(false);
  // The initialiser runs once per mount, so the caption does not jump when the sheet renders
  // again. The number is no index: the caption section reduces it by the length of its list, which
  // this sheet need not know. Starting at 412 with 5 captions shows index 2, and a press makes it
  // 413, index 3. Where a single caption fits, a press changes nothing visible.
  const [captionNumber, setCaptionNumber] = useState(() => Math.floor(Math.random() * 1000));

  return (
    <ShareCaptureSheet
      title={t('general.label.share_image')}
      filename="dovra_transaction_detail"
      viewRef={picture}
      isReady={currentPrice.data !== undefined}
    >
      <SharedPicture viewRef={picture}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" pt="m">
          <DovraLogo width={60} height={12} />
          <Box flexDirection="row" gap="xxs">
            <Apple width={14} height={14} color={colors.inkTertiary} />
            <PlayStore width={14} height={14} color={colors.inkTertiary} />
          </Box>
        </Box>
        <ShareImageContent transaction={transaction} isShowAsset={isAmountShown} captionNumber={captionNumber} />
        <ReferralImageSection containerProps={{ bg: 'canvasPrimary' }} />
      </SharedPicture>
      <Box mx="m" borderWidth={1} borderColor="outline" borderRadius="s">
        <ShareImageToggle
          label={t('sharing.tx.label.buy_amount')}
          icon={isAmountShown ? EyeOff : Eye}
          iconLabel={t(isAmountShown ? 'sharing.tx.cta.hide_amount' : 'sharing.tx.cta.show_amount')}
          handleClick={() => setIsAmountShown(!isAmountShown)}
        />
        <Box height={1} bg="outline" />
        <ShareImageToggle
          label={t('sharing.tx.label.quote')}
          icon={Refresh}
          iconLabel={t('sharing.tx.cta.change_quote')}
          handleClick={() => setCaptionNumber(captionNumber + 1)}
        />
      </Box>
    </ShareCaptureSheet>
  );
}

type ToggleProps = { label: string; icon: IconComponent; iconLabel: string; handleClick: () => void };

/**
 * Only the icon and its text react to a press, not the label on the left. The text already says
 * what the press does, so the icon is hidden from screen readers.
 */
function ShareImageToggle({ label, icon: Icon, iconLabel, handleClick }: ToggleProps) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" px="s" minHeight={44}>
      <Text flexShrink={1}>{label}</Text>
      <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" hitSlop={12} onPress={handleClick}>
        <Icon width={20} height={20} color={colors.productPrimary} aria-hidden />
        <Text color="productPrimary" fontFamily="Inter-SemiBold">
          {iconLabel}
        </Text>
      </TouchableOpacity>
    </Box>
  );
}
