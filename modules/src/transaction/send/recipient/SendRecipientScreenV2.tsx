/*
 * Finds the wallet for the currency in the route, then the ways it can be sent, and only then
 * shows RecipientSelectV2. Maintenance for the currency takes the place of the whole screen. A
 * code that isn't in the catalogue ends in NotOffered, which looks at the balance to choose its
 * words. For IDR an onboarding comes on top of this, and closing it uses the same goBack as the
 * button of NotOffered.
 */
import { useNavigation } from '@react-navigation/native';
import { type SupportedCurrency, useQueryBalanceWallet, useQueryWallets, WalletLogo } from 'modules/coins/public';
import { MaintenanceView } from 'modules/shared/maintenance/MaintenanceView';
import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { OnboardingIDRT } from './onboarding/OnboardingIDRT';
import { RecipientSelectV2 } from './RecipientSelectV2';
import { useSendWays } from './useSendWays';

/** The first step of a send: who gets it. */
export default function SendRecipientScreenV2() {
  const { t, route } = useCommonProps<'SendRecipientScreenV2'>();
  // Links may write a code in small letters.
  const currencyGroup = (route.params?.currencyGroup || 'IDR').toUpperCase();
  const catalogue = useQueryWallets();
  // Undefined while the catalogue loads and also for an unknown code; catalogue.data tells the two
  // apart below.
  const wallet = catalogue.data?.find((known) => known.currencyGroup === currencyGroup);
  // The key is in small letters although the code is in capitals: 'IDR' asks for 'send.idr'.
  const maintenance = useQueryMaintenanceModes({ queryKey: `send.${currencyGroup.toLowerCase()}` });
  const goBack = useGoBackOrHome();
  useNavigationHeader({
    navigation: useNavigation(),
    headerTitle: () => <SendScreenHeader wallet={wallet} />,
  });

  // Stands below the hooks, since React needs the same hooks on each render. Until there is an
  // answer, data is undefined and the usual screen shows.
  if (maintenance.data?.length) {
    return <MaintenanceView title={t('maintenance.send.title')} description={t('maintenance.send.label')} />;
  }
  // The wallet goes in as a list, so that loading and missing stay apart: no catalogue gives
  // undefined, an unknown code [[]].flat(), which is [], and a known one [wallet].
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="send_recipient_screen">
      <Section
        of={{ ...catalogue, data: catalogue.data && [wallet ?? []].flat() }}
        loading={<Shapes />}
        failed={(retry) => <BasicErrorView retry={retry} />}
        empty={<NotOffered currencyGroup={currencyGroup} goBack={goBack} />}
      >
        {([known]) => known && <Recipients wallet={known} />}
      </Section>
      {wallet?.currencyGroup === 'IDR' && <OnboardingIDRT transactionType="send" wallet={wallet} onClose={goBack} />}
    </ScreenContainer>
  );
}

/** For a coin that the exchange doesn't know, or knew once: some customers still have it. */
function NotOffered({ currencyGroup, goBack }: { currencyGroup: string; goBack: () => void }) {
  const { t } = useCommonProps();
  const { data: balance } = useQueryBalanceWallet({ currencyGroup });
  // Undefined until a balance is read, and the wording for an unknown coin shows meanwhile. A
  // balance of '0.5' gives true and the wording for a coin that is gone, '0' gives false.
  const isHeld = readDecimalText(balance?.summarized_balance)?.gt(0);
  return (
    <EmptyState
      title={t(isHeld ? 'send.gone.title' : 'send.unknown_currency.title', { token: currencyGroup })}
      text={t(isHeld ? 'send.gone.desc' : 'send.unknown_currency.desc')}
      button={t('send.unknown_currency.cta')}
      onPress={goBack}
    />
  );
}

/**
 * A component of its own, because useSendWays needs a wallet and a hook can't be called under a
 * condition: it is mounted only once the wallet is known.
 */
const Recipients = ({ wallet }: { wallet: SupportedCurrency }) => (
  <Section of={useSendWays(wallet)} loading={<Shapes />} failed={(retry) => <BasicErrorView retry={retry} />}>
    {(ways) => <RecipientSelectV2 wallet={wallet} ways={ways} />}
  </Section>
);

/**
 * Serves both waits, for the catalogue and then for the ways, so the screen looks the same through
 * them. The title is the one that RecipientSelectV2 shows afterwards.
 */
function Shapes() {
  const { t } = useCommonProps();
  return (
    <Box px="m" gap="l">
      <Text variant="h2" pt="xs">
        {t('send.select_address.title')}
      </Text>
      <RowShapes length={5} />
    </Box>
  );
}

function SendScreenHeader({ wallet }: { wallet: SupportedCurrency | undefined }) {
  const { t } = useCommonProps();
  // The header is drawn before the catalogue has come. It stays blank until then, and for a code
  // that isn't in it.
  if (!wallet) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs">
      <WalletLogo wallet={wallet} width={16} height={16} />
      <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1} testID="lbl-send-coin">
        {t('send.header', { name: wallet.name, token: wallet.wallets[0]?.tokenSymbol })}
      </Text>
    </Box>
  );
}
