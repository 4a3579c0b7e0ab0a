/*
 * Lays out a pressable row with its content on the left, an optional arrow on the right and a line
 * along the bottom. A plain string gets the menu's text style, while other children are rendered
 * as they come.
 */
import { ChevronRight } from 'packages/icons/ChevronRight';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { TouchableHighlightProps } from 'packages/tessel-ui/touchables/TouchableHighlight';
import { memo } from 'react';

/** A row of a settings menu. */
export const SettingsListRow = memo(function SettingsListRow({
  children,
  renderArrow = true,
  borderBottomWidth = 0.5,
  borderColor = 'outline',
  ...props
}: TouchableHighlightProps & { renderArrow?: boolean }) {
  const { colors } = useTheme();
  // The caller's props are spread last and win over these defaults, the dimmed opacity included.
  // The two border props were taken out before, so they shape the inset line and not the
  // touchable's own edge.
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      px="m"
      py="s"
      borderRadius="none"
      opacity={props.disabled ? 0.6 : 1}
      {...props}
    >
      <Box flex={1}>
        {typeof children === 'string' ? (
          <Text variant="label14" lineHeight={24}>
            {children}
          </Text>
        ) : (
          children
        )}
      </Box>
      {renderArrow && <ChevronRight color={colors.inkTertiary} />}
      {/* The line keeps to the page's margins; the tint of a pressed row does not. */}
      <Box
        position="absolute"
        left={16}
        right={16}
        bottom={0}
        borderBottomWidth={borderBottomWidth}
        borderColor={borderColor}
      />
    </TouchableHighlight>
  );
});
