/*
 * Shows the username in large type as one button that copies it, with an explanation below.
 * Whoever still has a default name also gets a button to change it; where that leads is up to the
 * parent.
 */
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';

type Props = {
  username: string;
  /** Whether the system gave it: then the customer may choose one. */
  isDefaultUsername: boolean;
  /**
   * Can be called only while `isDefaultUsername` is true, since the button isn't rendered
   * otherwise.
   */
  onPressChangeUsername: () => void;
};

/** The name that others on Dovra send to. */
export function ReceiveDovraUsername({ username, isDefaultUsername, onPressChangeUsername }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Saving is given a text of its own for the message, and nothing here waits for the result.
  const { save } = useClipboard();
  // The row is at most as wide as its parent and the name may shrink, so a long username wraps
  // instead of pushing the copy icon off the screen.
  return (
    <Box alignItems="center" px="m">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        minHeight={44}
        maxWidth="100%"
        onPress={() => void save(username, { description: t('pro.copied.snackbar') })}
        testID="btn-copy-username"
      >
        <Text variant="h1" flexShrink={1}>
          {username}
        </Text>
        <Copy color={colors.productPrimary} aria-hidden />
      </TouchableOpacity>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" maxWidth={280}>
        {t('receive.username.desc')}
      </Text>
      {isDefaultUsername && (
        <Button variant="text-button" mt="xs" onPress={onPressChangeUsername} testID="btn-change-username">
          {t('receive.username.button_change_username')}
        </Button>
      )}
    </Box>
  );
}
