/*
 * Shows the form that moves an amount between two own wallets and starts the transfer. The state
 * of the form comes from useTransferForm; the whole of it goes to useTransferPress, which returns
 * the action and whether it is running, and its entry goes to useKeypad. The amount field takes no
 * touches itself: the on-screen keyboard and the percentage buttons both work on that one entry.
 * During a transfer the form is disabled without being dimmed, while scrolling stays outside the
 * disabled part.
 */
import { useNavigation } from '@react-navigation/native';
import { formatRupiah, useOnceKnown } from 'modules/coins/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { K_TRANSFER_BALANCE_TEST_LABEL } from 'modules/pro/core/public';
import { NothingToReceiveWith } from 'modules/pro/shared/public';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { shareOf } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { useKeypad } from 'modules/shared/amount/useKeypad';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { useGroupQuery } from 'packages/network';
import { Box, Button, HeaderTitleWithSubtitle, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useCallback } from 'react';
import { ScrollView } from 'react-native';
import { AssetLine, SkeletonLoadingTransferText } from './AssetLine';
import { openWithdrawableBalance } from './sheets';
import { useTransferForm } from './useTransferForm';
import { useTransferPress } from './useTransferPress';
import { WalletPicker } from './WalletPicker';
import { ownWallets } from './wallets';

const { ET_TF, BTN_TRANSFER, LBL_ACTUAL_QUOTE, LBL_BALANCE_TF } = K_TRANSFER_BALANCE_TEST_LABEL;

/** Moves money between the customer's own wallets. */
export default function TransferBalanceScreen() {
  const { colors, navigationService, route, t } = useCommonProps<'TransferBalanceScreen'>();
  const form = useTransferForm(route.params);
  const { sides, assets, asset, choose, available, amount, worth, decimals, entry, setEntry } = form;
  const { source, destination } = sides;
  const { transfer, isBusy } = useTransferPress(form);
  // One entry feeds both halves: field goes to the amount display and keys to the on-screen
  // keyboard. The same decimals are used for typing, for the shown text and for a percentage of
  // the balance, so the three agree on precision.
  const { field, keys } = useKeypad(entry, decimals, setEntry);
  const { isRefresh, refetchAll } = useGroupQuery();
  // The button goes through known.run, so transfer receives the balance as an argument instead of
  // reading available.data, which can still be undefined at the press. The button shows as loading
  // for known.isLoading as well as for a running transfer.
  const known = useOnceKnown(available);
  useMarketRules();

  const title = t('pro.trade.transfer.title');
  // Undefined until a destination is set.
  const subtitle = destination && t(ownWallets[destination].asDestination);
  // Created on every render, even without a subtitle, because a hook can't be called
  // conditionally. The empty string is never displayed: without a subtitle this component isn't
  // passed to the header.
  const headerTitle = useCallback(
    () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle ?? ''} />,
    [title, subtitle],
  );
  // Without a destination the header gets just the plain title.
  useNavigationHeader({ navigation: useNavigation(), title, headerTitle: subtitle ? headerTitle : undefined });

  // Null means that the customer has to verify their identity first; loading and failure are left
  // to the Section around the asset row. The return has to stay below the hooks.
  if (assets.data === null) return <NothingToReceiveWith text={t('pro.transfer.verify.desc')} />;
  // Undefined means not known, which differs from a balance of zero: the percentage buttons are
  // disabled for the first but not for the second. The '0' used in their handler therefore only
  // satisfies the type while they are disabled.
  const funds = available.data;
  // The asset row can be pressed only if the form supplies choose, and with no source set the
  // selection screen opens as for RETAIL. The balance needs both a source and an asset, and its
  // help button appears for PERPS alone. The main button asks for an asset other than
  // NOT_AVAILABLE and an amount above zero. It compares neither the amount with the balance nor
  // the status with MAINTENANCE, so a press in those cases still goes on to known.run.
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        {/* What is being sent doesn't change any more. */}
        <DisabledArea flexGrow={1} disabled={isBusy} dimmed={false}>
          <WalletPicker sides={sides} onChange={form.setSides} />
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" mx="m" mt="xs">
            <Section
              of={assets}
              loading={<SkeletonLoadingTransferText />}
              failed={(retry) => <ErrorCard ctaAction={retry} style={{ flex: 1 }} />}
            >
              {() => (
                <AssetLine
                  asset={asset}
                  onPress={
                    choose &&
                    (() =>
                      void navigationService.push('TransferAssetSelectionScreen', {
                        source: source ?? 'RETAIL',
                        onSelectedAsset: choose,
                      }))
                  }
                />
              )}
            </Section>
            {source && asset && (
              <Box flexDirection="row" alignItems="center" flexShrink={1}>
                <Box alignItems="flex-end" flexShrink={1}>
                  <Text variant="label12" color="inkTertiary">
                    {t('pro.transfer.available.label')}
                  </Text>
                  <Figure of={available} variant="label12" fontFamily="Inter-SemiBold" testID={LBL_BALANCE_TF}>
                    {(held) => `${asset.symbol} ${formatNumber(held, decimals)}`}
                  </Figure>
                </Box>
                {source === 'PERPS' && (
                  <IconButton
                    variant="icon-20"
                    accessibilityLabel={t('pro.futures.withdrawable_balance.header')}
                    onPress={openWithdrawableBalance}
                    testID="btn-withdrawable-balance"
                  >
                    <HelpOutline width={16} height={16} color={colors.inkTertiary} />
                  </IconButton>
                )}
              </Box>
            )}
          </Box>
          <Box flex={1} minHeight={96} justifyContent="center" px="m" gap="xs">
            <Box pointerEvents="none">
              <AmountFieldV2 wallet={form} value={toShown(entry, decimals)} {...field} testID={ET_TF} />
            </Box>
            {worth && (
              <Text variant="label12" color="inkTertiary" textAlign="center" testID={LBL_ACTUAL_QUOTE}>
                {`≈ ${formatRupiah(worth)}`}
              </Text>
            )}
          </Box>
          <PresetPercentagesButtons
            disabled={!source || !asset || funds === undefined}
            onSelect={(fraction) => setEntry(() => shareOf(funds ?? '0', fraction, decimals))}
          />
          <OnScreenKeyboardV2 {...keys} />
        </DisabledArea>
      </ScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!asset || asset.status === 'NOT_AVAILABLE' || !amount.gt(0)}
        loading={isBusy || known.isLoading}
        onPress={() => known.run((held) => void transfer(held))}
        testID={BTN_TRANSFER}
      >
        {title}
      </Button>
    </ScreenContainer>
  );
}
