/*
 * Shows a PIN entry with six dots and a working keypad, followed by keypads that only display
 * their looks. The first keypad changes the PIN held in state, and the dots are derived from its
 * length. The others get no handlers and leave the PIN alone.
 */
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { K_BIOMETRIC_TYPE_FACE_ID, K_BIOMETRIC_TYPE_FINGERPRINT } from 'packages/auth/biometrics';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { say } from './parts';

/**
 * Sets both the number of dots and the longest PIN kept. The value filled in by the biometric key
 * has this length too, so change them together.
 */
const LENGTH = 6;

/** The keypad with its key for face or finger, and the keypad on surfaces of other colours. */
export default function Pin() {
  const { colors } = useTheme();
  // Digits are appended and then cut to the limit: with 123456 entered, a 7 gives 1234567 and is
  // cut back to 123456. Deleting from an empty PIN leaves it empty. With two digits entered, the
  // dots at index 0 and 1 are filled.
  const [pin, setPin] = useState('');
  return (
    <Box pb="xxl" gap="xl">
      <Box height={844} pb="xl">
        <Box flex={1} alignItems="center" justifyContent="center" gap="xl">
          <Text variant="h1">{say('Enter your PIN', 'Masukkan PIN')}</Text>
          <Box flexDirection="row" gap="m">
            {Array.from({ length: LENGTH }, (_, index) => (
              <Box
                key={index}
                width={15}
                height={15}
                borderRadius="full"
                borderWidth={1.5}
                borderColor={index < pin.length ? 'productPrimary' : 'lightSecondary'}
                bg={index < pin.length ? 'productPrimary' : 'transparent'}
              />
            ))}
          </Box>
        </Box>
        <OnScreenKeyboardV2
          keyboardType="biometric"
          keyboardSize="large"
          isBiometricEnabled
          biometricType={K_BIOMETRIC_TYPE_FINGERPRINT}
          onPress={(digit) => setPin((pin + digit).slice(0, LENGTH))}
          onBackpress={() => setPin(pin.slice(0, -1))}
          onBiometricAuth={() => setPin('123456')}
        />
      </Box>
      <OnScreenKeyboardV2 keyboardType="biometric" isBiometricEnabled biometricType={K_BIOMETRIC_TYPE_FACE_ID} />
      {['#0F7BFF', '#C2640F', '#F2B84B', colors.canvasSecondary].map((color) => (
        <Box key={color} style={{ backgroundColor: color }}>
          <OnScreenKeyboardV2 keyboardType="decimal" backgroundColor={color} />
        </Box>
      ))}
    </Box>
  );
}
