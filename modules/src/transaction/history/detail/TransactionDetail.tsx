/*
 * Draws the details of a record: icon, title, amount and note on top, then the body that `bodies`
 * holds for its type, then the failure reason, the explorer button and the help card. The type
 * steers most choices, through the lists further down: whether there is an icon, which amount
 * leads, and whether an explorer makes sense. Wallet data loads separately, so the frame appears
 * without waiting for it.
 */
import { useQueryWallets } from 'modules/coins/public';
import type { TradingType, TransactionAmountKey, TransactionRecord, TransactionType } from 'modules/records/public';
import {
  getIsInternalTransfer,
  getStatusNote,
  getWalletByCurrency,
  isTrade,
  TransactionItemExchangeText,
  TransactionItemIcon,
  TransactionItemValueTextV2,
  TransactionStatusDetailText,
} from 'modules/records/public';
import { useTranslation } from 'packages/i18n';
import { openAddress } from 'packages/platform/addresses';
import { Box, Button, Divider, Text, TouchableHighlight } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { bodies } from './bodies';
import { HelpCard } from './HelpCard';
import { TransactionDetailTitle } from './TransactionDetailTitle';

type Props = { transaction: TransactionRecord; tradingType: TradingType };

/** The same frame for every kind of record, around what only its own kind tells. */
export function TransactionDetail({ transaction, tradingType }: Props) {
  const { t } = useTranslation();
  const { data: wallets } = useQueryWallets(true);
  const { transaction_type: type, transaction_id, transaction_amount, reference_tx_id, status } = transaction;
  const wallet = getWalletByCurrency(wallets, transaction_amount.currency);
  // The wallet stands for the currency, its child for the network whose token symbol equals the
  // record's currency exactly. Both are undefined until the wallets have loaded, and the bodies
  // have to cope with that.
  const walletChild = wallet?.wallets.find(({ tokenSymbol }) => tokenSymbol === transaction_amount.currency);
  // Undefined for a type without an entry. The frame is then drawn with no body.
  const Body = bodies[type];
  // Shared by the main amount and the exchange line, so that both speak of the same figure:
  // `total_amount` for `trading`, `transfer_amount` for `send`.
  const amount = { transaction, tradingType, valueKey: getTransactionAmountKey(type) };
  // Holds the text only for a failed record that has one. Otherwise it is falsy and no reason card
  // is drawn, even if another status carries `status_info`.
  const reason = status === 'failed' && transaction.status_info;
  // A failure with a reason says that the balance was not deducted, and the reason gets its own
  // card below. All other records, including failures without a reason, take the note that belongs
  // to them, if there is one.
  const note = reason ? 'history.detail.label.balance_not_deducted' : getStatusNote(transaction);
  return (
    <>
      <Box alignItems="center" gap="xxxs" mb="xl">
        {!betweenOwnWallets.includes(type) && (
          <Box mb="xs" aria-hidden>
            <TransactionItemIcon
              transaction={transaction}
              width={40}
              height={40}
              showWalletLogo={isTrade(transaction)}
            />
          </Box>
        )}
        <TransactionDetailTitle transaction={transaction} />
        <TransactionItemValueTextV2 {...amount} isDynamicFontSize variant="h2" textAlign="center" />
        <TransactionItemExchangeText {...amount} />
        {note && (
          <Box>
            <TransactionStatusDetailText>{t(note)}</TransactionStatusDetailText>
          </Box>
        )}
      </Box>
      {Body && <Body transaction={transaction} wallet={wallet} walletChild={walletChild} />}
      {reason && <FailureReason reason={reason} />}
      {reference_tx_id && !withoutExplorer.includes(type) && !getIsInternalTransfer(transaction) && (
        <Button
          variant="tertiary"
          containerProps={{ mt: 'm' }}
          onPress={() => void openAddress(reference_tx_id).catch(() => {})}
        >
          {t('history.button.blockchain_explorer')}
        </Button>
      )}
      <Box my="xl">
        <Divider height={1} />
      </Box>
      <HelpCard transactionId={transaction_id} type={type} />
    </>
  );
}

/**
 * These get no icon above the title.
 */
const betweenOwnWallets: TransactionType[] = ['send_pro', 'receive_pro', 'send_perps', 'receive_perps'];

/** What they refer to is no movement on a chain. */
const withoutExplorer: TransactionType[] = [
  'receive_adjustment',
  'send_adjustment',
  'staking_interest',
  'locked_earn_deposit',
  'locked_earn_disburse',
  'locked_earn_interest',
];

/**
 * For these the total leads. A type that is missing here falls back to `transfer_amount`, so a new
 * kind of record has to be added if its total should lead.
 */
const inTotal: TransactionType[] = [
  'trading',
  'trading_limit_order',
  'referral_commission',
  'earn_deposit',
  'earn_withdraw',
  'stake',
  'unstake',
];

/** Which amount of a record leads its details. */
const getTransactionAmountKey = (type: TransactionType): TransactionAmountKey =>
  inTotal.includes(type) ? 'total_amount' : 'transfer_amount';

/**
 * The whole card is the button: pressing it copies the reason, so that the customer can pass it
 * on.
 */
function FailureReason({ reason }: { reason: string }) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  return (
    <TouchableHighlight
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      p="m"
      mt="m"
      onPress={() => void save(reason)}
    >
      <Text fontFamily="Inter-SemiBold">{t('history.detail.label.rejection_reason')}</Text>
      <Text color="inkSecondary" mt="xxxs">
        {reason}
      </Text>
    </TouchableHighlight>
  );
}
