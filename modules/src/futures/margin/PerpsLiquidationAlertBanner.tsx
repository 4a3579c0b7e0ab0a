/*
 * Shows an alert strip when margin usage reaches the warning threshold, and remembers in the
 * key-value store that it was closed. The component reads that flag through a store subscription,
 * so the close button just writes it and needs no state of its own. An effect clears the flag once
 * usage is low again, which readies the banner for the next rise.
 */
import {
  K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY,
  K_WARNING_MARGIN_THRESHOLD_PERCENT,
  K_YELLOW_COLOR_MARGIN_THRESHOLD_PERCENT,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { Close } from 'packages/icons/Close';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { useEffect, useSyncExternalStore } from 'react';
import { MaybeDark } from '../MaybeDark';
import { marginUsageColors, usePerpsMargin } from './usage';

/**
 * A missing key counts as not closed. The result is a plain boolean, which useSyncExternalStore
 * can compare between renders without seeing a change where there is none.
 */
const readClosed = () => defaultKVStore.getBoolean(K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY) ?? false;
const keepClosed = (isClosed: boolean) => defaultKVStore.set(K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY, isClosed);

/** Warns while positions are close to liquidation. Once closed it stays away until the danger is over, and has come back. */
export function PerpsLiquidationAlertBanner({ forceDark = false }: { forceDark?: boolean }) {
  const percentage = usePerpsMargin().data?.percentage;
  const isClosed = useSyncExternalStore(defaultKVStore.subscribe, readClosed);
  // Undefined while the share isn't known, so loading doesn't clear the flag. Clearing goes by
  // another threshold than showing: a small dip below the warning threshold alone doesn't bring a
  // closed banner back.
  const isOver = percentage?.lte(K_YELLOW_COLOR_MARGIN_THRESHOLD_PERCENT);
  useEffect(() => {
    // Testing `isClosed` too keeps the effect from writing again once the flag is cleared.
    if (isClosed && isOver) keepClosed(false);
  }, [isClosed, isOver]);
  // Stands after the hooks, which must run on each render. An unknown share makes the negated test
  // true, so nothing is shown for it.
  if (isClosed || !percentage?.gte(K_WARNING_MARGIN_THRESHOLD_PERCENT)) return null;
  return (
    <MaybeDark forceDark={forceDark}>
      <Alert percentage={percentage} />
    </MaybeDark>
  );
}

/**
 * A component of its own, so that useTheme is called beneath MaybeDark and not beside it.
 */
function Alert({ percentage }: { percentage: Decimal }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { background, fill } = marginUsageColors(percentage);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="xs"
      bg={background}
      pl="m"
      pr="xxs"
      py="xxs"
      role="alert"
      testID="liquidation-alert"
    >
      <AlertFilled width={16} height={16} color={colors[fill]} aria-hidden />
      <Box flex={1}>
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t('pro.futures.maintenance.notif.liquidated.title')}
        </Text>
        <Text variant="label12">{t('pro.futures.maintenance.warning.liquidated.desc')}</Text>
      </Box>
      <IconButton
        onPress={() => keepClosed(true)}
        accessibilityLabel={t('snackbar.button.close')}
        testID="btn-close-alert"
      >
        <Close width={16} height={16} color={colors.inkPrimary} />
      </IconButton>
    </Box>
  );
}
