import type { IconComponent } from '../iconComponent';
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
  return <Icon width={24} height={24} color={colors.inkPrimary} />;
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
