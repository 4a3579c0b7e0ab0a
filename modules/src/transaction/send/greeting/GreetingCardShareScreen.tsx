/*
 * Shows the card to share in a sheet at the bottom, over a dimmed background. The card comes whole
 * from the route, and closing goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Close } from 'packages/icons';
import { Box, IconButton } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GreetingCardShareImage } from './GreetingCardShareImage';

/** Lies over whatever is on the screen. */
export default function GreetingCardShareScreen() {
  const { colors, route, t } = useCommonProps<'GreetingCardShareScreen'>();
  const { goBack } = useNavigation();
  // The inset pads the scrolled content and not the sheet, so the last part can be scrolled clear
  // of the system's bar.
  const { bottom } = useSafeAreaInsets();
  // The sheet grows with its content up to 92% of the height; beyond that the content scrolls.
  return (
    <Box flex={1} justifyContent="flex-end" bg="overlay">
      <Box bg="canvasPrimary" borderTopLeftRadius="xl" borderTopRightRadius="xl" maxHeight="92%">
        <Box alignItems="flex-end" p="xs">
          <IconButton accessibilityLabel={t('general.label.close')} onPress={goBack} testID="btn-close">
            <Close color={colors.inkPrimary} />
          </IconButton>
        </Box>
        <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom }}>
          <GreetingCardShareImage greetingCard={route.params} />
        </ScrollView>
      </Box>
    </Box>
  );
}
