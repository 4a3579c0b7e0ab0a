import { useTranslation } from 'packages/i18n';
import { maySavePictures, savePicture } from 'packages/platform/photoLibrary';
import { shareAnywhere, shareToApp } from 'packages/platform/share';
import { deleteViewPicture, takeViewPicture } from 'packages/platform/viewPicture';
import { Box, SnackbarService, Text } from 'packages/tessel-ui';
import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';
import {
  HorizontalShareButtons,
  K_SHARE_CHANNEL_TYPE_DOWNLOAD,
  K_SHARE_CHANNEL_TYPE_MORE,
  type ShareChannel,
} from './HorizontalShareButtons';

type ShareCaptureSheetProps = {
  title: string;
  /** What the names of the pictures begin with. */
  filename: string;
  /** Goes with the picture. */
  message?: string;
  /** The part of the content that is shared: a picture of it is taken at each press. */
  viewRef: RefObject<View | null>;
  children: ReactNode;
};

const tell = (description: string) => SnackbarService.show({ description, position: 'bottom' });

/** The content of a sheet whose picture can be saved or handed on. */
export function ShareCaptureSheet({ title, filename, message, viewRef, children }: ShareCaptureSheetProps) {
  const { t } = useTranslation();

  const share = async (channel: ShareChannel) => {
    if (!viewRef.current) return;
    const fileName = `${filename}_${Date.now()}_`;
    const takePicture = () => takeViewPicture(viewRef, fileName);
    if (channel === K_SHARE_CHANNEL_TYPE_MORE) return shareAnywhere({ message, fileName, takePicture });
    if (channel !== K_SHARE_CHANNEL_TYPE_DOWNLOAD) return shareToApp(channel, { message, fileName, takePicture });
    if (!(await maySavePictures())) return tell('Permission denied');
    const picture = await takePicture();
    await savePicture(picture, fileName);
    tell(t('pro.futures.share.pnl.image_saved.snackbar'));
    await deleteViewPicture(picture);
  };

  return (
    <Box pb="m" gap="m">
      <Text variant="label20" textAlign="center" px="m" accessibilityRole="header">
        {title}
      </Text>
      {children}
      {/* A share that is called off looks like one that fails, and the customer has seen it in the other app. */}
      <HorizontalShareButtons onShare={(channel) => void share(channel).catch(() => {})} />
    </Box>
  );
}
