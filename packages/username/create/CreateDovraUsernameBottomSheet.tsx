import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

type Props = {
  /** Without the "@". */
  username: string;
  onCancel: () => void;
  onSubmit: () => void;
};

/** A last look at the name before it is taken. */
export function CreateDovraUsernameBottomSheet({ username, onCancel, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('addressbook.create_username.confirmation.title')}
      </Text>
      <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="m" pb="xs" my="m" alignItems="center">
        <Text variant="h2" textAlign="center">
          {`@${username}`}
        </Text>
        <Button variant="text-button" onPress={onCancel} testID="btn-change-username">
          {t('addressbook.create_username.confirmation.button_change')}
        </Button>
      </Box>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="xl">
        {t('addressbook.create_username.confirmation.text')}
      </Text>
      <Button onPress={onSubmit} testID="btn-confirm-username">
        {t('addressbook.create_username.confirmation.button_confirm')}
      </Button>
    </Box>
  );
}
