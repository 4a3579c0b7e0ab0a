/*
 * Draws the amount part of the send form: the field with its Max button, the two balances, and the
 * costs once there are terms. It holds no state of its own. The form passes the text, the number
 * read from it and the verdict on whether it is too much, while edits go back through `onChange`
 * and `onMax`. What is worked out here, through `costOf` and `mostOf`, serves display alone.
 */
import { renameToIDR } from 'modules/pro/core/public';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Figure } from 'modules/shared/states/Figure';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { costOf, mostOf, type Terms } from './cost';
import { explainAvailable } from './sheets';

type Props = {
  symbol: string;
  /** In entry form; nothing for a field that nobody has filled yet. */
  entry: string | undefined;
  /**
   * The number read from `entry`. The form must keep the two in step, since the field shows one
   * and the costs follow the other.
   */
  amount: Decimal;
  /**
   * The form cuts the Max amount to the same number of decimals as the field accepts.
   */
  decimals: number;
  onChange: (entry: string) => void;
  /**
   * Carries no figure: the form works out the maximum itself, because it changes with the fee.
   */
  onMax: () => void;
  /**
   * Feeds both balance rows. Max stays disabled until it has data.
   */
  holding: QueryState<{ available: Decimal; balance: Decimal }>;
  /** What the chosen way takes, as soon as there is one. */
  terms: Terms | null | undefined;
  /**
   * Judged by the form, on the total with fees and not on the amount alone.
   */
  isTooMuch: boolean;
};

/** How much arrives, what it costs, and what there is to take it from. */
export function AmountSection({ symbol, entry, amount, decimals, onChange, onMax, holding, terms, isTooMuch }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // For display only; `symbol` itself stays as the exchange knows it.
  const token = renameToIDR(symbol);
  const write = (value: Decimal) => `${token} ${formatNumber(value, K_MAX_DP_WALLET)}`;
  const label = t('pro.withdraw.tray.confirm.amount.label');
  // Stays empty while the balance or the terms are missing, and then no error text is shown, even
  // if `isTooMuch` is already true: there would be no figure to put into it.
  const most = holding.data && terms && mostOf(holding.data.available, terms);
  // Without a network fee the message has its own wording. Missing terms fall to the general key,
  // which does no harm, as `most` is empty then too.
  const tooMuch = terms?.networkFee.isZero() ? 'pro.send.too_much_free.error' : 'pro.send.too_much.error';
  // Worked out for an amount of zero as well, so the fees can be read before anything is typed.
  // With a network fee of 2 and an empty field, the card shows the fee as 2 and the total as "-".
  const cost = terms && costOf(amount, terms);
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" mb="s">
        <Text variant="h3" accessibilityRole="header">
          {label}
        </Text>
        <TouchableOpacity
          hitSlop={12}
          disabled={!holding.data}
          opacity={holding.data ? 1 : 0.6}
          onPress={onMax}
          testID="btn-max"
        >
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('pro.send.max.cta')}
          </Text>
        </TouchableOpacity>
      </Box>
      <AmountInput
        currencySymbol={token}
        value={entry}
        onChange={onChange}
        decimals={decimals}
        accessibilityLabel={label}
        errorLabel={isTooMuch && most ? t(tooMuch, { amount: write(most) }) : undefined}
        testID="et-amount"
      />
      <Box mt="s">
        <LabelValue
          label={
            <TouchableOpacity flexDirection="row" alignItems="center" gap="xxxs" hitSlop={8} onPress={explainAvailable}>
              <Text variant="label14" color="inkSecondary">
                {t('pro.withdraw.available_balance.label')}
              </Text>
              <HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />
            </TouchableOpacity>
          }
          value={
            <Figure of={holding} variant="label14" textAlign="right" testID="lbl-available-balance">
              {({ available }) => write(available)}
            </Figure>
          }
        />
        <LabelValue
          label={t('pro.withdraw.total_balance.label')}
          labelColor={colors.inkSecondary}
          value={
            <Figure of={holding} variant="label14" textAlign="right" testID="lbl-total-balance">
              {({ balance }) => write(balance)}
            </Figure>
          }
        />
        {cost && (
          <Box borderTopWidth={1} borderColor="outline" mt="xs" pt="xxs" testID="card-cost">
            <LabelValue
              label={t('pro.withdraw.tray.confirm.fee.label')}
              labelColor={colors.inkSecondary}
              value={terms.networkFee.isZero() ? t('send.review.label.free') : write(terms.networkFee)}
            />
            {terms.conversion.gt(0) && (
              <LabelValue
                label={t('pro.send.tray.confirm.idrt_fee.label', { amount: formatNumber(terms.conversion) })}
                labelColor={colors.inkSecondary}
                value={write(cost.conversionFee)}
              />
            )}
            {/* Fees alone are no total: nothing is sent yet. */}
            <LabelValue
              label={t('send.tray.total')}
              value={amount.gt(0) ? write(cost.total) : '-'}
              isLabelBold
              isValueBold
            />
          </Box>
        )}
      </Box>
    </Box>
  );
}
