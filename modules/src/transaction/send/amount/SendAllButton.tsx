/*
 * Draws the pill that sends the whole balance, with a text colour that stays readable on the
 * colour behind it.
 */
import { getReadibilityColorThemeName } from 'modules/shared/cards/getReadibilityColor';
import { useTranslation } from 'packages/i18n';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import type { TouchableOpacityProps } from 'packages/tessel-ui/touchables/TouchableOpacity';

type Props = Omit<TouchableOpacityProps, 'backgroundColor'> & {
  /** The raw colour below. */
  backgroundColor?: string;
};

/**
 * The background colour only serves to pick the ink and isn't passed on; the pill itself is a
 * light veil at 20%. The other props are spread last, so a style from the caller replaces the
 * veil.
 */
export function SendAllButton({ backgroundColor, ...props }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const ink = getReadibilityColorThemeName(backgroundColor ?? colors.staticLight, { colors });
  return (
    <TouchableOpacity
      px="m"
      py="xs"
      hitSlop={8}
      borderRadius="full"
      style={{ backgroundColor: withAlpha(colors.staticLight, 0.2) }}
      {...props}
    >
      <Text variant="label12" fontFamily="Inter-SemiBold" color={ink}>
        {t('send.button.send_all')}
      </Text>
    </TouchableOpacity>
  );
}
