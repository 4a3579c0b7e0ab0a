/*
 * Draws four rows of three keys and reports each press by its label, with the back key going to a
 * handler of its own. Touches and keys from a computer's keyboard meet in one press function, so
 * the screen can't tell them apart. The keypad holds no amount or PIN: the screen collects the
 * labels. Handlers live in a ref, which lets the memoized keys stay as they are while the screen
 * redraws around them.
 */
import { K_BIOMETRIC_TYPE_FACE_ID } from 'packages/auth/biometrics';
import { useTranslation } from 'packages/i18n';
import { useTypedKeys } from 'packages/platform/keyboard/typedKeys';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import { lighten, toRgb } from 'packages/tessel-ui/theme/colour';
import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getReadibilityColor } from '../cards/getReadibilityColor';
import { BiometricPinFaceID, BiometricPinFingerprint, DeleteKey } from './keypadIcons';

type KeyboardSize = 'normal' | 'large';

type Props = {
  /** What the key beside the 0 is: nothing, the decimal comma, or the unlock by face or finger. */
  keyboardType?: 'numeric' | 'decimal' | 'biometric';
  keyboardSize?: KeyboardSize;
  /**
   * Gets the digit or the comma; the back key calls onBackpress instead.
   */
  onPress?: (label: string) => void;
  onBackpress?: () => void;
  isDisabled?: boolean;
  /** The raw colour of the surface below. */
  backgroundColor?: string;
  /**
   * Put before the label: with the default, the key 5 is found as "pin_5" and the back key as
   * "pin_←".
   */
  prefixTestID?: string;
  biometricType?: string;
  isBiometricEnabled?: boolean;
  onBiometricAuth?: () => void;
};

/**
 * Serves both as the label in the rows and as the sign by which press and Key recognise the back
 * key, so it must differ from what the other keys carry.
 */
const BACK = '←';
/** Keys of a computer's keyboard that are named otherwise here. */
const typedAs: Record<string, string | undefined> = { Backspace: BACK, '.': ',' };

/**
 * The height is shared equally by four rows: 200 leaves 50 for each, 275 leaves 68.75.
 */
const sizes = {
  normal: { height: 200, variant: 'h3', icon: 22 },
  large: { height: 275, variant: 'h2', icon: 24 },
} as const;

const cell = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  px: 'l',
  py: 'xs',
  borderRadius: 's',
} as const;

/** The keypad of amounts and of the PIN. */
export const OnScreenKeyboardV2 = memo(function OnScreenKeyboardV2({
  keyboardType = 'numeric',
  keyboardSize = 'normal',
  onPress,
  onBackpress,
  isDisabled = false,
  backgroundColor,
  prefixTestID = 'pin_',
  biometricType,
  isBiometricEnabled,
  onBiometricAuth,
}: Props) {
  const { colors } = useTheme();

  // Keys keep one handler for good, so that typing redraws none of them; it always calls the screen's latest.
  const handlers = useRef({ onPress, onBackpress });
  // Has no dependency list on purpose: it runs after each render of the keypad, before the next
  // press can arrive, so the ref never keeps a handler from an earlier render.
  useLayoutEffect(() => {
    handlers.current = { onPress, onBackpress };
  });
  // The empty dependency list keeps this function the same for good, which the memo of Key relies
  // on. It may therefore read the screen's handlers only through the ref.
  const press = useCallback((label: string) => {
    if (label === BACK) handlers.current.onBackpress?.();
    else handlers.current.onPress?.(label);
  }, []);

  // The place left of the 0 is empty unless the type is decimal. In the biometric type that empty
  // label is what marks the spot for BiometricKey.
  const rows = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    [keyboardType === 'decimal' ? ',' : '', '0', BACK],
  ];
  const pad = useRef<View>(null);
  useClearOfMessages(pad);
  // Typed keys pass only if the pad shows them. "." becomes "," and counts in the decimal type
  // alone, Backspace becomes the back key, and a letter is found in no row. isDisabled has to be
  // checked here as well, since these keys don't pass through the touchables.
  useTypedKeys(pad, (key) => {
    const label = typedAs[key] ?? key;
    if (!isDisabled && rows.some((labels) => labels.includes(label))) press(label);
  });

  return (
    <Box ref={pad} height={sizes[keyboardSize].height}>
      {rows.map((labels, row) => (
        <Box key={row} flex={1} flexDirection="row">
          {labels.map((label) =>
            keyboardType === 'biometric' && label === '' ? (
              <BiometricKey key={label} type={biometricType} isEnabled={isBiometricEnabled} onPress={onBiometricAuth} />
            ) : (
              <Key
                key={label}
                label={label}
                size={keyboardSize}
                color={getReadibilityColor(backgroundColor, { colors })}
                pressedColor={backgroundColor && toRgb(lighten(backgroundColor, 0.07))}
                isDisabled={isDisabled}
                testID={prefixTestID + label}
                onPress={press}
              />
            ),
          )}
        </Box>
      ))}
    </Box>
  );
});

type KeyProps = {
  label: string;
  size: KeyboardSize;
  color: string;
  pressedColor?: string;
  isDisabled: boolean;
  testID: string;
  onPress: (label: string) => void;
};

/**
 * Memo helps only while its props stay equal: plain values, and the one press function that never
 * changes.
 */
const Key = memo(function Key({ label, size, color, pressedColor, isDisabled, testID, onPress }: KeyProps) {
  const { variant, icon } = sizes[size];
  const { t } = useTranslation();
  const isEmpty = label === '';
  return (
    <TouchableHighlight
      {...cell}
      color={pressedColor}
      disabled={isDisabled}
      testID={testID}
      accessibilityLabel={label === BACK ? t('amount.keypad.delete.label') : undefined}
      onPress={() => onPress(label)}
      // A key without a label does nothing that anyone would look for.
      {...(isEmpty && { highlightEffectEnabled: false, focusable: false, tabIndex: -1, 'aria-hidden': true })}
    >
      {label === BACK ? (
        <DeleteKey color={color} width={icon} height={icon} />
      ) : (
        <Text fontFamily="NeueHaasDisplay-Mediu" variant={variant} textAlign="center" style={{ color }}>
          {label}
        </Text>
      )}
    </TouchableHighlight>
  );
});

type BiometricKeyProps = { type?: string; isEnabled?: boolean; onPress?: () => void };

const BiometricKey = memo(function BiometricKey({ type, isEnabled, onPress }: BiometricKeyProps) {
  const { t } = useTranslation();
  // An empty box of the same cell keeps the 0 in the middle column.
  if (!isEnabled) return <Box {...cell} />;
  // Any other type, or none, gets the fingerprint's icon and label.
  const isFace = type === K_BIOMETRIC_TYPE_FACE_ID;
  return (
    <TouchableHighlight
      {...cell}
      accessibilityLabel={t(isFace ? 'amount.keypad.face_id.label' : 'amount.keypad.fingerprint.label')}
      onPress={onPress}
    >
      {isFace ? <BiometricPinFaceID /> : <BiometricPinFingerprint />}
    </TouchableHighlight>
  );
});
