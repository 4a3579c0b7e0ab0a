/*
 * Draws the root box of a screen, pads it clear of the system's edges and sets the status bar
 * before the content. The style props are resolved into `own`, which supplies the edge padding and
 * the colour passed down through `LayoutBackground`, where footers and refresh spinners read it.
 */
import { coloursBeside } from 'packages/platform/wideWindow';
import { Box, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { splitStyleProps } from 'packages/tessel-ui/styleProps';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayoutBackground } from './layoutBackground';
import { FocusAwareStatusBar, StatusBar, type StatusBarProps } from './StatusBar';

type ScreenContainerProps = BoxProps & {
  safeAreaTop?: boolean;
  safeAreaBottom?: boolean;
  enableFocusAwareStatusBar?: boolean;
  /**
   * Read only with `enableFocusAwareStatusBar`, and `statusBarProps` goes over it. The plain bar
   * takes its colour from `statusBarProps` alone.
   */
  statusBarColor?: ColorToken;
  navigationBarColor?: ColorToken;
  statusBarProps?: StatusBarProps;
};

/** The root of a screen: its background, and its content clear of the system's edges. */
export function ScreenContainer({
  children,
  safeAreaTop = true,
  safeAreaBottom = true,
  enableFocusAwareStatusBar = false,
  statusBarColor = 'canvasPrimary',
  navigationBarColor = 'canvasPrimary',
  statusBarProps,
  style,
  ...props
}: ScreenContainerProps) {
  const { colors, theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const own = splitStyleProps({ bg: 'canvasPrimary', ...props }, theme).style as ViewStyle;
  // The most specific padding wins, as in React Native: the side, then vertical, then all round,
  // then 0.
  const spacing = (side: 'paddingTop' | 'paddingBottom') =>
    Number(own[side] ?? own.paddingVertical ?? own.padding ?? 0);
  // The caller's padding is added to the inset, since one `paddingBottom` has to hold both: 16
  // with an inset of 34 gives 50.
  const edges = {
    paddingTop: spacing('paddingTop') + (safeAreaTop ? top : 0),
    paddingBottom: spacing('paddingBottom') + (safeAreaBottom ? bottom : 0),
  };
  // A background in `style` goes before the token, as it does in the style array below.
  const colour = (StyleSheet.flatten(style)?.backgroundColor ?? own.backgroundColor) as string | undefined;
  return (
    <Box
      bg="canvasPrimary"
      flex={1}
      {...props}
      style={[edges, coloursBeside(colour === colors.canvasPrimary ? undefined : colour), style]}
    >
      {enableFocusAwareStatusBar ? (
        <FocusAwareStatusBar
          backgroundColor={colors[statusBarColor]}
          navigationBarColor={colors[navigationBarColor]}
          {...statusBarProps}
        />
      ) : (
        <StatusBar {...statusBarProps} />
      )}
      <LayoutBackground value={own.backgroundColor as string | undefined}>{children}</LayoutBackground>
    </Box>
  );
}
