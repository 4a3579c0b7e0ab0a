/*
 * Draws one row of the order form: the available margin, under a label that can be pressed for an
 * explanation, and a plus button that leads to a transfer. The parent gives only the asset's name.
 * The margin is read here through a hook, so a change in it redraws this row and not the whole
 * form.
 */
import { usePerpsMargin } from 'modules/futures/margin/public';
import { K_DEFAULT_USDT_DP, K_PERPS_MARGIN_LINKS, useFundManagement } from 'modules/pro/core/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Add } from 'packages/icons/Add';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import { DashedUnderlineTouchableItem } from '../controls/DashedUnderlineTouchableItem';
import { explain } from '../controls/explain';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

/** What can be put behind an order, and the way to more of it. */
export const AvailableMargin = memo(function AvailableMargin({ asset }: { asset: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  // The asset is only text in front of the sum: nothing is converted to it, so it must name the
  // asset that the margin is counted in. The number of decimals is the same whatever asset is
  // passed.
  return (
    <Box flexDirection="row" alignItems="center" gap="xxs">
      <Box flex={1} gap="xxxs">
        <DashedUnderlineTouchableItem
          onPress={() =>
            explain({
              title: 'pro.futures.available_margin.bottomsheet.title',
              text: 'pro.futures.available_margin.bottomsheet.desc',
              article: { links: K_PERPS_MARGIN_LINKS },
            })
          }
        >
          <Text variant="label10" color="inkTertiary">
            {t('pro.futures.available_margin.label')}
          </Text>
        </DashedUnderlineTouchableItem>
        <Figure of={usePerpsMargin()} variant="label12" fontFamily="Inter-SemiBold" testID={ids.LBL_AVAILABLE}>
          {({ total }) => `${asset} ${total.availableMargin.toFormat(K_DEFAULT_USDT_DP)}`}
        </Figure>
      </Box>
      <IconButton
        variant="icon-20"
        onPress={navigateToTransferAssetFromPerps}
        accessibilityLabel={t('pro.futures.add_margin.cta')}
        testID={ids.BTN_TOPUP}
      >
        <Add width={16} height={16} color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
});
