/*
 * Draws a banner that opens the screen for voucher codes, or the login screen for a guest. It
 * keeps no state: the login is read on each render, and the press goes by the latest one.
 */
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Fee } from 'packages/icons';
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';

/** The way to type in a voucher's code. */
export function VoucherCodeLabel() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // RedeemVoucherCodeScreen makes the same check before it sends a code, since it can be opened
  // without this banner.
  const { isLoggedIn } = useAuth();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={48}
      px="m"
      mb="xl"
      bg="subduedProduct"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      onPress={() => NavigationService.navigate(isLoggedIn ? 'RedeemVoucherCodeScreen' : 'LoginScreen')}
      testID="btn-redeem-voucher-code"
    >
      <Fee color={colors.productPrimary} aria-hidden />
      <Text flex={1} fontFamily="Inter-SemiBold">
        {t('reward.voucher.entry.banner')}
      </Text>
      <ChevronRight width={20} height={20} aria-hidden />
    </TouchableHighlight>
  );
}
