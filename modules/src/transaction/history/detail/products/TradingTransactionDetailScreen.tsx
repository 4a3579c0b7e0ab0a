/*
 * Draws the rows of one trade straight from the transaction record, with no request of its own.
 * The direction is settled first: it picks the amount object that carries tax and levy, the
 * translation keys and the total at the foot. Rows for a dca, for tax and for levy appear only
 * when the record has something to put in them.
 */
import { FormattedBalanceText } from 'modules/coins/public';
import {
  getAmount,
  getTradedCurrencyGroup,
  getTransactionTradingDirection,
  replaceDotWithComma,
} from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import type { BodyProps } from '../BodyProps';
import { BorderDashed, formatMoment, Rule, StatusRow, TransactionIdRow } from '../rows';

export function TradingTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  const { transaction_type, transaction_amount, trading_payout_amount, dca, created_at, final_price } = transaction;
  // Whatever is not 'BUY' is drawn as a sale, so a further direction would take the sell labels
  // and the payout amount.
  const isBuy = getTransactionTradingDirection(transaction) === 'BUY';
  const currency = getTradedCurrencyGroup(transaction);
  // Any type but 'trading' reads 'Limit Order'. A record with dca shows neither text, because the
  // type row prefers the dca label.
  const orderType = transaction_type === 'trading' ? 'Instant Order' : 'Limit Order';

  // Tax and levy are paid in rupiah, on top of what is bought or out of what is sold.
  const money = isBuy ? transaction_amount : trading_payout_amount;
  // Becomes part of translation keys, as in sell_confirmation.label.tax, so changing these words
  // means changing the keys too.
  const side = isBuy ? 'buy' : 'sell';
  // Writes a charge, or gives undefined so that its row is left out. The record's own sign is
  // dropped and set anew by direction: both 1 and -1 become 'Rp 1' on a purchase and '- Rp 1' on a
  // sale.
  const taken = (amount: string | undefined) => {
    const value = readDecimalText(amount)?.abs();
    // A decimal object is truthy even when it holds zero, so zero needs its own test.
    return value && !value.isZero() ? `${isBuy ? '' : '- '}Rp ${formatNumber(value)}` : undefined;
  };
  // Also decides on the rupiah value row: without tax, both rows go. The levy row does not depend
  // on it.
  const tax = taken(money?.tax_amount);
  const levy = taken(money?.bourse_fee?.amount);

  return (
    <>
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <LabelValue label={t('history.detail.label.time')} value={formatMoment(created_at)} valueWidth={2} />
      <LabelValue
        label={t('trading.limit_order.details.type.label')}
        value={dca ? t('history.filter.label.dca', { token: currency }) : orderType}
      />
      {dca && <LabelValue label={t('dca.confirmation.multiple.name')} value={dca.title || currency} />}
      <LabelValue
        label={t('sell_confirmation.label.token_price', { currency })}
        value={<FormattedBalanceText type="IDR" prefix="Rp" value={final_price ?? ''} textAlign="right" />}
      />
      <Rule />
      {!isBuy && (
        <LabelValue
          label={t('history.detail.label.sell.total_excluding_tax', { currency })}
          value={getAmount(transaction, 'total_amount', 'PAY')}
        />
      )}
      {tax && (
        <>
          <LabelValue
            label={t(`${side}_confirmation.label.rupiah_value`, { currency })}
            value={`Rp ${formatNumber(money?.purchase_amount ?? '0')}`}
          />
          <LabelValue
            label={t(`${side}_confirmation.label.tax`, { value: replaceDotWithComma(money?.tax_percentage) || '0' })}
            value={tax}
          />
        </>
      )}
      {levy && <LabelValue label={money?.bourse_fee?.name} value={levy} />}
      <BorderDashed />
      <LabelValue
        isLabelBold
        isValueBold
        label={t(`history.detail.label.${side}.total`)}
        value={
          isBuy
            ? `- ${getAmount(transaction, 'total_amount', 'PAY')}`
            : getAmount(transaction, 'total_amount', 'PAYOUT')
        }
      />
    </>
  );
}
