/*
 * Draws a white disc of 80 with a ring of 66 inside, paler and deaf to presses while disabled.
 * CameraScreen disables it until the picture is live, and itself ignores a press during a running
 * shot.
 */
import { useTranslation } from 'packages/i18n';
import { Box, TouchableOpacity } from 'packages/tessel-ui';

/** The round button that takes a photo. */
export function ShutterButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      disabled={disabled}
      opacity={disabled ? 0.6 : 1}
      onPress={onPress}
      accessibilityLabel={t('camera.shutter.label')}
      testID="btn-camera"
    >
      <Box width={80} height={80} borderRadius="full" bg="staticLight" alignItems="center" justifyContent="center">
        <Box width={66} height={66} borderRadius="full" borderWidth={3} borderColor="canvasProduct" />
      </Box>
    </TouchableOpacity>
  );
}
