/*
 * Renders a single line of text as a minimal page.
 */
import { Text } from 'react-native';

export default function Sample() {
  return <Text>A page of controls</Text>;
}
