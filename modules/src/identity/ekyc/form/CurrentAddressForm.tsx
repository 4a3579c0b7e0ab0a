/*
 * Asks where the customer lives now, with a switch to take over the address of the card. The draft
 * holds both addresses side by side, the current one under names with "current_", while the form
 * uses the plain names for either. `onCard` and `current` bring the draft into that shape and
 * `asCurrent` brings the result back. Turning the switch only refills the form from the draft.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { Form, useForm } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { object } from 'yup';
import { type IdentityDraft, K_DEFAULT_COUNTRY, readDraft } from '../draft/draft';
import { AddressForm } from './AddressForm';
import { type FormFrame, FormWithContinue } from './FormWithContinue';
import { type AddressValues, addressRules } from './rules';
import { useKYCFormHandlers } from './useKYCFormHandlers';

const schema = object(addressRules);

/**
 * Missing parts become empty strings here and in `current`, so that a missing part and an empty
 * one compare as equal.
 */
const onCard = (draft: IdentityDraft = {}): AddressValues => ({
  country: draft.country ?? '',
  province: draft.province ?? '',
  city: draft.city ?? '',
  district: draft.district ?? '',
  address: draft.address ?? '',
});
const current = (draft: IdentityDraft = {}): AddressValues => ({
  country: draft.current_country ?? '',
  province: draft.current_province ?? '',
  city: draft.current_city ?? '',
  district: draft.current_district ?? '',
  address: draft.current_address ?? '',
});
/**
 * Without this renaming the values would bear the names of the card's address and take its place
 * in the draft.
 */
const asCurrent = ({ country, province, city, district, address }: AddressValues): IdentityDraft => ({
  current_country: country,
  current_province: province,
  current_city: city,
  current_district: district,
  current_address: address,
});

/**
 * Compares text, so the order of the keys counts: `onCard` and `current` must list theirs in the
 * same order.
 */
const isSame = (one: AddressValues, other: AddressValues) => JSON.stringify(one) === JSON.stringify(other);

/** Where the customer lives, which for many is where their card says. */
export function CurrentAddressForm({ frame, onNext }: { frame: FormFrame; onNext: () => void }) {
  const { t } = useTranslation();
  // Read once, so later saves don't change what the form and the switch started from.
  const [start] = useState(readDraft);
  // Without a draft the switch starts off. The comparison takes the stored country, before the
  // default below is filled in.
  const [isSameAddress, setSameAddress] = useState(() => start !== undefined && isSame(onCard(start), current(start)));
  // `||` and not `??`, because `current` has already turned a missing country into an empty
  // string.
  const form = useForm<AddressValues>({
    schema,
    mode: 'onChange',
    defaultValues: { ...current(start), country: start?.current_country || K_DEFAULT_COUNTRY },
  });
  const { handleSubmit } = useKYCFormHandlers({ form, customDataTransform: asCurrent, onNext });

  const copy = (isCopied: boolean) => {
    setSameAddress(isCopied);
    // The copy counts once the customer goes on: until then the draft holds what they had entered.
    form.reset(isCopied ? onCard(readDraft()) : current(readDraft()));
  };
  // Read on each render; turning the switch renders again, so the summary shows what was just
  // filled in. Empty parts drop out: with only an address, a city and a country it reads "Street
  // 1, Bandung, INDONESIA".
  const { country, province, city, district, address } = form.getValues();
  return (
    <Form {...form}>
      <FormWithContinue frame={frame} onSubmit={handleSubmit}>
        <Box flexDirection="row" alignItems="center" gap="m" minHeight={44} mb="m">
          <Text flex={1} variant="label14" fontFamily="Inter-SemiBold" aria-hidden>
            {t('kyc.personal_address.same_ktp.label')}
          </Text>
          <Switch
            value={isSameAddress}
            onChange={copy}
            accessibilityLabel={t('kyc.personal_address.same_ktp.label')}
            testID="switch-same-address"
          />
        </Box>
        {isSameAddress ? (
          <Text variant="label14" color="inkSecondary" mb="m">
            {[address, district, city, province, country].filter(Boolean).join(', ')}
          </Text>
        ) : (
          <AddressForm />
        )}
      </FormWithContinue>
    </Form>
  );
}
