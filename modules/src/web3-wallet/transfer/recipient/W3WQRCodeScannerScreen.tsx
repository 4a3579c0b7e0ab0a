import { CodeScanner } from 'modules/identity/camera/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Lightning } from 'packages/icons/Lightning';
import { Box, IconButton } from 'packages/tessel-ui';
import { useState } from 'react';

/** Reads the code of an address, with the phone's lamp where it is dark. */
export default function W3WQRCodeScannerScreen() {
  const { colors, route, t } = useCommonProps<'W3WQRCodeScannerScreen'>();
  const [isLampOn, setLampOn] = useState(false);
  return (
    <CodeScanner onScanned={route.params?.onScanned} label={t('web3.send.scan.title')} isLampOn={isLampOn}>
      <Box alignSelf="center" mb="m" borderRadius="full" bg={isLampOn ? 'staticLight' : 'staticDark'}>
        <IconButton
          onPress={() => setLampOn(!isLampOn)}
          accessibilityLabel={t('web3.send.scan.lamp.label')}
          accessibilityState={{ selected: isLampOn }}
          testID="btn-lamp"
        >
          <Lightning color={colors[isLampOn ? 'staticDark' : 'staticLight']} />
        </IconButton>
      </Box>
    </CodeScanner>
  );
}
