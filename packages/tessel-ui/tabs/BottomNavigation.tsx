/*
 * Draws the icon and the label of a bottom tab, each with a look of its own when focused. The icon
 * also registers its place, so that messages stand above the tabs while their screen is in view.
 */
import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import type { IconComponent } from '../iconComponent';
import { useClearOfMessages } from '../snackbar/controlsInView';
import { Text } from '../Text';
import { useTheme } from '../theme/ThemeContext';

interface BottomNavigationIconProps {
  focused: boolean;
  focusedIcon: IconComponent;
  icon: IconComponent;
}

export function BottomNavigationIcon({ focused, focusedIcon, icon }: BottomNavigationIconProps) {
  const { colors } = useTheme();
  const Icon = focused ? focusedIcon : icon;
  // The ref sits on a View around the icon, so it measures the same element when focus swaps one
  // icon component for the other.
  const place = useRef<ComponentRef<typeof View>>(null);
  useClearOfMessages(place);
  return (
    <View ref={place}>
      <Icon width={24} height={24} color={colors.inkPrimary} />
    </View>
  );
}

export function BottomNavigationLabel({ focused, label }: { focused: boolean; label: string }) {
  return (
    // Five labels must fit side by side, whatever the text size.
    <Text
      maxFontSizeMultiplier={1.3}
      variant="label10"
      textAlign="center"
      fontFamily={focused ? 'Inter-SemiBold' : 'Inter-Regular'}
    >
      {label}
    </Text>
  );
}
