/*
 * Draws an arrow button at one edge of its container, with the same icon turned round for the way
 * back.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';

/**
 * isNext settles side, label and direction together; left out, the button goes back.
 */
type Props = { isNext?: boolean; onClick: () => void };

/** Turns a row of pictures by one. */
export function NextPreviousButton({ isNext = false, onClick }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Only left or right is set, so the height comes from how the parent justifies its content.
  return (
    <Box position="absolute" {...(isNext ? { right: 8 } : { left: 8 })}>
      <IconButton
        width={48}
        height={48}
        bg="canvasPrimary"
        borderWidth={1}
        borderColor="outline"
        accessibilityLabel={t(isNext ? 'send.thematic.next.label' : 'send.thematic.previous.label')}
        onPress={onClick}
      >
        <Box style={{ transform: [{ rotate: isNext ? '0deg' : '180deg' }] }}>
          <ChevronRight color={colors.inkPrimary} />
        </Box>
      </IconButton>
    </Box>
  );
}
