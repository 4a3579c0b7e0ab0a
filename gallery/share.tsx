/*
 * Draws the share sheet on a gallery page, with fixed texts and a coloured box as its picture. The
 * stack has a single screen, without a header and on a transparent ground, and the container
 * around it gives the sheet the navigator that hooks of React Navigation need above them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ShareBottomSheet } from 'packages/components';
import { Box, Text } from 'packages/tessel-ui';
import { say } from './parts';

const Stack = createNativeStackNavigator();

const Share = () => (
  <ShareBottomSheet
    title={say('Invite friends', 'Ajak teman')}
    notes={say('Share it with', 'Bagikan lewat')}
    message={say('Trade with me on Dovra', 'Yuk, beli kripto di Dovra')}
    onRefresh={() => {}}
    ShareImage={
      <Box height={220} bg="productPrimary" alignItems="center" justifyContent="center">
        <Text variant="h1" color="staticLight">
          Dovra
        </Text>
      </Box>
    }
  />
);

export default function SharePage() {
  return (
    <Box height={700}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: 'transparent' } }}>
          <Stack.Screen name="share" component={Share} />
        </Stack.Navigator>
      </NavigationContainer>
    </Box>
  );
}
