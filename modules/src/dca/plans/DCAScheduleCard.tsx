/*
 * Shows a plan's name, status, amount, rhythm and end date, and opens the settings sheet on a
 * press. The hooks that pause and delete are called here and their functions handed to the sheet,
 * which closes before it uses them. The card therefore owns the changes, while the sheet chooses
 * between them.
 */
import { formatRupiah, WalletLogoV2 } from 'modules/coins/public';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { BottomSheetService, Box, Text, useTheme } from 'packages/tessel-ui';
import { useMutateDeletePlanDCA, usePauseDCAPlan } from '../changes';
import { DCAPlanImageFormation } from '../DCAPlanImageFormation';
import { PlanStatusPill } from '../PlanStatusPill';
import type { DCAPlan } from '../records';
import { useScheduleText } from '../schedule/scheduleText';
import { DCAPlanSettingsBottomSheet } from './DCAPlanSettingsBottomSheet';
import { EndDateLine } from './EndDateLine';

/** A plan with its terms; a press shows what can be done with it. */
export function DCAScheduleCard({ plan }: { plan: DCAPlan }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `rhythm` and `time` stand on two lines under the purchase time.
  const { rhythm, time } = useScheduleText(plan.schedule);
  // They work on after the sheet has closed.
  const setPaused = usePauseDCAPlan();
  // `from` tells the deletion that it was started in a list.
  const remove = useMutateDeletePlanDCA({ from: 'list' });
  const { asset, asset_img: logo, asset_img_color: color } = plan;
  // The logo of a single plan comes from the plan's own fields, so this card needs no wallet
  // catalogue; a basket draws its images from `assets`.
  const isBasket = plan.assets.length > 1;
  // A basket without a title falls back to `asset_name`, as an empty string is falsy. A single
  // plan goes by `asset_name` even if it has a title.
  const name = (isBasket && plan.title) || plan.asset_name;
  const openSettings = () =>
    void BottomSheetService.show({
      // The sheet gets the plan as it was when the card was pressed; a refetch while it is open
      // doesn't change its rows.
      renderContent: ({ close }) => <DCAPlanSettingsBottomSheet {...{ plan, name, close, setPaused, remove }} />,
    });
  // Under maintenance the whole card is disabled, so the sheet with its pause, edit and delete
  // rows can't be opened from it.
  return (
    <TouchableCard
      flexDirection="column"
      alignItems="stretch"
      mx="m"
      mb="s"
      mt="none"
      px="none"
      py="none"
      disabled={plan.is_under_maintenance}
      onPress={openSettings}
      testID={`btn-plan-${plan.id}`}
    >
      <Box flexDirection="row" alignItems="center" gap="xs" px="m" py="s">
        {isBasket ? (
          <DCAPlanImageFormation assets={plan.assets} />
        ) : (
          <WalletLogoV2 data={{ logo, color, currency_group: asset }} width={24} height={24} />
        )}
        <Text flex={1} fontFamily="Inter-SemiBold" numberOfLines={1}>
          {name}
        </Text>
        <PlanStatusPill isUnderMaintenance={plan.is_under_maintenance} plan={plan} />
        <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
      </Box>
      <Box
        flexDirection="row"
        justifyContent="space-between"
        gap="m"
        px="m"
        py="s"
        borderTopWidth={0.5}
        borderColor="outline"
      >
        <Box flexShrink={1}>
          <Text variant="label12" color="inkTertiary">
            {t('dca.schedules.purchase_amount.label')}
          </Text>
          <Text fontFamily="Inter-SemiBold">{formatRupiah(plan.amount)}</Text>
        </Box>
        <Box flexShrink={1} alignItems="flex-end">
          <Text variant="label12" color="inkTertiary">
            {t('dca.schedules.purchase_time.label')}
          </Text>
          <Text textAlign="right">{rhythm}</Text>
          <Text variant="label12" textAlign="right">
            {time}
          </Text>
        </Box>
      </Box>
      <EndDateLine schedule={plan.schedule} />
    </TouchableCard>
  );
}
