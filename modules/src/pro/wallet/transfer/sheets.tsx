/*
 * Opens two bottom sheets of the transfer page, one for a way that is closed and one that sums up
 * what can leave the futures wallet. Each opener hands the sheet's own `close` to its content as
 * `onConfirm`, so the button only dismisses the sheet. The second sheet takes its row of figures
 * from `useFuturesFunds` through `Section`, turns each into text and lays it out with `Part`.
 */
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import { SheetMessage } from 'packages/components/SheetMessage';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn } from 'packages/utils/bn';
import { useFuturesFunds } from './queries';

/** Says that this way between wallets is closed for now. */
export const openTransferMaintenance = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <TransferMaintenanceBottomSheet onConfirm={close} /> });

/** Explains how much can leave the futures wallet, and why not all of it. */
export const openWithdrawableBalance = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <WithdrawableBalanceBottomSheet onConfirm={close} /> });

type Props = { onConfirm: () => void };

function TransferMaintenanceBottomSheet({ onConfirm }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<MaintenanceIcon />}
      title={t('pro.futures.transfer.maintenance.title')}
      text={t('pro.futures.transfer.maintenance.desc')}
    >
      <Button onPress={onConfirm} testID="btn-ok">
        {t('pro.tray.maintenance.cta')}
      </Button>
    </SheetMessage>
  );
}

/** The exchange's own figures: nothing is counted here. */
function WithdrawableBalanceBottomSheet({ onConfirm }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="m">
        {t('pro.futures.withdrawable_balance.header')}
      </Text>
      <Section of={useFuturesFunds()}>
        {({ asset, row }) => {
          // The number's own sign is dropped by `abs` and only `sign` is written, in front of the
          // asset: for USDT, both '5' and '-5' with '- ' become "- USDT 5". This way a deduction
          // never shows two minus signs, whichever sign the figure comes with. An undefined amount
          // is written as 0.
          const write = (amount = '0', sign = '') => `${sign}${asset} ${bn(amount).abs().toFormat()}`;
          // Kept as a number because its sign decides both prefix and colour. A loss of -3 reads
          // "-USDT 3" in `inkDanger`; zero, also used when there is no row, counts as no loss and
          // gets neither.
          const profit = bn(row?.unrealized_pnl ?? 0);
          return (
            <>
              <Part label={t('pro.futures.withdraw.wallet_balance')} value={write(row?.wallet_balance)} />
              <Part
                label={t('pro.futures.withdraw.unrealized_pnl')}
                value={write(profit.toFixed(), profit.lt(0) ? '-' : '')}
                color={profit.lt(0) ? 'inkDanger' : 'inkTertiary'}
              />
              <Part
                label={t('pro.futures.withdraw.maint_margin')}
                value={write(row?.maintenance_margin, '- ')}
                color="inkDanger"
              />
              <Part
                label={t('pro.futures.withdraw.open_order_margin')}
                value={write(row?.order_margin, '- ')}
                color="inkDanger"
              />
              <Box borderTopWidth={1} borderColor="canvasOutline" borderStyle="dashed" my="xs" />
              <Part
                label={t('pro.futures.withdraw.total_balance_available')}
                value={write(row?.withdrawable_margin)}
                isTotal
              />
            </>
          );
        }}
      </Section>
      <Text variant="label12" color="inkTertiary" mt="s">
        {t('pro.futures.withdraw.disclaimer')}
      </Text>
      <Button onPress={onConfirm} mt="m" testID="btn-ok">
        {t('pro.futures.withdraw.cta')}
      </Button>
    </Box>
  );
}

type PartProps = { label: string; value: string; color?: ColorToken; isTotal?: boolean };

/**
 * One line of the sum. `isTotal` changes the font of both texts and the colour of the label, while
 * the value keeps `color`. Only the label may shrink, so a long translation wraps instead of
 * squeezing the figure.
 */
function Part({ label, value, color = 'inkPrimary', isTotal = false }: PartProps) {
  const fontFamily = isTotal ? 'Inter-SemiBold' : 'Inter-Regular';
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s" py="xs">
      <Text flexShrink={1} fontFamily={fontFamily} color={isTotal ? 'inkPrimary' : 'inkSecondary'}>
        {label}
      </Text>
      <Text fontFamily={fontFamily} color={color} textAlign="right">
        {value}
      </Text>
    </Box>
  );
}
