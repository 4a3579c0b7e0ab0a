import { Linking, Platform } from 'react-native';

/** Brings up the customer's mail app, at its inbox where the system allows that. */
export const openMailApp = async (): Promise<void> => {
  if (Platform.OS === 'ios') {
    await Linking.openURL('message://');
    return;
  }
  await Linking.sendIntent('android.intent.action.MAIN', [
    { key: 'android.intent.category.APP_EMAIL', value: true },
  ]).catch(() => Linking.openURL('mailto:'));
};
