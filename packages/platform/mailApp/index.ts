import { requireNativeModule } from 'expo';
import { Linking, Platform } from 'react-native';

/** Brings up the customer's mail app, at its inbox where the system allows that. */
export const openMailApp = async (): Promise<void> => {
  if (Platform.OS === 'ios') {
    await Linking.openURL('message://');
    return;
  }
  // Its code lies in `android` beside this file: a link could only begin a new mail.
  await requireNativeModule<{ open: () => Promise<void> }>('DovraMailApp')
    .open()
    .catch(() => Linking.openURL('mailto:'));
};
