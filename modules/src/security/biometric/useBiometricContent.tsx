/*
 * Supplies the words and the picture of the biometric offer, keyed by the type of recognition the
 * device reports. The hook builds three maps with the same two keys, so a caller reads title,
 * description and illustration with one type. Both pictures share the drawn padlock and differ
 * only in the icon laid over it.
 */
import { BiometricPinFaceID, BiometricPinFingerprint } from 'modules/shared/amount/keypadIcons';
import { K_BIOMETRIC_TYPE_FACE_ID, K_BIOMETRIC_TYPE_FINGERPRINT } from 'packages/auth/credentials';
import { useTranslation } from 'packages/i18n';
import { Box, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * Partial, because the key is any string: looking up a type other than the two known ones gives
 * undefined, which the caller has to handle.
 */
type ByType<Value> = Partial<Record<string, Value>>;

/** A padlock that opens to whoever it recognises. */
function Padlock({ children }: { children: ReactNode }) {
  // The colours come from the theme, so the drawing follows it; the icon is placed over the
  // drawing by percentage and scaled by 1.6.
  const { colors } = useTheme();
  return (
    <Box alignItems="center" justifyContent="center">
      <Svg width="100%" height="100%" viewBox="0 0 281 200" fill="none" aria-hidden>
        <Circle cx={140} cy={104} r={88} fill={colors.subduedProduct} />
        <Path d="M108 92V70a32 32 0 0 1 64 0v22" stroke={colors.productPrimary} strokeWidth={6} strokeLinecap="round" />
        <Rect
          x={86}
          y={90}
          width={108}
          height={84}
          rx={16}
          fill={colors.canvasElevation}
          stroke={colors.productPrimary}
          strokeWidth={2.5}
        />
      </Svg>
      <Box position="absolute" top="56%" style={{ transform: [{ scale: 1.6 }] }}>
        {children}
      </Box>
    </Box>
  );
}

/** What the offer says, by how this device recognises its owner. */
export function useBiometricContent() {
  const { t } = useTranslation();
  // Built on each render, so the texts follow the current translation function.
  const title: ByType<string> = {
    [K_BIOMETRIC_TYPE_FACE_ID]: t('biometric.tray.title.face'),
    [K_BIOMETRIC_TYPE_FINGERPRINT]: t('biometric.tray.title.finger'),
  };
  const description: ByType<string> = {
    [K_BIOMETRIC_TYPE_FACE_ID]: t('biometric.tray.desc.face'),
    [K_BIOMETRIC_TYPE_FINGERPRINT]: t('biometric.tray.desc.finger'),
  };
  // A new type needs an entry here as well as in both text maps, or its offer appears without a
  // picture.
  const illustration: ByType<ReactNode> = {
    [K_BIOMETRIC_TYPE_FACE_ID]: (
      <Padlock>
        <BiometricPinFaceID />
      </Padlock>
    ),
    [K_BIOMETRIC_TYPE_FINGERPRINT]: (
      <Padlock>
        <BiometricPinFingerprint />
      </Padlock>
    ),
  };
  return { biometricText: { title, description }, illustration };
}
