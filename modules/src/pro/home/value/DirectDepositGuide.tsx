/*
 * Asks the prompt queue for a turn and, once it gets one, draws a card with an arrow under the
 * button that `below` points to. `open` hands the queue a promise that is resolved when the guide
 * closes or the component unmounts. `place` holds the position and decides visibility too, so
 * nothing shows before the button has been measured. Closing stores `false`, and from then on the
 * guide isn't due on this device.
 */
import { useIsFocused } from '@react-navigation/native';
import { K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY } from 'modules/homes/public';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { Box, Button, lightTheme, TesselUIThemeProvider, Text } from 'packages/tessel-ui';
import { Surface } from 'packages/tessel-ui/surface/Surface';
import { type ComponentRef, type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/**
 * Side of the square that is turned into the arrow, and the gap between button and card. Raised by
 * half its side, the square has its centre on the card's upper edge, so only the upper corner
 * sticks out, by about 10.
 */
const ARROW = 14;

/** Shows once that money can come straight into Pro, right below the button for it. */
export function DirectDepositGuide({ below }: { below: RefObject<ComponentRef<typeof View> | null> }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  // A link may open another page meanwhile, where there is no such button.
  const isInView = useIsFocused();
  const { status } = useFeatureControl();
  const [place, setPlace] = useState<{ top: number }>();
  // Starts as an empty function, so the cleanup at unmount can call it even when the guide never
  // opened.
  const tellClosed = useRef(() => {});

  usePrompt({
    kind: 'guide',
    isDue:
      isLoggedIn &&
      status === FeatureFlagStatus.LIVE &&
      defaultKVStore.getBoolean(K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY) !== false,
    open: () =>
      new Promise<void>((resolve) => {
        // Kept before measuring starts, because the measured position arrives later and the page
        // may be gone by then.
        tellClosed.current = resolve;
        // A button at y 200 with a height of 40 puts the card at 200 + 40 + 14 = 254.
        below.current?.measureInWindow((_x, y, _width, height) => setPlace({ top: y + height + ARROW }));
      }),
  });
  // Whoever comes next in the queue must not wait for a page that has gone.
  useEffect(() => () => tellClosed.current(), []);
  const close = () => {
    // `isDue` compares with `false`, so a key that was never written counts as not yet shown.
    defaultKVStore.set(K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY, false);
    setPlace(undefined);
    // Lets the queue go on. The second call at unmount changes nothing, as a promise settles once.
    tellClosed.current();
  };

  return (
    <Surface
      isVisible={place !== undefined && isInView}
      motion="fade"
      label={t('pro.deposit.direct.tooltip.title')}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <TesselUIThemeProvider theme={lightTheme}>
        <Box position="absolute" top={place?.top} left={16} right={16}>
          <Box
            position="absolute"
            top={-ARROW / 2}
            right={40}
            width={ARROW}
            height={ARROW}
            bg="staticLight"
            style={{ transform: [{ rotate: '45deg' }] }}
          />
          <Box bg="staticLight" borderRadius="xs" p="m">
            <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header">
              {t('pro.deposit.direct.tooltip.title')}
            </Text>
            <Text variant="label12" color="inkSecondary" mt="xxs">
              {t('pro.deposit.direct.tooltip.desc')}
            </Text>
            <Button
              containerProps={{ alignSelf: 'flex-end', width: 110 }}
              height={36}
              mt="s"
              onPress={close}
              testID="btn-guide-ok"
            >
              {t('general.cta.ok')}
            </Button>
          </Box>
        </Box>
      </TesselUIThemeProvider>
    </Surface>
  );
}
