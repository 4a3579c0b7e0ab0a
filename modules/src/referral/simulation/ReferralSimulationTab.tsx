/*
 * Lets a customer vary the product, the trade amount and the number of direct friends, and shows
 * the commission they would bring. Rates and Pro fees come from two queries; the three choices are
 * local state and no part of a query key, so a press only repeats the calculation. The friends
 * whom those friends bring along can't be set here, as simulateCommission fixes their number.
 */
import { formatRupiah } from 'modules/coins/public';
import { Figure } from 'modules/shared/states/Figure';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { combineQueries, request, useFetch, useQuery } from 'packages/network';
import { maybe, text } from 'packages/network/form';
import { Box, Pills, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { products, useQueryReferralV2Rates } from '../commission';
import { ReferralAmountStepper } from './ReferralAmountStepper';
import { simulateCommission } from './rates';

const K_REFERRAL_V2_PRO_FEE_QUERY_KEY = 'referral-v2_pro_fee';
const K_REFERRAL_TRANSACTION_AMOUNT_DEFAULT = 500_000;
const K_REFERRAL_TRANSACTION_AMOUNT_MIN = 250_000;
/**
 * The default and the minimum are both multiples of this step, so the buttons move through
 * 250,000, 500,000, 750,000 and so on.
 */
const K_REFERRAL_TRANSACTION_AMOUNT_INCREMENT = 250_000;
const K_REFERRAL_LEVEL_1_AMOUNT_DEFAULT = 5;
const K_REFERRAL_LEVEL_1_AMOUNT_MIN = 1;

/** What a trade in Pro costs, in per cent of its amount. */
const proFee = { spot: maybe(text), futures: maybe(text) };

const getProFee = () =>
  request({ url: '/v2/referral-v2/fee/pro', showSnackbarOnError: false, answer: { payload: proFee } });

function useQueryReferralV2ProFee() {
  const fetch = useFetch(getProFee);
  return useQuery({
    queryKey: [K_REFERRAL_V2_PRO_FEE_QUERY_KEY],
    // Unwraps the answer, so the calculation below gets spot and futures directly.
    queryFn: async () => (await fetch()).data.payload,
  });
}

/** Lets customers try out what their friends' trades would bring. */
export function ReferralSimulationTab() {
  const { t } = useTranslation();
  // Undefined is a choice of its own and the initial one: retail rates, applied to the whole
  // amount. The other modes name the Pro fee to use.
  const [mode, setMode] = useState<(typeof products)[number]['fee']>();
  const [amount, setAmount] = useState(K_REFERRAL_TRANSACTION_AMOUNT_DEFAULT);
  const [friends, setFriends] = useState(K_REFERRAL_LEVEL_1_AMOUNT_DEFAULT);
  // Both queries run in each mode, since hooks can't depend on a condition. At the defaults,
  // retail rates of 0.04, 0.02 and 0.01 per cent give 5 × 0.07 = 0.35 per cent of 500,000, or
  // 1,750 rupiah. A result of zero is still a Decimal object and is shown as an amount; only
  // undefined becomes '-'.
  const result = combineQueries([useQueryReferralV2Rates(), useQueryReferralV2ProFee()], (rates, fee) =>
    mode === undefined
      ? simulateCommission({ amount, friends, rates: rates.retail })
      : simulateCommission({ amount, friends, rates: rates.pro, fee: fee[mode] ?? '' }),
  );
  return (
    <StyledScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {products.map(({ key, fee, label }) => (
          <Pills key={key} selected={fee === mode} onPress={() => setMode(fee)}>
            {t(label)}
          </Pills>
        ))}
      </Box>
      <ReferralAmountStepper
        label={t('referral.simulation.amount.label')}
        value={amount}
        min={K_REFERRAL_TRANSACTION_AMOUNT_MIN}
        increment={K_REFERRAL_TRANSACTION_AMOUNT_INCREMENT}
        format={formatRupiah}
        onChange={setAmount}
        testID="referral-transaction"
      />
      <ReferralAmountStepper
        label={t('referral.simulation.friends.label')}
        value={friends}
        min={K_REFERRAL_LEVEL_1_AMOUNT_MIN}
        onChange={setFriends}
        testID="referral-friends"
      />
      <Box bg="canvasSecondary" borderRadius="m" p="m" gap="xxs">
        <Text color="inkSecondary">{t('referral.simulation.result.label')}</Text>
        <Figure of={result} variant="h1" testID="lbl-referral-simulation-result">
          {(rupiah) => (rupiah ? formatRupiah(rupiah) : '-')}
        </Figure>
        <Text variant="label12" color="inkSecondary">
          {t('referral.simulation.result.desc')}
        </Text>
      </Box>
    </StyledScrollView>
  );
}
