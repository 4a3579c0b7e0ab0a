import { useTranslation } from 'packages/i18n';
import { shareAnywhere } from 'packages/platform/share';
import { deleteViewPicture } from 'packages/platform/viewPicture';
import { BottomSheetService, Box, Button, Image } from 'packages/tessel-ui';
import { useWindowDimensions } from 'react-native';

/** Shows the picture of a screenshot and offers to share it. */
export function showScreenshotPopup(picture: string): void {
  let isShared = false;
  const share = async () => {
    isShared = true;
    await shareAnywhere({ takePicture: async () => picture, closeSheet: BottomSheetService.hide });
  };
  BottomSheetService.show({
    renderContent: ({ close }) => <ScreenshotPopup key={picture} picture={picture} share={share} close={close} />,
    // The app that got the picture may read it long after this sheet is gone.
    onCancelCallback: () => {
      if (!isShared) void deleteViewPicture(picture);
    },
  });
}

type Props = { picture: string; share: () => Promise<void>; close: () => void };

function ScreenshotPopup({ picture, share, close }: Props) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  return (
    <Box px="m" pb="m">
      <Box height={350} bg="canvasSecondary" borderRadius="s" alignItems="center" justifyContent="center" p="m" mb="m">
        <Box borderWidth={1} borderColor="canvasOutline" height="100%" style={{ aspectRatio: width / height }}>
          <Image source={picture} contentFit="contain" width="100%" height="100%" testID="screenshot-preview" />
        </Box>
      </Box>
      <Button
        // A share that was called off has been answered in the system's own menu.
        onPress={() =>
          void share()
            .catch(() => {})
            .then(close)
        }
        containerProps={{ mb: 's' }}
        testID="btn-share-screenshot"
      >
        {t('screenshot.popup.share')}
      </Button>
      <Button variant="secondary" onPress={close} testID="btn-cancel-screenshot">
        {t('screenshot.popup.cancel')}
      </Button>
    </Box>
  );
}
