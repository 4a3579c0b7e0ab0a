/*
 * Lets the customer type a friend's code, looks it up as a username and hands the one it finds to
 * `onSubmit`. The button, the done key and the hiding of the keyboard share one submit function.
 * The message under the field is worked out on each render from the text, the customer's own
 * username and the last lookup, so nothing has to be reset when the text changes.
 */
import { useMount } from 'modules/shared/controls/useMount';
import { TextInputBase } from 'modules/shared/form/TextInputBase';
import { useTranslation } from 'packages/i18n';
import { isAnswerLost } from 'packages/network';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REFERRAL_VIEW_INPUT_REFERRER_PAGE } from 'packages/tracking/events';
import { useMutateCheckUsername, useQueryDovraUsernameMe } from 'packages/username';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { sanitizeCode } from './codes';
import { HandIcon } from './HandIcon';

const EMPTY = '@';

type Props = {
  /** Gets the friend's username once the exchange knows it. */
  onSubmit: (username: string) => void;
};

/** Takes the referral code of a friend. */
export function InputReferrerCodeBottomSheet({ onSubmit }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const tracking = useTracking();
  const own = useQueryDovraUsernameMe().data?.data.payload?.username;
  const { mutate: check, data, error, isPending, variables } = useMutateCheckUsername();
  const [code, setCode] = useState(EMPTY);
  useMount(() => tracking.logEvent(K_TRACKING_DOVRA_REFERRAL_VIEW_INPUT_REFERRER_PAGE));

  const username = sanitizeCode(code);
  const isEmpty = code === '' || code === EMPTY;
  // Without a connection nobody knows whether the friend exists; the request itself has said so.
  const isAnswered = !isPending && variables?.username === username && !isAnswerLost(error);
  const message =
    username === own
      ? t('referral_v2.use_code.label.self_input')
      : isAnswered && error
        ? t('referral_v2.use_code.label.not_found')
        : isAnswered && !data?.data.payload?.username
          ? t('form.referral.error.wrong_code')
          : undefined;

  const submit = () => {
    // The done key and the keyboard listener get here without passing the button, so its disabled
    // state alone would not stop them.
    if (isEmpty || isPending || username === own) return;
    // `onSubmit` gets the username as the exchange spells it, and isn't called when the payload
    // has none. A callback given to `mutate` is also dropped if the sheet unmounts before the
    // answer.
    check(
      { username },
      { onSuccess: ({ data: found }) => found.payload?.username && onSubmit(found.payload.username) },
    );
  };

  // Who puts the keyboard away has finished typing. The button does that too, and has asked by then.
  const onHide = useRef<() => void>(undefined);
  // Set anew on each render, so the listener meets the current text. After an answer it is
  // undefined and hiding the keyboard asks nothing; after a lost answer it is `submit` again, so
  // the same code can be retried.
  onHide.current = isAnswered ? undefined : submit;
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHide.current?.());
    return () => subscription.remove();
  }, []);

  return (
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        <HandIcon width={64} height={64} />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header" testID="lbl-rewards-percentage">
        {t('referral_v4.onboarding.friend_referral_code.bottomsheet.header')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="m">
        {t('referral_v4.onboarding.friend_referral_code.bottomsheet.desc')}
      </Text>
      <TextInputBase
        value={code}
        onChange={setCode}
        onSubmitEditing={submit}
        accessibilityLabel={t('referral_v4.onboarding.friend_referral_code.bottomsheet.header')}
        error={message}
        errorLabelTestProps={{ testID: 'lbl-username-not-found' }}
        autoFocus
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="done"
        noLabel
        fullBorder
        containerStyle={{
          borderRadius: 8,
          paddingHorizontal: 12,
          borderColor: message ? colors.alertDanger : colors.productPrimary,
        }}
        style={{ textAlign: 'center' }}
        testID="txt-input-friend-code-username"
      />
      <Text variant="label12" color="inkTertiary" textAlign="center" mb="m">
        {t('referral_v4.referral_code.bottomsheet.disclaimer')}
      </Text>
      <Button
        onPress={submit}
        disabled={isEmpty || isPending}
        loading={isPending}
        testID="btn-input-friend-code-primary"
      >
        {t('referral_v2.use_code.cta')}
      </Button>
    </Box>
  );
}
