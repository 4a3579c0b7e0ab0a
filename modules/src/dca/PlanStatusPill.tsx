/*
 * Gives a plan at most one pill, by rank: maintenance comes first, then a schedule that is over,
 * then a pause. A plan with none of these draws nothing.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { DCAPlan } from './records';
import { hasEnded } from './schedule/hasEnded';

type Props = { isUnderMaintenance: boolean; plan: Pick<DCAPlan, 'status' | 'schedule'> };

/** Says why a plan doesn't buy; nothing for one that does. */
export function PlanStatusPill({ isUnderMaintenance, plan }: Props) {
  const { t } = useTranslation();
  if (isUnderMaintenance) return <Pill bg="warningSubdued" color="inkWarning" text={t('general.tag.maintenance')} />;
  // Asked before the status is looked at, so a paused plan whose schedule has ended reads as ended
  // and not as deactivated.
  const isOver = hasEnded(plan.schedule);
  if (!isOver && plan.status !== 'paused') return null;
  const text = t(isOver ? 'dca.landing.schedule.ended.pill' : 'dca.landing.schedule.deactivated.pill');
  return <Pill bg="canvasSecondary" color="inkTertiary" text={text} />;
}

const Pill = ({ bg, color, text }: { bg: ColorToken; color: ColorToken; text: string }) => (
  <Box bg={bg} borderRadius="full" px="xs" py={2}>
    <Text variant="label12" fontFamily="Inter-SemiBold" color={color}>
      {text}
    </Text>
  </Box>
);
