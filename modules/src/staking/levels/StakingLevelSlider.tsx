/*
 * Shows the staking levels as a row of snapping slots, three to the column, with the chosen one in
 * the middle. The outer component waits for the levels and works out where to start; the inner one
 * holds the chosen position. Swiping reports a new position from the row, while the arrow buttons
 * only tell the row to scroll, so both ways end in the same state. Each change of that state is
 * passed on to the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { CURRENCY_DVQ, K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronLeft, ChevronRight } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { formatNumber } from 'packages/utils/formatAmount';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StakingBenefitLevel } from '../api';
import { useQueryStakingBalanceProgress, useQueryStakingBenefits } from '../queries';
import { LevelMark, LineToNext } from './LevelMark';

type Props = {
  /** The place of the chosen level in the list: at first, and each time that it is another. */
  onChangePage?: (position: number) => void;
};

/** The levels of staking in a row. The one in the middle is chosen; at first that is the customer's own. */
export function StakingLevelSlider({ onChangePage }: Props) {
  const benefits = useQueryStakingBenefits();
  // Only the data is used, so neither loading nor a failure here holds up the levels. Until it
  // arrives the customer's level stands in: a progress of exactly 2 fills the line up to the mark
  // at index 2 and nothing beyond it.
  const { data: progress } = useQueryStakingBalanceProgress(CURRENCY_DVQ);
  return (
    <Section of={benefits} failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}>
      {({ benefits: levels, current_user_level = 0 }) =>
        levels.length > 0 && (
          <Levels
            // A new level is opened as the first one was.
            key={current_user_level}
            levels={levels}
            own={Math.min(current_user_level, levels.length - 1)}
            progress={progress ?? current_user_level}
            onChangePage={onChangePage}
          />
        )
      }
    </Section>
  );
}

/**
 * The list must not be empty and own must be a valid index in it. The parent sees to both: it
 * draws nothing for an empty list, and with 4 levels it cuts a current level of 5 down to index 3.
 */
type LevelsProps = Props & {
  levels: StakingBenefitLevel[];
  own: number;
  /** 1.5 is half-way from the first level to the second. */
  progress: number;
};

/**
 * The starting index is read only when this mounts. A later change of own alone would move
 * nothing, which is why the parent's key makes it mount anew for another level.
 */
function Levels({ levels, own, progress, onChangePage }: LevelsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A third of the column in whole units, so 361 gives 120. The same width serves as the inset,
  // which leaves room beside the first and last cards for them to reach the middle.
  const slot = Math.floor(useColumnWidth() / 3);
  const row = useRef<CardRowHandle>(null);
  // Set only by the row's onIndexChange. The buttons, the group's label and the caller all follow
  // it.
  const [position, setPosition] = useState(own);
  // Runs once after mounting, which reports the starting position, and then for each new position.
  // It also runs when the callback itself is another function, so a caller that passes a new one
  // on every render is told the same position again.
  useEffect(() => onChangePage?.(position), [position, onChangePage]);
  // From the background colour to the same colour at zero opacity. Both edges share this pair,
  // with start and end swapped for the right one, and the gradients let touches through to the
  // cards below.
  const fade = [colors.canvasPrimary, withAlpha(colors.canvasPrimary, 0)] as const;
  // Builds the button for a neighbouring position. Beyond either end levels[to] is undefined, as
  // with -1 at the first level, and the button is then disabled and paler instead of gone.
  // Comparing to with the position decides the side, so the target must never be the position
  // itself.
  const step = (to: number, text: string, Icon: ComponentType<IconProps>) => (
    <Box
      position="absolute"
      top={2}
      bg="canvasPrimary"
      borderRadius="full"
      shadowVariant="shadowM"
      style={to < position ? styles.previous : styles.next}
    >
      <IconButton
        variant="icon-20"
        accessibilityLabel={t(text)}
        disabled={!levels[to]}
        onPress={() => row.current?.scrollTo(to)}
      >
        <Icon width={20} height={20} color={levels[to] ? colors.inkPrimary : colors.inkTertiary} />
      </IconButton>
    </Box>
  );
  return (
    <Box role="group" aria-label={t('earn.interest&limit.table.level', { value: levels[position]?.level })}>
      <Box alignItems="center">
        <ChevronDown width={20} height={20} color={colors.productPrimary} aria-hidden />
      </Box>
      <Box>
        <CardRow
          ref={row}
          data={levels}
          keyExtractor={({ level }) => String(level)}
          cardWidth={slot}
          gap={0}
          inset={slot}
          initialIndex={own}
          onIndexChange={setPosition}
          renderItem={(benefit, index) => (
            <Level benefit={benefit} index={index} isLast={index === levels.length - 1} progress={progress} />
          )}
          testID="staking-levels"
        />
        <LinearGradient
          colors={fade}
          start={[0, 0]}
          end={[1, 0]}
          style={[styles.fade, styles.left]}
          pointerEvents="none"
        />
        <LinearGradient
          colors={fade}
          start={[1, 0]}
          end={[0, 0]}
          style={[styles.fade, styles.right]}
          pointerEvents="none"
        />
        {step(position - 1, 'earn.interest&limit.table.previous', ChevronLeft)}
        {step(position + 1, 'earn.interest&limit.table.next', ChevronRight)}
      </Box>
    </Box>
  );
}

/**
 * The index, counted from 0, places the level against progress, while the level inside benefit is
 * only written out as text.
 */
type LevelProps = { benefit: StakingBenefitLevel; index: number; isLast: boolean; progress: number };

/**
 * Each line between two marks is made of two halves, one from each neighbour. With a progress of
 * 1.25 the slot at index 1 has its left half full, a check mark, and its right half filled to 50%,
 * and index 2 starts with an empty half. The outer halves at both ends are hidden but keep their
 * room, so the marks stay centred.
 */
function Level({ benefit: { level, minimum_stake_amount }, index, isLast, progress }: LevelProps) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center">
      <Box flexDirection="row" alignItems="center" alignSelf="stretch" height={40}>
        <LineToNext from={index - 0.5} progress={progress} isHidden={index === 0} />
        <LevelMark level={index} progress={progress} />
        <LineToNext from={index} progress={progress} isHidden={isLast} />
      </Box>
      <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1}>
        {t('earn.interest&limit.table.level', { value: level })}
      </Text>
      <Text variant="label12" color="inkTertiary" numberOfLines={1} adjustsFontSizeToFit maxWidth="100%">
        {t('earn.interest&limit.table.level.desc', {
          currency: CURRENCY_DVQ,
          value: formatNumber(minimum_stake_amount, K_MAX_DP_WALLET),
        })}
      </Text>
    </Box>
  );
}

/**
 * The sides are kept apart from the shared fade style so that each gradient combines the two. The
 * arrow buttons take only their side from here, 8 from the edge and thus over the fades.
 */
const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, width: 56 },
  left: { left: 0 },
  right: { right: 0 },
  previous: { left: 8 },
  next: { right: 8 },
});
