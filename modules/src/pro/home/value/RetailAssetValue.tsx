/*
 * Draws one row: the customer's total in rupiah on the left, a transfer button on the right. The
 * total comes from a query, and its label can be pressed to open an explanation. The button leads
 * to the transfer page by way of the Pro auth guard, and can be pressed only while the transfer
 * feature is live.
 */
import { BalanceText, formatRupiah, useQueryUserBalanceTotal } from 'modules/coins/public';
import { useProAuthGuardCallback } from 'modules/identity/public';
import { useFundManagement } from 'modules/pro/core/public';
import { useAssetValueInfoPopup } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { Switch } from 'packages/icons/Switch';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { hasNoAnswer } from 'packages/network';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

/**
 * Used twice, as the text on the row and as the argument of the popup, so both go by the same key.
 */
const LABEL = 'pro.home.outside_value.label';

/** What the customer has outside of Pro, and the way to bring it here. */
export function RetailAssetValue() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Feeds both states of the amount: `data` is formatted once it is there, and `hasNoAnswer`
  // decides whether the text shows an error instead.
  const total = useQueryUserBalanceTotal({ enableRefetch: true });
  const { showTotal } = useAssetValueInfoPopup(undefined, LABEL);
  // The status must be LIVE for the button to work. Any other one, maintenance included, disables
  // it.
  const { getFeatureStatus } = useFeatureControl();
  const { navigateToTransferAsset } = useFundManagement();
  // The inner arrow function keeps whatever the guard passes on, such as a press event, from
  // reaching `navigateToTransferAsset` as an argument.
  const transfer = useProAuthGuardCallback(() => navigateToTransferAsset());
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="m"
      bg="canvasProSecondary"
      px="m"
      py="s"
    >
      <Box flexShrink={1}>
        <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" hitSlop={8} onPress={showTotal}>
          <Text variant="label12" color="inkTertiary">
            {t(LABEL)}
          </Text>
          <HelpOutline width={12} height={12} color={colors.inkTertiary} aria-hidden />
        </TouchableOpacity>
        <BalanceText
          enableObfuscation
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="staticLight"
          mt="xxxs"
          isError={hasNoAnswer(total)}
          testID="lbl-retail-total"
        >
          {total.data && formatRupiah(total.data)}
        </BalanceText>
      </Box>
      <Button
        variant="secondary"
        height={35}
        textProps={{ variant: 'label12' }}
        iconProps={{ width: 16, height: 16 }}
        textColor="staticLight"
        borderColor="inkTertiary"
        Icon={Switch}
        disabled={getFeatureStatus(ProProductFeatureControl.TRANSFER) !== FeatureFlagStatus.LIVE}
        onPress={transfer}
        testID="btn-transfer"
      >
        {t('pro.home.button.transfer')}
      </Button>
    </Box>
  );
}
