/*
 * Draws one message bar: the text and, unless showActionText is false, a pressable action beside
 * it or, with actionOnBottom, below it. It keeps no state and no timing: type picks the fill and
 * the text colour, and a press only calls onActionClick, so whoever passes that has to dismiss the
 * bar.
 */
import { useTranslation } from 'packages/i18n';
import { Box } from '../Box';
import { Text } from '../Text';
import { getReadabilityColor } from '../theme/readability';
import { useTheme } from '../theme/ThemeContext';
import { TouchableOpacity } from '../touchables/TouchableOpacity';
import type { SnackbarShowOptions } from './types';

type SnackbarViewProps = Pick<
  SnackbarShowOptions,
  'description' | 'type' | 'actionText' | 'showActionText' | 'onActionClick'
> & { actionOnBottom?: boolean };

/** The message bar itself. */
export function SnackbarView({
  description,
  type = 'dark',
  actionText,
  showActionText = true,
  onActionClick,
  actionOnBottom = false,
}: SnackbarViewProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // 'danger' gives 'dangerPrimary', which serves both as the bg token and as a key of colors, so a
  // new type needs a colour of that name in the theme.
  const fill = `${type}Primary` as const;
  // Only the dark fill has its text colour worked out from the fill; success and danger take
  // staticLight.
  const color = type === 'dark' ? getReadabilityColor(colors[fill], { colors }) : colors.staticLight;

  return (
    <Box
      flexDirection={actionOnBottom ? 'column' : 'row'}
      flexWrap={actionOnBottom ? 'nowrap' : 'wrap'}
      alignItems={actionOnBottom ? 'flex-end' : 'center'}
      bg={fill}
      borderRadius="xs"
      mx="xs"
      px="m"
      py="xs"
      shadowVariant="shadowS"
    >
      {/* With large text the action moves below, or it would leave the message no room. */}
      <Box
        flexGrow={1}
        flexShrink={1}
        flexBasis={actionOnBottom ? 'auto' : 180}
        alignSelf={actionOnBottom ? 'stretch' : 'center'}
      >
        <Text
          variant="label14"
          numberOfLines={3}
          style={{ color }}
          testID={`snackbar-${type === 'danger' ? 'error' : 'success'}`}
        >
          {description}
        </Text>
      </Box>
      {showActionText && (
        <TouchableOpacity
          onPress={onActionClick}
          justifyContent="center"
          pl="m"
          hitSlop={12}
          style={{ marginLeft: 'auto' }}
        >
          <Text variant="label14" fontFamily="Inter-SemiBold" style={{ color }}>
            {actionText ?? t('snackbar.button.close')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
