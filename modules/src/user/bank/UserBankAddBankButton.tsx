/*
 * Draws the button for a new account and, under it, a hint in a bubble. A stored flag decides
 * whether the hint is still to be shown, and the focus of the screen decides when it comes and
 * goes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useCallback, useState } from 'react';

/** Kept for the device: it stays when the customer leaves. */
const K_WITHDRAW_EWALLET_ONBOARDED = 'withdraw_ewallet_onboarded';

/**
 * An empty box made of borders only: with both sides transparent, the bottom one remains as a
 * triangle, 24 wide and 10 high, that points up at the button.
 */
const arrow = {
  borderLeftWidth: 12,
  borderRightWidth: 12,
  borderBottomWidth: 10,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
} as const;

/** Leads to a new account; on the first visit it tells that e-wallets count as well. */
export function UserBankAddBankButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isHintShown, setIsHintShown] = useState(false);
  // The useCallback is needed: a new function on each render would run the effect again as soon as
  // the hint is set, and its cleanup would hide the hint at once.
  useFocusEffect(
    useCallback(() => {
      if (defaultKVStore.getString(K_WITHDRAW_EWALLET_ONBOARDED) === 'true') return;
      defaultKVStore.set(K_WITHDRAW_EWALLET_ONBOARDED, 'true');
      setIsHintShown(true);
      // Runs when the screen loses focus. The flag is already set by then, so the hint is gone for
      // good when the customer comes back.
      return () => setIsHintShown(false);
    }, []),
  );
  return (
    <Box m="xs">
      <Button variant="tertiary" onPress={onPress} testID="btn-add-new-account">
        {t('withdraw.add_destination.cta')}
      </Button>
      {isHintShown && (
        <Box alignItems="center" pointerEvents="none">
          <Box style={[arrow, { borderBottomColor: colors.inkPrimary }]} />
          <Box bg="inkPrimary" borderRadius="s" px="m" py="s">
            <Text variant="label12" color="canvasPrimary" textAlign="center">
              {t('withdraw.e-wallet.notice')}
            </Text>
          </Box>
        </Box>
      )}
    </Box>
  );
}
