/*
 * Shows the form controls of modules/shared in two ways: wired to a validated sign-up form, and
 * standing alone. In SignUp, each control gets its value and handlers from FormField, and the yup
 * schema decides whether a submit goes through. Sample does the same job for a single
 * TextInputBase with plain state. The pickers at the end have handlers that do nothing, so they
 * only show a fixed look.
 */
import { AutoFocusTextInputContainerV2 } from 'modules/shared/form/AutoFocusTextInputContainerV2';
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { TextInput } from 'modules/shared/form/TextInput';
import { TextInputBase } from 'modules/shared/form/TextInputBase';
import { BottomSheetInput, SearchListInput } from 'modules/shared/pickers/inputs';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { object, string } from 'yup';
import { Group, Page, say } from './parts';

/**
 * Plain strings serve here as both the option and its value; the form's province field and the
 * separate pickers share this list.
 */
const provinces = ['Aceh', 'Bali', 'Banten', 'DI Yogyakarta', 'DKI Jakarta', 'Jawa Barat', 'Jawa Tengah', 'Jawa Timur'];
/**
 * Objects with a name, unlike the provinces, so the status field of the schema has to be an object
 * too. The wording is chosen once, when the module loads.
 */
const statuses = [{ name: say('Single', 'Belum menikah') }, { name: say('Married', 'Menikah') }];

/**
 * One message for every field that is left out, so it has to be set before the schema is built.
 */
const required = say('Fill this in', 'Isi dulu, ya');
/**
 * The keys must match the name given to each FormField. required() on a string also refuses an
 * empty one, so the empty defaults don't pass. A password of 7 characters fails min(8) and one of
 * 8 passes. province accepts any string that isn't empty, as it isn't compared with the list of
 * provinces.
 */
const schema = object({
  email: string().required(required).email(say('Check the email address', 'Cek lagi alamat emailnya')),
  name: string().required(required),
  password: string().required(required).min(8, say('At least 8 characters', 'Minimal 8 karakter')),
  status: object({ name: string().required() }).required(required),
  province: string().required(required),
});

/**
 * Each render function takes ref out of field and passes it on as inputRef, since ref is not an
 * ordinary prop; the rest of field is spread onto the control.
 */
function SignUp() {
  const form = useForm({ schema, defaultValues: { email: '', name: '', password: '', province: '' } });
  // Set only by the callback given to handleSubmit, which ignores the form's values and sends
  // nothing. Nothing sets it back, so the button keeps its second label until SignUp is mounted
  // again.
  const [isSent, setIsSent] = useState(false);
  const { control, handleSubmit } = form;
  return (
    <Form {...form}>
      <AutoFocusTextInputContainerV2>
        <FormField
          control={control}
          name="email"
          render={({ field: { ref, ...field }, fieldState: { error } }) => (
            <TextInput {...field} inputRef={ref} label="email" keyboardType="email-address" error={error?.message} />
          )}
        />
        <FormField
          control={control}
          name="name"
          render={({ field: { ref, ...field }, fieldState: { error } }) => (
            <TextInput
              {...field}
              inputRef={ref}
              label={say('full name', 'nama lengkap')}
              helperText={say('As on your KTP', 'Sesuai KTP')}
              error={error?.message}
            />
          )}
        />
        <FormField
          control={control}
          name="password"
          render={({ field: { ref, ...field }, fieldState: { error } }) => (
            <TextInput
              {...field}
              inputRef={ref}
              label={say('password', 'kata sandi')}
              secureTextEntry
              viewSecureTextButtonTestID="btn-view-password"
              error={error?.message}
            />
          )}
        />
        <FormField
          control={control}
          name="status"
          render={({ field: { ref, ...field } }) => (
            <BottomSheetInput
              {...field}
              inputRef={ref}
              label={say('marital status', 'status pernikahan')}
              bottomSheetPlaceholder={say('Your marital status', 'Status pernikahan kamu')}
              data={statuses}
            />
          )}
        />
        <FormField
          control={control}
          name="province"
          render={({ field: { ref, ...field }, fieldState: { error } }) => (
            <SearchListInput
              {...field}
              inputRef={ref}
              label={say('province', 'provinsi')}
              data={provinces}
              isV2
              error={error?.message}
            />
          )}
        />
      </AutoFocusTextInputContainerV2>
      <Button testID="btn-send" onPress={handleSubmit(() => setIsSent(true))}>
        {isSent ? say('Signed up', 'Terdaftar') : say('Sign up', 'Daftar')}
      </Button>
    </Form>
  );
}

/**
 * The props are taken from TextInputBase's own first parameter and made optional, so a sample
 * names only what it wants to show and follows changes in that component's type.
 */
function Sample(props: Partial<Parameters<typeof TextInputBase>[0]>) {
  // Only the first value counts. ?? replaces a missing value but would keep an empty string.
  const [value, setValue] = useState(props.value ?? '');
  // label stands before the spread, so a sample can override it; value and onChange stand after
  // it, so typing always reaches this state.
  return <TextInputBase label={say('address name', 'nama alamat')} {...props} value={value} onChange={setValue} />;
}

export default function Forms() {
  return (
    <Page>
      <Group title={say('A form', 'Formulir')}>
        <SignUp />
      </Group>
      <Group title={say('Fields', 'Isian')}>
        <Sample />
        <Sample value={say('Main wallet', 'Wallet utama')} />
        <Sample value="bc1q" error={say("This address doesn't match", 'Alamat ini belum cocok')} />
        <Sample value="Ayu Lestari" disabled />
        <Sample enableClipboard clipboardText={say('Paste', 'Tempel')} />
        <Box gap="xs">
          <Sample fullBorder />
          <Sample fullBorder value={say('Main wallet', 'Wallet utama')} />
          <Sample fullBorder noLabel placeholder={say('Example: Main wallet', 'Contoh: Wallet utama')} />
        </Box>
      </Group>
      <Group title={say('Pickers', 'Pilihan')}>
        <BottomSheetInput data={provinces} value="Bali" onChange={() => {}} label={say('province', 'provinsi')} />
        <BottomSheetInput
          data={provinces}
          onChange={() => {}}
          noLabel
          fullBorder
          placeholder={say('Choose', 'Pilih')}
        />
        <SearchListInput data={provinces} onChange={() => {}} disabled label={say('province', 'provinsi')} />
      </Group>
    </Page>
  );
}
