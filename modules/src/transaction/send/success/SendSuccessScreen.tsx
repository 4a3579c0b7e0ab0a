/*
 * Shows how a send stands after it was accepted, going by the transaction record and not by the
 * answer to the request. The outer screen queries the record, sends a failed one on to the detail
 * screen and counts a successful one for the rating prompt. Sent then draws the record together
 * with what the route parameters carry, such as wallet, username and card, and Fee draws the one
 * row whose look depends on who pays.
 */
import { getTokenNameFromWalletChild, useQueryWalletChild, WalletLogo } from 'modules/coins/public';
import {
  getAmount,
  getExchangeValue,
  getIDRTFeeTexts,
  getTransactionStatus,
  replaceDotWithComma,
  type TransactionRecord,
  useQueryTransactionDetail,
} from 'modules/records/public';
import { getReadibilityColorThemeName } from 'modules/shared/cards/getReadibilityColor';
import { RatingTracker } from 'modules/shared/controls/RatingTracker';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { PageMessage } from 'modules/shared/states/PageMessage';
import { ScreenContainer } from 'packages/components';
import { CheckmarkRipple, LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { Send } from 'packages/icons';
import { retailAppStore } from 'packages/navigation';
import { useBackLeadsHome } from 'packages/navigation/browserBack';
import { openAddress } from 'packages/platform/addresses';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { truncateAddress } from 'packages/utils';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { ThematicSendCard } from '../greeting/ThematicSendCard';
import { useAddressOwner } from '../recipient/contacts/useAddressOwner';
import { K_ESTIMATE_TIME_SEND_BY_BLOCKCHAIN } from './constants';

/**
 * The estimate shown for a blockchain that has no entry in the table of times.
 */
const SOON = '10';

/** The exchange has taken a send: it has arrived, or is on its way. */
export default function SendSuccessScreen() {
  const { navigationService, route, t } = useCommonProps<'SendSuccessScreen'>();
  const { transactionId } = route.params;
  const detail = useQueryTransactionDetail({ transactionId });
  const giveWay = useGiveWay();
  useBackLeadsHome();

  // Shared by the loading and the failed state, so the customer can leave in either without
  // waiting for the record.
  const home = (
    <Button variant="tertiary" mt="xs" onPress={() => void navigationService.resetToFeatureStack()}>
      {t('error.button.back_to_home')}
    </Button>
  );
  const { status } = detail.data ?? {};
  // The status is undefined until the record is there, and that must not count as a failure.
  const hasFailed = status !== undefined && getTransactionStatus(status) === 'failed';
  // Navigation is a side effect, so it waits for the effect instead of happening during render. It
  // also runs when a later fetch turns the status into a failed one.
  useEffect(() => {
    if (hasFailed) giveWay('TransactionDetailScreen', { transactionId });
  }, [hasFailed, giveWay, transactionId]);
  // Depends on the status alone, so further renders with an unchanged 'success' do not report the
  // event again.
  useEffect(() => {
    if (status === 'success') RatingTracker.handlePositiveEvent();
  }, [status]);

  // Two kinds of failure are kept apart. If the query fails, the send itself was still accepted,
  // so the page says so and offers to load again. If the record says the send failed, nothing is
  // drawn, because the success view would otherwise flash up before the effect leaves the screen.
  return (
    <Section
      of={detail}
      loading={
        <ScreenContainer>
          <LoadingCircle style={{ flex: 1 }} />
          <Box p="m">{home}</Box>
        </ScreenContainer>
      }
      failed={(retry) => (
        // The money has left: nobody may think otherwise and send it again.
        <PageMessage title={t('send.accepted.title')} description={t('send.accepted.desc', { transactionId })}>
          <Button onPress={() => void retry()}>{t('send.accepted.cta')}</Button>
          {home}
        </PageMessage>
      )}
    >
      {(record) => (hasFailed ? null : <Sent record={record} />)}
    </Section>
  );
}

/**
 * Takes only the record as a prop and reads the rest from the route, so it works only inside
 * SendSuccessScreen.
 */
function Sent({ record }: { record: TransactionRecord }) {
  const { colors, navigationService, route, t } = useCommonProps<'SendSuccessScreen'>();
  const { greetingCard, username, wallet, walletChild } = route.params;
  // A record without a correspondent gives an empty object, so the reads below yield undefined
  // instead of throwing.
  const to = record.correspondent_address?.to_address ?? {};
  const network = useQueryWalletChild({ tokenSymbol: to.currency });
  const me = useQueryDovraUsernameMe().data?.data.payload?.username ?? '';
  // The username behind the address, needed as the receiver on a shared card when the send carried
  // no username.
  const owner = useAddressOwner(to)?.username;

  // Uses || so that an empty colour falls back to the product colour as well.
  const color = wallet.color || colors.productPrimary;
  // This is the name of a theme colour. Text takes the name as it is, while LabelValue needs the
  // value, hence colors[ink].
  const ink = getReadibilityColorThemeName(color, { colors });
  const hasArrived = record.status === 'success';
  const { fee_amount, fee_label = '' } = record.transaction_amount;
  // The fee tells the two kinds of send apart: '0.00001' counts as on chain, while '0' and a
  // missing fee, which becomes NaN, count as inside. The network line, the network row and the fee
  // row all follow from this.
  const isOnChain = Number(fee_amount) > 0;
  const amount = getAmount(record, 'transfer_amount') ?? '0';
  const inside = t('send.header.dovra');
  const row = { labelColor: colors[ink] };

  // Does nothing without a card. The receiver is the username of the send, else the owner found
  // for the address, else an empty text.
  const share = () =>
    greetingCard &&
    void navigationService.navigate('GreetingCardShareScreen', {
      ...greetingCard,
      currency: getTokenNameFromWalletChild(walletChild) ?? '',
      receiver: username || owner || '',
      sender: me,
      wallet,
    });
  // Reads the app mode at the moment of the press, so a change since the last render is respected.
  // The stack is reset, not pushed to, so the finished send is not left beneath the wallet.
  const goOn = () => {
    const isPro = retailAppStore.getState().appMode.currAppMode === 'PRO';
    const { currencyGroup } = wallet;
    void navigationService.resetWithFeatureStack(isPro ? 'ProWalletScreen' : 'WalletDetailScreen', { currencyGroup });
  };

  // Background and status bar take the colour of the wallet, and the texts take the ink chosen to
  // be readable on it. The waiting text with its estimate disappears once the send has arrived.
  // The card offers sharing only if it has an image, and the explorer button needs a
  // reference_tx_id. If that address cannot be opened, the error is swallowed and the customer
  // stays here.
  return (
    <ScreenContainer style={{ backgroundColor: color }} statusBarProps={{ backgroundColor: color }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }} testID="send_on_progress">
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs">
          <WalletLogo wallet={wallet} width={24} height={24} />
          <Text variant="label14" fontFamily="Inter-SemiBold" color={ink}>
            {`${wallet.name} (${getTokenNameFromWalletChild(walletChild)})`}
          </Text>
        </Box>
        <Text variant="label12" color={ink} textAlign="center">
          {isOnChain ? walletChild.tokenType : inside}
        </Text>
        <Box alignItems="center" my="xl">
          {hasArrived ? (
            <CheckmarkRipple />
          ) : (
            <Box
              width={68}
              height={68}
              borderRadius="full"
              bg="staticLight"
              alignItems="center"
              justifyContent="center"
            >
              <Send width={40} height={40} color={color} />
            </Box>
          )}
        </Box>
        <Text variant="h1" color={ink} textAlign="center" accessibilityRole="header">
          {t(hasArrived ? 'send.confirm_instant.title' : 'send.confirm_wait.title', { amount })}
        </Text>
        {!hasArrived && (
          <Text variant="label14" color={ink} textAlign="center" mt="xs">
            {t('send.confirm_wait.description', {
              blockchain_name: network?.blockchainName,
              estimate_time: K_ESTIMATE_TIME_SEND_BY_BLOCKCHAIN[walletChild.blockchain] ?? SOON,
            })}
          </Text>
        )}
        <Box mt="xl">
          <LabelValue
            {...row}
            label={t('send.review.label.destination')}
            value={username || truncateAddress(to.address ?? '')}
            isValueBold
          />
          {greetingCard && (
            <ThematicSendCard
              greetingCard={greetingCard}
              ctaText={greetingCard.themeImage ? t('send.\u200bthematic.\u200bshare.cta') : undefined}
              handlePressOnText={share}
            />
          )}
          <LabelValue
            {...row}
            label={t('history.detail.label.network')}
            value={isOnChain ? network?.blockchainName : inside}
            isValueBold
          />
          {getIDRTFeeTexts(record).map((fee) => (
            <LabelValue
              key={fee.id}
              {...row}
              label={`${fee.name} (${replaceDotWithComma(fee.percentage)}%)`}
              value={`Rp ${fee.amount}`}
            />
          ))}
          <Fee record={record} isWaived={fee_label.includes('staking_benefit')} isPaid={isOnChain} ink={ink} />
          <Box height={1} my="xs" bg={ink} opacity={0.2} />
          <LabelValue
            {...row}
            label={t('send.review.total.label')}
            value={getAmount(record, 'total_amount') ?? '0'}
            isValueBold
          />
        </Box>
      </ScrollView>
      <Box px="m" pb="s" gap="xs">
        <Button buttonColor="staticLight" textColor="staticDark" onPress={goOn} testID="btn-confirm">
          {t('send.button.confirm')}
        </Button>
        {record.reference_tx_id ? (
          <Button
            variant="text-button"
            textColor={ink}
            onPress={() => void openAddress(record.reference_tx_id!).catch(() => {})}
            testID="btn-explorer"
          >
            {t('send.button.blockchain_explorer')}
          </Button>
        ) : null}
      </Box>
    </ScreenContainer>
  );
}

