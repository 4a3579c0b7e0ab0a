/*
 * Shows a send with its current fee and builds the request that the swipe confirms. The screen
 * turns the route's parameters into a payment and hands it to one component per chain type. Each
 * combines a fee estimate with the coin's balance, and works out from the two the fee, the amount
 * that leaves and whether the coin suffices. Only if it does is there a send to hand to the page.
 * On confirmation that goes to useConfirmSend, along with the time of the estimate.
 */
import { useNavigation } from '@react-navigation/native';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  ChainType,
  coinText,
  getGasFeePayload,
  getTotalGasFee,
  rupiahText,
  useQueryTransactionFeesEVM,
  useQueryTransactionFeesSolana,
  useW3WStore,
} from 'modules/web3-wallet/core/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { combineQueries } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { asChoice, type Chosen, isComplete, settleChoice } from './fee/choice';
import { FeeSection } from './fee/FeeSection';
import { Notice } from './fee/Notice';
import { LoadingFee } from './LoadingFee';
import { canPayFee, labelOf, type Payment, paymentOf, sentOf, useCoinBalance } from './payment';
import { SummaryPage } from './SummaryPage';
import { useAsOfNow } from './useAsOfNow';
import { useConfirmSend } from './useConfirmSend';
import type { Web3Send } from './web3Send';

/** What will be sent, to whom and at what price, before the customer says yes. */
export default function W3WSendSummaryScreen() {
  const { route, t } = useCommonProps<'W3WSendSummaryScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('web3.send.summary.header') });
  const payment = paymentOf(route.params);
  // Two components and not one with a branch, because each chain needs other hooks and hooks can't
  // be called conditionally. Any other chain type shows an empty screen.
  if (payment.chain.chain_type === ChainType.evm) return <SummaryOnEvm payment={payment} />;
  return payment.chain.chain_type === ChainType.solana ? <SummaryOnSolana payment={payment} /> : null;
}

/** What the fee depends on, and what is sent in the end. */
function useWhat({ type, token, nft, amount, chain, to }: Payment) {
  const { walletID: wallet_id, getWalletAddress } = useW3WStore(({ W3WID }) => W3WID);
  // A toFixed without places writes plain digits, where toString may turn 0.00000001 into 1e-8.
  // The assertions on token and nft rely on paymentOf setting the one that the type names.
  const question = {
    amount: type === 'token' ? amount.toFixed() : (nft?.amount ?? '1'),
    blockchain_id: chain.id,
    fiat_currency: token?.currency ?? 'IDR',
    to,
    wallet_id,
    ...(type === 'token' ? { token_id: token!.id } : { nft_id: nft!.id }),
  };
  // The sender's address is used on EVM only; the Solana component leaves it aside.
  return { question, from: getWalletAddress(chain.chain_type), common: { to, wallet_id } };
}

function SummaryOnEvm({ payment }: { payment: Payment }) {
  const { token, nft, chain, coin } = payment;
  const { question, from, common } = useWhat(payment);
  // An NFT is found through the contract of its collection, a token through its own.
  const contract = token ? token.contract_address : nft?.collection.contract_address;
  const estimate = useQueryTransactionFeesEVM({ ...question, from, token_address: contract });
  const balance = useCoinBalance(payment);
  // Holds what the customer picked, undefined until then, and not what it was settled to. So the
  // pick is settled anew whenever fees or balance change.
  const [chosen, setChosen] = useState<Chosen>();
  // Fee and balance are fetched again together, since the amount and the check both rest on the
  // two. The balance may come without a refetch, hence the optional call.
  const { confirm, isBusy } = useConfirmSend(payment, () => Promise.all([estimate.refetch(), balance.refetch?.()]));

  // The order matters: the balance gives canPay, that settles the choice, the choice gives the
  // fee, and the fee gives the amount sent. Doing it in one pass keeps all figures on the page
  // from the same estimate.
  const known = combineQueries([useAsOfNow(estimate), balance], (fees, held) => {
    const canPay = canPayFee(payment, held);
    const settled = settleChoice(chosen, fees, canPay);
    const choice = asChoice(settled, fees);
    const { totalGasFee: fee, fiatPrice } = getTotalGasFee(choice);
    const sent = sentOf(payment, held, fee);
    const isShort = !canPay(fee);
    // Enough coin isn't sufficient: the choice must also pass isComplete before a send is built.
    const isReady = !isShort && isComplete(choice);
    return { fees, canPay, settled, choice, fee, fiatPrice, sent, isShort, isReady };
  });
  const { data } = known;
  // The time tells useConfirmSend how old the estimate behind this agreement is.
  const agree = (agreed: Web3Send) => confirm(agreed, estimate.dataUpdatedAt);

  // Undefined keeps the swipe locked. The token's amount is data.sent, so a fee that comes out of
  // the amount is already taken off. An NFT is sent as '1'.
  const send = (): Web3Send | undefined => {
    if (!data?.isReady) return undefined;
    const transfer = { ...common, from, network: chain.name, gas: getGasFeePayload(data.choice) };
    const shown = { label: labelOf(payment, data.sent), sent: token ? data.sent.toFixed() : '1' };
    return token
      ? { ...shown, kind: 'tokenEVM', transfer: { ...transfer, amount: data.sent.toFixed(), token_id: token.id } }
      : { ...shown, kind: 'nftEVM', transfer: { ...transfer, amount: '1', nft_id: nft!.id } };
  };

  // What is sent can fall below zero when the fee exceeds the coin it comes out of; -0.005 is then
  // shown as 0. The rupiah total adds both parts: 2 tokens at 15,000 and a fee of 3,000 make
  // 33,000. Without a price it becomes NaN, and not a sum that leaves out the token. An NFT gets
  // no total.
  return (
    <SummaryPage payment={payment} sent={shownOf(payment, data)} ready={send()} onConfirm={agree} isBusy={isBusy}>
      <Section of={known} loading={<LoadingFee />} failed={failedFee}>
        {({ fees, canPay, settled, isShort, fee, fiatPrice, sent }) => (
          <>
            <FeeSection
              fees={fees}
              symbol={coin.symbol}
              chosen={settled}
              onChange={setChosen}
              canPay={canPay}
              isShort={isShort}
            />
            {token && (
              <Box mx="m" pt="s" borderTopWidth={1} borderColor="outline">
                <Total
                  amount={`${coinText(token.symbol, bn.max(sent, 0))} + ${coinText(coin.symbol, fee)}`}
                  rupiah={rupiahText(fiatPrice.plus(bn.max(sent, 0).times(token.price ?? Number.NaN)))}
                />
              </Box>
            )}
          </>
        )}
      </Section>
    </SummaryPage>
  );
}

