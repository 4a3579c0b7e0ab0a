import { Alert } from 'react-native';

/** The system's own plain message, with one button. */
export const showSystemAlert = (text: string): void => Alert.alert(text);
