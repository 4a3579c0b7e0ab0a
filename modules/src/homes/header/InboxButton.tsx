/*
 * Draws the button that opens the inbox, with a red dot while a card is unread. The same flag
 * picks the dot and the spoken label, so a screen reader tells what the dot shows.
 */
import { useQueryContentCards } from 'modules/announcements/cards/public';
import { useTranslation } from 'packages/i18n';
import { Inbox } from 'packages/icons/Inbox';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

export function InboxButton({ isProMode = false }: { isProMode?: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { hasUnread } = useQueryContentCards();
  // The Pro area has an inbox screen of its own; void drops the result, since a press handler has
  // nobody to give it to.
  const open = () =>
    void (isProMode ? navigationService.push('ProInboxScreen') : navigationService.push('InboxScreen'));
  // The dot lies over the button and ignores touches, so a tap on it still reaches the button.
  return (
    <Box>
      <IconButton
        onPress={open}
        highlightColor={isProMode ? 'staticDarkHighlightCanvas' : 'highlightCanvas'}
        {...createTestProps('btn-inbox')}
        accessibilityLabel={t(hasUnread ? 'home.header.inbox_unread' : 'home.header.inbox')}
      >
        <Inbox color={isProMode ? colors.staticLight : colors.inkPrimary} />
      </IconButton>
      {hasUnread ? (
        <Box
          position="absolute"
          top={4}
          right={3}
          width={8}
          height={8}
          borderRadius="m"
          bg="alertDanger"
          pointerEvents="none"
        />
      ) : null}
    </Box>
  );
}
