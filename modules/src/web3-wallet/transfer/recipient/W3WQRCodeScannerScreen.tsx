import { CodeScanner } from 'modules/identity/camera/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { LampButton } from 'modules/web3-wallet/parts/public';
import { useState } from 'react';

/** Reads the code of an address, with the phone's lamp where it is dark. */
export default function W3WQRCodeScannerScreen() {
  const { route, t } = useCommonProps<'W3WQRCodeScannerScreen'>();
  const [isLampOn, setLampOn] = useState(false);
  return (
    <CodeScanner onScanned={route.params?.onScanned} label={t('web3.send.scan.title')} isLampOn={isLampOn}>
      <LampButton isOn={isLampOn} onChange={setLampOn} testID="btn-lamp" />
    </CodeScanner>
  );
}
