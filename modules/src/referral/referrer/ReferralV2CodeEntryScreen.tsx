/*
 * Takes a friend's code on a full screen, starting with the one stored under the deeplink key if
 * there is one. Submitting goes through the form schema, the check for the customer's own code and
 * a username lookup, in that order, and a code that passes opens the confirmation sheet. That
 * sheet does the saving and then leads on through the route's `onBack`, or back through navigation
 * without one. Skipping saves nothing and uses the same `onBack`, or else resets to the feature
 * stack.
 */
import { useNavigation } from '@react-navigation/native';
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { TextInputBase } from 'modules/shared/form/TextInputBase';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useMutateCheckUsername, useQueryDovraUsernameMe } from 'packages/username';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { sanitizeCode, sanitizeUsername } from './codes';
import { K_ASYNC_STORAGE_DEEPLINK_REFERRER_V2_CODE } from './deeplinkCode';
import { ReferralV2BottomSheetConfirmation } from './ReferralV2BottomSheetConfirmation';

/** Asks a new customer who invited them. The code of a friend's link is there already. */
export default function ReferralV2CodeEntryScreen() {
  const { t, colors, navigationService, route } = useCommonProps<'ReferralV2CodeEntryScreen'>();
  // After a reload in the browser the way on is gone.
  const onBack = typeof route.params?.onBack === 'function' ? route.params.onBack : undefined;
  useNavigationHeader({ navigation: useNavigation() });

  // Kept in state, so the schema is built once per mount. `trim` is applied before `required` is
  // tested, so a field of spaces is refused like an empty one.
  const [schema] = useState(() => object({ code: string().trim().required(t('form.error.required')) }));
  // Read once, as the starting value of the form; later renders don't go back to the storage.
  const [code] = useState(() => defaultKVStore.getString(K_ASYNC_STORAGE_DEEPLINK_REFERRER_V2_CODE) ?? '');
  const form = useForm({ schema, defaultValues: { code } });
  const { mutateAsync: find, isPending } = useMutateCheckUsername();
  const own = useQueryDovraUsernameMe().data?.data.payload?.username;

  const submit = form.handleSubmit(async ({ code: typed }) => {
    Keyboard.dismiss();
    // What was wrong with the last code says nothing of this one, and it lies over the buttons.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    const username = sanitizeUsername(typed);
    if (sanitizeCode(typed) === own) {
      // Set by hand, because the schema only knows whether the field is empty.
      form.setError('code', { message: t('referral_v2.use_code.label.self_input') });
      return;
    }
    // `mutateAsync` rejects when the lookup fails. Caught here, that becomes an undefined answer,
    // so the handler ends normally and no sheet opens.
    const answer = await find({ username }).catch(() => undefined);
    if (!answer?.data.payload?.username) {
      form.setError('code', { message: t('form.referral.error.wrong_code') });
      return;
    }
    // Not awaited: the form has done its part once the sheet is asked for, and the rest comes
    // through `onSuccess`. Cancelling closes just the sheet, and the code stays in the field to be
    // changed.
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <ReferralV2BottomSheetConfirmation
          close={close}
          code={username}
          onSuccess={() => void (onBack ? onBack() : navigationService.back())}
        />
      ),
    });
  });

  // With `handled`, a tap on a button works while the keyboard is open instead of being spent on
  // closing it. `flexGrow` lets the content fill the screen, so the flexible box pushes the
  // buttons to the bottom; when space runs out the page scrolls and that box keeps its 32.
  return (
    <ScreenContainer safeAreaTop={false} testID="referral_code_entry">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        bottomOffset={24}
      >
        <Box flex={1} p="m">
          <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
            {t('sign_up.referral.title')}
          </Text>
          <Text variant="label14" color="inkSecondary" mt="xs" mb="xl">
            {t('referral.pro.input.desc')}
          </Text>
          <Text variant="label12" fontFamily="Inter-SemiBold" mb="xxs">
            {t('sign_up.form.referral_v2.label')}
          </Text>
          <Form {...form}>
            <FormField
              control={form.control}
              name="code"
              render={({ field: { ref, ...field }, fieldState: { error } }) => (
                <TextInputBase
                  {...field}
                  inputRef={ref}
                  accessibilityLabel={t('sign_up.form.referral_v2.label')}
                  placeholder={t('sign_up.form.referral.hint')}
                  placeholderTextColor={colors.inkTertiary}
                  error={error?.message}
                  enableClipboard
                  clipboardText={t('general.button.paste')}
                  autoCorrect={false}
                  autoComplete="off"
                  returnKeyType="done"
                  onSubmitEditing={() => void submit()}
                  noLabel
                  fullBorder
                  containerStyle={{
                    borderRadius: 8,
                    paddingHorizontal: 8,
                    borderColor: error ? colors.alertDanger : colors.canvasProduct,
                  }}
                  testID="input-referral-code"
                />
              )}
            />
          </Form>
          <Box flex={1} minHeight={32} />
          <Button onPress={() => void submit()} loading={isPending} testID="btn-referral-code">
            {t('sign_up.referral_v2.cta')}
          </Button>
          <Button
            variant="tertiary"
            mt="xs"
            onPress={() => void (onBack ? onBack() : navigationService.resetToFeatureStack())}
            testID="btn-referral-skip"
          >
            {t('onboarding.button.skip')}
          </Button>
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
