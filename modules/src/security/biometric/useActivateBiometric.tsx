import { useAuth } from 'packages/auth';
import { useMutateBiometricsPromptSeen, useQueryIsBiometricsOfferOver } from 'packages/auth/credentials';
import { usePrompt } from 'packages/prompts';
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import { useCanActivateBiometric } from './useCanActivateBiometric';

const BottomSheetActivateBiometric = lazy(async () => ({
  default: (await import('./BottomSheetActivateBiometric')).BottomSheetActivateBiometric,
}));

/** Offers on the calling screen to unlock the app by face or finger, until the customer takes the offer or puts it away. */
export function useActivateBiometric(): void {
  const { isLoggedIn } = useAuth();
  const { data: isOver } = useQueryIsBiometricsOfferOver();
  const { mutate: remember } = useMutateBiometricsPromptSeen();
  const canActivate = useCanActivateBiometric(false);

  usePrompt({
    kind: 'security',
    isDue: isLoggedIn && isOver === false,
    open: async () => {
      // It may have been switched on in the settings since.
      if (!(await canActivate())) return;
      await BottomSheetService.show({
        onCancelCallback: () => remember(),
        renderContent: ({ close }) => (
          <Suspense>
            <BottomSheetActivateBiometric close={close} />
          </Suspense>
        ),
      });
    },
  });
}
