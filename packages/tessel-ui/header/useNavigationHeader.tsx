import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { coloursBeside } from 'packages/platform/wideWindow';
import { type ReactElement, type ReactNode, useCallback, useLayoutEffect, useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { lighten } from '../theme/colour';
import { getReadabilityColor } from '../theme/readability';
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken } from '../theme/theme';
import { BackButton } from './BackButton';
import { HeaderRight } from './HeaderParts';

interface ScreenNavigation {
  setOptions: (options: NativeStackNavigationOptions) => void;
  canGoBack: () => boolean;
  goBack: () => void;
}

export interface NavigationHeader {
  /** Gets the options; without it they are only returned, as a stack's defaults. */
  navigation?: ScreenNavigation;
  title?: string;
  headerTitle?: () => ReactElement;
  headerRight?: ReactNode;
  /** Takes the place of going back. */
  onPressBack?: (event: GestureResponderEvent) => void;
  backgroundColor?: string;
  accentColor?: string;
  iconButtonHighlightColor?: ColorToken | (string & {});
  gestureEnabled?: boolean;
}

const noTitle = () => null;
const brandColors = ['productPrimary', 'canvasProduct'] as const;

/** Sets a stack screen's native header. */
export function useNavigationHeader({
  navigation,
  title = '',
  headerTitle,
  headerRight,
  onPressBack,
  backgroundColor,
  accentColor,
  iconButtonHighlightColor = 'highlightCanvas',
  gestureEnabled = true,
}: NavigationHeader): NativeStackNavigationOptions {
  const { colors } = useTheme();
  const background = backgroundColor ?? colors.canvasPrimary;
  const isColoured = background !== colors.canvasPrimary;
  // By its name a brand colour is known to carry white.
  const brand = brandColors.find((name) => colors[name] === background);
  const accent = accentColor ?? getReadabilityColor(brand ?? background, { colors });
  const highlight =
    (colors[iconButtonHighlightColor as ColorToken] ?? iconButtonHighlightColor) || lighten(background, 0.05);

  const goBack = useCallback(
    (event: GestureResponderEvent) => {
      if (onPressBack) {
        onPressBack(event);
      } else if (navigation?.canGoBack()) {
        navigation.goBack();
      }
    },
    [navigation, onPressBack],
  );

  // As a stack's defaults the header belongs to many screens: the button finds the one that it stands on.
  const handleBack = navigation || onPressBack ? goBack : undefined;

  const options = useMemo<NativeStackNavigationOptions>(
    () => ({
      // How pages come is up to their stack.
      ...(!navigation && { animation: 'default' }),
      gestureEnabled,
      // From anywhere on the page, as iOS 26 has it, it would take the swipes of tabs and sliders.
      fullScreenGestureEnabled: false,
      headerBackVisible: false,
      headerBackButtonDisplayMode: 'minimal',
      headerLeft: () => <BackButton accentColor={accent} highlightColor={highlight} onPress={handleBack} />,
      headerRight: headerRight ? () => <HeaderRight>{headerRight}</HeaderRight> : undefined,
      // iOS 26 lays a disc of glass behind each button.
      headerLeftBackgroundVisible: false,
      headerRightBackgroundVisible: false,
      headerShadowVisible: false,
      headerStyle: { backgroundColor: background },
      // Only the browser's header has such a container.
      ...{ headerBackgroundContainerStyle: coloursBeside(isColoured ? background : undefined) },
      headerTintColor: accent,
      headerTitleAlign: 'center',
      headerTitleStyle: { color: accent, fontFamily: 'Inter-SemiBold', fontSize: 14 },
      // An empty title would still be a heading, with nothing to read out.
      headerTitle: headerTitle ?? (title ? undefined : noTitle),
      ...(headerTitle ? {} : { title }),
    }),
    [
      accent,
      background,
      isColoured,
      gestureEnabled,
      handleBack,
      headerRight,
      headerTitle,
      highlight,
      navigation,
      title,
    ],
  );

  useLayoutEffect(() => navigation?.setOptions(options), [navigation, options]);

  return options;
}
