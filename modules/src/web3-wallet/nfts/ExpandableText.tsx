/*
 * Clamps a text to a number of lines and offers a button to unfold it only when something is cut.
 * The text is laid out twice, once invisibly in full and once as shown, and the two measured
 * heights decide whether the button appears.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A text of which the first lines stand there, and the rest at a press. */
export function ExpandableText({ children, numberOfLines }: { children: string; numberOfLines: number }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [heights, setHeights] = useState({ whole: 0, cut: 0 });
  const measure = (part: keyof typeof heights) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    // An unchanged height gives back the same object, so React has no new state to render.
    setHeights((known) => (known[part] === height ? known : { ...known, [part]: height }));
  };
  // The extra 1 absorbs rounding between the two layouts: 80.5 against 80 is not long, 120 against
  // 80 is. A cut of 0 is not measured yet. While open, the last cut height is kept, so the button
  // stays to close the text again.
  const isLong = heights.whole > heights.cut + 1 && heights.cut > 0;
  return (
    <Box>
      {/* How tall it would be in full; only that is asked of it. */}
      <Box
        position="absolute"
        left={0}
        right={0}
        opacity={0}
        pointerEvents="none"
        aria-hidden
        onLayout={measure('whole')}
      >
        <Text variant="label14" selectable={false}>
          {children}
        </Text>
      </Box>
      <Box onLayout={isOpen ? undefined : measure('cut')}>
        <Text variant="label14" color="inkSecondary" numberOfLines={isOpen ? undefined : numberOfLines}>
          {children}
        </Text>
      </Box>
      {isLong && (
        <TouchableOpacity alignSelf="flex-start" py="xs" onPress={() => setIsOpen(!isOpen)}>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t(isOpen ? 'web3.nft.about.see_less.button.text' : 'web3.nft.about.see_more.button.text')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
