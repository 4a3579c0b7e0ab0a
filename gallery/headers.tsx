/*
 * Draws Header in several forms inside a navigator of its own. NavigationIndependentTree detaches
 * that navigator from any around it, which lets a second NavigationContainer be nested.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Header } from 'modules/shared/header/Header';
import { Box, useTheme } from 'packages/tessel-ui';
import { say } from './parts';

/**
 * Created once at module level; doing this during a render would give new component types each
 * time and remount the screens.
 */
const { Navigator, Screen } = createNativeStackNavigator();
const noop = () => {};

function Samples() {
  const { colors } = useTheme();
  const title = say('Bank accounts', 'Rekening bank');
  return (
    <Box flex={1} gap="m" bg="canvasPrimary">
      <Header title={title} />
      <Header title="Bitcoin" subtitle="Rp1.844.190.000" showCloseButton onPressCloseButton={noop} />
      <Header title={title} dontRenderBackButton showCloseButton onPressCloseButton={noop} />
      {['#0F7BFF', '#F2B84B', colors.canvasSecondary].map((backgroundColor) => (
        <Header key={backgroundColor} title={title} subtitle="BCA" style={{ backgroundColor }} />
      ))}
    </Box>
  );
}

/** Headers on a screen that has another one below it. */
export default function Headers() {
  // index 1 makes Samples the active route, with Home already under it. The route names must match
  // those of the Screens. The fixed height gives the flex={1} inside something to fill.
  return (
    <Box height={844}>
      <NavigationIndependentTree>
        <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Samples' }] }}>
          <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Screen name="Home" component={Box} />
            <Screen name="Samples" component={Samples} />
          </Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </Box>
  );
}
