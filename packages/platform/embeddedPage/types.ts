import type { StyleProp, ViewStyle } from 'react-native';

export interface EmbeddedPageProps {
  source: { uri: string } | { html: string };
  scrollEnabled?: boolean;
  applicationNameForUserAgent?: string;
  style?: StyleProp<ViewStyle>;
}
