/*
 * Offers a second backup in Google Drive on devices that use iCloud, during the first day after
 * the wallet was made. Whether to show it is decided once, when the banner mounts; after that only
 * a successful upload or the close button takes it away. A press runs save, which logs, uploads
 * and answers with a snackbar, and after a failure that snackbar can run save again.
 */
import {
  CloudService,
  isICloudUsed,
  K_STORAGE_WEB3_WALLET_CREATED_DATE,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP,
  K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS,
  useUploadBackup,
} from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders/LoadingBubble';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { Google } from 'packages/icons/Google';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, SnackbarService, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useState } from 'react';

/**
 * 24 hours of 3,600,000 ms each.
 */
const DAY_MS = 86_400_000;

/** Whether the wallet was made on this phone, and not longer than a day ago. */
function isWalletNew(): boolean {
  // No stored date means that the wallet wasn't made here, so a restored one gets no offer unless
  // something has stored a date for it.
  const created = defaultKVStore.getString(K_STORAGE_WEB3_WALLET_CREATED_DATE);
  // Two hours are 7,200,000 ms and still new; exactly 24 hours are not. A date that can't be
  // parsed gives NaN, which is less than nothing, so the answer is false.
  return created !== undefined && Date.now() - new Date(created).getTime() < DAY_MS;
}

/** Offers owners of an iPhone, whose backup lies in iCloud, a second one in Google Drive. */
export function GDriveBackupIOSBanner() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const tracking = useTracking();
  // The cloud is named outright, since this upload goes to Google Drive although the device uses
  // iCloud.
  const { isLoading, uploadBackup } = useUploadBackup(CloudService.gDrive);
  // The function form reads the storage on the first render only. A banner already on screen when
  // the day runs out therefore stays, and doesn't vanish under the customer's finger.
  const [isOpen, setIsOpen] = useState(() => isICloudUsed && isWalletNew());
  if (!isOpen) return null;

  // Each call logs an attempt of its own, retries included, while success is logged once at most
  // per call.
  const save = async () => {
    const about = { cloud: CloudService.gDrive, component: 'GDriveBackupIOSBanner' };
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP, about);
    if (await uploadBackup()) {
      tracking.logEvent(K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS, about);
      SnackbarService.show({
        description: t('web3.wallet_creation.ios_gdrive.backup.success'),
        actionText: t('snackbar.general.button'),
      });
      // Closes the offer only after success. The return keeps the failure message below from
      // following it.
      setIsOpen(false);
      return;
    }
    // The banner stays open beside this message, so the customer can try again from either.
    SnackbarService.show({
      type: 'danger',
      description: t('web3.wallet_creation.ios_gdrive.backup.failed'),
      actionText: t('error.button.try_again'),
      // Calls the same function again, so a retry that fails shows this message anew, with its
      // button.
      onActionClick: () => void save(),
    });
  };

  // The close button is disabled during the upload, so the loader stays visible until there is a
  // result.
  return (
    <Box
      flexDirection="row"
      alignItems="flex-start"
      gap="s"
      mx="m"
      p="s"
      borderWidth={1}
      borderRadius="s"
      borderColor="outline"
    >
      <Google aria-hidden />
      <Box flex={1} alignItems="flex-start" gap="xxs">
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xs">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('web3.onboard.back_up_key.ios.gdrive_option.title')}
          </Text>
          <Text variant="label12" color="inkSecondary">
            {t('web3.onboard.back_up_key.ios.gdrive_optional.label')}
          </Text>
        </Box>
        <Text variant="label12" color="inkSecondary">
          {t('web3.onboard.back_up_key.ios.gdrive_option')}
        </Text>
        {isLoading ? (
          <Box aria-busy aria-label={t('loading.general')}>
            <LoadingBubble size={32} />
          </Box>
        ) : (
          <TouchableOpacity minHeight={32} justifyContent="center" hitSlop={8} onPress={() => void save()}>
            <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
              {t('web3.onboard.back_up_key.ios.gdrive_option.cta')}
            </Text>
          </TouchableOpacity>
        )}
      </Box>
      <IconButton
        onPress={() => setIsOpen(false)}
        disabled={isLoading}
        accessibilityLabel={t('snackbar.button.close')}
        testID="btn-gdrive-ios-banner-close"
      >
        <Close width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </IconButton>
    </Box>
  );
}
