/*
 * Offers a transfer to the futures wallet in a sheet, around whatever children it is given. A hook
 * decides whether the offer is due, and the prompt queue calls open when it may be shown. A flag
 * in storage makes it a single time across pages and restarts.
 */
import { KYCSuccessIcon } from 'modules/identity/public';
import { K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN, useFundManagement } from 'modules/pro/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { usePerpsDepositNudge } from './usePerpsDepositNudge';

/** Stands around the pages of Pro: invites who has just been approved for futures to bring money there, once. */
export function PerpsDepositNudgeProvider({ children }: { children: ReactNode }) {
  const isDue = usePerpsDepositNudge({ checkSpotBalance: true, checkTradeHistory: true, shouldShowOnlyOnce: true });
  usePrompt({
    kind: 'offer',
    isDue,
    // The flag is written before the sheet is awaited, with nothing awaited between reading and
    // writing. A second provider whose turn comes later finds it set and returns, even if the
    // first sheet is still open.
    open: async () => {
      // Another page may have shown it since.
      if (defaultKVStore.getBoolean(K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN)) return;
      defaultKVStore.set(K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN, true);
      await BottomSheetService.show({ renderContent: ({ close }) => <PerpsDepositNudgeBottomSheet close={close} /> });
    },
  });
  return children;
}

function PerpsDepositNudgeBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  return (
    <SheetMessage
      image={<KYCSuccessIcon />}
      title={t('pro.futures.wallet.success.deposit_nudge.title')}
      text={t('pro.futures.wallet.success.deposit_nudge.desc')}
    >
      <Button
        onPress={() => {
          // Closes first, so that the sheet doesn't lie over the transfer page.
          close();
          navigateToTransferAssetFromPerps();
        }}
      >
        {t('pro.futures.wallet.success.deposit_nudge.cta1')}
      </Button>
      <Button variant="secondary" onPress={close}>
        {t('pro.futures.wallet.success.deposit_nudge.cta2')}
      </Button>
    </SheetMessage>
  );
}
