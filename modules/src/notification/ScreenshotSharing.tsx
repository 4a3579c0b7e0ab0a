import { ReferralImageSection } from 'modules/referral/share/public';
import { privacyInView } from 'packages/navigation/privacy';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { screenshots } from 'packages/platform/screenshots';
import { deleteViewPicture, takeViewPicture } from 'packages/platform/viewPicture';
import { Box, Image } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { showScreenshotPopup } from './ScreenshotPopup';

export const K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_SCREEN = 'Page - Screenshot Popup: View Page';

const PICTURE_FILE = 'dovra_screenshot_image';

/**
 * Lies unseen behind the app's content. A screenshot is put together here with the customer's invitation, photographed
 * once more, and offered for sharing.
 */
export default function ScreenshotSharing({ content }: { content: RefObject<View | null> }) {
  const tracking = useTracking();
  const layer = useRef<View>(null);
  /** The capture whose picture is still to be put together; a new screenshot takes the place of the last. */
  const next = useRef<string>(undefined);
  const [capture, setCapture] = useState<string>();

  useEffect(
    () =>
      screenshots.onTaken(() => {
        // A PIN, a code or a key belongs neither in a file nor among friends.
        if (privacyInView() === 'secret') return;
        takeViewPicture(content, PICTURE_FILE).then(
          (address) => {
            next.current = address;
            setCapture(address);
          },
          () => {},
        );
      }),
    [content],
  );

  useEffect(() => {
    if (capture) return () => void deleteViewPicture(capture);
  }, [capture]);

  const forget = (address: string) => setCapture((held) => (held === address ? undefined : held));

  const offer = async (address: string) => {
    if (next.current !== address) return;
    next.current = undefined;
    try {
      const picture = await takeViewPicture(layer, PICTURE_FILE);
      // One that has come meanwhile may be on this picture already, and has its own turn.
      if (next.current) return void deleteViewPicture(picture);
      tracking.logEvent(K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_SCREEN);
      showScreenshotPopup(picture);
    } catch (reason) {
      errorMonitor.captureException(reason);
    } finally {
      forget(address);
    }
  };

  return (
    <Box
      ref={layer}
      collapsable={false}
      pointerEvents="none"
      aria-hidden
      style={StyleSheet.absoluteFill}
      bg="canvasPrimary"
    >
      <Box flex={1} flexDirection="row">
        {capture ? (
          <Image
            key={capture}
            source={capture}
            contentFit="cover"
            width="100%"
            height="100%"
            testID="screenshot-image"
            onDisplay={() => void offer(capture)}
            onError={() => forget(capture)}
          />
        ) : null}
      </Box>
      <ReferralImageSection />
    </Box>
  );
}
