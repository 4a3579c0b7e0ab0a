/*
 * Shows a complete address as a card to confirm, or the address form if a part is missing or the
 * customer wants another one. The address found on opening is remembered, so that going back from
 * the form can restore it. Postal code and home ownership are asked for in both cases.
 */
import { AddressForm, ChoiceField, TextField } from 'modules/identity/ekyc/form/public';
import { useFormContext } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import type { Answers } from '../answers';
import type { Choices } from '../choices';
import { known, type PageProps, VerificationPage } from '../VerificationPage';

/**
 * The order counts: the first is the card's main line, the others are joined below it as they
 * stand here, and keepKnown writes them back by position.
 */
const FIELDS = [
  'current_address',
  'current_district',
  'current_city',
  'current_province',
  'current_country',
] as const satisfies (keyof Answers)[];

/** Where the customer lives. A whole address that is known only needs to be seen. */
export function ResidencePage({ choices, onBack, ...page }: PageProps & { choices: Choices }) {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<Answers>();
  // Read once, on mounting. AddressForm changes the form's answers afterwards, and this copy is
  // what remains of the earlier address.
  const [[address = '', ...details]] = useState(() => getValues([...FIELDS]));
  // A single part that is missing or only spaces makes the address unknown, and the page then
  // opens with the form.
  const isKnown = [address, ...details].every((part) => part?.trim());
  const [isChanging, setChanging] = useState(!isKnown);

  const keepKnown = () => {
    // Position 0 puts the address back into current_address, position 1 the first detail into
    // current_district, and so on.
    for (const [index, field] of FIELDS.entries()) setValue(field, [address, ...details][index]);
    setChanging(false);
  };
  // With a known address, back first gives up the change and returns to the card; the next back
  // leaves the page. With an unknown one there is no card to return to, so back leaves at once.
  return (
    <VerificationPage {...page} onBack={isKnown && isChanging ? keepKnown : onBack}>
      {isChanging ? (
        <AddressForm prefix="current_" isForFutures />
      ) : (
        <Box bg="canvasSecondary" borderRadius="s" p="m" mb="l" alignItems="flex-start">
          <Text variant="label12" color="inkSecondary">
            {t('pro.futures.kyc.info.current_address.label')}
          </Text>
          <Text variant="label14" fontFamily="Inter-SemiBold" mt="xxs" testID="lbl-default-address">
            {address}
          </Text>
          <Text variant="label14" testID="lbl-default-address-detail">
            {details.join(', ')}
          </Text>
          <Button variant="text-button" px="none" onPress={() => setChanging(true)} testID="btn-change-address">
            {t('pro.futures.kyc.info.diff_address.cta')}
          </Button>
        </Box>
      )}
      <TextField
        name="current_zip"
        label={t('pro.futures.kyc.info.postal_code.label')}
        clean={(text) => text.replace(/\D/g, '')}
        keyboardType="phone-pad"
        testID="input-current-zip"
      />
      <ChoiceField
        name="house_ownership_status"
        label={t('pro.futures.kyc.info.home_ownership.label')}
        of={known(choices.house_ownership_status)}
        testID="dropdown-house-ownership-status"
      />
    </VerificationPage>
  );
}
