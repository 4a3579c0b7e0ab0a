/*
 * Gathers controls that have to be touched or seen to be judged: animations, a press on a coloured
 * ground, a small checkbox and pictures from two kinds of source. One flag drives both animations,
 * and the checkbox is controlled, so it shows what onChange last stored.
 */
import { AnimatedBox, Box, Button, Checkbox, CheckboxState, Image, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useState } from 'react';
import { FadeIn, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Group, Page, say } from './parts';

/**
 * An SVG written into its own address, so the pictures need no network. It is passed below both as
 * a plain string and as an object with a uri, and once in a frame of 72 by 48, where stretching
 * shows because the drawing is square.
 */
const picture =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="11"/></svg>';

export default function Touch() {
  const [isOpen, setOpen] = useState(false);
  const [state, setState] = useState<CheckboxState>(CheckboxState.OFF);
  // A press moves the target from 0 to 40 or back, and withTiming glides there instead of jumping.
  // This box stays mounted, while the fading one comes and goes with isOpen, which is what sets
  // off its entering and exiting animations.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(isOpen ? 40 : 0) }] }));
  return (
    <Page>
      <Group title={say('Fading in and out', 'Muncul dan hilang')}>
        <Button testID="btn-toggle" variant="secondary" onPress={() => setOpen(!isOpen)}>
          {isOpen ? say('Hide', 'Sembunyikan') : say('Show', 'Tampilkan')}
        </Button>
        {isOpen && (
          <AnimatedBox testID="fading" entering={FadeIn} exiting={FadeOut} bg="subduedProduct" borderRadius="s" p="m">
            <Text color="productPrimary">{say('Here it is', 'Ini dia')}</Text>
          </AnimatedBox>
        )}
        <AnimatedBox testID="moving" style={moved} bg="canvasSecondary" borderRadius="s" p="m" width={120}>
          <Text>{say('Moves', 'Bergerak')}</Text>
        </AnimatedBox>
      </Group>
      <Group title={say('On a coloured ground', 'Di atas warna')}>
        <Box bg="productPrimary" p="m">
          <Box>
            <TouchableOpacity
              testID="guarded"
              useBackgroundGuard
              bg="canvasPrimary"
              borderRadius="s"
              p="m"
              onPress={() => {}}
            >
              <Text>{say('Keeps its own colour when pressed', 'Warnanya tetap saat ditekan')}</Text>
            </TouchableOpacity>
          </Box>
        </Box>
      </Group>
      <Group title={say('Small targets', 'Target kecil')}>
        <Checkbox testID="checkbox" state={state} onChange={setState} />
      </Group>
      <Group title={say('Pictures', 'Gambar')}>
        <Box flexDirection="row" gap="s">
          <Image source={picture} width={48} height={48} />
          <Image source={{ uri: picture }} width={48} height={48} tintColor="#3043bc" />
          <Image source={picture} width={72} height={48} resizeMode="stretch" borderRadius="s" />
        </Box>
      </Group>
    </Page>
  );
}
