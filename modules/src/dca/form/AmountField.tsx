/*
 * Takes the rupiah for one purchase and shows the least amount, or what is wrong, below the input.
 * The caller holds the amount; useRupiahText translates between it and the text on screen, and
 * amountProblem judges it against the limits on each render. The help button about the minimum is
 * there only for a basket without a problem.
 */
import { useRupiahText } from 'modules/shared/amount/useRupiahText';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { DCATextInput } from './DCATextInput';
import { Field, FieldError, HelpButton } from './Field';
import { amountProblem, type Limits } from './planForm';
import { showCreationInfo } from './sheets';

type Props = {
  /** Digits only; empty as long as nothing has been typed. */
  amount: string;
  onChange: (amount: string) => void;
  limits: Limits;
  isBasket: boolean;
  isAutoFocus: boolean;
};

/** How many rupiah each purchase costs. */
export function AmountField({ amount, onChange, limits, isBasket, isAutoFocus }: Props) {
  const { t } = useTranslation();
  // The maximum is read only after the answer 'maximum', which is what the non-null assertion on
  // limits.max relies on.
  const problem = amountProblem(amount, limits);
  // Rounded up, as the maximum is rounded down, so that the whole amount shown is itself within
  // the limits: a min of 10000.2 becomes 10001, a max of 99999.8 becomes 99999.
  const least = formatIDRAmount(limits.min.dp(0, bn.ROUND_UP).toFixed());
  const label = t('dca.input.amount.label');
  const { value, onChangeText } = useRupiahText(amount, onChange);
  return (
    <Field label={label}>
      <DCATextInput
        accessibilityLabel={label}
        autoFocus={isAutoFocus}
        inputMode="numeric"
        placeholder="Rp"
        value={`Rp ${value}`}
        isGrouped
        onChangeText={onChangeText}
        isError={problem !== undefined}
        testID="input-text-amount-to-dca"
      />
      {problem ? (
        <FieldError>
          {problem === 'maximum'
            ? t('dca.input.error.maximum.snackbar', {
                max_value: formatIDRAmount(limits.max!.dp(0, bn.ROUND_DOWN).toFixed()),
              })
            : t('dca.input.error.minimum.snackbar', { min_value: least })}
        </FieldError>
      ) : (
        <Box flexDirection="row" alignItems="center" columnGap="s">
          <MarkedText
            i18nKey="dca.minimum.label"
            values={{ amount: least }}
            marks={['strong']}
            variant="label12"
            color="inkTertiary"
          />
          {isBasket && <HelpButton label={t('dca.helper.minimum.title')} onPress={() => showCreationInfo(false)} />}
        </Box>
      )}
    </Field>
  );
}
