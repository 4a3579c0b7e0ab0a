/*
 * Draws one market token as a card with its logo, price and the change of that price. A caller may
 * replace the title and the description; without them the symbol and the market cap stand there.
 * The card holds no state and hands the whole token back on a press.
 */
import { type W3WScreenerToken, w3wFormatGeneralAmount } from 'modules/web3-wallet/core/public';
import { TokenItemCard, W3WDiffPriceToken } from 'modules/web3-wallet/parts/public';
import { bn } from 'packages/utils/bn';
import { type ComponentProps, memo } from 'react';

type Props = Partial<Pick<ComponentProps<typeof TokenItemCard>, 'title' | 'description'>> & {
  item: W3WScreenerToken;
  index: number;
  onPress: (token: W3WScreenerToken) => void;
};

/** A figure in dollars, or that nobody counts it. */
export const inDollars = (amount?: string) => (amount ? w3wFormatGeneralAmount(amount, '$') : '-');

/** A token of the market: what one costs, and how that has changed within a day. */
export const ScreenerTokenItem = memo(function ScreenerTokenItem({ item, index, onPress, ...texts }: Props) {
  // Price and change are strings and may be missing, in which case their place stays empty. The
  // sign of the change only picks the direction: "-2.5" gives isUp false and 2.5, while "0" counts
  // as up.
  const { symbol, image_url, blockchain, price, changes_price_percentage: change, market_cap } = item;
  return (
    <TokenItemCard
      tokenImageUrl={image_url}
      networkImageUrl={blockchain.image_url}
      title={symbol}
      description={inDollars(market_cap)}
      {...texts}
      value={price && `Rp ${bn(price).toFormat()}`}
      supportingValue={
        change && (
          <W3WDiffPriceToken
            isUp={!change.includes('-')}
            percentageDiff={change.replace('-', '')}
            containerProps={{ mt: 2 }}
          />
        )
      }
      onPress={() => onPress(item)}
      testId={{
        card: 'lbl-token-item',
        title: `lbl-token-ticker-${index}`,
        description: 'lbl-network-name',
        value: 'lbl-token-balance',
        supportingValue: 'lbl-token-value',
        icon: `lbl-${symbol}-${blockchain.name}`,
      }}
    />
  );
});
