import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { DCAPlanStatus } from './records';

type Props = { isUnderMaintenance: boolean; status: DCAPlanStatus };

/** Says why a plan doesn't buy; nothing for one that does. */
export function PlanStatusPill({ isUnderMaintenance, status }: Props) {
  const { t } = useTranslation();
  if (isUnderMaintenance) return <Pill bg="warningSubdued" color="inkWarning" text={t('general.tag.maintenance')} />;
  if (status !== 'paused') return null;
  return <Pill bg="canvasSecondary" color="inkTertiary" text={t('dca.landing.schedule.deactivated.pill')} />;
}

const Pill = ({ bg, color, text }: { bg: ColorToken; color: ColorToken; text: string }) => (
  <Box bg={bg} borderRadius="full" px="xs" py={2}>
    <Text variant="label12" fontFamily="Inter-SemiBold" color={color}>
      {text}
    </Text>
  </Box>
);
