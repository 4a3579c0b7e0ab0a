/*
 * Shows the message of a send, and where onEdit is given a press anywhere on the section calls it.
 * The confirmation sheet leaves onEdit out, which disables the touch and takes the action text
 * away.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';

type Props = {
  /**
   * Empty means that there is no message yet: the box below the heading is left out, and the
   * action offers to add one instead of editing it.
   */
  personalMessage: string;
  /** Left out where the message is only read. */
  onEdit?: () => void;
};

/** What the recipient reads beside the money. */
export function ProSendPersonalMessageSection({ personalMessage, onEdit }: Props) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity disabled={!onEdit} onPress={onEdit} py="xs" gap="xs" testID="btn-personal-message">
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('pro.send.receive.personal_message.label')}
        </Text>
        {onEdit && (
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t(personalMessage ? 'pro.send.receive.edit_message.button' : 'pro.send.receive.add_message.button')}
          </Text>
        )}
      </Box>
      {personalMessage ? (
        <Box bg="canvasSecondary" borderRadius="s" p="s">
          <Text variant="label14" testID="lbl-personal-message">
            {personalMessage}
          </Text>
        </Box>
      ) : null}
    </TouchableOpacity>
  );
}
