import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { writeMoment } from '../writeMoment';

type RowProps = {
  /** Left out where the whole page is about one. */
  market?: ReactNode;
  badge?: ReactNode;
  moment: number;
  children: ReactNode;
  ids?: Partial<Record<'row' | 'market' | 'date', string>>;
};

/** Something that has happened on a market: what, when, and its figures. */
export function HistoryRow({ market, badge, moment, children, ids = {} }: RowProps) {
  return (
    <Box px="m" py="s" gap="xxs" borderBottomWidth={1} borderColor="borderSecondary" testID={ids.row}>
      {/* On a small phone the date goes below. */}
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs">
        {market && (
          <Box flexDirection="row" flexGrow={1} alignItems="center" gap="xs">
            <Text variant="label14" fontFamily="Inter-SemiBold" testID={ids.market}>
              {market}
            </Text>
            {badge}
          </Box>
        )}
        <Text variant="label12" color="inkSecondary" testID={ids.date}>
          {writeMoment(moment)}
        </Text>
      </Box>
      {children}
    </Box>
  );
}

type FigureProps = { label: ReactNode; value: ReactNode; testID?: string };

/** Two of them stand side by side. */
export const RowFigure = ({ label, value, testID }: FigureProps) => (
  <Box flex={1}>
    <Text variant="label12" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label12" fontFamily="Inter-Medium" numberOfLines={1} adjustsFontSizeToFit testID={testID}>
      {value}
    </Text>
  </Box>
);
