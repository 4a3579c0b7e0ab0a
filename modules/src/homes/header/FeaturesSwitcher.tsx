/*
 * Draws the tabs that switch between the three areas and, while the Pro area is the current one,
 * keeps the retail token refreshed. The mode comes from the parent: a press merely calls the
 * matching callback, and the control changes when a new mode comes back. Colours, shadow and
 * accessibility state all follow from comparing a segment with that mode.
 */
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { Box, Pressable, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { useEffect } from 'react';
import { BTN_SWITCH_TEST_LABEL } from './constants';
import { useMutateRefreshRetailToken } from './useMutateRefreshRetailToken';

type Mode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];
const { PRO, RETAIL, W3W } = FeaturesSwitcherMode;

type Props = {
  mode: Mode;
  switchToRetailMode: () => void;
  switchToProMode: () => void;
  onPressSwitchToWeb3: () => void;
};

/** The chosen segment stands out; the others sink into the control. */
function getColor(mode: Mode, segment: Mode) {
  // The current mode sets the palette for all segments, not the segment's own identity: with PRO
  // chosen, the unchosen retail tab is dark as well.
  const isPro = mode === PRO;
  if (mode === segment) {
    return isPro
      ? ({ background: 'canvasProPrimary', text: 'staticLight' } as const)
      : ({ background: 'canvasPrimary', text: 'inkPrimary' } as const);
  }
  // These two backgrounds are the same as those of the surrounding box and have to change together
  // with them, or the unchosen segments would show as blocks.
  return { background: isPro ? 'canvasProSecondary' : 'canvasSecondary', text: 'inkTertiary' } as const;
}

/** How many letters the whole control takes: segments are equal unless a word is too long for its share. */
const LETTERS = 18;

/** Moves between the retail exchange, the Pro area and the web3 wallet. */
export function FeaturesSwitcher({ mode, switchToRetailMode, switchToProMode, onPressSwitchToWeb3 }: Props) {
  const { t } = useTranslation();
  const { status } = useFeatureControl();
  const startTokenRefresh = useMutateRefreshRetailToken();

  // The start function returns what stops the timer, and the effect passes that on as its cleanup.
  // Leaving Pro or unmounting therefore ends the refreshing. Logging in or out gives a new start
  // function, which ends the old timer and runs the effect again.
  useEffect(() => (mode === PRO ? startTokenRefresh() : undefined), [mode, startTokenRefresh]);

  // A switched-off Pro area loses its tab, which leaves two segments. Should the mode still be PRO
  // then, no tab is marked as selected.
  const segments = [
    { id: RETAIL, label: t('wallet.exchange.tab'), onPress: switchToRetailMode, testID: BTN_SWITCH_TEST_LABEL.RETAIL },
    { id: PRO, label: 'Pro', onPress: switchToProMode, testID: BTN_SWITCH_TEST_LABEL.PRO },
    { id: W3W, label: t('wallet.web3.tab'), onPress: onPressSwitchToWeb3, testID: undefined },
  ].filter(({ id }) => id !== PRO || status !== FeatureFlagStatus.OFF);

  return (
    <Box
      width={210}
      height={32}
      flexDirection="row"
      borderRadius="s"
      overflow="hidden"
      p={2}
      bg={mode === PRO ? 'canvasProSecondary' : 'canvasSecondary'}
      accessibilityRole="tablist"
    >
      {segments.map(({ id, label, onPress, testID }) => {
        // The width is a ratio of letters. With three segments the share is 18 / 3 = 6, so 'Pro'
        // gets 6 and a label of 9 letters gets 9; with two segments the share is 9.
        const colors = getColor(mode, id);
        const isSelected = id === mode;
        return (
          <Pressable
            key={id}
            onPress={onPress}
            flex={Math.max(label.length, LETTERS / segments.length)}
            hitSlop={{ top: 8, bottom: 8 }}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            aria-selected={isSelected}
            {...createTestProps(testID)}
            accessibilityLabel={label}
          >
            <Box
              flex={1}
              alignItems="center"
              justifyContent="center"
              borderRadius="s"
              bg={colors.background}
              shadowVariant={isSelected && mode !== PRO ? 'shadowXs' : undefined}
            >
              <Text
                variant="label14"
                fontFamily="Inter-SemiBold"
                lineHeight={20}
                color={colors.text}
                numberOfLines={1}
                maxFontSizeMultiplier={1.3}
              >
                {label}
              </Text>
            </Box>
          </Pressable>
        );
      })}
    </Box>
  );
}
