/*
 * Shows the phone's camera once permission is granted and renders nothing until then. One effect
 * answers each permission state, by asking or by calling onRefused; another reads the permission
 * again whenever the app becomes active, which can set off the first. The handle given to the
 * parent takes pictures through the mounted view.
 */
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, StyleSheet } from 'react-native';
import type { CameraProps } from './types';

/** The live picture of a lens, as large as what holds it. Where it may not look yet, it asks. */
export function Camera({ ref, lens, isLampOn, onReady, onRefused, onCode }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const [permission, request, look] = useCameraPermissions();
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!permission || permission.granted) return;
    // One mount asks once at most. If that is refused but may be asked again, the next run calls
    // onRefused(true).
    if (permission.canAskAgain && !hasAsked.current) {
      hasAsked.current = true;
      void request();
    } else {
      onRefused(permission.canAskAgain);
    }
  }, [permission, request, onRefused]);

  // The customer may come back from the system's settings.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && void look());
    return () => subscription.remove();
  }, [look]);

  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      const picture = await camera.current?.takePictureAsync();
      // Before permission is granted no view is mounted, so the call ends here too.
      if (!picture) throw new Error('The camera gave no picture');
      return picture;
    },
  }));

  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={camera}
      facing={lens}
      enableTorch={isLampOn}
      onCameraReady={onReady}
      barcodeScannerSettings={onCode && { barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      style={StyleSheet.absoluteFill}
    />
  );
}
