import { useFocusEffect, useRoute } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { APP_SCHEME } from 'packages/navigation/links';
import { linkAfterLogIn } from 'packages/navigation/pendingLink';
import { useCallback } from 'react';
import { Newcomer } from './Newcomer';

/** In place of a page that a link has opened for somebody without a wallet: who logs in there comes back to it. */
export function NewcomerPage() {
  const { path } = useRoute();
  const remember = () => linkAfterLogIn.set(path && APP_SCHEME + path.replace(/^\/+/, ''));
  // Whoever is back without a log-in may do that later, for something else.
  useFocusEffect(useCallback(() => linkAfterLogIn.set(undefined), []));
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView>
        <Newcomer onLogIn={remember} />
      </StyledScrollView>
    </ScreenContainer>
  );
}
