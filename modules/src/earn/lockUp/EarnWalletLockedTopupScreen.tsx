/*
 * Takes an amount and a period for locking, checks them and passes them on to the confirmation.
 * Wallets and products are joined first, and an asset without a wallet ends in an empty state. The
 * form keeps the chosen type and the typed text; the open period, the decimals and the locked
 * balance are derived from them on each render. On submit the balances are brought in, the check
 * decides, and only an amount that passes is pushed to the next screen. Meanwhile an estimate of
 * the interest follows the typing.
 */
import { CoinAmountForm } from 'modules/coins/form/public';
import {
  type SupportedCurrency,
  useOnceKnown,
  useQueryBalanceWallet,
  useQueryWallets,
  WalletBalanceText,
} from 'modules/coins/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { combineQueries } from 'packages/network';
import { MarkedText, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import type { EarnProductType } from '../api';
import { useQueryLockedProducts } from '../balances';
import { useQueryEarnTokensV3 } from '../products';
import { EarnLockedTopupTypeList } from './EarnLockedTopupTypeList';
import { estimateInterest } from './interest';
import { firstChoice, isOpen, type Period, periodsOf } from './periods';
import { useLockedAmountCheck } from './useLockedAmountCheck';

/** Takes an amount that is to stay in Earn for some time. */
export default function EarnWalletLockedTopupScreen() {
  const { route } = useCommonProps<'EarnWalletLockedTopupScreen'>();
  const { preferredTenor } = route.params;
  // Upper case, to match the wallet codes in the comparison below.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const terms = combineQueries([useQueryWallets(), useQueryEarnTokensV3()], (wallets, products) => {
    const wallet = wallets.find((known) => known.currencyGroup === currencyGroup);
    // Null stands for an asset that has no wallet, which the section shows as an empty search. It
    // is kept apart from a wallet with no open period, where the form does appear but cannot be
    // submitted.
    return wallet ? { wallet, periods: periodsOf(products, currencyGroup) } : null;
  });
  return (
    <Section
      of={terms}
      loading={<LoadingCircle style={{ flex: 1 }} />}
      failed={(retry) => <BasicErrorView retry={retry} />}
      empty={<EmptySearchComponent searchValue={currencyGroup} />}
    >
      {(known) => known && <Form {...known} preferredTenor={preferredTenor} />}
    </Section>
  );
}

type Props = { wallet: SupportedCurrency; periods: Period[]; preferredTenor: EarnProductType | undefined };

/**
 * Joins the typed amount, the chosen period and the balances. The amount form does the typing,
 * while the rules of locking are applied here.
 */
function Form({ wallet, periods, preferredTenor }: Props) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  // Chosen once: new terms must not turn 30 days into 90.
  const [type, setType] = useState(() => firstChoice(periods, preferredTenor));
  // Looked up again on each render, so a chosen type that closes meanwhile gives undefined: no
  // pill is selected, the button is disabled and a text replaces the estimate. The estimate reads
  // terms without a check, so isOpen must not hold for a period that has none.
  const period = periods.find((one) => one.type === type && isOpen(one));
  // K_MAX_DP_WALLET is both the ceiling and the value used when there is no period or no
  // precision. The field, the check and the estimate share this number, so they agree on how fine
  // an amount can be.
  const decimals = Math.min(period?.terms?.precision || K_MAX_DP_WALLET, K_MAX_DP_WALLET);
  // Kept as text and not as a number, since it is what stands in the field while somebody types.
  const [entry, setEntry] = useState('0');

  const balance = useQueryBalanceWallet({ currencyGroup });
  // Locked is the balance already held in the chosen type, or '0' without such a product. It
  // depends on the type, so another pill brings another figure into the check.
  const holdings = combineQueries([balance, useQueryLockedProducts(currencyGroup)], ({ amount }, products) => ({
    available: amount,
    locked: products.find((product) => product.type === type)?.balance ?? '0',
  }));
  // The check may hand back an amount of its own. It replaces what was typed, written with the
  // decimals of the current period.
  const passes = useLockedAmountCheck(currencyGroup, (amount) => setEntry(toEntry(amount.toFixed(), decimals)));
  const known = useOnceKnown(holdings);
  // Runs with balances that are known, which is why held cannot be empty here.
  const submit = (amount: Decimal, held: NonNullable<typeof holdings.data>) => {
    // The period is tested first, because the check needs its terms. An amount that does not pass
    // stays on this screen.
    if (!period || !passes({ amount, period, decimals, ...held })) return;
    void navigationService.push('EarnWalletLockedTopupConfirmationScreen', {
      amount: amount.toFixed(),
      currencyGroup,
      period: period.days,
    });
  };
  // The balance shown takes only the wallet query, so it need not wait for the locked products;
  // submitting needs both.
  return (
    <CoinAmountForm
      title={t('earn.locked.create.cta')}
      wallet={wallet}
      decimals={decimals}
      typed={[entry, setEntry]}
      available={balance.data?.amount}
      balanceLabel={t('earn.landing_asset.active_balance.label', { token_name: wallet.name })}
      balanceText={<WalletBalanceText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" />}
      cta={t('kyc.verification.button.continue')}
      isBusy={known.isLoading}
      isDisabled={!period}
      top={<EarnLockedTopupTypeList periods={periods} selected={period?.type} onItemSelected={setType} />}
      onSubmit={(amount) => known.run((held) => submit(amount, held))}
    >
      {period ? (
        <EarnWalletLockedTopupInterestCalc
          amount={readTypedAmount(toEntry(entry, decimals))}
          currency={currencyGroup}
          percentage={period.terms!.percentage}
          period={period.days}
          precision={decimals}
        />
      ) : (
        <Text color="inkSecondary" textAlign="center" px="m">
          {t('earn.locked.no_period')}
        </Text>
      )}
    </CoinAmountForm>
  );
}

/**
 * Amount is already a number read from the text, and precision is the number of decimals shared
 * with the field.
 */
type InterestProps = {
  amount: Decimal;
  currency: string;
  percentage: string | number;
  period: number;
  precision: number;
};

/**
 * Writes the estimate under the amount. It is worked out here from rate and days as the customer
 * types, without asking the exchange; the confirmation then shows the exchange's own figure.
 */
function EarnWalletLockedTopupInterestCalc({ amount, currency, percentage, period, precision }: InterestProps) {
  const interest = estimateInterest(amount, percentage, period, precision).toFormat();
  return (
    <MarkedText
      i18nKey="earn.locked.interest_value"
      values={{ currency, interest, percentage: bn(percentage).toFormat() }}
      marks={['plain', { color: 'inkSuccess' }]}
      variant="label12"
      fontFamily="Inter-SemiBold"
      textAlign="center"
      px="m"
      pb="s"
    />
  );
}
