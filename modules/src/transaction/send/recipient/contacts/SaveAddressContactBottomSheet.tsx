import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { RecipientCard } from '../cards/RecipientCard';
import type { BlockchainContact } from './api';
import { useMutateCreateContact } from './queries';
import type { KnownRecipient } from './useFindRecipient';

/**
 * Offers to save an address that nobody knows yet, before its send goes on. Fulfilled once no sheet is in the way: true to
 * go on, whether the address was saved or not, and false when the customer has only put the offer away.
 */
export async function offerToSaveContact(
  blockchainContact: BlockchainContact,
  known: KnownRecipient,
): Promise<boolean> {
  if (known.contact || known.username) return true;
  const goesOn = await BottomSheetService.ask<boolean>({
    renderContent: ({ answer }) => (
      <SaveAddressContactBottomSheet blockchainContact={blockchainContact} onContinue={() => answer(true)} />
    ),
  });
  return goesOn ?? false;
}

type Props = { blockchainContact: BlockchainContact; onContinue: () => void };

function SaveAddressContactBottomSheet({ blockchainContact, onContinue }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState<string>();
  const { mutateAsync: create, isPending } = useMutateCreateContact();

  const save = () => {
    const contact = { ...blockchainContact, contact_name: name ?? '' };
    // The request says itself why it failed, and the name stays.
    coverWhile(() => create(contact)).then(onContinue, () => {});
  };

  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('send.save_address.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="l">
        {t('send.save_address.desc')}
      </Text>
      <LabelledInput
        autoFocus
        label={t('settings.addressbook.new_address.name')}
        value={name}
        onChange={setName}
        error={name === '' ? t('form.error.required') : undefined}
        testID="input-contact-name"
      />
      <RecipientCard blockchainContact={blockchainContact} isShowNetwork noPadding />
      <Box mt="l" gap="xs">
        <Button onPress={save} disabled={!name || isPending} testID="btn-save-contact">
          {t('send.fatf.cta.save_and_next')}
        </Button>
        <Button variant="text-button" onPress={onContinue} disabled={isPending} testID="btn-save-later">
          {t('send.save_address.button.later')}
        </Button>
      </Box>
    </Box>
  );
}
