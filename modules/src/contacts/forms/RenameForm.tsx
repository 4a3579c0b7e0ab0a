import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';
import { nameError } from './nameError';

type Props = {
  name: string;
  /** Names of other contacts. */
  taken?: readonly string[];
  onSubmit: (name: string) => void;
  /** Shows the customer who gets the name. */
  children: ReactNode;
};

/** All that can be changed of another customer is the name that they are saved by. */
export function RenameForm({ name: before, taken, onSubmit, children }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState(before);
  const error = nameError(name, taken);
  return (
    <Box flex={1} p="m" gap="m">
      <RetailTextInput
        variant="clear"
        label={t('settings.addressbook.new_address.name')}
        value={name}
        onChangeText={setName}
        errorLabel={error}
        autoFocus
        testID="input-contact-name"
      />
      {children}
      <Box flex={1} justifyContent="flex-end">
        <Button disabled={error !== undefined} onPress={() => onSubmit(name)} testID="btn-save">
          {t('send.save_address.button.save')}
        </Button>
      </Box>
    </Box>
  );
}
