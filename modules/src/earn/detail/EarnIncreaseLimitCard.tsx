/*
 * Draws a pressable row that opens `EarnBonusRateDetailScreenV2`, after running the caller's
 * optional `onPress`.
 */
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';

/** Leads to the rates and limits of every staking level. */
export function EarnIncreaseLimitCard({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={48}
      px="m"
      bg="subduedProduct"
      borderRadius="s"
      onPress={() => {
        // Runs before the push, so that a caller inside a bottom sheet can pass its `close`, as
        // `FlexiEarnDetailBottomSheet` does: the sheet is told to close before the new screen is
        // pushed. Without a handler the row just navigates.
        onPress?.();
        void navigationService.push('EarnBonusRateDetailScreenV2');
      }}
      testID="btn-increase-limit"
    >
      <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={20} height={20} />
      <Text flex={1} fontFamily="Inter-SemiBold">
        {t('earn.flexi.dvq_staking.bottom_sheet.title')}
      </Text>
      <ChevronRight width={22} height={22} color={colors.inkTertiary} aria-hidden />
    </TouchableHighlight>
  );
}
