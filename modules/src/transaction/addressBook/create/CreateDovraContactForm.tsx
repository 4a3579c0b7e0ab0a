/*
 * Adds another customer in two steps, a check of the username and then the saving. The check fills
 * `found`, which shows a card and, together with a name, unlocks the save button; an edit empties
 * it again. The username that is saved comes from the answer and not from the field.
 */
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import {
  AddressBookContactCard,
  K_CONTACT_TYPE_DOVRA,
  useMutateCreateContact,
} from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useMutateCheckUsername } from 'packages/username';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { saveWithPin } from '../saveWithPin';

const withAt = (typed: string) => (typed.startsWith('@') ? typed : `@${typed}`);

/** Another customer, whom the exchange knows by a username. */
export function CreateDovraContactForm() {
  const { t } = useTranslation();
  // Undefined until something is typed, so an untouched field shows no error, while one that was
  // emptied again does.
  const [name, setName] = useState<string>();
  // The '@' alone has a length of 1, which is why the check button needs at least 2.
  const [username, setUsername] = useState('@');
  const [found, setFound] = useState<{ fullname?: string; username: string }>();
  const { mutateAsync: check, isPending } = useMutateCheckUsername();
  const { mutateAsync: create } = useMutateCreateContact();

  /** Whoever was found belongs to what was typed then. */
  const edit = (change: () => void) => {
    // This holds for the name as well: whoever changes it after a check has to check again before
    // saving.
    setFound(undefined);
    change();
  };
  const look = async () => {
    Keyboard.dismiss();
    // The request says itself that there is nobody.
    const answer = await check({ username }).catch(() => undefined);
    // A failed request has become undefined by now, and `?.` passes that on to `customer`.
    const customer = answer?.data.payload;
    // An answer without a username is treated like a failed one and sets nothing.
    if (customer?.username) setFound({ fullname: customer.fullname, username: customer.username });
  };
  // The `!` in the save handler rests on the button being disabled without a name or a found
  // customer. The card is only a preview: 'Unknown' is shown when the answer has no full name, but
  // the contact is saved under the typed name.
  return (
    <Box flex={1} gap="l">
      <Text variant="h3" accessibilityRole="header">
        {t('settings.addressbook.new_address.title')}
      </Text>
      <RetailTextInput
        label={t('settings.addressbook.new_address.name')}
        value={name ?? ''}
        onChangeText={(typed) => edit(() => setName(typed))}
        errorLabel={name === '' ? t('form.error.required') : undefined}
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
        <AddressBookContactCard
          noPadding
          contact={{
            id: '',
            type: K_CONTACT_TYPE_DOVRA,
            contact_name: found.fullname || 'Unknown',
            dovra_contact: { username: found.username },
          }}
        />
      )}
      <Box flex={1} justifyContent="flex-end">
        <Button
          disabled={!name || !found}
          onPress={() => saveWithPin(() => create({ contact_name: name!, username: found!.username }))}
          testID="btn-save"
        >
          {t('settings.addressbook.new_address.button')}
        </Button>
      </Box>
    </Box>
  );
}
