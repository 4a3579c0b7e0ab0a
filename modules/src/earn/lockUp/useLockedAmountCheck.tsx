/*
 * Judges an amount against the balance, the least and the most of a period, and opens at most one
 * sheet for the first rule that it breaks. The hook returns a plain function, which answers true
 * or false at once and doesn't wait for what the customer does in the sheet. Balance comes first,
 * so an amount that is over both the balance and the limit is told about the balance alone. Only
 * the sheet for the limit can change the amount, through `changeAmount`.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Button, MarkedText, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { EarnLowBalanceBottomSheetContent } from '../amount/EarnLowBalanceBottomSheetContent';
import { useWorthInRupiah } from '../amount/useWorthInRupiah';
import type { Period } from './periods';

type Lock = {
  amount: Decimal;
  period: Period;
  /**
   * Used to round the limit and what is left of it, not the amount itself.
   */
  decimals: number;
  /** What the customer can spend. */
  available: string;
  /** What is locked for that period already. */
  locked: string;
};

/** Whether an amount can be locked. Where it can't, a sheet says why, and how much could be. */
export function useLockedAmountCheck(currencyGroup: string, changeAmount: (amount: Decimal) => void) {
  const { t } = useTranslation();
  const worthOf = useWorthInRupiah(currencyGroup);

  // Leads to the purchase of the asset, or just closes, so that the customer can lower the amount
  // by hand.
  const lacksBalance = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('earn.insufficient_balance.title', { token_name: currencyGroup })}
          text={t('earn.insufficient_balance.desc', { token_name: currencyGroup })}
        >
          <Button
            onPress={() => {
              // The sheet is closed before the next screen is pushed, so it doesn't stay open over
              // it.
              close();
              void navigationService.push('BuyTradeScreen', { currencyGroup });
            }}
          >
            {t('earn.insufficient_balance.buy.cta', { token_name: currencyGroup })}
          </Button>
          <Button variant="secondary" onPress={close}>
            {t('earn.insufficient_balance.reduce.cta')}
          </Button>
        </SheetMessage>
      ),
    });

  // `lacking` is what is missing from the entered amount, not from the balance: with a least of 50
  // and 20 entered, it is 30. The caller has made sure that the amount is below the least, so it
  // is above 0.
  const isTooLittle = (lacking: Decimal, least: Decimal, days: number) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <EarnLowBalanceBottomSheetContent
          close={close}
          title={t('earn.locked.not_eligible.title')}
          description1={t('earn.insuffiecient_balance.add_more.label')}
          currencyGroup={currencyGroup}
          minDifferenceBalance={lacking}
          description={
            <MarkedText
              i18nKey="earn.locked.insuffiecient_balance.bottomsheet.desc"
              values={{ currency: currencyGroup, days, locked_min_balance: least.toFormat(), fiat: worthOf(least) }}
              marks={['plain', 'strong']}
            />
          }
          cta1Text={t('earn.locked.insuffiecient_balance.bottomsheet.cta1')}
          cta2Text={t('earn.\u200blocked.\u200binsuffiecient_\u200bbalance.\u200bbottomsheet.\u200bcta2')}
        />
      ),
    });

  // `most` is the limit of the whole period and `left` the part that isn't used yet. Both are
  // written out for display, but `changeAmount` gets `left` as a Decimal, free of the separators
  // that `toFormat` puts in.
  const isTooMuch = (most: Decimal, left: Decimal, days: number) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <EarnLockedExceedMaxBalanceBottomSheetContent
          close={close}
          currency={currencyGroup}
          period={days}
          maxBalance={most.toFormat()}
          remainingBalance={left.toFormat()}
          onSetToLimit={() => changeAmount(left)}
        />
      ),
    });

  // The order of the branches decides which sheet appears, and a branch that opens one falls
  // through to the `false` at the end. With 100 available, a least of 5, a most of 10 and 4 locked
  // already, 6 passes, 7 exceeds what is left, and 3 is too little.
  return ({ amount, period: { days, terms }, decimals, available, locked }: Lock): boolean => {
    // A period without terms gets 0 for both bounds, which leaves the balance as the only check.
    const least = bn(terms?.min_acquiring_balance ?? 0);
    const most = bn(terms?.max_allowed_balance ?? 0).dp(decimals);
    // Never below 0, even where more is locked than the limit now allows; the sheet would
    // otherwise offer a negative amount.
    const left = bn.max(0, most.minus(locked)).dp(decimals);
    if (amount.gt(available)) lacksBalance();
    // Each deposit has to reach the least by itself.
    else if (amount.lt(least)) isTooLittle(least.minus(amount), least, days);
    // 0 stands for no limit.
    else if (most.gt(0) && amount.gt(left)) isTooMuch(most, left, days);
    else return true;
    return false;
  };
}

type ExceedProps = {
  close: () => void;
  currency: string;
  period: number;
  /**
   * Both balances are formatted already and are only shown; the number that is set travels inside
   * `onSetToLimit`.
   */
  maxBalance: string;
  remainingBalance: string;
  onSetToLimit: () => void;
};

function EarnLockedExceedMaxBalanceBottomSheetContent({
  close,
  currency,
  period,
  maxBalance,
  remainingBalance,
  onSetToLimit,
}: ExceedProps) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('earn.locked.principal_exceeded.title')}
      detail={
        <Box mt="m">
          <Text color="inkSecondary">{t('earn.locked.principal_exceeded.period.label', { days: period })}</Text>
          <LabelValue label={t('earn.locked.limit.label')} value={`${currency} ${maxBalance}`} />
          <LabelValue
            label={t('earn.locked.remaining_limit.label')}
            value={`${currency} ${remainingBalance}`}
            isValueBold
          />
          <Text variant="label12" color="inkTertiary">
            {t('earn.locked.disclaimer.label')}
          </Text>
        </Box>
      }
    >
      <Button
        onPress={() => {
          close();
          // Fills in what is left of the limit. Nothing is locked by this: the new amount has yet
          // to pass the check.
          onSetToLimit();
        }}
        testID="btn-use-limit"
      >
        {t('earn.locked.limit_exceeded.cta1')}
      </Button>
      <Button
        variant="secondary"
        onPress={() => {
          close();
          void navigationService.push('EarnBonusRateDetailScreenV2');
        }}
      >
        {t('earn.locked.limit_exceeded.cta2')}
      </Button>
    </SheetMessage>
  );
}
