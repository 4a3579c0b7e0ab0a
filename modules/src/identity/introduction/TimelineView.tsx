/*
 * Draws a vertical list of steps from an array, one row per entry. Each row has a narrow column
 * with the icon and the joining line, and a wider one with the texts, which are translated here.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { ReactElement } from 'react';

type TimelineItem = {
  icon: ReactElement;
  /** Keys of the texts. */
  title: string;
  /**
   * Missing or empty, it leaves out the second text.
   */
  description?: string;
  /** Height of the line that leads on to the next step. */
  separatorHeight?: number;
};

/**
 * The container props go to each row, after its own flexDirection, which they can therefore
 * override; all other props go to the outer box.
 */
type Props = BoxProps & { data: readonly TimelineItem[]; contentContainerProps?: BoxProps };

/** Steps that follow one another, joined by a line. */
export function TimelineView({ data, contentContainerProps, ...props }: Props) {
  const { t } = useTranslation();
  // Titles serve as React keys, so they must differ within one list. With three entries, rows 0
  // and 1 draw a line and row 2 does not. The height is a minimum, as the line grows with its row.
  return (
    <Box {...props}>
      {data.map(({ icon, title, description, separatorHeight = 20 }, index) => (
        <Box key={title} flexDirection="row" {...contentContainerProps}>
          <Box width={24} alignItems="center" mr="s">
            <Box height={24} justifyContent="center">
              {icon}
            </Box>
            {index < data.length - 1 ? (
              <Box width={1} minHeight={separatorHeight} flexGrow={1} my="xxxs" bg="outline" />
            ) : null}
          </Box>
          <Box flex={1} pb="xs">
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t(title)}
            </Text>
            {description ? (
              <Text variant="label14" color="inkTertiary">
                {t(description)}
              </Text>
            ) : null}
          </Box>
        </Box>
      ))}
    </Box>
  );
}
