import { Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { getFooterWording, type HistoryWindow } from './window';

type Props = {
  of: HistoryWindow;
  isShown: boolean;
  /** The next page, while it is on its way. */
  next?: ReactNode;
};

/** Under the last entry: which days these are. */
export const HistoryFooter = ({ of: { startDate, endDate, timeRange }, isShown, next }: Props) => (
  <>
    {next}
    {isShown && (
      <Text variant="label12" color="inkTertiary" textAlign="center" p="m">
        {getFooterWording(startDate, endDate, timeRange)}
      </Text>
    )}
  </>
);
