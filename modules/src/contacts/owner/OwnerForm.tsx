/*
 * Collects the name and home address of whoever owns an address, and for a saved contact its name
 * too. The fields start from `owner` and `contact`, or are filled from the customer's own KYC data
 * by a switch, which also locks them. A schema from `createFormSchema` validates them, and the
 * button works only while the form is valid. On submit the form's field names are turned into
 * those of `OwnerDetails`.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useKYC } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useMemo, useState } from 'react';
import { createFormSchema } from './createFormSchema';
import { OwnerInstructions } from './OwnerInstructions';

/**
 * `contact_name` is an empty string when the form was given no `contact`, because the field for it
 * isn't shown then.
 */
export type OwnerDetails = { full_name: string; residential_address: string; contact_name: string };

type Props = {
  /** What is known already. */
  owner?: { full_name?: string; residential_address?: string };
  /** For a saved address, whose name can be changed too, and what stands below that name. */
  contact?: { name: string; taken?: readonly string[]; address: ReactNode };
  buttonText: string;
  /** Says why all this is asked. */
  isShowInfo?: boolean;
  isBusy?: boolean;
  onSubmit: (details: OwnerDetails) => void;
};

/**
 * One shared array, so that a contact without `taken` gives the same reference on each render. A
 * literal `[]` in its place would rebuild the memoised schema each time.
 */
const nobody: readonly string[] = [];

/** The law's questions are answered in plain letters. */
const inPlainLetters = (name: string) => name.replace(/[^\w\s]/g, '');

/** Who stands behind an address: whose name it is in, and where they live. */
export function OwnerForm({ owner, contact, buttonText, isShowInfo = false, isBusy = false, onSubmit }: Props) {
  const { t } = useTranslation();
  const { data: own } = useKYC();
  // Starts off even if `owner` happens to hold the customer's own details; nothing compares the
  // two.
  const [isOwn, setIsOwn] = useState(false);
  // Undefined without a `contact`, which makes the schema skip its test of the name. With a
  // contact but no `taken` it is an empty list: the name is still required, but can't collide with
  // another.
  const taken = contact && (contact.taken ?? nobody);
  // `name` has a default even where its field isn't shown, since the schema wants it defined in
  // either case.
  const form = useForm({
    schema: useMemo(() => createFormSchema(t, taken), [t, taken]),
    defaultValues: {
      fullname: owner?.full_name ?? '',
      residentialAddress: owner?.residential_address ?? '',
      name: contact?.name ?? '',
    },
    mode: 'onTouched',
  });
  // Runs for both directions of the switch. Turning it off empties both fields, so details that
  // were typed or came from `owner` before it was turned on don't return.
  const fillIn = (isOn: boolean) => {
    setIsOwn(isOn);
    // Values set from code must be validated explicitly, or the button would go on following the
    // validity of the old ones.
    const how = { shouldValidate: true, shouldTouch: true };
    // The profile may carry the name under either key, and `fullname` goes first. The final `||
    // ''` covers both the `false` of a switch turned off and a name that isn't there, so the field
    // stays a string.
    form.setValue('fullname', (isOn && (own?.fullname ?? own?.full_name)) || '', how);
    form.setValue('residentialAddress', (isOn && own?.address) || '', how);
  };
  // `handleSubmit` calls this only with values that passed the schema. `onSubmit` isn't waited for
  // here; the caller shows progress through `isBusy`.
  const submit = form.handleSubmit(({ fullname, residentialAddress, name }) =>
    onSubmit({ full_name: fullname, residential_address: residentialAddress, contact_name: name }),
  );
  return (
    <Form {...form}>
      <Box flex={1} p="m" gap="l">
        {contact && (
          <Box gap="xs">
            <FormField
              control={form.control}
              name="name"
              render={({ field: { onChange, ...field }, fieldState: { error } }) => (
                <RetailTextInput
                  {...field}
                  variant="clear"
                  label={t('settings.addressbook.new_address.name')}
                  onChangeText={onChange}
                  errorLabel={error?.message}
                  autoFocus
                  testID="input-contact-name"
                />
              )}
            />
            {contact.address}
          </Box>
        )}
        {isShowInfo ? <Why /> : <Heading />}
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
          <Text flex={1} variant="label14">
            {t('send.fatf.desc.my_data')}
          </Text>
          <Switch
            value={isOwn}
            onChange={fillIn}
            disabled={!own}
            accessibilityLabel={t('send.fatf.desc.my_data')}
            testID="btn-switch"
          />
        </Box>
        <FormField
          control={form.control}
          name="fullname"
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <RetailTextInput
              {...field}
              label={t('send.fatf.label.name')}
              onChangeText={onChange}
              formatter={inPlainLetters}
              errorLabel={error?.message}
              editable={!isOwn}
              autoCapitalize="words"
              testID="input-fullname"
            />
          )}
        />
        <FormField
          control={form.control}
          name="residentialAddress"
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <RetailTextInput
              {...field}
              variant="textarea"
              label={t('send.fatf.label.address')}
              onChangeText={onChange}
              errorLabel={error?.message}
              editable={!isOwn}
              testID="input-residential-address"
            />
          )}
        />
        <Box flex={1} justifyContent="flex-end">
          <Button disabled={!form.formState.isValid} loading={isBusy} onPress={() => void submit()} testID="btn-submit">
            {buttonText}
          </Button>
        </Box>
      </Box>
    </Form>
  );
}

/**
 * Stands above the questions when `isShowInfo` is off, in the place of the explanation.
 */
function Heading() {
  const { t } = useTranslation();
  return (
    <Box gap="xxxs">
      <Text variant="h3" accessibilityRole="header">
        {t('send.fatf.label.detail')}
      </Text>
      <Text variant="label14" color="inkSecondary">
        {t('send.fatf.desc.detail')}
      </Text>
    </Box>
  );
}

/**
 * The explanation for `isShowInfo`, with a link that opens `OwnerInstructions`. That component is
 * passed as `renderContent` itself, so it has to accept what the sheet hands over, which includes
 * `close`.
 */
function Why() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box gap="xs">
      <Text variant="label14" color="inkSecondary">
        {t('send.fatf.label.instructions')}
      </Text>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xxxs"
        hitSlop={12}
        onPress={() => void BottomSheetService.show({ renderContent: OwnerInstructions })}
      >
        <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
          {t('send.fatf.label.why')}
        </Text>
        <HelpOutline width={16} height={16} color={colors.productPrimary} aria-hidden />
      </TouchableOpacity>
    </Box>
  );
}
