/*
 * Takes the number and the holder's name for an account at the bank chosen before, and adds it.
 * The footer button saves directly, unless isPhoneNumber accepts the number: then a sheet asks
 * first, and only its confirming button saves. Saving goes through useAddAccount, which also gets
 * the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useKYC } from 'packages/auth';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { BottomSheetService, Box, Button, Cell, Image, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { isPhoneNumber, tidyName } from './accountText';
import { useAddAccount } from './useAddAccount';

/** The number of a new account at a bank, in the customer's own name. */
export default function AddUserBankConfirmationScreen() {
  const { route, t } = useCommonProps<'AddUserBankConfirmationScreen'>();
  // All parameters but the bank go on to useAddAccount as they are, so one that is added to this
  // route ends up there too.
  const { bank, ...back } = route.params;
  const { data: identity } = useKYC();
  // The identity can carry the name under either key. As long as neither is there, the name has to
  // be typed.
  const own = identity?.fullname ?? identity?.full_name;
  // Undefined means that nothing was typed yet, and an empty text that it was removed again. Only
  // the latter shows the error, so the screen doesn't open with one. Everything but digits is
  // dropped while typing: "123-456 7" is kept as "1234567".
  const [number, setNumber] = useState<string>();
  const [typedName, setName] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const add = useAddAccount(back);
  useNavigationHeader({ navigation: useNavigation(), title: t('withdraw.add_destination.header') });

  // A known name goes before a typed one, and its field is then locked. The tidied name is only
  // what is sent and what enables the button; the field shows the text as it was typed, so that
  // tidying doesn't interfere with the typing.
  const fullname = tidyName(own || typedName);
  const save = async () => {
    setIsBusy(true);
    // The button is disabled without a number, so the fallback only satisfies the type.
    await add({ accountNumber: number ?? '', bankId: bank.bank_id, fullname });
    setIsBusy(false);
  };
  const ask = () =>
    void BottomSheetService.show({
      // This belongs to the render in which the button was pressed, so what gets saved is the
      // number and name of that moment.
      renderContent: ({ close }) => (
        <SheetMessage title={t('bank_account.bottom_sheet.title')} text={t('bank_account.bottom_sheet.desc')}>
          <Button
            onPress={() => {
              // The sheet goes first, as the progress of saving is shown by the footer button
              // behind it.
              close();
              void save();
            }}
          >
            {t('bank_account.bottom_sheet.cta')}
          </Button>
          <Button variant="tertiary" onPress={close}>
            {t('bank_account.bottom_sheet.cancel')}
          </Button>
        </SheetMessage>
      ),
    });
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 16, gap: 16 }}
        footer={
          <Button
            containerProps={{ mx: 'm', my: 's' }}
            disabled={!number || !fullname}
            loading={isBusy}
            onPress={() => (isPhoneNumber(number ?? '') ? ask() : void save())}
            testID="btn-add-account"
          >
            {t('bank_account.button.add_bank')}
          </Button>
        }
      >
        <Box borderWidth={1} borderColor="outline" borderRadius="s" overflow="hidden">
          <Cell
            icon={bank.logo ? <Image source={bank.logo} width={32} height={32} borderRadius="xs" /> : undefined}
            title={bank.name}
          />
        </Box>
        <Box bg="canvasStain" borderRadius="s" p="s">
          <Text variant="label12">{t('bank_account.warning.label')}</Text>
        </Box>
        <RetailTextInput
          label={t('bank_account.form.account_number.label')}
          value={number ?? ''}
          onChangeText={(typed) => setNumber(typed.replace(/\D/g, ''))}
          errorLabel={number === '' ? t('form.error.required') : undefined}
          keyboardType="number-pad"
          autoFocus
          testID="input-account-number"
        />
        <RetailTextInput
          label={t('bank_account.form.account_name.label')}
          value={own || typedName}
          onChangeText={(typed) => setName(typed.replace(/['"]/g, ''))}
          editable={!own}
          autoCapitalize="words"
          testID="input-account-holder-name"
        />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
