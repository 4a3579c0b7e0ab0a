/*
 * Shows the camera with a panel below it, and takes text from either a scanned code or the
 * clipboard. Both ways end in submit, which passes text that begins with wc: on for pairing and
 * answers any other text with a sheet. The screen doesn't close when pairing returns, but when the
 * event bus reports a successful connection. The panel also leads to the connected sites, as long
 * as the current wallet has some.
 */
import { useIsFocused } from '@react-navigation/native';
import { CameraPage, ContentAwareCamera, ScanBand } from 'modules/identity/camera/public';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { K_W3W_EVENT_NAMES, w3wEventBus } from 'modules/web3-wallet/core/public';
import { LampButton } from 'modules/web3-wallet/parts/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Back } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { pasteText } from 'packages/platform/clipboard';
import { isCoveredByLayer } from 'packages/platform/layer/topmost';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pairDapp } from '../connections';
import { useSessions } from '../sessions';

/** Reads the code, or takes the link, by which a dapp on another screen is connected. */
export default function WalletConnectScanScreen() {
  const { t } = useTranslation();
  const close = useCloseItself();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const count = useSessions().length;
  // Kept outside the camera, which is unmounted while another screen has the focus, so that the
  // choice is still there when it returns.
  const [isLampOn, setLampOn] = useState(false);
  // A ref changes at once and without a render, so a second code that arrives in the same moment
  // already finds it set. State would still show the old value to that call.
  const isBusy = useRef(false);

  useEffect(() => {
    const subscription = w3wEventBus.subscribe(({ name }) => {
      if (name === K_W3W_EVENT_NAMES.WALLET_CONNECT_SUCCESS_CONNECTION) close();
    });
    return () => subscription.unsubscribe();
  }, [close]);

  const submit = async (text: string) => {
    // The camera sees the code below the sheet that it has opened, too.
    if (isBusy.current || isCoveredByLayer()) return;
    isBusy.current = true;
    try {
      if (text.startsWith('wc:')) await pairDapp(text, 'W3WQRCodeScannerScreen');
      else await tellThatItIsNoLink();
    } finally {
      isBusy.current = false;
    }
  };

  const paste = async () => {
    let link = '';
    await pasteText((text) => {
      link = text;
    });
    // Runs only after the clipboard has been read, so that submit gets what the callback has
    // stored.
    await submit(link);
  };

  // The spacer under the lamp button and the panel share one height, PANEL plus the bottom inset:
  // with an inset of 34 both come to 202, the spacer exactly and the panel at least.
  return (
    <CameraPage Icon={Back} onLeave={close} testID="btn-back">
      {isFocused && (
        <ContentAwareCamera lens="back" isLampOn={isLampOn} onCode={(text) => void submit(text)}>
          {() => (
            <Box pointerEvents="box-none" style={StyleSheet.absoluteFill}>
              <ScanBand />
              <LampButton isOn={isLampOn} onChange={setLampOn} testID="btn-flash" />
              <Box height={PANEL + bottom} />
            </Box>
          )}
        </ContentAwareCamera>
      )}
      <Box
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        px="m"
        pt="m"
        gap="s"
        bg="staticDark"
        style={{ minHeight: PANEL + bottom, paddingBottom: bottom + 16 }}
      >
        <Text color="staticLight" textAlign="center">
          {t('web3.wallet_connect.prompt')}
        </Text>
        <Button onPress={() => void paste()} testID="btn-paste-url">
          {t('web3.wallet_connect.paste.button_text')}
        </Button>
        {count > 0 && (
          <Button
            variant="text-button"
            textColor="staticLight"
            onPress={() => void navigationService.navigate('WCConnectedSitesScreen')}
            testID="btn-see-connections"
          >
            {t('web3.wallet_connect.connections.cta', { value: count })}
          </Button>
        )}
      </Box>
    </CameraPage>
  );
}

/** As high as the words and both buttons. */
const PANEL = 168;

const tellThatItIsNoLink = () => BottomSheetService.show({ renderContent: ({ close }) => <NoLink close={close} /> });

function NoLink({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('web3.wallet_connect.site_not_found.bottom_sheet.title')}
      text={t('web3.wallet_connect.site_not_found.bottom_sheet.desc')}
    >
      <Button onPress={close} testID="btn-ok">
        {t('web3.wallet_connect.site_not_found.bottom_sheet.cta')}
      </Button>
    </SheetMessage>
  );
}
