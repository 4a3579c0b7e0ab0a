/*
 * Explains in a sheet where the backup goes, then opens a session with that cloud and leads on to
 * the screen that creates the wallet. goOn holds the order: session first, then close, then
 * navigate. If the session fails, the sheet stays open and the customer can press again; the error
 * is logged, and shown unless they cancelled the sign-in themselves.
 */
import {
  CloudError,
  cloudStorage,
  isICloudUsed,
  K_CLOUD_SERVICE,
  K_TRACKING_DOVRA_WEB3_CREATE_WALLET_REQUEST_SESSION_ERROR,
  tellWhyNotSaved,
} from 'modules/web3-wallet/core/public';
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_MPC_WALLET_BY_LANG } from 'packages/config/constants';
import i18n, { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { type ReactNode, useState } from 'react';
import { KeyInCloudPicture } from '../pictures';

/**
 * Builds i18n keys, not texts: for 'icloud', title becomes
 * 'web3.onboard.back_up_key.icloud.title'. Both clouds need all five.
 */
const texts = (cloud: 'gdrive' | 'icloud') => ({
  title: `web3.onboard.back_up_key.${cloud}.title`,
  first: `web3.onboard.back_up_key.${cloud}.desc`,
  second: `web3.onboard.back_up_key.${cloud}.desc2`,
  link: `web3.onboard.back_up_key.${cloud}.desc.hyperlink`,
  last: `web3.onboard.back_up_key.${cloud}.desc3`,
});
/**
 * Chosen once, when the module loads; the component translates the keys at each render, so a
 * change of language still shows.
 */
const keys = texts(isICloudUsed ? 'icloud' : 'gdrive');

/** Says where the key's backup will lie, and asks for that account before anything is created. */
export function BottomSheetBackup({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const [isLoading, setIsLoading] = useState(false);
  // A ref rather than state: goOn reads it after an await, when a value captured at the press
  // could be out of date.
  const isOpen = useIsOpen();

  const goOn = async () => {
    setIsLoading(true);
    try {
      // Awaited while the sheet is still up, because a throw here must skip both the closing and
      // the navigation below.
      await cloudStorage(K_CLOUD_SERVICE).requestSession(true);
      // Whoever has closed this sheet meanwhile wants no wallet now.
      if (!isOpen.current) return;
      close();
      void navigationService.navigate('W3WOnboardingCreateWalletScreen');
    } catch (error) {
      // Whatever isn't a CloudError is logged as 'others'. That differs from 'signInCanceled', so
      // the customer is told of it as well.
      const code = error instanceof CloudError ? error.code : 'others';
      tracking.logEvent(K_TRACKING_DOVRA_WEB3_CREATE_WALLET_REQUEST_SESSION_ERROR, { error: code });
      // Who has closed the choice of accounts knows why nothing happens.
      if (code !== 'signInCanceled') tellWhyNotSaved(error);
    } finally {
      // Runs on the early return too, so the button can't be left loading.
      setIsLoading(false);
    }
  };

  return (
    <SheetMessage
      image={<KeyInCloudPicture />}
      title={t(keys.title)}
      detail={
        <Box gap="xs" mt="s">
          <Point>{t(keys.first)}</Point>
          <Point>
            <Text variant="label14">{`${t(keys.second)} `}</Text>
            <Text
              variant="label14"
              color="productPrimary"
              fontFamily="Inter-SemiBold"
              accessibilityRole="link"
              onPress={() => void openWebViewScreen(K_LINK_MPC_WALLET_BY_LANG[i18n.language])}
            >
              {t(keys.link)}
            </Text>
          </Point>
        </Box>
      }
      text={t(keys.last)}
    >
      <Button onPress={() => void goOn()} loading={isLoading} testID="btn-continue-backup">
        {t('web3.onboard.continue.cta')}
      </Button>
    </SheetMessage>
  );
}

/**
 * The bullet is a text of its own beside a flexible box, so wrapped lines stay clear of it.
 * children may be a plain string or nested texts, as for the point with the link.
 */
const Point = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap="xs">
    <Text variant="label14">•</Text>
    <Box flex={1}>
      <Text variant="label14">{children}</Text>
    </Box>
  </Box>
);
