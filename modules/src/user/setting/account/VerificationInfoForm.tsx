/*
 * Lists name, phone number, username and email, with the actions that belong to them. The name and
 * the displayed number come from the user record query and the username from a query of its own,
 * each through `Value`, which waits for the answer before it shows a dash. The email comes
 * straight from the signed-in user, who also decides whether the number can be changed.
 */
import { formatIncompletePhoneNumber } from 'libphonenumber-js/min';
import { useUserRecord } from 'packages/account';
import { useAuth } from 'packages/auth';
import { isChangeNumberRequestRecent } from 'packages/auth/user';
import { K_DEFAULT_USERNAME_VERSION } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, SnackbarService, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useClipboard } from 'packages/utils';
import { Line, Value } from './AccountLine';
import { KeyValue } from './KeyValue';

/**
 * `useUserRecord()` is called inside the JSX, here and in PhoneNumber. That keeps to the rules of
 * hooks only because the call runs at every render, so it must not move into a condition.
 */
export function VerificationInfoForm() {
  const { t } = useTranslation();
  const { user } = useAuth();
  return (
    <Box px="m">
      <Line>
        <KeyValue label={t('kyc.verification.review.name')}>
          <Value of={useUserRecord()}>{({ fullname }) => fullname}</Value>
        </KeyValue>
      </Line>
      <PhoneNumber />
      <Username />
      <Line>
        <KeyValue label={t('settings.verification_center.item.email')} value={user?.email} />
      </Line>
    </Box>
  );
}

/**
 * The record's number has no leading plus; adding it makes the number international, so its own
 * country code counts and not the default 'ID'. An absent or empty number skips the formatting, or
 * a lone "+" would show in place of the dash.
 */
function PhoneNumber() {
  const { t } = useTranslation();
  const { user } = useAuth();
  const phoneNumber = user?.phone_number;

  // Reached only from a button that needs a verified email and a number on the signed-in user.
  const change = () => {
    const userEmail = user?.email ?? '';
    // A recent request under this email ends here with a message, so the change screen does not
    // open a second time.
    if (isChangeNumberRequestRecent(userEmail)) {
      SnackbarService.show({ type: 'danger', description: t('account.change_number.snackbar') });
      return;
    }
    void navigationService.navigate('RequestChangeNumberMainScreen', { currentPhoneNumber: phoneNumber, userEmail });
  };
  return (
    <Line>
      <KeyValue label={t('settings.verification_center.item.phone_number')}>
        <Value of={useUserRecord()}>
          {({ phone_number }) => phone_number && formatIncompletePhoneNumber(`+${phone_number}`, 'ID')}
        </Value>
      </KeyValue>
      {user?.email_verified && phoneNumber ? (
        <TouchableOpacity alignSelf="flex-start" mt="xs" hitSlop={12} onPress={change} testID="btn-change-phone-number">
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('settings.change_phone.cta')}
          </Text>
        </TouchableOpacity>
      ) : null}
    </Line>
  );
}

function Username() {
  const { t } = useTranslation();
  const { save } = useClipboard();
  const answer = useQueryDovraUsernameMe();
  // The outer `data` is the query's result, the inner one the response body; `Value` below hands
  // over the outer one, hence its shorter path to the same payload.
  const record = answer.data?.data.payload;
  // True while the username is still one that was given and not chosen, which brings up the button
  // to personalize it. A record without a version counts as version 0. Before the answer arrives
  // there is no record, so the button stays away.
  const isGiven = record !== undefined && (record.version ?? 0) <= K_DEFAULT_USERNAME_VERSION;
  return (
    <Line>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="xs">
        <KeyValue label={t('settings.verification_center.item.username')}>
          <Value of={answer}>{({ data }) => data.payload?.username}</Value>
        </KeyValue>
        {isGiven ? (
          <Button
            variant="secondary"
            px="m"
            onPress={() => void navigationService.navigate('CreateDovraUsernameScreen')}
            testID="btn-personalize"
          >
            {t('settings.verification_center.button.personalize')}
          </Button>
        ) : null}
      </Box>
      {record?.username ? (
        <TouchableOpacity
          alignSelf="flex-start"
          mt="xxs"
          hitSlop={{ bottom: 8 }}
          onPress={() => void save(record?.username)}
          testID="btn-copy"
        >
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('settings.verification_center.button.copy')}
          </Text>
        </TouchableOpacity>
      ) : null}
    </Line>
  );
}
