/*
 * Shows one-line notices that the customer can close for good, each under a key of its own in the
 * key-value store. `useClosed` reads that flag and hands out `close`, which `Notice` calls from
 * its button. The Solana notice also needs the platform's flag and an experiment that says "on".
 */
import { useQueryExperiment } from 'packages/experiments';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { hasSolanaNotice } from 'packages/platform/embeddedPage/TabWebView';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

// Both are told once on a device.
const CLOSED_CONNECTION = 'WEB3_HAS_CLOSED_CONNECTION_ONBOARDING';
const CLOSED_SOLANA = 'WEB3_HAS_CLOSED_SOLANA_DAPP_ANNOUNCEMENT';

function useClosed(key: string) {
  // Read once, when the notice mounts. A key that was never set counts as not closed.
  const [isClosed, setIsClosed] = useState(() => defaultKVStore.getBoolean(key) === true);
  const close = () => {
    defaultKVStore.set(key, true);
    // Nothing here watches the store, so without this the notice would stay until its next mount.
    setIsClosed(true);
  };
  return { isClosed, close };
}

/** How a dapp finds the customer's wallet. */
export function ConnectionNotice() {
  const { isClosed, close } = useClosed(CLOSED_CONNECTION);
  if (isClosed) return null;
  return <Notice text="web3.browser.wallet_connect.notice" onClose={close} testID="btn-close-dapp-onboarding" />;
}

export function SolanaNotice() {
  const { isClosed, close } = useClosed(CLOSED_SOLANA);
  return hasSolanaNotice && !isClosed ? <AnnouncedSolanaNotice onClose={close} /> : null;
}

/**
 * A component of its own, so that the experiment is queried only when the notice could still be
 * shown.
 */
function AnnouncedSolanaNotice({ onClose }: { onClose: () => void }) {
  const { data } = useQueryExperiment('web3-solana-dapp-announcement');
  if (data?.value !== 'on') return null;
  return (
    <Notice
      text="web3.browser.connect.inapp_browser.notice"
      onClose={onClose}
      testID="btn-close-sol-dapp-notification"
    />
  );
}

function Notice({ text, onClose, testID }: { text: string; onClose: () => void; testID: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" pl="m" pr="xs" py="xxxs" bg="subduedProduct">
      <Text variant="label12" flex={1}>
        {t(text)}
      </Text>
      <IconButton variant="icon-20" onPress={onClose} accessibilityLabel={t('snackbar.button.close')} testID={testID}>
        <Close width={18} height={18} color={colors.inkPrimary} />
      </IconButton>
    </Box>
  );
}
