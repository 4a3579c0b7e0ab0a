/*
 * Draws the pressable row that KYCBanner and SignupBanner share: an icon, a label and a chevron.
 * It keeps no state; the caller brings the translated label and decides what a press does.
 */
import { ChevronRight } from 'packages/icons';
import { Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';

/**
 * Icon is written with a capital because JSX takes a lower-case tag for a built-in element.
 */
type Props = { Icon: IconComponent; label: string; onPress: () => void; testID?: string };

/** One line at the foot of a tab that leads on to the next step. */
export function Strip({ Icon, label, onPress, testID }: Props) {
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xs"
      px="m"
      minHeight={44}
      borderRadius="none"
      bg="subduedWarning"
      onPress={onPress}
      testID={testID}
    >
      <Icon width={22} height={22} color={colors.inkPrimary} aria-hidden />
      <Text flex={1} variant="label12" fontFamily="Inter-SemiBold">
        {label}
      </Text>
      <ChevronRight width={18} height={18} color={colors.inkPrimary} aria-hidden />
    </TouchableHighlight>
  );
}
