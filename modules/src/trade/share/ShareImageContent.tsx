/*
 * Draws the part of the shared picture that tells of one trade: the coin, the change in per cent
 * with an emoji, a caption, and the price then and now. `useTradeByToday` supplies the direction,
 * the current price and the outcome; without an outcome the change and the caption are left out
 * while the rest still shows. Captions are requested by side and result, then narrowed by the size
 * of the change. The parent owns `captionNumber`, which picks one of those that remain.
 */
import { FormattedBalanceText, useQueryWallets, WalletLogoV2 } from 'modules/coins/public';
import type { TransactionRecord } from 'modules/records/public';
import { getAmountNumber, getTradingWalletNonIDR } from 'modules/records/public';
import { Glow } from 'modules/shared/pictures/Glow';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { amount, maybe, text } from 'packages/network/form';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { writeDate } from 'packages/utils/writeDate';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { captionsFor, emojiOf, type Outcome } from './outcome';
import { useTradeByToday } from './useTradeByToday';

const K_TRANSACTION_HISTORY_SHARE_COPIES_QUERY_KEY = 'transaction_history_share_copies';
export const K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_TRANSACTION_DETAIL_SCREEN =
  'Page - Transaction History Details Screenshot Popup: View Page';

type Props = { transaction: TransactionRecord; isShowAsset: boolean; captionNumber: number };

export function ShareImageContent({ transaction, isShowAsset, captionNumber }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { data: wallets } = useQueryWallets(true);
  // May be undefined, for instance until the wallets have loaded. Only the logo and its colour
  // depend on it; the code in the text comes from the transaction itself.
  const coin = getTradingWalletNonIDR(wallets, transaction);
  const { direction, code, currentPrice, outcome } = useTradeByToday(transaction);
  const side = direction === 'BUY' ? 'buy' : 'sell';
  // Takes the coin side of the trade both times: what a buyer was paid out, what a seller paid in.
  // If there is no such amount, the picture shows the code alone, even with `isShowAsset` set.
  const coins = getAmountNumber(transaction, 'total_amount', direction === 'BUY' ? 'PAYOUT' : 'PAY');

  const result = outcome?.result;
  // The effect depends on the result and the direction, which are plain strings, and not on
  // `outcome`, which is a new object on each render. With a stable `logEvent`, a new price is
  // therefore logged again only if it turns profit into loss or the other way round.
  useEffect(() => {
    if (!result) return;
    const told = { status: result, txn_type: direction };
    logEvent(K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_TRANSACTION_DETAIL_SCREEN, told);
  }, [logEvent, result, direction]);

  const dateOf = (date: Date) => writeDate(date, 'D MMM YYYY');
  // Colours both the glow and the percentage. Colour and sign follow the price, not the result: a
  // sale at 100 with a price of 90 today reads "-10%" although it counts as a profit, so sales get
  // a neutral tint instead of the alarming one.
  const tint = direction === 'SELL' ? 'inkTertiary' : outcome?.isUp ? 'alertSuccess' : 'alertDanger';

  return (
    <Box alignItems="center" px="m" py="l" gap="s">
      <Box position="absolute" top={20} bottom={-20} left={0} right={0} style={styles.glow} pointerEvents="none">
        <Glow color={colors[tint]} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" gap="xxs">
        <Text>{t('sharing.tx.label.price')}</Text>
        <WalletLogoV2 data={{ logo: coin?.logo, color: coin?.color, currency_group: code }} width={14} height={14} />
        <Text fontFamily="Inter-SemiBold">{isShowAsset && coins ? `${code} ${coins.toFormat()}` : code}</Text>
        <Text>{t(`sharing.tx.label.${side}`)}</Text>
      </Box>
      {outcome && (
        <>
          <Text variant="h36" color={tint}>
            {`${outcome.isUp ? '+' : '-'}${outcome.change.dp(2).toFormat()}% ${emojiOf(direction, outcome)}`}
          </Text>
          <TransactionShareCopySection outcome={outcome} side={side} number={captionNumber} />
        </>
      )}
      <Box flexDirection="row" justifyContent="space-between" alignSelf="stretch" gap="m" mt="s">
        <Box flex={1}>
          <Text variant="label12" color="inkTertiary">
            {t(`sharing.tx.label.${side}_price`)}
          </Text>
          <FormattedBalanceText fontFamily="Inter-SemiBold" prefix="Rp" type="IDR" value={transaction.final_price} />
          <Text variant="label12" color="inkTertiary">
            {dateOf(new Date(transaction.created_at))}
          </Text>
        </Box>
        <Box flex={1} alignItems="flex-end">
          <Text variant="label12" color="inkTertiary">
            {t('sharing.tx.label.current_price')}
          </Text>
          <Figure of={currentPrice} fontFamily="Inter-SemiBold">
            {(price) => `Rp ${formatIDRAmount(price)}`}
          </Figure>
          <Text variant="label12" color="inkTertiary">
            {dateOf(new Date())}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ glow: { transform: [{ scale: 1.6 }] } });

/**
 * The form of one caption entry, used to read the answer and to persist it. Each field may be
 * absent: `captionsFor` takes a missing maximum as open-ended and drops an entry without a
 * minimum.
 */
const copy = {
  min_percentage: maybe(amount),
  max_percentage: maybe(amount),
  text_en: maybe(text),
  text_id: maybe(text),
};

type CopyProps = { outcome: Outcome; side: 'buy' | 'sell'; number: number };

/** One of the exchange's captions for such a change; without one the picture stands for itself. */
function TransactionShareCopySection({ outcome, side, number }: CopyProps) {
  // English gets `text_en`; every other language falls back to `text_id`.
  const { i18n } = useTranslation();
  // Also part of the query key, so the lists for a buyer in profit and a buyer in loss are cached
  // apart.
  const filter = { transaction: side, outcome: outcome.result };
  const { data = [] } = useQuery({
    queryKey: [K_TRANSACTION_HISTORY_SHARE_COPIES_QUERY_KEY, filter],
    queryFn: () => contentList('transaction-history-share-copies', copy, filter),
    meta: { persist: [copy] },
  });
  const captions = captionsFor(data, outcome);
  // The remainder brings any count into the list: with 3 captions, 7 gives index 1, 8 gives index
  // 2 and 9 starts again at 0. With an empty list the remainder is NaN, the lookup gives
  // undefined, and nothing is drawn.
  const caption = captions[number % captions.length];
  if (!caption) return null;
  return (
    <Text variant="label12" color="inkSecondary" textAlign="center" maxWidth={200}>
      {i18n.language === 'en' ? caption.text_en : caption.text_id}
    </Text>
  );
}
