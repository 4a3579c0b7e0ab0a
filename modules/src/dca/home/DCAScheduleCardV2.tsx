/*
 * Draws one plan as a pressable row with its asset images, name, amount, status and schedule. A
 * press logs the plan's assets, then opens the detail screen by the plan's id. The plan itself
 * holds asset ids, so the codes for the log come from the wallet catalogue, which nothing drawn
 * here waits for.
 */
import { formatRupiah, useQueryWallets } from 'modules/coins/public';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_DCA_ASSET } from 'packages/tracking/events';
import { DCAPlanImageFormation } from '../DCAPlanImageFormation';
import { PlanStatusPill } from '../PlanStatusPill';
import type { DCAPlan } from '../records';
import { DCAScheduleLabel } from '../schedule/DCAScheduleLabel';

/** A plan in the list; a press opens all about it. */
export function DCAScheduleCardV2({ item: plan }: { item: DCAPlan }) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { data: wallets = [] } = useQueryWallets(true);
  const isBasket = plan.assets.length > 1;
  const open = () => {
    // Ids are compared as strings, so 12 and "12" match. An asset that isn't found, or a catalogue
    // that hasn't loaded, adds nothing, so `codes` can be shorter than `plan.assets`.
    const codes = plan.assets.flatMap(
      ({ id }) => wallets.find(({ currency_id }) => String(currency_id) === String(id))?.currencyGroup ?? [],
    );
    // A basket logs a list, which may be empty; a single plan logs one code, or undefined when
    // none was found.
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_DCA_ASSET, { tokenAsset: isBasket ? codes : codes[0] });
    void navigationService.push('DCAScheduleDetailV2Screen', { id: plan.id });
  };
  return (
    <TouchableCard gap="s" mx="m" mb="s" mt="none" onPress={open} testID={`lbl-${isBasket ? plan.title : plan.asset}`}>
      <DCAPlanImageFormation assets={plan.assets} />
      <Box flex={1}>
        <Text variant="label12" numberOfLines={1}>
          {plan.title || plan.asset_name}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
            {formatRupiah(plan.amount)}
          </Text>
          <PlanStatusPill isUnderMaintenance={plan.is_under_maintenance} plan={plan} />
        </Box>
        <DCAScheduleLabel schedule={plan.schedule} />
      </Box>
      <ChevronRight color={colors.inkTertiary} aria-hidden />
    </TouchableCard>
  );
}
