/*
 * Picks the row for an entry of the history by its transaction type and fills it with the first
 * element of the matching list. Each kind has a component of its own that lays out icon, title and
 * amounts, and all of them hand these to HistoryRow, which also takes the press. Where a kind
 * shows how it stands, statusOf decides: it gives nothing for a completed or unknown status, and
 * the row then reads as something that has simply happened.
 */
import {
  isAmountInfinite,
  K_W3W_TRANSACTION_TYPE_CONTRACT_CALL,
  K_W3W_TRANSACTION_TYPE_RECEIVE_FT,
  K_W3W_TRANSACTION_TYPE_RECEIVE_NFT,
  K_W3W_TRANSACTION_TYPE_SEND_FT,
  K_W3W_TRANSACTION_TYPE_SEND_NFT,
  K_W3W_TRANSACTION_TYPE_SWAP,
  K_W3W_TRANSACTION_TYPE_SWAP_TOKEN_APPROVE,
  type W3WHistoryItem,
} from 'modules/web3-wallet/core/public';
import { DappLogo, NFTMediaImage, W3WNetworkLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { HistoryAmount, HistoryRow, HistoryStatus, HistoryWorth, statusOf, type W3WTransaction } from './HistoryRow';

/**
 * What a row gets: the transaction, and one element of the list named by the type argument.
 * Part<'swaps'>, for instance, carries a single swap in `of`.
 */
type Part<List extends 'tokens' | 'nfts' | 'swaps' | 'approves' | 'contracts'> = {
  transaction: W3WTransaction;
  of: W3WHistoryItem[List][number];
};
type Token = Part<'approves'>['of']['token'];

/** Something that happened in the wallet, or is under way there. What tells nothing of it has no row. */
export const TransactionItem = memo(function TransactionItem({ item }: { item: W3WHistoryItem }) {
  const { transaction, tokens, nfts, swaps, approves, contracts } = item;
  switch (transaction.transaction_type) {
    case K_W3W_TRANSACTION_TYPE_CONTRACT_CALL:
      // An empty list gives undefined here, as in the cases below, and nothing is drawn. Elements
      // after the first are not shown.
      return contracts[0] && <ContractCall transaction={transaction} of={contracts[0]} />;
    case K_W3W_TRANSACTION_TYPE_SEND_NFT:
    case K_W3W_TRANSACTION_TYPE_RECEIVE_NFT:
      return nfts[0] && <MovedNFT transaction={transaction} of={nfts[0]} />;
    case K_W3W_TRANSACTION_TYPE_SWAP:
      return swaps[0] && <Swap transaction={transaction} of={swaps[0]} />;
    case K_W3W_TRANSACTION_TYPE_SWAP_TOKEN_APPROVE:
      return approves[0] && <Permission transaction={transaction} of={approves[0]} />;
    // Takes plain sends and receipts, and also types that no case names, as long as they carry a
    // token.
    default:
      return tokens[0] && <MovedToken transaction={transaction} of={tokens[0]} />;
  }
});

/**
 * The network's picture is that of `token`, even when a second one stands beside it. A second
 * token without a picture still passes a string, so that undefined keeps meaning that there is no
 * second token.
 */
const Logo = ({ token, second }: { token: Token; second?: Token }) => (
  <Box testID={`lbl-${token.symbol}-${token.blockchain.name}`}>
    <W3WTokenLogo
      tokenImageUrl={token.image_url}
      networkImageUrl={token.blockchain.image_url}
      secondTokenImageUrl={second && (second.image_url ?? '')}
    />
  </Box>
);

/**
 * Typed as possibly undefined because other types reach MovedToken as well. Such a row goes
 * without a title: an unknown type with 2 KOPI reads "KOPI", then "- KOPI 2".
 */
const titles: Record<string, string | undefined> = {
  [K_W3W_TRANSACTION_TYPE_SEND_FT]: 'web3.history.send.entry',
  [K_W3W_TRANSACTION_TYPE_RECEIVE_FT]: 'web3.history.receive.entry',
};

function MovedToken({ transaction, of: { amount, token } }: Part<'tokens'>) {
  const { t } = useTranslation();
  const type = transaction.transaction_type;
  // Decides both lines on the right. A pending send keeps "- USDC 2" and says "Processing" where
  // the worth would be; a failed one drops the amount, since nothing has moved, and says only
  // "Failed".
  const status = statusOf(transaction);
  // Whatever is not a token receipt counts as outgoing, unknown types included, and gets the
  // minus.
  const isIncoming = type === K_W3W_TRANSACTION_TYPE_RECEIVE_FT;
  const title = titles[type];
  return (
    <HistoryRow
      transaction={transaction}
      icon={<Logo token={token} />}
      title={title && t(title)}
      description={token.symbol}
      value={
        !status?.isOver && (
          <HistoryAmount
            sign={isIncoming ? '+' : '-'}
            symbol={token.symbol}
            amount={amount}
            color={isIncoming ? 'alertSuccess' : 'inkPrimary'}
            testID="lbl-transaction-token-value"
          />
        )
      }
      supportingValue={
        status ? (
          <HistoryStatus of={status} />
        ) : (
          <HistoryWorth amount={amount} price={token.price} testID="lbl-trasaction-value" />
        )
      }
      testID={`item-transaction-${isIncoming ? 'receive' : 'send'}`}
    />
  );
}

/**
 * A missing amount means one piece. NFTs have no worth, so the row has no second line.
 */
function MovedNFT({ transaction, of: { amount = '1', nft } }: Part<'nfts'>) {
  const { t } = useTranslation();
  const isIncoming = transaction.transaction_type === K_W3W_TRANSACTION_TYPE_RECEIVE_NFT;
  // Unlike with tokens, a status takes the place of the name and count, even while the transfer is
  // still pending.
  const status = statusOf(transaction);
  const network = transaction.blockchain?.image_url;
  // "3" gives " (3x)" and "1" gives nothing, as a single piece needs no count.
  const count = bn(amount).gt(1) ? ` (${amount}x)` : '';
  return (
    <HistoryRow
      transaction={transaction}
      icon={
        <Box>
          <NFTMediaImage
            medias={nft.medias}
            mediaStatus={nft.media_status}
            resolution="low-to-high"
            width={32}
            height={32}
          />
          {network && <W3WNetworkLogo imageUrl={network} size={20} position="absolute" right={-5} bottom={-5} />}
        </Box>
      }
      title={`${t(isIncoming ? 'web3.history.receive.entry' : 'web3.history.send.entry')} NFT`}
      description={nft.name}
      value={
        status ? (
          <HistoryStatus of={status} />
        ) : (
          <Text
            variant="label14"
            color={isIncoming ? 'alertSuccess' : 'inkPrimary'}
            numberOfLines={1}
            textAlign="right"
            maxWidth={160}
          >
            {`${isIncoming ? '+' : '-'} ${nft.name ?? 'NFT'}${count}`}
          </Text>
        )
      }
    />
  );
}

function Swap({ transaction, of: swap }: Part<'swaps'>) {
  // In and out are seen from the swap, not from the wallet: what goes in is given away, what comes
  // out is received. Mixing them up would turn the signs around.
  const { in_token: given, out_token: got } = swap;
  // Makes three forms of the row. Pending shows "~ KOPI 1.500" above its status, completed shows
  // "+ KOPI 1.500" above "- USDC 2", and a failed or canceled swap shows its status alone.
  const status = statusOf(transaction);
  return (
    <HistoryRow
      transaction={transaction}
      icon={<Logo token={given} second={got} />}
      title="Swap"
      description={`${given.symbol} → ${got.symbol}`}
      value={
        !status?.isOver && (
          <HistoryAmount
            // Until it is done, the market decides how much it will be.
            sign={status ? '~' : '+'}
            symbol={got.symbol}
            amount={swap.out_token_amount}
            color={status ? 'inkPrimary' : 'alertSuccess'}
            testID="lbl-swap-get-token-amount"
          />
        )
      }
      supportingValue={
        status ? (
          <HistoryStatus of={status} />
        ) : (
          <HistoryAmount
            sign="-"
            symbol={given.symbol}
            amount={swap.in_token_amount}
            variant="label12"
            fontFamily="Inter-Regular"
            color="inkTertiary"
            testID="lbl-swap-spend-token-amount"
          />
        )
      }
      testID="item-transaction-swap"
    />
  );
}

function Permission({ transaction, of: { token_amount, token } }: Part<'approves'>) {
  const { t } = useTranslation();
  // An unknown amount is not unlimited: it goes to HistoryAmount and HistoryWorth, which draw
  // nothing for it. An unlimited one gets a word instead of its digits and no worth, while 5 USDC
  // at a price of 40 shows "Rp 200" below.
  const isUnlimited = token_amount !== undefined && isAmountInfinite(token_amount);
  return (
    <HistoryRow
      transaction={transaction}
      icon={<Logo token={token} />}
      title={t('web3.history.entry.allow_permission.label')}
      description={token.symbol}
      value={
        isUnlimited ? (
          <Text variant="label14" textAlign="right" numberOfLines={1} testID="lbl-transaction-amount">
            {`${token.symbol} Unlimited`}
          </Text>
        ) : (
          <HistoryAmount symbol={token.symbol} amount={token_amount} testID="lbl-transaction-amount" />
        )
      }
      supportingValue={
        !isUnlimited && (
          <HistoryWorth amount={token_amount} price={token.price} testID="lbl-transaction-amount-currency" />
        )
      }
      testID="item-transaction-swap"
    />
  );
}

function ContractCall({ transaction, of: { dapp } }: Part<'contracts'>) {
  // A call has no amount to show, so its status stands in the value's place, and a completed one
  // leaves the right side empty.
  const status = statusOf(transaction);
  return (
    <HistoryRow
      transaction={transaction}
      icon={<DappLogo imageUrl={dapp?.logo} size={32} />}
      title="Contract Interaction"
      description={dapp?.name}
      value={status && <HistoryStatus of={status} />}
      testID="item-transaction-contract-interaction"
    />
  );
}
