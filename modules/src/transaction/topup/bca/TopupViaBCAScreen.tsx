/*
 * Takes the amount for a new deposit by BCA, checks it against the channel's limits and sends it.
 * The query for an open deposit steers the screen: one that exists sends the customer on to its
 * details, none frees the button, and an unknown state keeps the button disabled.
 */
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { Section } from 'packages/components/states/Section';
import { Button } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useEffect, useState } from 'react';
import { DepositFormPage } from '../amount/DepositFormPage';
import { limitProblem } from '../amount/limitProblem';
import type { DepositChannel } from '../channels/api';
import { K_EWALLET_TYPE_BCA } from '../channels/channels';
import { useQueryTopupBanks } from '../channels/queries';
import { forgetWindow } from './paymentWindow';
import { useMutateDepositBCA, useQueryDetailDepositBca } from './queries';

/** The last three digits tell whose deposit it is. */
const STEP = 1000;

/**
 * Defined outside the component, so the query gets the same selector on each render. Null means
 * that the customer has no BCA channel.
 */
const bcaOf = (channels: DepositChannel[]) =>
  channels.find(({ bank_id }) => bank_id.toLowerCase() === K_EWALLET_TYPE_BCA) ?? null;

/** Asks how much shall come by BCA. With a deposit that is still open the customer sees that one. */
export default function TopupViaBCAScreen() {
  const { route, t } = useCommonProps<'TopupViaBCAScreen'>();
  const giveWay = useGiveWay();
  const { data: limits } = useQueryTopupBanks(bcaOf);
  const charge = useQueryDetailDepositBca();
  const { press, isBusy } = useMutateDepositBCA();
  // Undefined until the first edit, which keeps the error hidden on a fresh screen.
  const [entry, setEntry] = useState<string>();
  const amount = readTypedAmount(entry ?? '0').toFixed();
  // An untouched field counts as 0, which is a problem and disables the button. 50500 leaves 500
  // over a multiple of 1000 and is refused; 50000 passes if it is within the limits. Limits that
  // haven't loaded don't hold an amount back.
  const problem = limitProblem(amount, {
    minimum: limits?.minimum_amount,
    maximum: limits?.maximum_amount,
    step: STEP,
  });

  const { data: open } = charge;
  // Null and undefined differ here: the payment window is forgotten only once it is known that no
  // deposit is open, not while the answer is pending.
  useEffect(() => {
    if (open) giveWay('TopupDetailScreen', { bankID: K_EWALLET_TYPE_BCA });
    if (open === null) forgetWindow();
  }, [open, giveWay]);

  // One element for both the loading and the empty state, so the customer can type before the
  // query has answered.
  const field = (
    <AmountInput
      label={t('deposit.input.deposit_amount')}
      currencySymbol="Rp"
      decimals={0}
      value={entry}
      onChange={setEntry}
      errorLabel={entry === undefined ? undefined : problem}
      returnKeyType="done"
      autoFocus
      testID="deposit-amount-field"
    />
  );
  return (
    <DepositFormPage
      type={K_EWALLET_TYPE_BCA}
      logoUrl={route.params?.logoUrl ?? ''}
      title={t('deposit.section_title.deposit_amount')}
      footer={
        <Button
          disabled={Boolean(problem) || isBusy || open === undefined}
          loading={isBusy}
          onPress={() => void press(Number(amount))}
          testID="btn-deposit-now"
        >
          {t('trade.insufficient_balance_popup.button.deposit')}
        </Button>
      }
    >
      {/* As long as nobody knows of an open deposit, there can't be a new one. */}
      <Section of={charge} loading={field} empty={field} />
    </DepositFormPage>
  );
}
