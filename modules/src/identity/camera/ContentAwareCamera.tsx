/*
 * Shows the live camera and, on top of it, either the caller's overlay or a page about the refused
 * permission. Camera reports back through onReady and onRefused, and the refusal state chooses
 * between the two. Camera stays mounted under the refusal page; only a retry replaces it.
 */
import { useTranslation } from 'packages/i18n';
import { Camera } from 'packages/platform/camera';
import type { CameraHandle, Lens } from 'packages/platform/camera/types';
import { hasAppSettings, offerAppSettings, openAppSettings } from 'packages/platform/settings';
import { Box, Button, Text } from 'packages/tessel-ui';
import { type ReactNode, type Ref, useCallback, useRef, useState } from 'react';

type Props = {
  ref?: Ref<CameraHandle>;
  lens: Lens;
  isLampOn?: boolean;
  /** Takes the text of each code in the picture. */
  onCode?: (text: string) => void;
  /** Lies over the picture, which is soon live. */
  children: (isLive: boolean) => ReactNode;
};

/** The live picture, or what the customer can do where the app may not look. */
export function ContentAwareCamera({ ref, lens, isLampOn, onCode, children }: Props) {
  const { t } = useTranslation();
  // The key of Camera: going from 0 to 1 unmounts the refused camera and mounts a fresh one, which
  // starts from the beginning.
  const [attempt, setAttempt] = useState(0);
  const [isLive, setLive] = useState(false);
  const [refusal, setRefusal] = useState<{ canAskAgain: boolean }>();
  // The dialog is offered once per mount, even when retries are refused again. A ref will do,
  // since nothing drawn depends on it.
  const hasOffered = useRef(false);
  const later = t('kyc.verification.button.later');

  const onReady = useCallback(() => {
    setRefusal(undefined);
    setLive(true);
  }, []);
  const onRefused = useCallback(
    (canAskAgain: boolean) => {
      // Stored before the early return, so that the refusal page appears also where no dialog is
      // offered.
      setRefusal({ canAskAgain });
      if (!hasAppSettings || hasOffered.current) return;
      hasOffered.current = true;
      offerAppSettings({
        title: 'Camera Permission',
        text: 'Camera permission is required to in order to provide photo capture feature',
        openLabel: 'Go to settings',
        cancelLabel: later,
      });
    },
    [later],
  );

  return (
    <>
      <Camera
        key={attempt}
        ref={ref}
        lens={lens}
        isLampOn={isLampOn}
        onReady={onReady}
        onRefused={onRefused}
        onCode={onCode}
      />
      {refusal ? (
        <Box flex={1} justifyContent="center" px="xl">
          <Text variant="h2" color="staticLight" textAlign="center" accessibilityRole="header">
            {t('camera.refused.title')}
          </Text>
          <Text variant="label14" color="staticLight" textAlign="center" mt="xs" mb="xl">
            {t('camera.refused.desc')}
          </Text>
          {refusal.canAskAgain || !hasAppSettings ? (
            <Button
              onPress={() => {
                // Brings the overlay back at once, while the new camera is still starting; another
                // refusal replaces it again.
                setRefusal(undefined);
                setAttempt(attempt + 1);
              }}
              testID="btn-camera-retry"
            >
              {t('camera.refused.retry.cta')}
            </Button>
          ) : (
            <Button onPress={() => void openAppSettings()} testID="btn-camera-settings">
              {t('camera.refused.settings.cta')}
            </Button>
          )}
        </Box>
      ) : (
        children(isLive)
      )}
    </>
  );
}
