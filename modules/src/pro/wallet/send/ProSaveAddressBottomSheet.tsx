/*
 * Opens a bottom sheet that asks for a contact's name and hands the name to the caller. The text
 * lives in the sheet, so each opening starts empty.
 */
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = {
  /** Has a name for the contact, and closes the sheet. */
  onSave: (label: string) => void;
};

/** Asks under which name a recipient is to be saved. */
export const askForLabel = (onSave: Props['onSave']) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <ProSaveAddressBottomSheet
        onSave={(label) => {
          // The sheet goes first, so that whatever `onSave` opens next, such as the PIN page,
          // doesn't meet it still open.
          close();
          onSave(label);
        }}
      />
    ),
  });

function ProSaveAddressBottomSheet({ onSave }: Props) {
  const { t } = useTranslation();
  // Undefined means untouched, '' means emptied again, and only the latter shows the error. Blanks
  // alone keep the button disabled, which is why `label!` holds in its handler.
  const [label, setLabel] = useState<string>();
  return (
    <Box px="m" pb="m" gap="l">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.withdraw.addressbook.add.cta')}
      </Text>
      <LabelledInput
        autoFocus
        label={t('settings.addressbook.new_address.name')}
        value={label}
        onChange={setLabel}
        error={label === '' ? t('form.error.required') : undefined}
        testID="input-contact-name"
      />
      <Button disabled={!label?.trim()} onPress={() => onSave(label!)} testID="btn-save-contact">
        {t('send.save_address.button.save')}
      </Button>
    </Box>
  );
}
