/*
 * Offers a bottom sheet through the prompt queue to a customer whose Pro total is known to be
 * zero. The caller passes the total in, and the hook adds its own conditions: logged in to Pro,
 * verified, transfers live, and not offered on this device before. The sheet has two ways on, the
 * transfer page and a web page, and either one closes it first.
 */
import { useFundManagement, useProStore } from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_PRO_WEB, K_STORAGE_HAS_BEEN_TRIGGERED_TRANSFER_PRO_BOTTOM_SHEET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DovraInitialIcon } from 'packages/icons/DovraInitialIcon';
import { Switch } from 'packages/icons/Switch';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import type { QueryState } from 'packages/network';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';

/** Kept for the device: it stays when the customer leaves. */
const key = K_STORAGE_HAS_BEEN_TRIGGERED_TRANSFER_PRO_BOTTOM_SHEET;

/** Invites a customer who has nothing in Pro yet to bring money there, once. */
export function useTransferProStarter(total: QueryState<Decimal>): void {
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const { isVerified } = useApproved(undefined);
  const { getFeatureStatus } = useFeatureControl();
  // The sheet's main button leads to the transfer page, so the offer waits until transfers are
  // live.
  const isTransferOpen = getFeatureStatus(ProProductFeatureControl.TRANSFER) === FeatureFlagStatus.LIVE;
  // `=== true` matters while the total is loading or has failed: `data` is undefined then, and an
  // unknown total must not pass for an empty wallet.
  usePrompt({
    kind: 'offer',
    isDue:
      total.data?.isZero() === true && isLoggedInPro && isVerified && isTransferOpen && !defaultKVStore.getBoolean(key),
    open: () => {
      // Written before the sheet appears, so the offer counts as made however the customer leaves
      // it, even without pressing a button.
      defaultKVStore.set(key, true);
      return BottomSheetService.show({ renderContent: ({ close }) => <ProStarterBottomSheet close={close} /> });
    },
  });
}

function ProStarterBottomSheet({ close }: { close: () => void }) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { navigateToTransferAsset } = useFundManagement();
  return (
    <SheetMessage
      image={
        <Box flexDirection="row" alignItems="center" gap="m" mt="l" aria-hidden>
          <DovraInitialIcon width={40} height={40} />
          <Switch color={colors.inkTertiary} />
          <DovraInitialIcon width={40} height={40} variant="pro" />
        </Box>
      }
      title={t('pro.home.tray.get_started.title')}
      text={t('pro.home.tray.get_started.desc')}
    >
      <Button
        onPress={() => {
          // Closes first, so that the sheet doesn't stay over the page that opens next.
          close();
          navigateToTransferAsset();
        }}
        testID="btn-transfer-now"
      >
        {t('pro.home.tray.get_started.cta.now')}
      </Button>
      <Button
        variant="text-button"
        onPress={() => {
          close();
          // The page depends on the language of the app. `void` drops the promise: nothing here
          // waits for the page.
          void openWebViewScreen(K_LINK_PRO_WEB[i18n.language]);
        }}
        testID="btn-learn-more"
      >
        {t('pro.home.tray.get_started.cta.more')}
      </Button>
    </SheetMessage>
  );
}
