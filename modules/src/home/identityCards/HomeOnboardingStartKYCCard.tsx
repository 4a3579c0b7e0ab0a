/*
 * Invites the customer to begin or continue the identity verification, in words chosen by an
 * experiment. Picture, title and button are prepared once, and each variant takes what it needs of
 * them. Two variants tell Bitcoin's price and change and depend on the figures of useBitcoinRise;
 * without these they fall through to the plain card at the end.
 */
import { Arrow, formatRupiah, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { KYCIcon } from 'modules/identity/public';
import { useAuthBoundStore } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_HOME_CLICK_VERIFY_NOW_KYC_CTA } from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import { StepCard } from '../firstCard/StepCard';
import { useBitcoinRise, useIsKYCBegun, useStartKYCCardExperiment } from './useStartKYCCard';

/** Invites to verify the identity. An experiment finds out which words help most. */
export function HomeOnboardingStartKYCCard({ showStepIndicator = true }: { showStepIndicator?: boolean }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { data: variant, isLoading } = useStartKYCCardExperiment();
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  const isBegun = useIsKYCBegun();
  // Undefined while figures are missing. When the year's change is negative, the change since the
  // first known price is taken instead: from 200 to 500 that is (500 − 200) / 200 × 100 = 150
  // percent.
  const rise = useBitcoinRise();
  // Nothing shows until the variant is settled, so the words don't change before the customer's
  // eyes. The return has to stay below the hooks, which React needs in the same order on every
  // render.
  if (isLoading) return null;

  // Two steps are done at this point; undefined makes StepCard leave the indicator out.
  const step = showStepIndicator ? 2 : undefined;
  const picture = <KYCIcon width={120} height={75} />;
  const title = t(isBegun ? 'kyc.home.continue.title' : 'home.onboard_3.title');
  const button = (
    <Button
      testID="btn-kyc-continue"
      onPress={() => {
        logEvent(K_TRACKING_DOVRA_HOME_CLICK_VERIFY_NOW_KYC_CTA);
        // The phone number alone decides the screen. Whether the verification has begun changes
        // the words but not the way.
        void navigationService.navigate(hasPhoneNumber ? 'EKYCIdentityScreen' : 'EKYCPhoneScreen');
      }}
    >
      {t(isBegun ? 'kyc.home.continue.cta' : 'home.onboard_3.cta_1')}
    </Button>
  );

  // Without figures the card says what it says to most.
  if (rise && variant?.value === 'treatment-2') {
    return (
      <StepCard
        {...{ step, picture, title }}
        text={
          <MarkedText
            i18nKey="home.onboard_3.ab1.desc"
            values={{ price: formatNumber(rise.price, 0), token: 'BTC' }}
            marks={['plain', 'strong']}
          />
        }
      >
        <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="s" gap="s">
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="xs">
            <Bitcoin />
            <Change of={rise}>
              {t(rise.isOfAllTime ? 'home.onboard_3.ab1.all_time.label' : 'home.onboard_3.ab1.1y.label')}
            </Change>
          </Box>
          {button}
        </Box>
      </StepCard>
    );
  }
  // Gives StepCard no picture, title or text, so the box with price and change stands directly
  // below the indicator.
  if (rise && variant?.value === 'treatment-3') {
    return (
      <StepCard step={step}>
        <Box bg="subduedSuccess" borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="m" gap="s">
          <Bitcoin />
          <Text variant="h2">{formatRupiah(rise.price)}</Text>
          <Change of={rise}>
            {t(rise.isOfAllTime ? 'home.onboard_3.ab2.all_time.desc' : 'home.onboard_3.ab2.desc')}
          </Change>
          {button}
        </Box>
      </StepCard>
    );
  }
  // The first treatment keeps its text even when the verification has begun, while title and
  // button still follow isBegun. The other two treatments arrive here when they lack figures and
  // read the same as no treatment.
  const text =
    variant?.value === 'treatment-1'
      ? t('home.onboard_3.ab.desc')
      : isBegun
        ? t('kyc.home.continue.desc')
        : t('kyc-blocker.tray.desc', { product: 'Dovra' });
  return <StepCard {...{ step, picture, title, text }}>{button}</StepCard>;
}

const Bitcoin = () => (
  <Box flexDirection="row" alignItems="center" gap="xxs">
    <WalletLogoByCurrencyGroup currencyGroup="BTC" width={16} height={16} />
    <Text variant="label14" fontFamily="Inter-SemiBold">
      Bitcoin
    </Text>
  </Box>
);

function Change({ of: rise, children }: { of: NonNullable<ReturnType<typeof useBitcoinRise>>; children: string }) {
  const { colors } = useTheme();
  // Zero counts as up. Arrow and colour carry the direction, so the figure is shown without its
  // sign: −3.5 becomes a downward arrow in the danger colour beside 3.5.
  const isUp = rise.change.gte(0);
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs">
      <Arrow isArrowUp={isUp} color={colors[isUp ? 'successPrimary' : 'dangerPrimary']} width={14} height={14} />
      <Text
        variant="label12"
        color={isUp ? 'alertSuccess' : 'alertDanger'}
      >{`${formatNumber(rise.change.abs(), 2)}%`}</Text>
      <Text variant="label12" color="inkSecondary">
        {children}
      </Text>
    </Box>
  );
}
