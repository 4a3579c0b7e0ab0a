/*
 * A small bubble with an arrow that floats over the details and tells of sharing. A flag in the
 * device's store decides on the first render whether it appears, and mounting it sets that flag.
 * It ignores touches, so what lies beneath can still be pressed.
 */
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { Box, Text } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import Animated, { Easing, FadeInUp } from 'react-native-reanimated';

/** Kept for the device: it stays when the customer leaves. */
const K_TRANSACTION_DETAIL_HAS_SEEN_NUDGE = 'transaction_detail_has_seen_nudge';

const entrance = FadeInUp.duration(600).easing(Easing.out(Easing.quad));

/** Points at the share button above it, once for good. */
export function ShareImageNudge() {
  const { t } = useTranslation();
  // Read once and held in state. The effect below sets the flag right after the first render;
  // reading it again on a later render would make the bubble vanish at once.
  const [isNew] = useState(() => !defaultKVStore.getBoolean(K_TRANSACTION_DETAIL_HAS_SEEN_NUDGE));
  useEffect(() => defaultKVStore.set(K_TRANSACTION_DETAIL_HAS_SEEN_NUDGE, true), []);
  if (!isNew) return null;
  return (
    <Animated.View
      entering={entrance}
      pointerEvents="none"
      style={{ position: 'absolute', top: 10, right: 5, zIndex: 10 }}
    >
      <Box
        position="absolute"
        top={-4}
        right={15}
        width={10}
        height={10}
        bg="inkPrimary"
        style={{ transform: [{ rotate: '45deg' }] }}
      />
      <Box bg="inkPrimary" borderRadius="m" px="s" py="xs">
        <Text variant="label12" color="canvasPrimary">
          {t('sharing.label.share_growth')}
        </Text>
      </Box>
    </Animated.View>
  );
}
