/*
 * Draws a sheet's heading and one row for each way to move money. The caller supplies texts and
 * actions; a press runs the action and closes the sheet, and a way marked isOff sits in a disabled
 * area.
 */
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { Box, Cell, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';

export type MoneyWay = {
  Icon: IconComponent;
  /**
   * Serves as the row's key too, so the ways of one sheet need different titles.
   */
  title: string;
  text: string;
  onPress: () => void;
  /** The exchange doesn't offer it right now. */
  isOff?: boolean;
  testID?: string;
};

/** The choice between several ways in or out, as the content of a sheet. */
export function MoneyWays({ title, ways, close }: { title: string; ways: MoneyWay[]; close: () => void }) {
  const { colors } = useTheme();
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="s">
        {title}
      </Text>
      {ways.map(({ Icon, title, text, onPress, isOff, testID }) => (
        <DisabledArea key={title} disabled={isOff}>
          <Cell
            variant="cell-24"
            icon={<Icon width={24} height={24} color={colors.inkPrimary} />}
            title={title}
            description={text}
            descriptionStyle={{ color: 'inkSecondary', numberOfLines: undefined }}
            decoration={{ variant: 'icon-button' }}
            onPress={() => {
              onPress();
              // Comes after the action, so an action that throws leaves the sheet open.
              close();
            }}
            testIDProps={{ cell: testID }}
          />
        </DisabledArea>
      ))}
    </Box>
  );
}
