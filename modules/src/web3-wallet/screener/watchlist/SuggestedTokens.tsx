/*
 * Lets the customer tick suggested tokens and adds them to the watchlist in one save. Picks are
 * held here by id until the button is pressed; follow then sends the whole new list, not just the
 * additions. Whether the picks have arrived is read from the list the parent passes in, not from
 * the mutation.
 */
import { Checkmark } from 'modules/shared/controls/Checkmark';
import {
  useMutateScreenerUpdateWatchlist,
  type useQueryScreenerWatchlist,
  useTrackScreenerAddWatchlist,
  type W3WScreenerToken,
} from 'modules/web3-wallet/core/public';
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = { tokens: W3WScreenerToken[]; list: ReturnType<typeof useQueryScreenerWatchlist>['list'] };

/** Tokens to begin a watchlist with. What is picked comes behind what the customer follows already. */
export function SuggestedTokens({ tokens, list: { data = [], editable } }: Props) {
  const { t } = useTranslation();
  const trackAdded = useTrackScreenerAddWatchlist();
  const { mutate: save } = useMutateScreenerUpdateWatchlist();
  const [picked, setPicked] = useState<string[]>([]);
  // What the customer follows already may be among them.
  const [isSent, setSent] = useState(false);
  // Both parts are needed: isSent alone says nothing about the list, and a pick that was in the
  // list from the start would count as saved before the button was pressed. While a pick is
  // missing from data, the button stays usable and follow can be tried again.
  const isSaved = isSent && picked.every((id) => data.includes(id));
  const toggle = (id: string) => {
    setSent(false);
    // Appends, so the picks keep the order in which they were pressed, and that is the order they
    // are saved in.
    setPicked((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id]));
  };
  const follow = () => {
    // editable is the list to build on; without it the picks would be sent as if they were the
    // whole watchlist.
    if (!editable) return;
    setSent(true);
    // With editable [a, b] and picked [c, a] this saves [a, b, c]: existing ids keep their place
    // and none is doubled.
    save([...editable, ...picked.filter((id) => !editable.includes(id))]);
    trackAdded(picked, 'Watchlist');
  };
  return (
    <Box p="m" gap="m">
      <Box>
        <Text variant="h3" accessibilityRole="header">
          {t('market.filter.watchlist')}
        </Text>
        <Text variant="label14" color="inkSecondary">
          {t('web3.market_screener.watchlist.subtitle')}
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {tokens.map(({ id, symbol, image_url, blockchain }) => (
          <TouchableOpacity
            key={id}
            flexDirection="row"
            alignItems="center"
            gap="xs"
            minHeight={56}
            px="xs"
            borderWidth={0.5}
            borderColor="borderSecondary"
            borderRadius="s"
            // Two of them fill a line.
            flexGrow={1}
            flexBasis="40%"
            onPress={() => toggle(id)}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: picked.includes(id) }}
          >
            <W3WTokenLogo tokenImageUrl={image_url} networkImageUrl={blockchain.image_url} />
            <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} flex={1}>
              {symbol}
            </Text>
            <Checkmark checked={picked.includes(id)} />
          </TouchableOpacity>
        ))}
      </Box>
      <Button
        variant="secondary"
        onPress={follow}
        // Until the exchange has them in its list.
        loading={isSaved}
        disabled={picked.length === 0 || isSaved || !editable}
        testID="btn-add-to-watchlist"
      >
        {t('web3.market_screener.watchlist.cta')}
      </Button>
    </Box>
  );
}
