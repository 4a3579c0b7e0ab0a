import {
  isBackupSaved,
  K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_REJECT,
  useCheckBackup,
} from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useQueryExperiment } from 'packages/experiments';
import { navigationService } from 'packages/navigation';
import { currentSignIn } from 'packages/network/call/signIn';
import { BottomSheetService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { BottomSheetForceBackup } from './BottomSheetForceBackup';

/** What can be made to wait for a backup of the key: the daily reminder, receiving, and swapping. */
type GuardedScreen = 'W3WHomeScreen' | 'W3WReceiveScreen' | 'W3WSwapScreen';

/** The experiment names the guarded pages, and those where nothing goes on without a backup. */
export function useIsForceBackupEnabled(screen: GuardedScreen) {
  const { data, isLoading } = useQueryExperiment('web3-force-backup');
  const pages = data?.payload as Partial<Record<string, { isBlocking?: boolean } | null | false>> | undefined;
  const page = pages?.[screen];
  return { isLoading, isEnabled: Boolean(page), isBlocking: page ? page.isBlocking === true : false };
}

type Guarded = {
  func: () => void;
  /** The customer has closed the sheet, or something else has, and there is still no backup. */
  onReject?: () => void;
};

/**
 * For actions that bring money into the web3 wallet, which would be lost with a phone whose key has no backup:
 *
 *     const { handleBackupGuard } = useBackupGuard('W3WReceiveScreen');
 *     handleBackupGuard({ func: showAddress, onReject: goBack });
 *
 * Settled when the customer is done with the sheet, or at once where none is needed.
 */
export function useBackupGuard(screen: GuardedScreen) {
  const tracking = useTracking();
  const { isEnabled, isBlocking } = useIsForceBackupEnabled(screen);
  // A link may have led past the home, where somebody would have looked for a backup.
  const { data: finding, isFetching, refetch } = useCheckBackup();

  /** Whether a backup was saved. Another sheet may have taken the place of this one: that is no yes. */
  const ask = async (): Promise<boolean> => {
    let isSaved = false;
    const remember = () => {
      isSaved = true;
    };
    await BottomSheetService.show({
      renderContent: ({ close }) => <BottomSheetForceBackup close={close} onUploaded={remember} screen={screen} />,
    });
    if (!isSaved) tracking.logEvent(K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_REJECT, { screen });
    return isSaved;
  };

  return {
    async handleBackupGuard({ func, onReject }: Guarded): Promise<void> {
      if (!isEnabled || isBackupSaved()) return func();
      if (!isBlocking) {
        func();
        // Above the page that this has opened.
        await new Promise(requestAnimationFrame);
        if (finding === 'missing') await ask();
        return;
      }
      const signIn = currentSignIn();
      const page = navigationService.currentRoute()?.key;
      // Nothing opens above what somebody has gone on to meanwhile.
      const hasLeft = () => signIn.isOver() || navigationService.currentRoute()?.key !== page;
      // Whoever is quick isn't asked for what is about to be found.
      const { data: found } = isFetching
        ? await coverWhile(() => refetch({ cancelRefetch: false }))
        : { data: finding };
      if (hasLeft()) return;
      // Most customers have a backup. Nobody is held up because their cloud can't be asked.
      const mayGoOn = isBackupSaved() || found !== 'missing' || (await ask());
      if (hasLeft()) return;
      if (mayGoOn) func();
      else onReject?.();
    },
  };
}
