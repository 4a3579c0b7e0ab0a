/*
 * Draws one side of a swap as a card: a title with room for a corner, a button with the token, and
 * the amount that the caller passes as children. The card keeps no state of its own; the side
 * picks its texts, test ids and background, and presses go back to the caller. Chosen fills the
 * button with the token, or with an invitation to pick one.
 */
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { LoadingBubble } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { SwapSide, W3WSwapToken } from '../tokens/swapTokens';

type Props = {
  side: SwapSide;
  /**
   * Missing until one is chosen. A token that is present is shown even while isLoading is true.
   */
  token?: W3WSwapToken;
  /** Nobody knows yet which token stands here by itself. */
  isLoading: boolean;
  /**
   * Called by the token button, which takes the press for itself, so onPress of the card doesn't
   * run as well.
   */
  onSearch: () => void;
  /** Anywhere on the card but on its buttons, which say of themselves what they do. */
  onPress?: () => void;
  /**
   * Colours the border and nothing else; the caller keeps track of the focus.
   */
  isFocused?: boolean;
  /** Beside the title. */
  corner?: ReactNode;
  /** The amount. */
  children: ReactNode;
};

const texts = { in: 'web3.swap.spend.token.header', out: 'web3.swap.get.token.header' };
/**
 * Words for the test ids: the side 'in' gives btn-select-spend-token, and its card
 * btn-select-spend-token-wrapper.
 */
const names = { in: 'spend', out: 'get' };

/** One side of a swap: which token, and how much of it. */
export function TokenCard({ side, token, isLoading, onSearch, onPress, isFocused = false, corner, children }: Props) {
  const { t } = useTranslation();
  // A Pressable is one element to a screen reader by default, which can hide the buttons and the
  // field inside it; accessible={false} prevents that. The tabIndex keeps the card itself out of
  // the keyboard's order.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress}>
      <Box
        gap="s"
        px="m"
        py="s"
        minHeight={112}
        borderRadius="m"
        borderWidth={1}
        borderColor={isFocused ? 'productPrimary' : 'outline'}
        bg={side === 'out' ? 'canvasSecondary' : 'canvasPrimary'}
        testID={`btn-select-${names[side]}-token-wrapper`}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" minHeight={28}>
          <Text variant="label12" color="inkSecondary">
            {t(texts[side])}
          </Text>
          {corner}
        </Box>
        <Box flexDirection="row" alignItems="center" gap="s">
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            gap="xs"
            maxWidth="50%"
            minHeight={44}
            hitSlop={8}
            onPress={onSearch}
            testID={`btn-select-${names[side]}-token`}
          >
            {isLoading && !token ? <LoadingBubble size={40} /> : <Chosen token={token} />}
          </TouchableOpacity>
          <Box flex={1} minWidth={0} alignItems="flex-end">
            {children}
          </Box>
        </Box>
      </Box>
    </Pressable>
  );
}

function Chosen({ token }: { token?: W3WSwapToken }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const chevron = <ChevronDown width={12} height={12} color={colors.inkSecondary} aria-hidden />;
  // Reached without a token only when nothing is loading, since the card shows a bubble until
  // then.
  if (!token) {
    return (
      <>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" flexShrink={1}>
          {t('web3.swap.choose_token.label')}
        </Text>
        {chevron}
      </>
    );
  }
  // The texts shrink and are cut to one line, because the button may take no more than half of the
  // card's width.
  return (
    <>
      <W3WTokenLogo tokenImageUrl={token.image_url} networkImageUrl={token.blockchain.image_url} />
      <Box flexShrink={1} ml="xxs">
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
            {token.symbol}
          </Text>
          {chevron}
        </Box>
        <Text variant="label12" color="inkTertiary" numberOfLines={1}>
          {token.name}
        </Text>
      </Box>
    </>
  );
}
