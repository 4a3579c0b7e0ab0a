/*
 * Shows the wallet that receives by default on a button, which opens a sheet to choose between the
 * two. A choice closes the sheet, goes to the server through the mutation, and is confirmed in a
 * snackbar once that has succeeded. The button's label comes from the query, not from the choice,
 * so it changes only when the query has new data.
 */
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, DovraInitialIcon } from 'packages/icons';
import {
  BottomSheetService,
  Box,
  MarkedText,
  Text,
  TouchableHighlight,
  useSnackbar,
  useTheme,
} from 'packages/tessel-ui';
import { RadioButton, RadioButtonState } from 'packages/tessel-ui/selection/RadioButton';
import { ReceiveWalletId, useMutateDefaultReceiveWallet, useQueryDefaultReceiveWallet } from './queries';

/**
 * Keyed by the numeric ids, so that an id from the query leads straight to its label and icon. `as
 * const` keeps the translation keys and icon names as literal types.
 */
const wallets = {
  [ReceiveWalletId.RETAIL]: { label: 'pro.receive.dovra.label', icon: 'retail', testID: 'btn-receive-dovra' },
  [ReceiveWalletId.PRO]: { label: 'pro.receive.pro_spot.label', icon: 'pro', testID: 'btn-receive-dovra-pro' },
} as const;
/**
 * Sets the order in the sheet. It is written out because `Object.keys(wallets)` would give the
 * strings "2" and "3" instead of ids.
 */
const choices = [ReceiveWalletId.RETAIL, ReceiveWalletId.PRO];

/** Says which wallet incoming money goes to, and lets the customer choose the other one. */
export function ReceiveWalletSection() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const snackbar = useSnackbar();
  const wallet = useQueryDefaultReceiveWallet();
  // Stays undefined until the wallet is known. The ids are 2 and 3, both truthy, so `&&` never
  // drops a known wallet.
  const current = wallet.data && wallets[wallet.data];
  const { mutateAsync: change, isPending } = useMutateDefaultReceiveWallet();

  // With the retail wallet current, choosing 3 sends 3 and then shows the text for Pro; choosing 2
  // sends nothing and shows nothing. If the request fails, the error leaves this function before
  // the snackbar, so success isn't announced.
  const choose = async (chosen: ReceiveWalletId) => {
    if (chosen === wallet.data) return;
    // The mutation also waits for its `onSettled`, so the message appears after the refetch that
    // follows the change.
    await change(chosen);
    const text = chosen === ReceiveWalletId.PRO ? 'pro.receive.switch_pro.label' : 'pro.receive.switch_dovra.label';
    snackbar.show({ description: t(text) });
  };
  // Can be reached only while a wallet is known and no change is pending, as the button is missing
  // or disabled otherwise.
  const openChoice = () =>
    BottomSheetService.show({
      // `wallet.data` is the value from the render in which the sheet was opened; the checked
      // entry and the test for an unchanged choice both use it.
      renderContent: ({ close }) => (
        <ChooseDovraWalletBottomSheet
          selectedDovraWalletId={wallet.data}
          onPress={(chosen) => {
            // Closes without waiting for the request; its progress shows on the dimmed button
            // behind the sheet.
            close();
            // The request says itself why it failed.
            choose(chosen).catch(() => {});
          }}
        />
      ),
    });

  // Until there is a wallet to show, `Figure` gets the whole query in the button's place, so its
  // state can be shown there.
  return (
    <Box gap="s">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="xs">
        <Text variant="label14">{t('pro.deposit.v2.receiving_wallet.label')}</Text>
        {current ? (
          <TouchableHighlight
            flexDirection="row"
            alignItems="center"
            gap="xxs"
            minHeight={44}
            px="s"
            borderWidth={1}
            borderColor="canvasOutline"
            borderRadius="s"
            disabled={isPending}
            opacity={isPending ? 0.6 : 1}
            onPress={openChoice}
            testID="dropdown-wallet-select"
          >
            <DovraInitialIcon width={16} height={16} variant={current.icon} aria-hidden />
            <Text variant="label12" fontFamily="Inter-SemiBold">
              {t(current.label)}
            </Text>
            <ChevronDown width={12} height={12} color={colors.inkPrimary} aria-hidden />
          </TouchableHighlight>
        ) : (
          <Figure of={wallet} variant="label12">
            {String}
          </Figure>
        )}
      </Box>
      <Description variant="label12" color="inkTertiary" />
    </Box>
  );
}

/**
 * Shared by the section and the sheet, which style it differently; the caller's props come last
 * and therefore win.
 */
const Description = (props: Partial<Parameters<typeof MarkedText>[0]>) => (
  <MarkedText i18nKey="pro.deposit.v2.receiving_wallet.desc" marks={['plain', 'strong']} {...props} />
);

type ChoiceProps = {
  /**
   * With `undefined` no entry is checked.
   */
  selectedDovraWalletId: ReceiveWalletId | undefined;
  onPress: (walletId: ReceiveWalletId) => void;
};

/**
 * Reports every press, also one on the checked entry, and doesn't close itself: both are left to
 * `onPress`.
 */
function ChooseDovraWalletBottomSheet({ selectedDovraWalletId, onPress }: ChoiceProps) {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      <Box px="m" mb="m" gap="xs">
        <Text variant="h3" textAlign="center" accessibilityRole="header">
          {t('pro.deposit.v2.receiving_wallet.label')}
        </Text>
        <Description variant="label14" color="inkSecondary" textAlign="center" />
      </Box>
      {choices.map((id) => (
        <RadioButton.Item
          key={id}
          status={id === selectedDovraWalletId ? RadioButtonState.CHECKED : RadioButtonState.UNCHECKED}
          onPress={() => onPress(id)}
          testID={wallets[id].testID}
        >
          <Box flexDirection="row" alignItems="center" gap="m">
            <DovraInitialIcon width={24} height={24} variant={wallets[id].icon} aria-hidden />
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t(wallets[id].label)}
            </Text>
          </Box>
        </RadioButton.Item>
      ))}
    </Box>
  );
}
