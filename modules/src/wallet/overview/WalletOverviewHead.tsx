/*
 * Shows what all wallets are worth together, how that splits up as a pie chart, and the one action
 * that fits the visitor: a transfer for customers who are logged in, an invitation to register for
 * guests. The total is wrapped as a query state, so that the figure and the chart agree on whether
 * it is known and share one way to fetch again.
 */
import { TotalValue } from 'modules/coins/public';
import { useProAuthGuardCallback } from 'modules/identity/public';
import { useAuth } from 'packages/auth/useAuth';
import { SheetMessage } from 'packages/components/SheetMessage';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import type { QueryState } from 'packages/network';
import { BottomSheetService, Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_CLICK_TRANSFER_BUTTON_PRO } from 'packages/tracking/events';
import type { UnifiedWallet } from './joinWallets';
import { WalletOverviewPieChart } from './WalletOverviewPieChart';

/**
 * Only refetch is taken from the query; the rest of its state is derived from the total.
 */
type Props = Pick<UnifiedWallet, 'values' | 'total'> & Pick<QueryState<unknown>, 'refetch'>;

/** The total of all wallets and its shares; both need every wallet. */
export function WalletOverviewHead({ values, total: data, refetch }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  // A missing total counts as an error and not as loading, so this head has no loading state of
  // its own. A total of undefined gives isError true; any other value goes to the chart as known.
  const total = { data, isError: data === undefined, refetch };
  return (
    <Box p="m" gap="l">
      <TotalValue
        of={total}
        title={t('wallet.total_value.title')}
        icon={<HelpOutline width={17} height={17} color={colors.inkTertiary} />}
        onPressTitle={explainTotal}
      />
      <Box>
        <Section of={total}>{(known) => <WalletOverviewPieChart values={values} total={known} />}</Section>
        {!isLoggedIn && <NonLoginState />}
      </Box>
      {isLoggedIn && <TransferButton />}
    </Box>
  );
}

/**
 * Needs nothing from the component, so it stands outside and stays the same function in each
 * render. Confirming merely closes the sheet.
 */
const explainTotal = () =>
  BottomSheetService.show({ renderContent: ({ close }) => <TotalAssetValueBottomSheet onConfirm={close} /> });

function TotalAssetValueBottomSheet({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={t('wallet.total_asset_value.label')} text={t('wallet.total_asset_value.desc')}>
      <Button onPress={onConfirm}>{t('onboarding.button.understand')}</Button>
    </SheetMessage>
  );
}

/** Lies over an example, so that guests see what they would get. */
function NonLoginState() {
  // Fills the parent box, which holds only the chart section besides, so the total above stays
  // uncovered. The first child is a canvas-coloured layer at 0.9 opacity that lets the chart show
  // faintly; the text and button must come after it, or they would be drawn underneath.
  const { t } = useTranslation();
  return (
    <Box position="absolute" top={0} bottom={0} left={0} right={0} alignItems="center" justifyContent="center" gap="m">
      <Box position="absolute" top={0} bottom={0} left={0} right={0} bg="canvasPrimary" opacity={0.9} />
      <Text fontFamily="Inter-SemiBold" textAlign="center" px="xl">
        {t('wallet.overview.empty.non_login.message')}
      </Text>
      <Button
        height={40}
        containerProps={{ minWidth: 168 }}
        onPress={() => void navigationService.navigate('RegisterScreen')}
      >
        {t('wallet.button.register')}
      </Button>
    </Box>
  );
}

function TransferButton() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Logging sits inside the guarded callback, so a press that the guard holds back leaves no
  // event. The transfer opens with IDR going from RETAIL to PRO.
  const transfer = useProAuthGuardCallback(() => {
    logEvent(K_TRACKING_CLICK_TRANSFER_BUTTON_PRO, { symbol: 'IDR' });
    void navigationService.navigate('TransferBalanceScreen', { source: 'RETAIL', destination: 'PRO', symbol: 'IDR' });
  });
  return <Button onPress={transfer}>{t('pro.trade.transfer.title')}</Button>;
}
