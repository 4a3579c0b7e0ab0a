/*
 * Draws one deposit form for every e-wallet, with extra parts for OVO and Jenius Pay, and passes
 * the input on to the confirmation screen; nothing is charged here. What is typed lives in
 * `entry`, from which the amount, its problem with the limits and the calculation are derived at
 * each render. A problem disables the button, switches off the calculation and takes the place of
 * its result.
 */
import { formatRupiah } from 'modules/coins/public';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { toEntry } from 'modules/shared/amount/entryForm';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { type ApiError, explain, isAnswerLost } from 'packages/network';
import { Box, Button } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { DepositFormPage } from '../../amount/DepositFormPage';
import { limitProblem } from '../../amount/limitProblem';
import { K_EWALLET_TYPE_JENIUS_PAY, K_EWALLET_TYPE_OVO } from '../../channels/channels';
import { useQueryTopupEWallets } from '../../channels/queries';
import { SecureBadge } from '../../channels/SecureBadge';
import { useQueryTopupEWalletCalculate } from '../queries';
import { useJeniusCashtag } from '../useJeniusCashtag';
import { CashtagInputField } from './CashtagInputField';
import { DepositServiceFee } from './DepositServiceFee';
import { EWalletTopupOVOForm } from './EWalletTopupOVOForm';

/**
 * Fills the field at first, whichever e-wallet it is.
 */
const SUGGESTED = '50000';

/** The exchange's own words for why an amount can't be paid in; every other failure has none that a customer would get. */
const refusalOf = (error: unknown) =>
  (error as ApiError | null)?.response && !isAnswerLost(error) ? explain(error) : undefined;

/** How much to pay in through an e-wallet, and what of it arrives. */
export function TopupForm({ type, logoUrl = '' }: { type: string; logoUrl?: string }) {
  const { t } = useTranslation();
  const isJenius = type === K_EWALLET_TYPE_JENIUS_PAY;
  const { cashtag } = useJeniusCashtag();
  // The known cashtag is only the starting value: if it changes later, the field keeps what it
  // has.
  const [identifier, setIdentifier] = useState(cashtag);
  const [entry, setEntry] = useState(() => toEntry(SUGGESTED));
  // Derived instead of stored, so the limits, the calculation and the confirmation screen all get
  // the same amount.
  const amount = readTypedAmount(entry).toFixed();
  const { data: eWallets } = useQueryTopupEWallets();
  // Undefined until the list has arrived, and for an e-wallet that isn't on it.
  const limits = eWallets?.find(({ channel }) => channel === type);
  // Without known limits only Jenius Pay has a minimum: 5000 is then too little for it, while
  // another e-wallet gets no bound from here.
  const problem = limitProblem(amount, {
    minimum: limits?.minimum_amount ?? (isJenius ? 10_000 : undefined),
    maximum: limits?.maximum_amount,
  });
  // Asked only for an amount within the limits, as the answer isn't shown otherwise.
  const calculation = useQueryTopupEWalletCalculate({ amount, type, isEnabled: !problem });

  // The cashtag goes along for Jenius Pay alone. An empty one is sent as `$`, since the field
  // drops a lone `$` when it is left.
  const goOn = () =>
    void navigationService.navigate('TopupViaEWalletConfirmationScreen', {
      amount,
      identifier: isJenius ? identifier || '$' : undefined,
      logoUrl,
      type,
    });

  // A total that is only a placeholder is dimmed to 0.6 until the answer for the present amount is
  // in.
  return (
    <DepositFormPage
      type={type}
      logoUrl={logoUrl}
      intro={
        <>
          <DepositServiceFee type={type} />
          {type === K_EWALLET_TYPE_OVO && <EWalletTopupOVOForm />}
        </>
      }
      title={t(isJenius ? 'deposit.section_title.deposit_info' : 'deposit.section_title.deposit_amount')}
      footer={
        <Button disabled={Boolean(problem)} onPress={goOn} testID="btn-deposit-now">
          {t('trade.insufficient_balance_popup.button.deposit')}
        </Button>
      }
    >
      <Box gap="m">
        {isJenius && <CashtagInputField value={identifier} onChangeText={setIdentifier} />}
        <Box gap="xxs">
          <AmountInput
            label={t('deposit.input.deposit_amount')}
            currencySymbol="Rp"
            decimals={0}
            value={entry}
            onChange={setEntry}
            errorLabel={problem}
            returnKeyType="done"
            testID="deposit-amount-field"
          />
          {!problem && (
            <Figure
              of={calculation}
              failedText={refusalOf(calculation.error)}
              variant="label12"
              opacity={calculation.isPlaceholderData ? 0.6 : 1}
            >
              {({ total }) => t('deposit.input.calculation', { rupiah_amount: formatRupiah(total) })}
            </Figure>
          )}
        </Box>
        {isJenius && <SecureBadge />}
      </Box>
    </DepositFormPage>
  );
}
