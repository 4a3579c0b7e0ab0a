/*
 * Draws a greeting as a row: title, message and an optional link on the left, a square picture on
 * the right, and a round close button over the top right corner. What shows depends on the props
 * alone, since the card keeps no state: a picture needs themeImage, the link ctaText, the close
 * button handleClose. Presses go straight to the caller's handlers.
 */
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { Box, Image, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { GreetingCard } from '../routes';
import { MessageIcon } from './MessageIcon';

/**
 * Side of the square, shared by the picture and its placeholder, so the card keeps its size when
 * one takes the place of the other.
 */
const SIZE = 120;

type Props = {
  /**
   * Partial, as a greeting may have no title, message or picture: the title falls back to a
   * general label, the message to '-' in a fainter colour.
   */
  greetingCard: Partial<GreetingCard>;
  /** What can be done with the card; no link without it. */
  ctaText?: string;
  /**
   * Takes effect only with ctaText, as the link is what carries it.
   */
  handlePressOnText?: () => void;
  handleClose?: () => void;
  /**
   * Counts only while there is no themeImage; with neither, the text takes the whole width.
   */
  showThemeImagePlaceholder?: boolean;
};

/** The greeting that goes with a send to another customer. */
export function ThematicSendCard({
  greetingCard: { message, themeImage, themeImageTitle },
  ctaText,
  handlePressOnText,
  handleClose,
  showThemeImagePlaceholder = false,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // With a picture and a title the message is cut to one line; with either missing it runs to its
  // full length.
  return (
    <Box
      flexDirection="row"
      gap="s"
      p="s"
      bg="canvasPrimary"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      my="xs"
    >
      <Box flex={1} gap="xxxs">
        <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
          {themeImageTitle || t('send.review.label.message')}
        </Text>
        <Text
          color={message ? 'inkPrimary' : 'inkTertiary'}
          numberOfLines={themeImage && themeImageTitle ? 1 : undefined}
        >
          {message || '-'}
        </Text>
        {ctaText ? (
          <TouchableOpacity alignSelf="flex-start" mt="xxxs" hitSlop={12} onPress={handlePressOnText}>
            <Text fontFamily="Inter-SemiBold" color="productPrimary">
              {ctaText}
            </Text>
          </TouchableOpacity>
        ) : null}
      </Box>
      {themeImage ? (
        <Image
          source={{ uri: themeImage }}
          style={{ width: SIZE, height: SIZE, borderRadius: 6 }}
          resizeMode="cover"
          accessibilityLabel={themeImageTitle}
        />
      ) : (
        showThemeImagePlaceholder && (
          <Box
            width={SIZE}
            height={SIZE}
            borderRadius="xxs"
            alignItems="center"
            justifyContent="center"
            bg="canvasSecondary"
          >
            <MessageIcon width={48} height={48} color={colors.inkTertiary} />
          </Box>
        )
      )}
      {handleClose && (
        <Box position="absolute" top={-8} right={-8}>
          <TouchableOpacity
            width={24}
            height={24}
            borderRadius="full"
            alignItems="center"
            justifyContent="center"
            bg="canvasSecondary"
            hitSlop={10}
            accessibilityLabel={t('snackbar.button.close')}
            onPress={handleClose}
          >
            <Close width={16} height={16} color={colors.inkPrimary} />
          </TouchableOpacity>
        </Box>
      )}
    </Box>
  );
}
