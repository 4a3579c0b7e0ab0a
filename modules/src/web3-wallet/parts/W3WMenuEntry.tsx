/*
 * Lays out actions in one row of equal widths, each an icon above its text. The caller's array
 * decides which there are and in what order; each entry is spread into a button that translates
 * the title and adds a shimmer or a dot on demand. No state is kept here, so a dot goes when the
 * caller passes an entry without it.
 */
import { Shimmer } from 'modules/shared/cards/Shimmer';
import { useTranslation } from 'packages/i18n';
import type { IconProps } from 'packages/icons/Icon';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';

export type MenuEntry = {
  Icon: ComponentType<IconProps>;
  /** The key of its text. */
  title: string;
  /**
   * Also the React key, so it must be unique within a menu.
   */
  testId: string;
  onPress: () => void;
  /** Draws the eye to something new. */
  withShimmer?: boolean;
  /** Something behind it is under way. */
  showDot?: boolean;
};

/** What can be done with a wallet, or with something in it. */
export const W3WMenuEntry = ({ menu }: { menu: MenuEntry[] }) => (
  <Box flexDirection="row">
    {menu.map((entry) => (
      <Entry key={entry.testId} {...entry} />
    ))}
  </Box>
);

function Entry({ Icon, title, testId, onPress, withShimmer = false, showDot = false }: MenuEntry) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A screen reader can't see the dot, so the label then adds the status to the title; without a
  // dot, undefined leaves the visible text to speak. The dot starts 10 to the right of the middle,
  // while the icon, 24 wide, reaches 12: they overlap by 2.
  return (
    <TouchableHighlight
      containerProps={{ flex: 1 }}
      borderRadius="s"
      py="s"
      px="xxxs"
      onPress={onPress}
      testID={testId}
      accessibilityLabel={showDot ? `${t(title)}. ${t('web3.home.transaction_in_progress.status')}` : undefined}
    >
      <Shimmer animating={withShimmer} pauseDuration={1000} light={colors.canvasPrimary} alignItems="center">
        <Box alignItems="center">
          <Icon width={24} height={24} color={colors.inkPrimary} />
          <Text variant="label12" textAlign="center" mt="xxxs">
            {t(title)}
          </Text>
        </Box>
      </Shimmer>
      {showDot && (
        <Box
          position="absolute"
          top={10}
          width={8}
          height={8}
          borderRadius="full"
          bg="alertWarning"
          style={{ left: '50%', marginLeft: 10 }}
        />
      )}
    </TouchableHighlight>
  );
}
