import { useTranslation } from 'packages/i18n';
import { Box, useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path } from 'react-native-svg';

type LineProps = {
  /** Where the half of a line begins, counted in levels. */
  from: number;
  progress: number;
  isHidden: boolean;
};

/** Half of the way between two levels, filled as far as the customer has come. */
export function LineToNext({ from, progress, isHidden }: LineProps) {
  const filled = Math.floor(Math.max(0, Math.min(progress, from + 0.5) - from) * 200);
  return (
    <Box flex={1} height={2} bg={isHidden ? undefined : 'outline'}>
      {!isHidden && <Box height={2} width={`${filled}%`} bg="productPrimary" />}
    </Box>
  );
}

/** A dot for a level above or below the customer's own, which has a check mark. */
export function LevelMark({ level, progress }: { level: number; progress: number }) {
  if (Math.floor(progress) === level) return <CurrentLevelIcon />;
  return <Box width={16} height={16} borderRadius="full" bg={progress > level ? 'productPrimary' : 'outline'} />;
}

function CurrentLevelIcon() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" role="img" aria-label={t('earn.interest&limit.table.own')}>
      <Circle cx={11} cy={11} r={10.5} fill={colors.canvasPrimary} stroke={colors.productPrimary} />
      <Circle cx={11} cy={11} r={6.667} fill={colors.productPrimary} />
      <Path
        d="M8.2 11.2l1.9 1.9 3.7-3.9"
        fill="none"
        stroke={colors.staticLight}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
