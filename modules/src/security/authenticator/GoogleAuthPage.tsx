/*
 * The common layout of the pages that switch the authenticator on and off, built on SignInPage.
 * The children go into the footer, not under the description.
 */
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { SignInPage } from '../signIn/SignInPage';
import { GoogleAuthIcon } from './GoogleAuthIcon';

type Props = { testID: string; title: string; description: string; children: ReactNode };

/** The authenticator's mark, what there is to say about it, and one thing to do. */
export function GoogleAuthPage({ testID, title, description, children }: Props) {
  const { width } = useWindowDimensions();
  // At most 280 wide, with 32 left over on narrow windows: a width of 300 gives 268 by about 191,
  // in the icon's own ratio of 280 to 200.
  const picture = Math.min(280, width - 32);
  return (
    <SignInPage
      testID={testID}
      title={title}
      above={
        <Box alignItems="center" mb="xl">
          <GoogleAuthIcon width={picture} height={(picture * 200) / 280} />
        </Box>
      }
      footer={children}
    >
      <Text variant="label14" color="inkSecondary">
        {description}
      </Text>
    </SignInPage>
  );
}
