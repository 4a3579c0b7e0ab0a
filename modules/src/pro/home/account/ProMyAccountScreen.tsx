/*
 * Shows the customer's details, drawn from three places: full name and username from the username
 * query, the phone number from the user record, and the email from the signed-in user. Opening the
 * page asks for fresh account data, and pulling it down refetches the queries. Values that come
 * from a query go through `Value`, which takes the whole query and a function that picks out the
 * text.
 */
import { useNavigation } from '@react-navigation/native';
import { internationally } from 'modules/shared/phone/phoneNumber';
import { KeyValue, Line, Value } from 'modules/user/setting/public';
import { useMutateFetchMe, useUserRecord } from 'packages/account';
import { useAuth } from 'packages/auth';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_DEFAULT_USERNAME_VERSION } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useClipboard } from 'packages/utils';
import { useEffect } from 'react';

/** Who the customer is for the exchange and for others. */
export default function ProMyAccountScreen() {
  const { t } = useTranslation();
  const { user } = useAuth();
  const { isRefresh, refetchAll } = useGroupQuery();
  const { mutate: refresh } = useMutateFetchMe();
  useNavigationHeader({ navigation: useNavigation() });
  // Runs once on opening, and again only if `refresh` changes identity. `mutate` returns nothing,
  // so the effect has no cleanup.
  useEffect(() => refresh(), [refresh]);
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
        <Box px="m">
          <Text variant="h2" accessibilityRole="header" my="m">
            {t('pro.settings.profile.header')}
          </Text>
          <Line>
            <KeyValue label={t('pro.settings.profile.label.full_name')} testID="lbl-fullname">
              <Value of={useQueryDovraUsernameMe()}>{({ data }) => data.payload?.fullname}</Value>
            </KeyValue>
          </Line>
          <Username />
          <Line>
            <KeyValue label={t('pro.settings.profile.label.phone')} testID="lbl-phone">
              <Value of={useUserRecord()}>{({ phone_number }) => internationally(phone_number)}</Value>
            </KeyValue>
          </Line>
          <Line>
            <KeyValue label={t('pro.settings.profile.label.email')} value={user?.email} testID="lbl-email" />
          </Line>
        </Box>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * The username with up to two actions. Tapping it copies the bare name, without an @; a second
 * button leads to the edit screen, but only while `version` equals the default one, so it goes
 * away once the answer carries another version.
 */
function Username() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { save } = useClipboard();
  // Kept whole because `Value` below needs the query itself, while the copy and edit buttons need
  // the bare fields.
  const answer = useQueryDovraUsernameMe();
  // Until there is a payload both fields are undefined: copying is disabled, its icon is hidden,
  // and the accessibility label is left out instead of reading "undefined".
  const { username, version } = answer.data?.data.payload ?? {};
  return (
    <Line>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <TouchableOpacity
          flexDirection="row"
          alignItems="flex-end"
          flexShrink={1}
          gap="xs"
          hitSlop={8}
          disabled={!username}
          onPress={() => void save(username, { description: t('pro.copied.snackbar') })}
          accessibilityLabel={username && `${username}. ${t('receive.copy.label')}`}
          testID="btn-copy"
        >
          <KeyValue label={t('pro.settings.profile.label.username')} testID="lbl-username">
            <Value of={answer}>{({ data }) => data.payload?.username}</Value>
          </KeyValue>
          {username ? <Copy width={20} height={20} color={colors.productPrimary} aria-hidden /> : null}
        </TouchableOpacity>
        {version === K_DEFAULT_USERNAME_VERSION && (
          <TouchableOpacity
            hitSlop={12}
            onPress={() => void navigationService.navigate('ProEditUsernameScreen', { username: username ?? '' })}
            testID="btn-set-username"
          >
            <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
              {t('pro.settings.profile.label.set_username')}
            </Text>
          </TouchableOpacity>
        )}
      </Box>
    </Line>
  );
}
