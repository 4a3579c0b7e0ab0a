/*
 * Opens a bottom sheet that reads a finished SendFromPro back to the customer, and calls onConfirm
 * only from its confirm button. The sheet works out no amounts: it formats the strings it is
 * given, so they have to agree with each other before confirmSend is called. Whether the recipient
 * is a customer or an address is told by the keys of `to`, which also decide the rows: the total
 * stands there for an address, the message for a customer.
 */
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { K_ASSET_LOGO_SIZE, renameToIDR } from 'modules/pro/core/public';
import { composeReadablePriceBn } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Alert } from 'packages/icons';
import { BottomSheetService, Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { SendFromPro } from './api';
import { ProSendPersonalMessageSection } from './ProSendPersonalMessageSection';

type Props = {
  send: SendFromPro;
  /** Another request of this customer is on its way. */
  isConfirmButtonDisabled: boolean;
  /**
   * Not called on cancel, which just closes the sheet.
   */
  onConfirm: () => void;
};

/** Shows a send once more as it will go out. What stands here is what is sent. */
export const confirmSend = ({ onConfirm, ...props }: Props) =>
  void BottomSheetService.show({
    // The sheet keeps the props of this one call. A caller whose amounts or recipient change has
    // to call confirmSend again to show them.
    renderContent: ({ close }) => (
      <SendConfirmationBottomSheet
        {...props}
        close={close}
        onConfirm={() => {
          // Closing comes first, so that it can't take down anything that onConfirm opens.
          close();
          onConfirm();
        }}
      />
    ),
  });

function SendConfirmationBottomSheet({
  send,
  isConfirmButtonDisabled,
  onConfirm,
  close,
}: Props & { close: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { asset, amount, total, fee, conversion, to } = send;
  // Amount, fees and total share one limit of decimals, whatever the asset, so that the rows can
  // be compared.
  const write = (value: string) =>
    composeReadablePriceBn({ value, decimalPlaces: K_MAX_DP_WALLET, currencyPrefix: renameToIDR(asset) });
  // Compared as a number and not as text, so "0" and "0.00" both read as free.
  const feeOf = (value: string) => (bn(value).isZero() ? t('send.review.label.free') : write(value));
  // The conversion row shows only where the send carries a conversion. The total is left to
  // addresses because under the terms of `free` nothing comes on top for a customer: 50 sent is 50
  // taken, and the row would repeat the amount.
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.withdraw.tray.confirm.title')}
      </Text>
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" my="l">
        <ProAssetLogo symbol={asset} width={K_ASSET_LOGO_SIZE} height={K_ASSET_LOGO_SIZE} />
        <Text variant="h1" flexShrink={1} numberOfLines={1} adjustsFontSizeToFit testID="lbl-confirm-amount">
          {write(amount)}
        </Text>
      </Box>
      <Box flexDirection="row" gap="s" bg="subduedWarning" borderRadius="s" p="s" mb="s">
        <Alert width={20} height={20} color={colors.inkWarning} aria-hidden />
        <Text variant="label12" flex={1}>
          {t('pro.withdraw.tray.notice.label')}
        </Text>
      </Box>
      <LabelValue
        label={t('pro.withdraw.tray.confirm.address.label')}
        value={<RecipientOf send={send} />}
        valueWidth={2}
      />
      <LabelValue label={t('pro.withdraw.tray.confirm.amount.label')} value={write(amount)} />
      <LabelValue label={t('pro.withdraw.tray.confirm.fee.label')} value={feeOf(fee)} />
      {conversion && (
        <LabelValue
          label={t('pro.send.tray.confirm.idrt_fee.label', { amount: formatNumber(conversion.percentage) })}
          value={feeOf(conversion.fee)}
        />
      )}
      {'address' in to && (
        <Box borderTopWidth={1} borderColor="outline" mt="xs" pt="xxs" testID="lbl-total">
          <LabelValue label={t('send.tray.total')} value={write(total)} isLabelBold isValueBold />
        </Box>
      )}
      {'username' in to && to.message ? <ProSendPersonalMessageSection personalMessage={to.message} /> : null}
      <Box mt="m" gap="xs">
        <Button disabled={isConfirmButtonDisabled} onPress={onConfirm} testID="btn-confirm">
          {t('pro.withdraw.tray.confirm.cta')}
        </Button>
        <Button variant="text-button" onPress={close} testID="btn-cancel">
          {t('pro.withdraw.tray.confirm.cancel')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * Names the recipient in up to three lines: name and network, then the username or address itself,
 * then the memo. The middle line doesn't depend on the others, so the customer can check where the
 * money goes even when no name is known.
 */
function RecipientOf({ send: { label, to } }: { send: SendFromPro }) {
  // A saved label goes before the customer's full name, and an empty label counts as none. An
  // address without a label has no name.
  const name = label || ('username' in to ? to.fullname : undefined);
  return (
    <Box alignItems="flex-end" gap="xxxs">
      <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" alignItems="center" gap="xxs">
        {name ? (
          <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
            {name}
          </Text>
        ) : null}
        {'network' in to && (
          <Box bg="canvasSecondary" borderRadius="xxs" px="xxs">
            <Text variant="label12" color="inkSecondary">
              {to.network}
            </Text>
          </Box>
        )}
      </Box>
      <Text variant="label12" fontFamily="IBMPlexMono-Regular" textAlign="right" testID="lbl-confirm-recipient">
        {'username' in to ? to.username : to.address}
      </Text>
      {'memo' in to && to.memo ? (
        <Text variant="label12" color="inkSecondary" textAlign="right">
          {`Memo: ${to.memo}`}
        </Text>
      ) : null}
    </Box>
  );
}
