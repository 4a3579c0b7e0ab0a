/*
 * Shows a notice while the backup check finds the key's backup missing or the cloud disconnected,
 * and lets the customer save one from there. The finding and the stored backup flag decide
 * together whether anything is drawn; the finding alone then picks texts and colours. A press runs
 * save, which may lead to the iCloud settings first, then uploads and confirms. The confirmation
 * is a sheet if the customer is still on the same page, and a snackbar otherwise.
 */
import {
  cloudStorage,
  isICloudUsed,
  K_CLOUD_SERVICE,
  K_TRACKING_DOVRA_WEB3_CLOUD_BACKUP_CHECKER_VISIBLE,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS,
  useCheckBackup,
  useHasBackup,
  useUploadBackup,
} from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders/LoadingBubble';
import { useTranslation } from 'packages/i18n';
import { Warning } from 'packages/icons/Warning';
import { navigationService } from 'packages/navigation';
import { openICloudSettings } from 'packages/platform/settings';
import { BottomSheetService, Box, SnackbarService, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect } from 'react';
import { KeySafe } from './KeySafe';

const missing = isICloudUsed
  ? { title: 'web3.key_not_found.icloud.notice.title', cta: 'web3.key_not_found.icloud.notice.cta' }
  : { title: 'web3.key_not_found.gdrive.notice.title', cta: 'web3.key_not_found.google_drive.notice.cta' };

/**
 * Unlike the missing notice, this one has a second line of text, which Notice reads from here
 * directly.
 */
const disconnected = {
  title: isICloudUsed ? 'web3.reconnect_icloud.notice.title' : 'web3.reconnect_gdrive.notice.title',
  text: isICloudUsed ? 'web3.reconnect_icloud.notice.desc' : 'web3.reconnect_gdrive.notice.desc',
  cta: 'web3.reconnect.notice.button_text',
};

const saved = isICloudUsed
  ? { title: 'web3.restore_to_cloud.icloud.success.title', textKey: 'web3.restore_to_cloud.success.icloud.desc' }
  : { title: 'web3.restore_to_cloud.gdrive.success.title', textKey: 'web3.restore_to_cloud.success.gdrive.desc' };

/**
 * For an upload that began while the cloud was disconnected; the one above is for a backup that
 * was missing.
 */
const connected = isICloudUsed
  ? { title: 'web3.reconnect_icloud.success.title', textKey: 'web3.reconnect_icloud.success.desc' }
  : { title: 'web3.reconnect_gdrive.success.title', textKey: 'web3.reconnect_gdrive.success.desc' };

/**
 * In milliseconds. A notice gone after 2000 is never logged as seen; one that stays for 2500 is
 * logged once.
 */
const SEEN_MS = 2500;

/** Tells customers whose key has no backup, and saves one. Says nothing as long as nobody knows. */
export function CloudBackupChecker() {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { data: finding } = useCheckBackup();
  const hasBackup = useHasBackup();
  const { isLoading, uploadBackup } = useUploadBackup();
  // A known backup outweighs whatever the check found. While finding is undefined neither
  // comparison holds, so nothing flashes up before there is an answer.
  const isShown = !hasBackup && (finding === 'missing' || finding === 'disconnected');

  // The cleanup stops the timer when the notice goes or the component unmounts, so only a notice
  // that stayed long enough counts.
  useEffect(() => {
    if (!isShown) return;
    const log = () => tracking.logEvent(K_TRACKING_DOVRA_WEB3_CLOUD_BACKUP_CHECKER_VISIBLE);
    const timer = setTimeout(log, SEEN_MS);
    return () => clearTimeout(timer);
  }, [isShown, tracking]);

  // Has to come after the hooks above, since React needs the same hooks in the same order on every
  // render.
  if (!isShown) return null;

  // Read before the upload and kept by save, so the success message matches what the customer saw
  // when pressing, even if the finding changes meanwhile.
  const isDisconnected = finding === 'disconnected';
  const save = async () => {
    // With iCloud, access is checked before anything is logged or uploaded. Without access the
    // press only opens the settings, and the customer has to press again afterwards. On other
    // devices the first half is false and the check is skipped.
    if (isICloudUsed && !(await cloudStorage(K_CLOUD_SERVICE).hasAllowedCloudAccess())) return openICloudSettings();
    const about = { cloud: K_CLOUD_SERVICE, component: 'CloudBackupChecker' };
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP, about);
    // The route's key is remembered before the wait. It belongs to one opened page, so even the
    // same screen opened anew counts as another.
    const page = navigationService.currentRoute()?.key;
    if (!(await uploadBackup())) return;
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS, about);
    // A sheet would cover whatever the customer has moved on to; the snackbar tells them without
    // taking over that page.
    if (navigationService.currentRoute()?.key === page) void showSaved(isDisconnected);
    else SnackbarService.show({ type: 'dark', description: t(saved.title) });
  };
  return <Notice isDisconnected={isDisconnected} isSaving={isLoading} onPress={() => void save()} />;
}

/**
 * Shown through the service and not drawn by the checker, which may render nothing once a backup
 * is known.
 */
const showSaved = (wasDisconnected: boolean) =>
  BottomSheetService.show({
    renderContent: ({ close }) => <BottomSheetKeyRestored close={close} isCloudDisconnected={wasDisconnected} />,
  });

function BottomSheetKeyRestored({ close, isCloudDisconnected }: { close: () => void; isCloudDisconnected: boolean }) {
  const { t } = useTranslation();
  const { title, textKey } = isCloudDisconnected ? connected : saved;
  return <KeySafe title={t(title)} textKey={textKey} button={t('web3.restore_to_cloud.success.cta')} close={close} />;
}

type NoticeProps = { isDisconnected: boolean; isSaving: boolean; onPress: () => void };

/**
 * Draws either state: a missing backup in danger colours with an icon, a disconnected cloud in
 * warning colours with an explanation. While saving, the button gives way to a loader, so a second
 * upload can't be started from here.
 */
function Notice({ isDisconnected, isSaving, onPress }: NoticeProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { title, cta } = isDisconnected ? disconnected : missing;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      mx="m"
      px="s"
      py="xs"
      borderWidth={1}
      borderRadius="s"
      bg={isDisconnected ? 'subduedWarning' : 'subduedDanger'}
      borderColor={isDisconnected ? 'alertWarning' : 'canvasDanger'}
    >
      {!isDisconnected && <Warning width={16} height={16} color={colors.dangerPrimary} aria-hidden />}
      <Box flex={1}>
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t(title)}
        </Text>
        {isDisconnected && <Text variant="label12">{t(disconnected.text)}</Text>}
      </Box>
      {isSaving ? (
        <Box aria-busy aria-label={t('loading.general')}>
          <LoadingBubble size={32} />
        </Box>
      ) : (
        <TouchableOpacity minHeight={32} justifyContent="center" hitSlop={8} onPress={onPress} testID="btn-check-cloud">
          <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
            {t(cta)}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
