/*
 * Shows a notice about transfers until the customer closes it or follows its link, and remembers
 * that in local storage. It appears only while the transfer feature is live. Storage is read once
 * per mount; after that the state decides, and both are written together.
 */
import { useFundManagement } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Close, Switch } from 'packages/icons';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/**
 * Also the name in storage: with another value, the notice would return for those who have already
 * put it away.
 */
const K_STORAGE_RECEIVE_NOTICE_READ_STATUS_KEY = 'K_STORAGE_RECEIVE_NOTICE_READ_STATUS_KEY';

/** Tells once that money needs no address between one's own wallets. */
export function TransferFeatureNotice() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { getFeatureStatus } = useFeatureControl();
  const { navigateToTransferAsset } = useFundManagement();
  // Passed as a function so that storage is read on the first render only, not on each one.
  const [isRead, setRead] = useState(() => defaultKVStore.getBoolean(K_STORAGE_RECEIVE_NOTICE_READ_STATUS_KEY));
  // Has to stay below the hooks, which must run on every render. A feature that isn't live hides
  // the notice without marking it as read, so it can still appear later.
  if (isRead || getFeatureStatus(ProProductFeatureControl.TRANSFER) !== FeatureFlagStatus.LIVE) return null;
  // Storage keeps the notice away on later mounts, the state removes it now; with storage alone it
  // would stay on screen until the next mount.
  const put = () => {
    defaultKVStore.set(K_STORAGE_RECEIVE_NOTICE_READ_STATUS_KEY, true);
    setRead(true);
  };
  return (
    <Box flexDirection="row" gap="s" bg="subduedProduct" px="m" py="s" mb="xs">
      <Switch width={24} height={24} color={colors.inkPrimary} aria-hidden />
      <Box flex={1} gap="xxxs">
        <Text fontFamily="Inter-SemiBold">{t('pro.receive.transfer.title')}</Text>
        <Text variant="label12">{t('pro.receive.transfer.desc')}</Text>
        <TouchableOpacity
          alignSelf="flex-start"
          hitSlop={12}
          mt="xs"
          onPress={() => {
            // Following the link counts as reading, so the notice is gone when the customer comes
            // back.
            put();
            navigateToTransferAsset();
          }}
          testID="btn-transfer-notice"
        >
          <Text fontFamily="Inter-SemiBold" color="productPrimary">
            {t('pro.receive.transfer.cta')}
          </Text>
        </TouchableOpacity>
      </Box>
      <IconButton variant="icon-20" accessibilityLabel={t('pro.receive.transfer.close')} onPress={put}>
        <Close width={20} height={20} color={colors.inkPrimary} />
      </IconButton>
    </Box>
  );
}
