/*
 * Shows a greeting card as title, message and picture. It keeps no state, and the caller decides
 * by the props it passes whether the card can be changed, removed or only read.
 */
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { Box, IconButton, Image, Text, useTheme } from 'packages/tessel-ui';
import type { GreetingCard } from '../routes';
import { MessageIcon } from './MessageIcon';

type Props = {
  /**
   * Its texts and its image may be empty strings; each has its own fallback.
   */
  greetingCard: GreetingCard;
  /** Nothing stands there without one. */
  ctaText?: string;
  /**
   * Hangs on the ctaText line, so without that text it can't be reached.
   */
  handlePressOnText?: () => void;
  /**
   * Passing it is what makes the close button appear.
   */
  handleClose?: () => void;
  /**
   * Fills the picture's place when the card has no image; without it the text takes the full
   * width.
   */
  showThemeImagePlaceholder?: boolean;
};

/**
 * Picture and placeholder share this size, so the layout stays the same with either.
 */
const PICTURE = 96;

/** What a friend reads beside the money. */
export function ThematicSendCard({
  greetingCard: { message, themeImage, themeImageTitle },
  ctaText,
  handlePressOnText,
  handleClose,
  showThemeImagePlaceholder,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The message is cut to one line only when both image and title are there; otherwise it shows in
  // full, or as a dash when empty. The close button is 24 wide and moved out by 12, which puts its
  // centre on the corner, and hitSlop widens the touch area to 44.
  return (
    <Box
      flexDirection="row"
      gap="m"
      my="s"
      p="m"
      bg="canvasPrimary"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
    >
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1}>
          {themeImageTitle || t('send.review.label.message')}
        </Text>
        <Text
          variant="label14"
          color={message ? 'inkPrimary' : 'inkTertiary'}
          numberOfLines={themeImage && themeImageTitle ? 1 : undefined}
        >
          {message || '-'}
        </Text>
        {ctaText ? (
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" onPress={handlePressOnText}>
            {ctaText}
          </Text>
        ) : null}
      </Box>
      {themeImage ? (
        <Image source={themeImage} width={PICTURE} height={PICTURE} borderRadius="s" contentFit="cover" />
      ) : showThemeImagePlaceholder ? (
        <Box
          width={PICTURE}
          height={PICTURE}
          borderRadius="s"
          bg="canvasSecondary"
          alignItems="center"
          justifyContent="center"
        >
          <MessageIcon width={36} height={40} color={colors.inkTertiary} />
        </Box>
      ) : null}
      {handleClose && (
        <Box position="absolute" top={-12} right={-12}>
          <IconButton
            width={24}
            height={24}
            bg="canvasSecondary"
            hitSlop={10}
            accessibilityLabel={t('send.thematic.remove.label')}
            onPress={handleClose}
          >
            <Close width={16} height={16} color={colors.inkPrimary} />
          </IconButton>
        </Box>
      )}
    </Box>
  );
}
