import { useNavigation } from '@react-navigation/native';
import { ReceiveDovraUsername, ReceiveWalletSection } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Section } from 'modules/shared/states/Section';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { K_DEFAULT_USERNAME_VERSION } from 'packages/config/constants';
import { DovraIcon } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, Divider, useNavigationHeader } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { ScrollView } from 'react-native';
import { WayRow } from './WayRow';

/** Receives from other customers of Dovra, who need no address. */
export default function ReceiveByUsernameScreen() {
  const { t, route, navigationService } = useCommonProps<'ReceiveByUsernameScreen'>();
  const currencyGroup = route.params?.currencyGroup ?? '';
  const { data, ...me } = useQueryDovraUsernameMe();
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('pro.receive.tray.header', { token: currencyGroup === 'IDR' ? 'IDRT' : currencyGroup }),
  });
  return (
    <ScreenContainer safeAreaTop={false} testID="ReceiveByUsernameScreen">
      <ScrollView
        contentContainerStyle={{ paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={() => void refetchAll()} />}
      >
        <WayRow
          icon={<DovraIcon />}
          title={t('pro.receive.tray.section.my_username.label')}
          currencyGroup={currencyGroup}
        />
        <Box py="xl">
          <Section of={{ ...me, data: data?.data.payload?.username }}>
            {(username) => (
              <ReceiveDovraUsername
                username={username}
                isDefaultUsername={data?.data.payload?.version === K_DEFAULT_USERNAME_VERSION}
                onPressChangeUsername={() => void navigationService.navigate('AccountScreen')}
              />
            )}
          </Section>
        </Box>
        <Divider />
        <Box p="m">
          <ReceiveWalletSection />
        </Box>
      </ScrollView>
    </ScreenContainer>
  );
}
