import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { Refresh } from 'packages/icons/Refresh';
import { shareAnywhere, shareToApp } from 'packages/platform/share';
import { takeViewPicture } from 'packages/platform/viewPicture';
import { Box, Button, IconButton, Text } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { type ReactNode, useRef } from 'react';
import { Alert, type View } from 'react-native';
import HorizontalShareButtons, {
  K_SHARE_CHANNEL_TYPE_CLIPBOARD,
  K_SHARE_CHANNEL_TYPE_MORE,
  type ShareChannel,
} from './channels';

interface ShareBottomSheetProps {
  title: string;
  /** What is shared: a picture of it is taken at that moment. */
  ShareImage: ReactNode;
  /** Goes with the picture, and to the clipboard. */
  message?: string;
  /** Stands above the channels. */
  notes?: string;
  /** Offers another picture. */
  onRefresh?: () => void;
  isShowCopyButton?: boolean;
}

const PICTURE_FILE = 'dovra_referral_image';

/** A picture of ours with the ways to share it: the content of a screen. */
export function ShareBottomSheet({
  title,
  ShareImage,
  message,
  notes,
  onRefresh,
  isShowCopyButton,
}: ShareBottomSheetProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { save } = useClipboard();
  const frame = useRef<View>(null);

  const copy = async () => {
    if (!message) return;
    await save(message);
    Alert.alert(t('snackbar.copy_clipboard'));
  };

  const share = (channel: ShareChannel) => {
    if (channel === K_SHARE_CHANNEL_TYPE_CLIPBOARD) return copy();
    const picture = { message, takePicture: () => takeViewPicture(frame, PICTURE_FILE) };
    return channel === K_SHARE_CHANNEL_TYPE_MORE ? shareAnywhere(picture) : shareToApp(channel, picture);
  };

  return (
    <Box bg="canvasPrimary">
      <Box flexDirection="row" alignItems="center" px="m" py="l">
        <IconButton
          variant="icon-24"
          onPress={() => navigation.goBack()}
          accessibilityLabel={t('snackbar.button.close')}
        >
          <Close />
        </IconButton>
        <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" ml="m" flexShrink={1} accessibilityRole="header">
          {title}
        </Text>
      </Box>
      <Box bg="canvasSecondary">
        <Box ref={frame} bg="canvasPrimary" m="m" collapsable={false}>
          {ShareImage}
        </Box>
        {onRefresh && (
          <Button
            variant="tertiary"
            Icon={Refresh}
            iconToTextSpacing="xs"
            containerProps={{ mb: 'm', mx: 'm' }}
            onPress={onRefresh}
          >
            {t('referral_v2.share.cta.change_pic')}
          </Button>
        )}
      </Box>
      <Box py="m">
        {notes ? (
          <Text variant="label16" fontFamily="Inter-SemiBold" mb="m" ml="m">
            {notes}
          </Text>
        ) : null}
        <HorizontalShareButtons
          isShowCopyButton={isShowCopyButton}
          // A share that is called off or fails says nothing: the customer has seen it in the other app.
          onShare={(channel) => void share(channel).catch(() => {})}
        />
      </Box>
    </Box>
  );
}
