import { ReceiveDovraUsername, ReceiveWalletSection } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth/useAuth';
import { Section } from 'packages/components/states/Section';
import { K_DEFAULT_USERNAME_VERSION } from 'packages/config/constants';
import { DovraIcon } from 'packages/icons';
import { Box, Divider } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { NothingToReceiveWith } from './NothingToReceiveWith';
import { ReceivePage } from './ReceivePage';

/** Receives from other customers of Dovra, who need no address. */
export default function ReceiveByUsernameScreen() {
  const { t, route, navigationService } = useCommonProps<'ReceiveByUsernameScreen'>();
  const { isLoggedIn } = useAuth();
  const { data, ...me } = useQueryDovraUsernameMe();
  return (
    <ReceivePage
      currencyGroup={route.params?.currencyGroup ?? ''}
      way={{ icon: <DovraIcon />, title: t('pro.receive.tray.section.my_username.label') }}
      testID="ReceiveByUsernameScreen"
    >
      <Box py="xl">
        <Section
          of={{ ...me, data: isLoggedIn ? data?.data.payload?.username : null }}
          empty={<NothingToReceiveWith />}
        >
          {(username) =>
            username && (
              <ReceiveDovraUsername
                username={username}
                isDefaultUsername={data?.data.payload?.version === K_DEFAULT_USERNAME_VERSION}
                onPressChangeUsername={() => void navigationService.navigate('AccountScreen')}
              />
            )
          }
        </Section>
      </Box>
      <Divider />
      <Box p="m">
        <ReceiveWalletSection />
      </Box>
    </ReceivePage>
  );
}
