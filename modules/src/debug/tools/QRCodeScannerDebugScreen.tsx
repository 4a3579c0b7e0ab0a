/*
 * Opens the QR code scanner from a single button and shows what it reads in a system alert.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { showSystemAlert } from 'packages/platform/systemAlert';
import { Button, useNavigationHeader } from 'packages/tessel-ui';

/**
 * The alert function itself is the callback, so it receives the scanner's arguments as they come.
 */
const scan = () => navigationService.navigate('QRCodeScannerScreen', { onScanned: showSystemAlert });

export default function QRCodeScannerDebugScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'QR Code Scanner' });
  return (
    <ScreenContainer safeAreaTop={false} p="m">
      <Button onPress={() => void scan()}>Launch Camera Screen</Button>
    </ScreenContainer>
  );
}
