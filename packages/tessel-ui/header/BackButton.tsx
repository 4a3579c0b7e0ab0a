/*
 * Draws a header's back arrow and picks what its press does. A handler from the caller comes
 * first; otherwise the navigation object from context is asked whether it can go back, and then
 * told to.
 */
import { NavigationContext } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { useContext } from 'react';
import type { GestureResponderEvent } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeContext';
import { IconButton, type IconButtonProps } from '../touchables/IconButton';
import { EDGE } from './edge';

interface BackButtonProps {
  accentColor?: string;
  highlightColor?: IconButtonProps['highlightColor'];
  /** Without it the button goes back from the screen in whose header it stands. */
  onPress?: (event: GestureResponderEvent) => void;
}

export function BackButton({ accentColor, highlightColor = 'highlightCanvas', onPress }: BackButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  // Read with `useContext`, which gives undefined where nothing provides it: the button then still
  // draws, and its own press does nothing.
  const screen = useContext(NavigationContext);
  const goBack = () => {
    // Asked at the press, not at render, so the answer fits the stack as it is then.
    if (screen?.canGoBack()) screen.goBack();
  };
  return (
    <IconButton
      containerProps={{ ml: EDGE }}
      highlightColor={highlightColor}
      onPress={onPress ?? goBack}
      accessibilityLabel={t('header.back.label')}
      testID="btn-back"
    >
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Path
          d="M10.6 5.6 4.2 12l6.4 6.4M4.6 12H20"
          stroke={accentColor ?? colors.inkPrimary}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </IconButton>
  );
}
