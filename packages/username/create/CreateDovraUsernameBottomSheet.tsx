/*
 * Shows the chosen name with its "@" and offers to change or confirm it. It neither saves nor
 * closes anything itself: both buttons only call back, and CreateDovraUsernameForm closes the
 * sheet in either case.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

type Props = {
  /** Without the "@". */
  username: string;
  onCancel: () => void;
  /**
   * May run more than once, since the button stays active after a press. The caller has to make
   * sure that a second call does no harm.
   */
  onSubmit: () => void;
};

/** A last look at the name before it is taken. */
export function CreateDovraUsernameBottomSheet({ username, onCancel, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('addressbook.create_username.confirmation.title')}
      detail={
        <Box
          borderWidth={1}
          borderColor="canvasOutline"
          borderRadius="s"
          p="m"
          pb="xs"
          mt="m"
          mb="xs"
          alignItems="center"
        >
          <Text variant="h2" textAlign="center">
            {`@${username}`}
          </Text>
          <Button variant="text-button" onPress={onCancel} testID="btn-change-username">
            {t('addressbook.create_username.confirmation.button_change')}
          </Button>
        </Box>
      }
      text={t('addressbook.create_username.confirmation.text')}
    >
      <Button onPress={onSubmit} testID="btn-confirm-username">
        {t('addressbook.create_username.confirmation.button_confirm')}
      </Button>
    </SheetMessage>
  );
}
