/*
 * Shows three cards side by side, each with the number of friends at one level, and passes its
 * props on to the row around them.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { useQueryReferralRefereeCounts } from './queries';

const levels = [1, 2, 3] as const;

/** How many friends the customer has at each level. */
export function RefereeCountCards(props: BoxProps) {
  const { t } = useTranslation();
  // Without data the list is empty, so each lookup below gives undefined. Level 1 is read from
  // place 0.
  const { data: counts = [] } = useQueryReferralRefereeCounts();
  return (
    <Box flexDirection="row" gap="xs" {...props}>
      {levels.map((level) => (
        <RefereeCountCard
          key={level}
          level={level}
          title={t(`referral_v4.commission_simulation.level${level}`)}
          total={counts[level - 1]?.total}
        />
      ))}
    </Box>
  );
}

/**
 * A total of 0 is a known number and is shown as such; only undefined turns into a pale dash.
 */
const RefereeCountCard = ({ level, title, total }: { level: number; title: string; total?: number }) => (
  <Box flex={1} borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="s" gap="xxxs">
    <Text variant="label12" color="inkSecondary">
      {title}
    </Text>
    <Text
      variant="label20"
      fontFamily="Inter-SemiBold"
      color={total === undefined ? 'inkTertiary' : 'inkPrimary'}
      testID={`lbl-referral-detail-fr-cnt-level${level}`}
    >
      {total ?? '-'}
    </Text>
  </Box>
);
