/*
 * Creates a QRIS code for a given amount, shows it until its time is over and watches the history
 * for the payment. `useQueryQrisDeposit` delivers the code together with its end and the ids of
 * earlier deposits, and `useQrisArrival` uses these to count down and to recognise the new
 * deposit. Once the money is found, the customer is led home; if the time ends without it, the
 * code gives way to a view that offers a new one. A hidden poster of the same deposit is mounted
 * beside the page, as the source for the picture that the save button stores.
 */
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircleDovraLogo } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { QrisText } from 'packages/icons';
import type { RouteParams } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { ExpiredView } from '../channels/ExpiredView';
import { useQueryTopupEWalletCalculate } from '../eWallet/queries';
import { TopupInstructionSection } from '../instructions/TopupInstructionSection';
import { depositState } from '../outcome/depositState';
import { useArrival } from '../outcome/useArrival';
import { useArrivalLeadsHome, useGoHome } from '../outcome/useGoHome';
import { DefaultWalletBox } from '../settings/DefaultWalletBox';
import { useQueryEWalletSetting } from '../settings/queries';
import { useDepositHeader } from '../useDepositHeader';
import { QrisFacts } from './QrisFacts';
import { QrisQrCode } from './QrisQrCode';
import { QrisSavedCodeImage } from './QrisSavedCodeImage';
import { QrisSupportBanks } from './QrisSupportBanks';
import { type QrisDeposit, useQueryQrisDeposit } from './useQueryQrisDeposit';
import { useSaveQrisCode } from './useSaveQrisCode';

/** A code that any bank or e-wallet can pay. */
export default function TopupDetailQrisScreen() {
  const { i18n, route, t } = useCommonProps<'TopupDetailQrisScreen'>();
  const { amount, bankId } = route.params;
  const width = useColumnWidth();
  // Each run of this query creates another deposit code at the exchange. Only the retry after an
  // error and the button of the expired view call its `refetch`.
  const deposit = useQueryQrisDeposit({ amount });
  // The rest, `arrival`, belongs to the history query: pulling the page down looks for the money
  // again and leaves the code as it is.
  const { hasArrived, isTimeOver, ...arrival } = useQrisArrival(deposit.data, { amount, bankId });
  // The only sign of waiting here is the clock, so `isAwaited` is just its opposite, and 'gone'
  // can't come out. When the time is over, `hasArrived: false` gives 'expired', while an undefined
  // one gives 'open': the code stays until the history has been read.
  const isExpired = depositState({ isAwaited: !isTimeOver, hasArrived, isTimeOver }) === 'expired';
  // Needed only for the instruction links below, one for English and one for all other languages.
  const { data: setting } = useQueryEWalletSetting(bankId);
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  // Filled once `deposit.data` has mounted the poster; the save button is disabled without that
  // data, so a capture has a view to work on.
  const poster = useRef<View>(null);
  const { save, isSaving } = useSaveQrisCode(poster);
  useDepositHeader();

  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      {deposit.data && <QrisSavedCodeImage ref={poster} deposit={deposit.data} username={username} />}
      <StyledScrollView
        flex={1}
        bg="canvasPrimary"
        contentContainerStyle={{ padding: 16, gap: 16 }}
        refreshControl={<RefreshControl refreshing={arrival.isRefetching} onRefresh={() => void arrival.refetch()} />}
      >
        <Section
          of={deposit}
          loading={<LoadingCode />}
          failed={(retry) => (
            <ErrorCard
              title={t('deposit.qris.error.title')}
              description={t('deposit.qris.error.desc')}
              ctaText={t('deposit.qris.error.button')}
              ctaAction={retry}
            />
          )}
        >
          {({ qr_string }) =>
            isExpired ? (
              <ExpiredView handleNavigateRetryDeposit={() => void deposit.refetch()} />
            ) : (
              <Box alignItems="center" gap="s">
                <QrisText />
                <QrisQrCode value={qr_string} size={width - 64} username={username} />
              </Box>
            )
          }
        </Section>
        <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" overflow="hidden">
          <Box px="m" py="xs">
            <QrisFacts of={deposit} username={username} />
          </Box>
          <Box bg="canvasSecondary" p="m" gap="xs">
            <Text variant="label12" color="inkSecondary">
              {t('deposit.qris.how_to_pay.desc')}
            </Text>
            <QrisSupportBanks />
            <Text variant="label12" color="inkSecondary">
              {t('deposit.qris.how_to_pay.desc2')}
            </Text>
            <Button
              mt="xs"
              disabled={!deposit.data || isExpired}
              loading={isSaving || deposit.isLoading}
              onPress={() => void save()}
              testID="btn-save-code"
            >
              {t('deposit.qris.save_code.cta')}
            </Button>
          </Box>
        </Box>
        <DefaultWalletBox />
        <TopupInstructionSection
          uri={i18n.language === 'en' ? setting?.depositInstructionUrl_EN : setting?.depositInstructionUrl_ID}
        />
      </StyledScrollView>
    </ScreenContainer>
  );
}

/** Leads home once the money is there: nobody is to pay a second time. */
function useQrisArrival(
  deposit: QrisDeposit | undefined,
  { amount, bankId: type }: RouteParams['TopupDetailQrisScreen'],
) {
  // The history may give the total with costs instead of the amount entered. Until the costs are
  // known, only the entered amount is looked for.
  const { data: costs } = useQueryTopupEWalletCalculate({ amount, type });
  const { seconds, restart } = useCountdown(1);
  const until = deposit?.until;
  // Starts the countdown anew whenever a code with another end arrives, such as after a retry from
  // the expired view.
  useEffect(() => {
    // Rounded up, so that a code isn't called over while part of a second is left, and never below
    // zero: 90.2 seconds left start at 91, an end 5 seconds ago starts at 0.
    if (until) restart(Math.max(0, Math.ceil((Date.parse(until) - Date.now()) / 1000)));
  }, [until, restart]);
  // Looking begins only with the deposit, since `before` comes with it. If the earlier deposits
  // couldn't be read, `before` is undefined, and `useArrival` takes those in its own first answer
  // as the old ones.
  const arrival = useArrival({
    amounts: [amount, ...(costs ? [String(costs.total)] : [])],
    before: deposit?.before,
    isDue: deposit !== undefined,
  });
  // Called without options, `useGoHome` leads to the area where the customer works, not
  // necessarily the retail one.
  useArrivalLeadsHome(arrival.hasArrived, amount, useGoHome());
  // A deposit without a known end is never over, whatever the countdown says.
  return { ...arrival, isTimeOver: until !== undefined && seconds === 0 };
}

/**
 * The minimum height holds room for the code, so that the content below moves less when it
 * appears.
 */
function LoadingCode() {
  const { t } = useCommonProps();
  return (
    <Box alignItems="center" justifyContent="center" gap="m" minHeight={280}>
      <LoadingCircleDovraLogo />
      <Text variant="label14" color="inkSecondary">
        {t('deposit.qris.loading.label')}
      </Text>
    </Box>
  );
}
