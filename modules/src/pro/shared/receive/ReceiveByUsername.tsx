/*
 * Puts the customer's username, ready to be copied, above the choice of the wallet that receives.
 * The username's query drives `Section`, which gets the way to show a name and what to show when
 * there is none. The wallet section stands outside it and so doesn't depend on how that query
 * ends.
 */
import { useAuth } from 'packages/auth/useAuth';
import { Section } from 'packages/components/states/Section';
import { K_DEFAULT_USERNAME_VERSION } from 'packages/config/constants';
import { navigationService } from 'packages/navigation';
import { Box, Divider } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { NothingToReceiveWith } from './NothingToReceiveWith';
import { ReceiveDovraUsername } from './ReceiveDovraUsername';
import { ReceiveWalletSection } from './ReceiveWalletSection';

/** From other customers of Dovra, who need no address. */
export function ReceiveByUsername() {
  const { isLoggedIn } = useAuth();
  // The answer is split from the rest of the query so that `Section` can get the same state with
  // just the username as its data. For somebody logged out that data is null, even if the query
  // still holds a name.
  const { data, ...me } = useQueryDovraUsernameMe();
  return (
    <>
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
    </>
  );
}