function SummaryOnSolana({ payment }: { payment: Payment }) {
  const { t } = useCommonProps();
  const { token, nft, coin, isWholeCoin, amount } = payment;
  const { question, common } = useWhat(payment);
  const estimate = useQueryTransactionFeesSolana(question);
  const balance = useCoinBalance(payment);
  const { confirm, isBusy } = useConfirmSend(payment, () => Promise.all([estimate.refetch(), balance.refetch?.()]));

  // There are no speeds to choose from here, so the estimate's single fee decides everything. A
  // missing price makes fiatPrice NaN and not zero, which would look like a free send.
  const known = combineQueries([useAsOfNow(estimate), balance], (fees, held) => {
    const fee = bn(fees.fee);
    return {
      fee,
      fiatPrice: fee.times(fees.fiat_price ?? Number.NaN),
      sent: sentOf(payment, held, fee),
      isShort: !canPayFee(payment, held)(fee),
    };
  });
  const { data } = known;
  const agree = (agreed: Web3Send) => confirm(agreed, estimate.dataUpdatedAt);

  // Where the whole coin goes, the request says 'max' and not a figure; the label and sent still
  // carry the amount worked out from this estimate. Any other amount goes out as the payment has
  // it.
  const send = (): Web3Send | undefined => {
    if (!data || data.isShort) return undefined;
    const shown = { label: labelOf(payment, data.sent), sent: token ? data.sent.toFixed() : '1' };
    return token
      ? {
          ...shown,
          kind: 'tokenSolana',
          transfer: { ...common, amount: isWholeCoin ? 'max' : amount.toFixed(), token_id: token.id },
        }
      : { ...shown, kind: 'nftSolana', transfer: { ...common, amount: '1', nft_id: nft!.id } };
  };

  // The fee is marked with "~" as an estimate. If the coin doesn't cover it, the notice explains
  // why the swipe stays locked.
  return (
    <SummaryPage payment={payment} sent={shownOf(payment, data)} ready={send()} onConfirm={agree} isBusy={isBusy}>
      <Section of={known} loading={<LoadingFee />} failed={failedFee}>
        {({ fee, fiatPrice, isShort }) => (
          <>
            <Box px="m">
              <Total
                label={t('web3.send.summary.fee.label')}
                amount={`~ ${coinText(coin.symbol, fee)}`}
                rupiah={`~ ${rupiahText(fiatPrice)}`}
              />
            </Box>
            {isShort && (
              <Notice
                title={t('web3.send.insufficient_fee.notice.sol.title', { native_token: coin.symbol })}
                text={t('web3.send.insufficient_fee.notice.sol.desc', { native_token: coin.symbol })}
              />
            )}
          </>
        )}
      </Section>
    </SummaryPage>
  );
}

/**
 * Can stand below the components that use it, because they read it only when they render, after
 * the module has loaded.
 */
const failedFee = (retry: () => Promise<void>) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />;

/** Where the fee comes out of the amount, nobody knows that before the fee. */
const shownOf = ({ isWholeCoin, amount }: Payment, known?: { sent: Decimal }): Decimal | undefined =>
  isWholeCoin ? known && bn.max(known.sent, 0) : amount;

/**
 * Without a label the row is the total and its label is bold; the Solana fee passes its own and
 * stays plain.
 */
function Total({ label, amount, rupiah }: { label?: string; amount: string; rupiah: string }) {
  const { t } = useCommonProps();
  return (
    <LabelValue
      label={label ?? t('web3.send.summary.total.label')}
      isLabelBold={!label}
      valueWidth={2}
      value={
        <Box alignItems="flex-end">
          <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right" testID="lbl-send-total">
            {amount}
          </Text>
          <Text variant="label12" color="inkTertiary" textAlign="right">
            {rupiah}
          </Text>
        </Box>
      }
    />
  );
}
