/*
 * Stacks the margin usage, the margin figures and a button that leads to a transfer. The usage
 * waits for the wallet's data, while the other two are drawn from the start.
 */
import { useFundManagement } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { usePerpsGuardCallback } from '../../guard/usePerpsGuardCallback';
import { PerpsMarginDataSection } from '../../margin/PerpsMarginDataSection';
import { openMarginDetails } from '../../margin/PerpsMarginDetailBottomSheet';
import { PerpsMarginUsage } from '../../margin/PerpsMarginUsage';
import { usePerpsMargin } from '../../margin/usage';

/**
 * It depends on nothing in the component, so one function serves every render.
 */
const explainUsage = () => openMarginDetails({ isExplanation: true });

/** The margin behind all positions, and the way to more of it. */
export function MarginTab() {
  const { t } = useTranslation();
  const { data } = usePerpsMargin();
  // The inner hook is called within the argument, which still runs it on each render and in the
  // same order, as hooks require.
  const addMargin = usePerpsGuardCallback(useFundManagement().navigateToTransferAssetFromPerps);
  return (
    <Box p="m" gap="m">
      {data && <PerpsMarginUsage percentage={data.percentage} onPress={explainUsage} />}
      <PerpsMarginDataSection />
      <Button variant="secondary" onPress={addMargin} testID="btn-add-margin">
        {t('pro.futures.add_margin.cta')}
      </Button>
    </Box>
  );
}
