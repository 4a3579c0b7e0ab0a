/*
 * Heads the page of a plan with its title and, below that, either its schedule or a pill in its
 * place. A logo stands beside them only when the plan has exactly one asset and its record is
 * there.
 */
import { WalletLogoV2 } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { PlanStatusPill } from '../PlanStatusPill';
import type { DCASummary } from '../records';
import { DCAScheduleLabel } from '../schedule/DCAScheduleLabel';
import { hasEnded } from '../schedule/hasEnded';

/** The name of a plan, and when it buys, or why it doesn't. */
export function DCATitleSection({ plan }: { plan: DCASummary }) {
  const { t } = useTranslation();
  const { title, status, is_maintenance: isUnderMaintenance, schedule, assets } = plan;
  // Lends its name where the plan's own title is empty; if there is no record either, a fixed
  // label does.
  const asset = assets[0]?.asset;
  // One of the three is enough, so a plan that isn't paused but has run out shows the pill too.
  const isResting = isUnderMaintenance || status === 'paused' || hasEnded(schedule);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" px="m" pb="l">
      <Box flex={1} gap="xxxs" alignItems="flex-start">
        <Text variant="h1" accessibilityRole="header">
          {title || (asset?.name ?? t('dca.asset_gone.label'))}
        </Text>
        {isResting ? (
          <PlanStatusPill isUnderMaintenance={isUnderMaintenance} plan={plan} />
        ) : (
          <DCAScheduleLabel schedule={schedule} />
        )}
      </Box>
      {assets.length === 1 && asset && (
        <WalletLogoV2 data={{ ...asset, currency_group: asset.currencyGroup }} width={40} height={40} />
      )}
    </Box>
  );
}
