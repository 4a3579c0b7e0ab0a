/*
 * Builds the head of the wallet's home: the total balance with the way to the scanner, the four
 * menu entries, then notices about backups, announcements, stories and pending transactions. The
 * pending total is asked for once at the top and handed down, so the dot in the menu and the row
 * at the bottom can't disagree. Whether top-up was ever opened is kept in the device's key-value
 * store, and the menu listens to that store instead of holding a state of its own.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_W3W_HOME_SCREEN } from 'modules/announcements/public';
import { TotalFigure } from 'modules/coins/public';
import {
  K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN,
  useGetTotalW3WBalance,
  useQueryTransactionHistoryPendingTotal,
  useW3WStore,
} from 'modules/web3-wallet/core/public';
import { CloudBackupChecker, GDriveBackupIOSBanner, HomeBackupGuard } from 'modules/web3-wallet/keys/public';
import { BlockiesSvg, Glow, W3WMenuEntry } from 'modules/web3-wallet/parts/public';
import { useSessions } from 'modules/web3-wallet/walletConnect/public';
import { useTranslation } from 'packages/i18n';
import { Clock, Receive, Scan, Send, TopUp } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { useSyncExternalStore } from 'react';
import { OnboardingHighlightStories } from '../stories/OnboardingHighlightStories';
import { TotalPendingTransactionSection } from './TotalPendingTransactionSection';

/** What the whole wallet is worth, and what can be done with it. */
export function W3WHomeHeader() {
  // Undefined until the answer is there, which reads as nothing under way. With 3 the history
  // entry gets its dot and the row below shows 3; with 0 or undefined neither appears.
  const { data: underWay } = useQueryTransactionHistoryPendingTotal();
  return (
    <Box pb="m" gap="m">
      <Box>
        <Glow />
        <Worth />
        <Box px="xs">
          <Ways isAnythingUnderWay={Boolean(underWay)} />
        </Box>
      </Box>
      <HomeBackupGuard />
      <GDriveBackupIOSBanner />
      <CloudBackupChecker />
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_W3W_HOME_SCREEN} />
      <OnboardingHighlightStories />
      <TotalPendingTransactionSection total={underWay} />
    </Box>
  );
}

/**
 * The empty box on the left is as wide as 44 points to weigh against the scan button on the right,
 * so that the title stays in the middle.
 */
function Worth() {
  const { t } = useTranslation();
  // The address only feeds the small picture beside the title; the balance comes from its own
  // hook.
  const address = useW3WStore(({ W3WID }) => W3WID.getWalletAddress());
  return (
    <>
      <Box flexDirection="row" alignItems="center" px="xs">
        <Box width={44} />
        <Box flex={1} flexDirection="row" alignItems="center" justifyContent="center" gap="xs">
          <Box width={20} height={20} borderRadius="xxs" overflow="hidden">
            <BlockiesSvg address={address} />
          </Box>
          <Text variant="label12" color="inkSecondary">
            {t('wallet.web3.total_balance.title')}
          </Text>
        </Box>
        <IconButton
          onPress={() => void navigationService.navigate('WalletConnectScanScreen')}
          accessibilityLabel={t('web3.home.connect.label')}
          testID="btn-wallet-connect"
        >
          <Scan />
          <ConnectionCount />
        </IconButton>
      </Box>
      <Box alignItems="center" px="m" pb="l">
        <TotalFigure of={useGetTotalW3WBalance()} testID="lbl-wallet_balance" />
      </Box>
    </>
  );
}

/** How many dapps are connected. */
function ConnectionCount() {
  // Counted from the list of sessions at each render, so there is no separate number to keep in
  // step.
  const count = useSessions().length;
  // Without a session there is no badge at all, rather than one that says 0.
  if (!count) return null;
  return (
    <Box position="absolute" top={0} right={0} minWidth={16} px="xxxs" borderRadius="full" bg="productPrimary">
      <Text variant="label10" color="staticLight" textAlign="center">
        {count}
      </Text>
    </Box>
  );
}

/**
 * A key that was never written counts as not opened. The result is a plain boolean, so two reads
 * of an unchanged store are equal, as `useSyncExternalStore` needs them to be.
 */
const hasOpenedTopUp = () => defaultKVStore.getBoolean(K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN) === true;

function Ways({ isAnythingUnderWay }: { isAnythingUnderWay: boolean }) {
  // Listening to the store lets the shimmer end as soon as the entry's own `onPress` has written
  // the mark, with no state to pass around.
  const isTopUpKnown = useSyncExternalStore(defaultKVStore.subscribe, hasOpenedTopUp);
  return (
    <W3WMenuEntry
      menu={[
        {
          Icon: Send,
          title: 'wallet.web3.send',
          testId: 'btn-send',
          onPress: () => void navigationService.navigate('W3WSendScreen'),
        },
        {
          Icon: Receive,
          title: 'wallet.web3.receive',
          testId: 'btn-receive',
          onPress: () => void navigationService.navigate('W3WReceiveScreen'),
        },
        {
          Icon: TopUp,
          title: 'wallet.web3.top_up',
          testId: 'btn-topup',
          withShimmer: !isTopUpKnown,
          onPress() {
            // Written on the press, before the screen opens: the shimmer is gone for good even if
            // the customer turns back without topping up.
            defaultKVStore.set(K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN, true);
            void navigationService.navigate('W3WTopupScreen');
          },
        },
        {
          Icon: Clock,
          title: 'wallet.web3.history.tab',
          testId: 'btn-history',
          showDot: isAnythingUnderWay,
          onPress: () => void navigationService.navigate('W3WTransactionHistoryScreen'),
        },
      ]}
    />
  );
}
