import { Alert } from 'react-native';

/** The system's own plain message, with one button. */
export const showSystemAlert = (text: string, title?: string): void => Alert.alert(title ?? text, title && text);
