/*
 * Shows a taken photo whole, with a question below it and two buttons to reject or accept it. It
 * keeps no state: onRetake lets CameraScreen drop the photo and return to the camera, and onSubmit
 * gets the very picture that was shown.
 */
import { useTranslation } from 'packages/i18n';
import type { Picture } from 'packages/platform/images';
import { Box, Button, Image, Text } from 'packages/tessel-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { photo: Picture; title?: string; onRetake: () => void; onSubmit: (photo: Picture) => void };

/** The photo as it will go on, while it can still be taken again. */
export function PhotoPreview({
  photo,
  title = 'Make sure the photo is clear and in frame',
  onRetake,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  // CameraPage leaves out the safe areas, so they are added here. Its button starts at top + 8 and
  // the photo at top + 72: with an inset of 47 that is 55 and 119, which leaves 64 for the button.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} px="m" style={{ paddingTop: top + 72, paddingBottom: bottom + 24 }}>
      <Image
        source={photo.uri}
        contentFit="contain"
        flex={1}
        accessibilityLabel={t('camera.preview.label')}
        testID="img-preview"
      />
      <Text variant="h3" color="staticLight" textAlign="center" my="xl" accessibilityRole="header">
        {title}
      </Text>
      <Box flexDirection="row" columnGap="xs">
        <Box flex={1}>
          <Button
            variant="secondary"
            textColor="staticLight"
            borderColor="staticLight"
            highlightColor="staticDarkHighlightCanvas"
            onPress={onRetake}
            testID="btn-retake"
          >
            {t('kyc.photo.button.retake')}
          </Button>
        </Box>
        <Box flex={1}>
          <Button onPress={() => onSubmit(photo)} testID="btn-submit">
            {t('kyc.photo.button.submit')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}
