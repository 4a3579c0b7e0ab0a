/*
 * Draws the margin that is free for an order, as the asset's name and a number, beside a button
 * that leads to a transfer. Figure takes the result of usePerpsMargin and hands its value to the
 * function inside, which writes the total with the usual digits. A total that is not finite, such
 * as NaN, is shown as the placeholder and not as a number.
 */
import { K_DEFAULT_USDT_DP, K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER, useFundManagement } from 'modules/pro/core/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Add } from 'packages/icons/Add';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import { usePerpsGuardCallback } from '../../guard/usePerpsGuardCallback';
import { usePerpsMargin } from '../../margin/usage';
import { MarginLabel } from './MarginLabel';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

/** What can be put behind an order, and the way to more of it. */
export const AvailableMargin = memo(function AvailableMargin({ asset }: { asset: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The way to the transfer goes through the same guard hook as the order buttons, so the press
  // does not call the navigation directly.
  const addMargin = usePerpsGuardCallback(useFundManagement().navigateToTransferAssetFromPerps);
  return (
    <Box flexDirection="row" alignItems="center" gap="xxs">
      <Box flex={1} gap="xxxs">
        <MarginLabel name="available_margin" />
        <Figure of={usePerpsMargin()} variant="label12" fontFamily="Inter-SemiBold" testID={ids.LBL_AVAILABLE}>
          {({ total: { availableMargin } }) =>
            `${asset} ${availableMargin.isFinite() ? availableMargin.toFormat(K_DEFAULT_USDT_DP) : K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER}`
          }
        </Figure>
      </Box>
      <IconButton
        variant="icon-20"
        onPress={addMargin}
        accessibilityLabel={t('pro.futures.add_margin.cta')}
        testID={ids.BTN_TOPUP}
      >
        <Add width={16} height={16} color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
});
