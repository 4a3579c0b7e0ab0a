/*
 * Draws a round button that only reports its press; CameraScreen keeps the lens and changes it. It
 * is placed absolutely in the box that also holds the shutter: 10 from the top centres its height
 * of 60 on the shutter's 80.
 */
import { useTranslation } from 'packages/i18n';
import { TouchableOpacity, useTheme } from 'packages/tessel-ui';
import Svg, { Path } from 'react-native-svg';

/** Turns from the front camera to the one at the back, and round again. */
export function FlipButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      position="absolute"
      right={24}
      top={10}
      width={60}
      height={60}
      borderRadius="full"
      bg="staticLight"
      alignItems="center"
      justifyContent="center"
      onPress={onPress}
      accessibilityLabel={t('camera.flip.label')}
      testID="btn-selfie-camera"
    >
      <CameraReverseOutlineIcon color={colors.staticDark} />
    </TouchableOpacity>
  );
}

/**
 * Drawn on a grid of 512 and shown at 36, so the stroke of 32 comes out about 2.25 wide. The
 * button carries the label, hence the icon is hidden from screen readers.
 */
const CameraReverseOutlineIcon = ({ color }: { color: string }) => (
  <Svg width={36} height={36} viewBox="0 0 512 512" fill="none" aria-hidden>
    <Path
      d="M350 144l-24-38a32 32 0 0 0-27-15h-86a32 32 0 0 0-27 15l-24 38H80a32 32 0 0 0-32 32v208a32 32 0 0 0 32 32h352a32 32 0 0 0 32-32V176a32 32 0 0 0-32-32ZM176 264a84 84 0 0 1 150-34M336 286a84 84 0 0 1-150 34M332 186v46h-46M180 364v-46h46"
      stroke={color}
      strokeWidth={32}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
