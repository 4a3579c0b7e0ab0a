/*
 * Fills a tab that has no plans, in one of two ways. The tab for all plans gets a card with a
 * calendar badge and a button to the calculator, since the customer has no plan at all. The other
 * tabs get a picture and a line that names the kind that is missing, as there may still be plans
 * of the other kind.
 */
import { CactusEmptyStateIcon } from 'modules/shared/states/CactusEmptyStateIcon';
import { useTranslation } from 'packages/i18n';
import { Calendar } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { DCABasketType } from './baskets';

/** In place of the plans of a tab that has none. */
export function DCABasketSceneEmptyState({ activeBasket }: { activeBasket: DCABasketType }) {
  const { t } = useTranslation();
  if (activeBasket === 'all') return <NoPlans />;
  return (
    <Box alignItems="center" px="xl" style={{ paddingTop: '10%' }}>
      <CactusEmptyStateIcon width={190} height={150} aria-hidden />
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="m">
        {t(activeBasket === 'single' ? 'dca.single_asset.empty.title' : 'dca.multiple_asset.empty.title')}
      </Text>
    </Box>
  );
}

/**
 * Width and height of the badge. Half of it, 32, is also its negative top margin, which lets the
 * circle straddle the upper edge of the card.
 */
const BADGE = 64;

function NoPlans() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box px="m" style={{ paddingTop: '22%' }}>
      <Box bg="canvasStain" borderRadius="m" alignItems="center" px="m" pb="xl">
        <Box
          width={BADGE}
          height={BADGE}
          mt={-BADGE / 2}
          borderRadius="full"
          bg="subduedProduct"
          alignItems="center"
          justifyContent="center"
        >
          <Calendar width={30} height={33} color={colors.canvasProduct} aria-hidden />
        </Box>
        <Text variant="h3" textAlign="center" maxWidth={250} my="m">
          {t('dca.empty_all.title')}
        </Text>
        <Button
          variant="secondary"
          onPress={() => void navigationService.push('DCACalculatorScreen')}
          testID="lbl-profit-simulation"
        >
          {t('dca.label.profit_simulation')}
        </Button>
      </Box>
    </Box>
  );
}
