import { useIsFocused, useNavigation, useNavigationState } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { navigationService } from 'packages/navigation/navigationService';
import { type ReactNode, useEffect, useRef } from 'react';

/**
 * A signed-in customer has no business on a log-in page and is led off it. Who signs in on the page itself is not this
 * guard's to move: the sign-in decides where it goes on.
 */
export function GuestScreenGuard({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuth();
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const index = useNavigationState((state) => state.index);
  const wasGuestHere = useRef(false);

  useEffect(() => {
    if (!isFocused) wasGuestHere.current = false;
    else if (!isLoggedIn) wasGuestHere.current = true;
    else if (!wasGuestHere.current) {
      if (index === 0) void navigationService.resetToFeatureStack();
      else navigation.goBack();
    }
  }, [isFocused, isLoggedIn, index, navigation]);

  return children;
}
