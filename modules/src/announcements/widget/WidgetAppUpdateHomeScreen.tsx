/*
 * Shows a dismissible banner that leads to the store. It appears after three checks: the running
 * version lies in the given range, the banner wasn't put away for that range, and the store has a
 * newer version. The answers and the dismissal are tied to the range text, so a new range starts
 * afresh.
 */
import { K_URL_STORE_LANDING_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { getNewVersion, hasNewVersion } from 'packages/platform/appUpdate';
import { AppAsyncStorage } from 'packages/storage';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { AppUpdateWidgetIcon } from './AppUpdateWidgetIcon';
import { isRunningVersionIn } from './isRunningVersionIn';

/**
 * The range itself is part of the key: putting away ">=3.40.0" leaves a banner for ">=3.41.0"
 * untouched.
 */
const keyOf = (range: string) => `widget-app_update-${range}`;

/** Invites older versions to update once the store has a newer one. Put away, it stays so for these versions. */
export function WidgetAppUpdateHomeScreen({ appVersion: range = '', customUpdateText }: Record<string, string>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isDue = useIsUpdateDue(range);
  // Holds the range that was closed, not a flag, so the banner can return when the range changes
  // while this stays mounted.
  const [closed, setClosed] = useState('');
  if (!isDue || closed === range) return null;

  // The state hides the banner at once; the stored mark is written without waiting and keeps it
  // hidden on later mounts.
  const close = () => {
    setClosed(range);
    void AppAsyncStorage.set(keyOf(range), 'true');
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      bg={customUpdateText ? 'subduedProduct' : 'canvasElevation'}
      borderRadius="s"
      shadowVariant="shadowS"
      mx="m"
      mb="xs"
    >
      <TouchableOpacity
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="s"
        p="s"
        onPress={() => getNewVersion(K_URL_STORE_LANDING_URL)}
      >
        <AppUpdateWidgetIcon />
        <Box flex={1}>
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {customUpdateText || t('widget.app_update.title')}
          </Text>
          <Text variant="label12">{t('widget.app_update.label')}</Text>
        </Box>
      </TouchableOpacity>
      <IconButton onPress={close} accessibilityLabel={t('widget.app_update.close')}>
        <Close width={24} height={24} color={colors.inkPrimary} />
      </IconButton>
    </Box>
  );
}

function useIsUpdateDue(range: string): boolean {
  const [due, setDue] = useState<string>();
  useEffect(() => {
    // Set by the cleanup, so an answer that arrives after unmounting or for an earlier range is
    // dropped.
    let isOver = false;
    const ask = async () => {
      // The local checks come first, so the store isn't asked about a version out of range or a
      // banner already put away.
      if (!isRunningVersionIn(range) || (await AppAsyncStorage.get(keyOf(range)))) return;
      if ((await hasNewVersion()) && !isOver) setDue(range);
    };
    void ask();
    return () => {
      isOver = true;
    };
  }, [range]);
  // Comparing with the current range hides the banner straight away when the range changes, before
  // the effect has checked the new one.
  return range !== '' && due === range;
}
