import { useTranslation } from 'packages/i18n';
import { maySavePictures, savePicture } from 'packages/platform/photoLibrary';
import { shareAnywhere, shareToApp } from 'packages/platform/share';
import { deleteViewPicture, takeViewPicture } from 'packages/platform/viewPicture';
import { BottomSheetService, Box, SnackbarService, Text } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';
import {
  HorizontalShareButtons,
  K_SHARE_CHANNEL_TYPE_CLIPBOARD,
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
  /** The message can be copied, which is what most invitations are sent with. */
  canCopy?: boolean;
  /** The part of the content that is shared: a picture of it is taken at each press. */
  viewRef: RefObject<View | null>;
  /** Nothing can be shared as long as the picture waits for something that it tells. */
  isReady?: boolean;
  children: ReactNode;
};

const tell = (description: string) => SnackbarService.show({ description, position: 'bottom' });

/** Android's share menu also copies and keeps pictures, without a word of its own. */
const whatTargetsDo: Record<string, string | undefined> = {
  'android.intent.action.COPY': 'snackbar.copy_clipboard',
  'android.intent.action.SAVE_TO_FILES': 'pro.futures.share.pnl.image_saved.snackbar',
  'android.intent.action.MEDIA_SCANNER_SCAN_FILE': 'pro.futures.share.pnl.image_saved.snackbar',
};

/** The content of a sheet whose picture can be saved or handed on. */
export function ShareCaptureSheet({
  title,
  filename,
  message,
  canCopy,
  viewRef,
  isReady = true,
  children,
}: ShareCaptureSheetProps) {
  const { t } = useTranslation();
  const { save } = useClipboard();

  const share = async (channel: ShareChannel) => {
    if (channel === K_SHARE_CHANNEL_TYPE_CLIPBOARD) return void save(message);
    if (!viewRef.current) return;
    const fileName = `${filename}_${Date.now()}_`;
    const takePicture = () => takeViewPicture(viewRef, fileName);
    const shared = { message, fileName, takePicture, closeSheet: BottomSheetService.hide };
    if (channel === K_SHARE_CHANNEL_TYPE_MORE) {
      const target = await shareAnywhere(shared);
      const done = target && whatTargetsDo[target];
      return done ? tell(t(done)) : undefined;
    }
    if (channel !== K_SHARE_CHANNEL_TYPE_DOWNLOAD) return shareToApp(channel, shared);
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
      <HorizontalShareButtons
        canCopy={canCopy}
        disabled={!isReady}
        onShare={(channel) => void share(channel).catch(() => {})}
      />
    </Box>
  );
}
