/*
 * Lets the customer type a name, confirm it in a bottom sheet and save it. The field starts with
 * the saved name and follows the typing from the first change on. Continuing opens the sheet, the
 * sheet only notes the answer, and the request goes out once the sheet has gone. The "@" is cut
 * off on the way in and put back on the way out, so everything between works with the bare name.
 */
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useMutateUpdateDovraUsername, useQueryDovraUsernameMe } from '../queries';
import { CreateDovraUsernameBottomSheet } from './CreateDovraUsernameBottomSheet';

/**
 * "ab" is too short, "abc" and a name of 15 characters pass, 16 are too many. Capitals never get
 * this far, as typing lowers them.
 */
const ALLOWED = /^[a-z0-9]{3,15}$/;

type Props = {
  /** Whether digits alone are no name. */
  isLetterNeeded?: boolean;
  /** Runs once the name is saved, and gets it without its "@". */
  onSubmit: (name: string) => void;
};

export function CreateDovraUsernameForm({ isLetterNeeded = false, onSubmit }: Props) {
  const { t } = useTranslation();
  const current = useQueryDovraUsernameMe().data?.data.payload?.username?.slice(1) ?? '';
  const { mutate: save, reset, isPending, isError } = useMutateUpdateDovraUsername();
  const [typed, setTyped] = useState<string>();
  const [isFocused, setIsFocused] = useState(false);

  // Only undefined falls back to the saved name. A field that was emptied holds "" and stays
  // empty.
  const name = typed ?? current;
  // "123" fits the pattern but is refused when a letter is needed; "a12" passes either way.
  const isAllowed = ALLOWED.test(name) && !(isLetterNeeded && /^\d+$/.test(name));
  // An untouched field is never marked as wrong, even while it is empty.
  const isWrong = typed !== undefined && !isAllowed;

  const type = (text: string) => {
    setTyped(text.toLowerCase());
    if (!isError) return;
    // What was wrong with the last name says nothing of the next one, and it lies over the button.
    reset();
    void SnackbarService.getSnackbar().then((bar) => bar.close());
  };

  const confirm = () => {
    Keyboard.dismiss();
    // Belongs to this one opening of the sheet, so an earlier confirmation can't carry over.
    let isConfirmed = false;
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <CreateDovraUsernameBottomSheet
          username={name}
          onCancel={close}
          onSubmit={() => {
            isConfirmed = true;
            close();
          }}
        />
      ),
      // Once, however often the button is pressed while the sheet goes: a second try would be refused.
      onCancelCallback: () => {
        // The hook's own onSuccess runs before this one, so the new name is already in the query
        // cache when onSubmit leads on.
        if (isConfirmed) save({ username: `@${name}` }, { onSuccess: () => onSubmit(name) });
      },
    });
  };

  return (
    <Box flex={1} p="m">
      <Text variant="h1" accessibilityRole="header" testID="lbl-personalize-your-account">
        {t('addressbook.create_username.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xs" mb="xl">
        {t('addressbook.create_username.text')}
      </Text>
      <Box
        flexDirection="row"
        alignItems="center"
        bg="canvasSecondary"
        borderColor={isFocused ? 'productPrimary' : 'canvasSecondary'}
        borderWidth={1}
        borderRadius="s"
        px="m"
        minHeight={64}
      >
        <Text variant="h2" color="inkTertiary" aria-hidden>
          {'@'}
        </Text>
        <BareInput
          autoFocus
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          keyboardType="visible-password"
          spellCheck={false}
          editable={!isPending}
          value={name}
          onChangeText={type}
          onFocusChange={setIsFocused}
          onSubmitEditing={isAllowed ? confirm : undefined}
          accessibilityLabel={t('addressbook.create_username.title')}
          testID="input-username"
          style={styles.input}
        />
      </Box>
      <Text
        variant="label12"
        color={isWrong ? 'alertDanger' : 'inkPrimary'}
        mt="xs"
        aria-live="polite"
        testID="lbl-characters-policy"
      >
        {t('addressbook.create_username.subtext')}
      </Text>
      <Box flex={1} minHeight={32} />
      <Button onPress={confirm} disabled={!isAllowed} loading={isPending} testID="btn-continue">
        {t('home.create_pin.button.continue')}
      </Button>
    </Box>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    paddingLeft: 2,
    fontFamily: 'NeueHaasDisplay-Mediu',
    fontSize: 24,
  },
});
