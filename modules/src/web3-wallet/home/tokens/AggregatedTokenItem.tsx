/*
 * Draws one coin held on several networks as a card with summed amounts, and under it, while open,
 * one row per network. W3WTokenList hands in a group built by groupTokens and owns the open state,
 * so a press here only reports the symbol through onToggle and the new isOpen comes back as a
 * prop. The unfolded rows report their own member through onPress instead.
 */
import { type ListedToken, shownBalance, tokenValue } from 'modules/web3-wallet/core/public';
import { amountsOf, TokenItemCard, W3WTokenItem } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { AnimatedBox, Box, Text } from 'packages/tessel-ui';
import { duration } from 'packages/tessel-ui/motion';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { FadeIn } from 'react-native-reanimated';

type Props = {
  members: ListedToken[];
  isOpen: boolean;
  onToggle: (symbol: string) => void;
  onPress: (token: ListedToken) => void;
};

/** One coin on several networks. A press unfolds them, and each leads to its own page. */
export const AggregatedTokenItem = memo(function AggregatedTokenItem({ members, isOpen, onToggle, onPress }: Props) {
  const { t, i18n } = useTranslation();
  // The first member speaks for the whole group, so the list must not be empty. groupTokens starts
  // every group with one token, which keeps this true.
  const { symbol, name, image_url, price } = members[0]!;
  // Adds up big numbers from zero, one per member: shown balances of 1 and 2 give 3.
  const sum = (of: typeof tokenValue) => members.reduce((total, member) => total.plus(of(member)), bn(0));
  // A price that is absent or zero leaves the card's value undefined, so an unpriced coin isn't
  // summed up to a worth of 0. Only the first member's price is asked.
  const hasPrice = price !== undefined && Number(price) !== 0;
  return (
    <>
      <TokenItemCard
        tokenImageUrl={image_url}
        badge={<Count>{members.length}</Count>}
        title={name ?? symbol}
        description={t('web3.aggregated_network.label', { count: members.length })}
        {...amountsOf(
          { balance: sum(shownBalance), symbol, value: hasPrice ? sum(tokenValue) : undefined, canHide: true },
          i18n.language,
        )}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => onToggle(symbol)}
        testId={{
          card: 'lbl-token-item',
          description: 'lbl-network-name',
          icon: `lbl-${symbol}-aggregated`,
          title: 'lbl-token-name',
        }}
      />
      {isOpen && (
        <AnimatedBox entering={FadeIn.duration(duration.change)}>
          {members.map((member) => (
            <W3WTokenItem key={member.id} item={member} onPress={onPress} isNetworkOnly enableObfuscation />
          ))}
        </AnimatedBox>
      )}
    </>
  );
});

const Count = ({ children }: { children: number }) => (
  <Box
    position="absolute"
    right={-5}
    bottom={-5}
    minWidth={20}
    height={20}
    px={4}
    borderRadius="full"
    borderWidth={2}
    borderColor="canvasPrimary"
    bg="inkPrimary"
    alignItems="center"
    justifyContent="center"
    aria-hidden
  >
    <Text variant="label10" fontFamily="Inter-SemiBold" color="canvasPrimary">
      {children}
    </Text>
  </Box>
);
