/*
 * Shows one cloud as a row with its logo, name and state, and lets the customer save a backup
 * there. The store says whether a backup is saved, while useCheckBackup looks for one and
 * useUploadBackup makes one. CloudRow boils these down to three flags, which BackupStatus turns
 * into a tick, a loader or a button. That button saves, or looks again when the last check got no
 * answer.
 */
import {
  CloudService,
  cloudStorage,
  getLatestCloudStorage,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS,
  useCheckBackup,
  useUploadBackup,
  useW3WStore,
} from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders/LoadingBubble';
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled } from 'packages/icons/CheckCircleFilled';
import { hasNoAnswer } from 'packages/network';
import { openICloudSettings } from 'packages/platform/settings';
import { Box, Button, SnackbarService, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { CloudLogo } from './CloudLogo';
import { useQueryCloudStorageLocation } from './useQueryCloudStorageLocation';

/**
 * component is only for the tracking events, and saved is the i18n key of the snackbar after an
 * upload. CloudRow destructures its entry at once, so a service without one would throw.
 */
const clouds = {
  [CloudService.gDrive]: {
    name: 'Google Drive',
    component: 'GDriveCloudBackup',
    saved: 'account.cloud_backup.gdrive.success.snackbar',
  },
  [CloudService.iCloud]: {
    name: 'iCloud Drive',
    component: 'ICloudBackup',
    saved: 'account.cloud_backup.icloud.success.snackbar',
  },
};

/** One of the customer's clouds: whether it has what opens the keys of this phone, or the way to put it there. */
export function CloudRow({ service }: { service: CloudService }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { name, component, saved } = clouds[service];
  const check = useCheckBackup(service);
  const { isLoading, uploadBackup } = useUploadBackup(service);
  const isSaved = useW3WStore(({ W3WID }) =>
    service === CloudService.iCloud ? W3WID.hasICloudBackup : W3WID.hasGDriveBackup,
  );
  // The locations are undefined until their query has loaded. The address is shown only together
  // with isSaved, so one from an earlier save never stands beside a missing backup.
  const email = getLatestCloudStorage(service, useQueryCloudStorageLocation().data);

  const save = async () => {
    // iCloud needs the customer's permission first. Without it the settings open and this attempt
    // ends, with nothing logged or uploaded; the customer has to press again afterwards.
    if (service === CloudService.iCloud && !(await cloudStorage(service).hasAllowedCloudAccess()))
      return openICloudSettings();
    logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP, { cloud: service, component });
    // Without a backup at the end there is neither a success event nor a snackbar, so the first
    // event alone marks an attempt that came to nothing.
    if (!(await uploadBackup())) return;
    logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS, { cloud: service, component });
    SnackbarService.show({ type: 'dark', description: t(saved), actionText: 'OK' });
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={65}
      py="xs"
      borderBottomWidth={1}
      borderColor="outline"
    >
      <CloudLogo service={service} />
      <Box flex={1}>
        <Text variant="label14">{name}</Text>
        {isSaved && email ? (
          <Text variant="label12" color="inkTertiary" numberOfLines={1}>
            {email}
          </Text>
        ) : null}
      </Box>
      <BackupStatus
        hasSynced={isSaved}
        isLoading={isLoading || check.isFetching}
        hasFailed={hasNoAnswer(check)}
        onPress={() => void (hasNoAnswer(check) ? check.refetch() : save())}
      />
    </Box>
  );
}

type StatusProps = {
  hasSynced: boolean;
  isLoading: boolean;
  /** Nobody knows what lies there: that is no reason to save it once more. */
  hasFailed: boolean;
  /**
   * Looks again or saves. The caller picks by the same hasNoAnswer test that sets hasFailed, so
   * the label and the action agree.
   */
  onPress: () => void;
};

/**
 * The order of the tests is the rule. A saved backup keeps its tick even while a check runs or
 * after one has failed; loading then takes the button away, so a second press can't start the work
 * twice; hasFailed only chooses the label of the button that is left.
 */
function BackupStatus({ hasSynced, isLoading, hasFailed, onPress }: StatusProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  if (hasSynced) {
    return (
      <Box accessible accessibilityRole="image" accessibilityLabel={t('account.cloud_backup.saved.label')}>
        <CheckCircleFilled width={20} height={20} color={colors.successPrimary} />
      </Box>
    );
  }
  if (isLoading) {
    return (
      <Box aria-busy aria-label={t('loading.general')}>
        <LoadingBubble size={24} />
      </Box>
    );
  }
  return (
    <Button height={36} variant="secondary" textProps={{ variant: 'label12' }} onPress={onPress}>
      {t(hasFailed ? 'account.cloud_backup.check_again.cta' : 'account.cloud_backup.sync.cta')}
    </Button>
  );
}
