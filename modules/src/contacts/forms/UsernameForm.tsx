/*
 * Finds another customer by username and saves them under a name of the customer's choice.
 * Pressing the check button sends the username, and a customer in the answer appears as a row
 * below the fields. Saving needs that row as well as a valid name. A change to either field
 * removes the row, so the check has to be made again before saving.
 */
import { ProfileAvatar } from 'modules/shared/avatar/ProfileAvatar';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useMutateCheckUsername } from 'packages/username';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { RecipientRow } from '../RecipientRow';
import { nameError } from './nameError';

const withAt = (typed: string) => (typed.startsWith('@') ? typed : `@${typed}`);

type Props = {
  /** Names of other contacts. */
  taken?: readonly string[];
  /**
   * `username` is the one from the answer to the check, not the text in the field.
   */
  onSubmit: (contact: { name: string; username: string }) => void;
};

/** Another customer, whom the exchange knows by a username. */
export function UsernameForm({ taken, onSubmit }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState<string>();
  // The bare "@" has length 1, and the check button needs at least 2, so nothing can be asked
  // before a character follows it.
  const [username, setUsername] = useState('@');
  const [found, setFound] = useState<{ fullname?: string; username: string }>();
  const { mutateAsync: check, isPending } = useMutateCheckUsername();
  const error = nameError(name, taken);

  /** Whoever was found belongs to what was typed then. */
  const edit = (change: () => void) => {
    // Without this the save button would stay enabled for the customer found earlier while the
    // field already shows another username.
    setFound(undefined);
    change();
  };
  // A failed request ends as undefined instead of a rejection, which is why the button can call
  // this without handling errors. `found` then stays empty and saving stays off.
  const look = async () => {
    Keyboard.dismiss();
    // The request says itself that there is nobody.
    const answer = await check({ username }).catch(() => undefined);
    const customer = answer?.data.payload;
    // An answer without a username counts as nobody found. The full name may be missing; the row
    // then shows the username as its title and leaves out the second line.
    if (customer?.username) setFound({ fullname: customer.fullname, username: customer.username });
  };
  return (
    <Box flex={1} gap="l">
      <Text variant="h3" accessibilityRole="header">
        {t('settings.addressbook.new_address.title')}
      </Text>
      <RetailTextInput
        label={t('settings.addressbook.new_address.name')}
        value={name ?? ''}
        onChangeText={(typed) => edit(() => setName(typed))}
        errorLabel={error}
        autoFocus
        testID="input-name"
      />
      <Box flexDirection="row" alignItems="flex-end" gap="s">
        <Box flex={1}>
          <RetailTextInput
            label={t('settings.addressbook.new_address.username')}
            value={username}
            onChangeText={(typed) => edit(() => setUsername(withAt(typed.trim())))}
            autoCapitalize="none"
            autoCorrect={false}
            testID="input-dovra-username"
          />
        </Box>
        <Button
          variant="secondary"
          disabled={username.length < 2}
          loading={isPending}
          onPress={() => void look()}
          testID="btn-check"
        >
          {t('settings.addressbook.new_address.check')}
        </Button>
      </Box>
      {found && (
        <RecipientRow
          noPadding
          avatar={<ProfileAvatar name={found.fullname} />}
          name={found.fullname || found.username}
          detail={found.fullname && found.username}
        />
      )}
      <Box flex={1} justifyContent="flex-end">
        <Button
          disabled={!name || error !== undefined || !found}
          onPress={() => onSubmit({ name: name!, username: found!.username })}
          testID="btn-save"
        >
          {t('settings.addressbook.new_address.button')}
        </Button>
      </Box>
    </Box>
  );
}
