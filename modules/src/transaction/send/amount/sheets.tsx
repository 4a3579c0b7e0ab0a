/*
 * Holds the sheets that explain why a send can't go on: below the minimum, eaten up by its fees,
 * over the daily limit or beyond the balance. They share one frame with a title, optional rows and
 * a single button that closes it. The sheets decide nothing themselves; the caller has already
 * found the reason and passes in the figures, in whole units of the coin.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { ReactNode } from 'react';

type Amount = string | Decimal;
type Props = { wallet: SupportedCurrency; close: () => void };

/**
 * Writes the currency group before the amount, as in "BTC 0.5". Unless told otherwise it allows
 * K_MAX_DP_WALLET decimals.
 */
const write = ({ currencyGroup }: SupportedCurrency, amount: Amount, places = K_MAX_DP_WALLET) =>
  `${currencyGroup} ${formatNumber(amount, places)}`;

function Sheet({
  title,
  text,
  close,
  children,
}: Omit<Props, 'wallet'> & { title: string; text?: string; children?: ReactNode }) {
  // Rows get their margin only when there are children, so a sheet with just a title and a text
  // has no empty gap.
  const { t } = useTranslation();
  return (
    <SheetMessage title={title} detail={children && <Box mt="m">{children}</Box>} text={text}>
      <Button onPress={close}>{t('send.insufficientbalance.popup.button')}</Button>
    </SheetMessage>
  );
}

/**
 * The minimum arrives as text and may be empty when it isn't known. Number('') is 0, so the
 * description is then left out, just as for a minimum of "0".
 */
export function BottomSheetSendMinimumAmount({ amount, wallet, close }: Props & { amount: string }) {
  const { t } = useTranslation();
  const { currencyGroup } = wallet;
  return (
    <Sheet
      close={close}
      title={t('send.tray.title.amount_bigger', { currency: currencyGroup, value: formatNumber(amount, 18) })}
      text={Number(amount) > 0 ? t('send.tray.desc.amount_bigger', { token: currencyGroup }) : undefined}
    />
  );
}

/**
 * The percentage is text with a decimal point, which the label turns into a comma: "0.7" is shown
 * as "0,7%". The amount is the fee itself, already worked out.
 */
type ExtraFee = { name: string; percentage: string; amount: Decimal };

/** An amount that its own fees would eat up. */
export function BottomSheetSendMinimumGrossAmount({
  additionalFee,
  walletFee,
  wallet,
  close,
}: Props & { additionalFee?: ExtraFee; walletFee: Decimal }) {
  const { t } = useTranslation();
  // The title names the sum of the fees as the amount to exceed: a wallet fee of 5000 and an extra
  // fee of 2500 give 7500. Without an extra fee it is the wallet fee alone. It is written without
  // decimals, while the rows below keep theirs.
  const least = additionalFee ? walletFee.plus(additionalFee.amount) : walletFee;
  return (
    <Sheet
      close={close}
      title={t('send.tray.title.amount_bigger', { currency: wallet.currencyGroup, value: formatNumber(least, 0) })}
    >
      {additionalFee && (
        <LabelValue
          label={`${additionalFee.name} (${additionalFee.percentage.replace('.', ',')}%)`}
          value={write(wallet, additionalFee.amount)}
        />
      )}
      <LabelValue label={t('send.insufficientbalance.popup.blockchainfee')} value={write(wallet, walletFee)} />
    </Sheet>
  );
}

export function BottomSheetSendLimitExceeded({
  walletSendAmount,
  remainingSendLimit,
  sendDailyLimit,
  wallet,
  close,
}: Props & { walletSendAmount: Amount; remainingSendLimit: string; sendDailyLimit: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Applies to the two limits only. The amount of the send keeps the default places, so that the
  // digits which took it over the limit aren't cut to the wallet's precision.
  const places = wallet.decimal_point || K_MAX_DP_WALLET;
  return (
    <Sheet close={close} title={t('send.tray.limit_exceded')}>
      <LabelValue
        label={t('send.insufficientbalance.popup.sendamount')}
        value={write(wallet, walletSendAmount)}
        labelColor={colors.inkDanger}
        isLabelColorMuted
      />
      <LabelValue label={t('send.tray.remaining_limit')} value={write(wallet, remainingSendLimit, places)} />
      <LabelValue label={t('send.tray.limit')} value={write(wallet, sendDailyLimit, places)} />
      <Text variant="label12" color="inkTertiary" textAlign="center" mt="s">
        {t('send.tray.disclaimer')}
      </Text>
    </Sheet>
  );
}

/**
 * Sets the amount plus the fee against the balance: 0.9995 with a fee of 0.001 makes a total of
 * 1.0005, more than a balance of 1. A fee of zero is written as a word instead of a number. The
 * amount can itself be zero, when the whole balance was to be sent and the fee alone exceeds it.
 */
export function BottomSheetSendInsufficientBalance({
  walletSendAmount,
  walletFee,
  balance,
  wallet,
  close,
}: Props & { walletSendAmount: Decimal; walletFee: Decimal; balance: string }) {
  const { t } = useTranslation();
  return (
    <Sheet close={close} title={t('send.insufficientbalance.popup.title', { token_name: wallet.name })}>
      <LabelValue label={t('send.insufficientbalance.popup.sendamount')} value={write(wallet, walletSendAmount)} />
      <LabelValue
        label={t('send.insufficientbalance.popup.blockchainfee')}
        value={
          walletFee.isZero()
            ? t('send.insufficientbalance.popup.blockchainfee.free')
            : write(wallet, walletFee, wallet.decimal_point ?? K_MAX_DP_WALLET)
        }
      />
      <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m" py="xxs" mt="s">
        <LabelValue
          label={t('send.insufficientbalance.popup.total')}
          value={write(wallet, walletSendAmount.plus(walletFee))}
          isValueBold
        />
        <LabelValue
          label={t('send.insufficientbalance.popup.balance', { token_symbol: wallet.currencyGroup })}
          value={write(wallet, balance)}
          isValueBold
        />
      </Box>
    </Sheet>
  );
}
