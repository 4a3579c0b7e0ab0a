import { CodeScanner } from 'modules/identity/camera/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';

/** Reads one code for whoever has opened it. */
export default function QRCodeScannerScreen() {
  const { route, t } = useCommonProps<'QRCodeScannerScreen'>();
  return <CodeScanner onScanned={route.params?.onScanned} label={t('send.camera.label')} />;
}
