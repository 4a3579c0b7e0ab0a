/*
 * Shows the tab's address, or a prompt when there is none, above a thin bar for the loading
 * progress. The address is shortened to the letters that fit, which takes the measured width of
 * the text's box and the customer's font scale.
 */
import { useTranslation } from 'packages/i18n';
import { Globe } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { shownAddress } from '../addresses';

/** The width of a letter in the face of addresses, where all are as wide. */
const LETTER = 7.2;

type Props = { uri: string | undefined; progress: SharedValue<number>; onPress: () => void };

/** Where the tab is, and how far its page has loaded. It leads to the search. */
export function AddressButton({ uri, progress, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // Zero until the first layout, so the first render asks for an address of no letters. At a width
  // of 220 and a font scale of 1, 220 / 7.2 gives 30 letters; at a scale of 1.5 it is 220 / 10.8,
  // so 20.
  const [width, setWidth] = useState(0);
  // At a progress of 0 the track and the bar inside it are both invisible. Animated styles follow
  // the shared value without a render of this component.
  const track = useAnimatedStyle(() => ({ opacity: progress.get() > 0 ? 1 : 0 }));
  // The progress is already in per cent: 40 fills 40% of the track.
  const bar = useAnimatedStyle(() => ({ width: `${progress.get()}%` }));
  return (
    <TouchableOpacity
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      height={40}
      px="s"
      bg="canvasSecondary"
      borderRadius="s"
      overflow="hidden"
      onPress={onPress}
      accessibilityLabel={uri ?? t('web3.browser.search.prompt')}
      testID="btn-header-search"
    >
      <Globe width={20} height={20} color={colors.inkTertiary} />
      <Box flex={1} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {uri ? (
          <Text variant="label12" fontFamily="IBMPlexMono-Regular" color="inkSecondary" numberOfLines={1}>
            {shownAddress(uri, Math.floor(width / (LETTER * fontScale)))}
          </Text>
        ) : (
          <Text variant="label14" color="inkSecondary" numberOfLines={1}>
            {t('web3.browser.search.prompt')}
          </Text>
        )}
      </Box>
      <Animated.View
        style={[
          { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, backgroundColor: colors.outline },
          track,
        ]}
      >
        <Animated.View style={[{ height: 2, backgroundColor: colors.productPrimary }, bar]} />
      </Animated.View>
    </TouchableOpacity>
  );
}