/**
 * A waiver goes before a payment: with both flags set, the fee is shown as free.
 */
type FeeProps = {
  record: TransactionRecord;
  isWaived: boolean;
  isPaid: boolean;
  ink: ReturnType<typeof getReadibilityColorThemeName>;
};

/**
 * There are three looks. A waived fee is struck through with the word for free beneath it, a paid
 * one has its exchange value beneath it, and otherwise the amount stands alone. A record without a
 * fee amount shows the word for free in its place.
 */
function Fee({ record, isWaived, isPaid, ink }: FeeProps) {
  const { colors, t } = useCommonProps();
  const free = t('send.review.label.free');
  // Becomes false when the fee is neither waived nor paid, and the second line is then left out.
  const detail = isWaived ? free : isPaid && getExchangeValue(record, 'fee_amount');
  return (
    <LabelValue
      labelColor={colors[ink]}
      label={t('send.review.fee.label')}
      value={
        <Box alignItems="flex-end">
          <Text variant="label14" color={ink} style={isWaived && { textDecorationLine: 'line-through' }}>
            {getAmount(record, 'fee_amount') ?? free}
          </Text>
          {detail ? (
            <Text variant="label12" color={ink}>
              {detail}
            </Text>
          ) : null}
        </Box>
      }
    />
  );
}
