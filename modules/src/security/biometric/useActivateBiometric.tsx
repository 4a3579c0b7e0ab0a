import { useIsFocused } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { useBiometricSupport, useMutateBiometricsPromptSeen } from 'packages/auth/credentials';
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense, useEffect, useRef } from 'react';
import { useCanActivateBiometric } from './useCanActivateBiometric';

const BottomSheetActivateBiometric = lazy(async () => ({
  default: (await import('./BottomSheetActivateBiometric')).BottomSheetActivateBiometric,
}));

/** Offers on the calling screen to unlock the app by face or finger, until the customer takes the offer or puts it away. */
export function useActivateBiometric(): void {
  const { isLoggedIn } = useAuth();
  const { data: isSupported } = useBiometricSupport();
  const isPossible = useIsFocused() && isLoggedIn && isSupported === true;
  const { mutate: remember } = useMutateBiometricsPromptSeen();
  const ask = useRef<() => Promise<boolean>>(undefined);
  ask.current = useCanActivateBiometric(false);

  useEffect(() => {
    if (!isPossible) return;
    let isOver = false;
    void ask.current?.().then((isDue) => {
      if (!isDue || isOver) return;
      void BottomSheetService.show({
        onCancelCallback: () => remember(),
        renderContent: ({ close }) => (
          <Suspense>
            <BottomSheetActivateBiometric close={close} />
          </Suspense>
        ),
      });
    });
    return () => {
      isOver = true;
    };
  }, [isPossible, remember]);
}
