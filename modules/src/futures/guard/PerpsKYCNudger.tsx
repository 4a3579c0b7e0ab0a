/*
 * Shows a notice bar whose phase is worked out from the verification status, a stored draft and
 * the finished practice trade. The two stored facts are subscribed to, so the bar changes as soon
 * as either store reports a change. Pressing it goes through the guard callback, which is given no
 * action of its own here.
 */
import { useApproved } from 'packages/account/useVerified';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { MarkedText, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useSyncExternalStore } from 'react';
import { K_STORAGE_PERPS_DEMO_COMPLETED, K_STORAGE_PERPS_KYC_DRAFT_DATA } from '../kyc/storageKeys';
import { usePerpsKYC } from '../kyc/usePerpsKYC';
import { MaybeDark } from '../MaybeDark';
import { determinePerpsKYCPhase, notices } from './phase';
import { usePerpsGuardCallback } from './usePerpsGuardCallback';

/**
 * Asks only whether a draft exists; its content isn't read. Both of these give plain booleans,
 * which useSyncExternalStore can compare between calls without rendering endlessly.
 */
const hasDraft = () => encryptedKVStore.contains(K_STORAGE_PERPS_KYC_DRAFT_DATA);
const hasCompletedDemo = () => defaultKVStore.getBoolean(K_STORAGE_PERPS_DEMO_COMPLETED) ?? false;

/**
 * The stores are read before the check below, because hooks have to run in each render. Only
 * undefined counts as not yet known.
 */
function usePerpsKYCNudgerPhase() {
  const { perpsData } = usePerpsKYC();
  const { isVerified } = useApproved(null);
  const standing = {
    status: perpsData?.status,
    hasDraft: useSyncExternalStore(encryptedKVStore.subscribe, hasDraft),
    hasCompletedDemo: useSyncExternalStore(defaultKVStore.subscribe, hasCompletedDemo),
  };
  // Nothing is said before it is known.
  return isVerified && perpsData !== undefined ? determinePerpsKYCPhase(standing) : 'NONE';
}

/** Tells a customer what they still need for futures, and leads there. On surfaces that are always dark, `forceDark`. */
export function PerpsKYCNudger({ forceDark = false }: { forceDark?: boolean }) {
  const phase = usePerpsKYCNudgerPhase();
  if (phase === 'NONE') return null;
  return (
    <MaybeDark forceDark={forceDark}>
      <Notice phase={phase} />
    </MaybeDark>
  );
}

/**
 * A component of its own so that useTheme runs beneath MaybeDark; read one level higher, the
 * icon's colour would ignore forceDark. While the verification is in progress the bar can't be
 * pressed.
 */
function Notice({ phase }: { phase: keyof typeof notices }) {
  const { colors } = useTheme();
  const press = usePerpsGuardCallback();
  const { Icon, text } = notices[phase];
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xs"
      px="m"
      py="xs"
      minHeight={44}
      borderRadius="none"
      bg={phase === 'KYC_REJECTED' ? 'subduedWarning' : 'subduedProduct'}
      onPress={phase === 'KYC_IN_PROGRESS' ? undefined : press}
      testID="btn-futures-notice"
    >
      <Icon width={22} height={22} color={colors.inkPrimary} aria-hidden />
      <MarkedText flex={1} variant="label12" i18nKey={text} marks={['plain', 'strong']} />
    </TouchableHighlight>
  );
}
