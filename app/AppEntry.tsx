import { Text } from 'react-native';

export function AppEntry() {
  return <Text>Dovra</Text>;
}
