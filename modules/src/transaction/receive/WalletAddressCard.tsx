/*
 * Shows the deposit address of one network together with the conditions that apply to it. The
 * address query feeds DepositAddress, which passes the known address on to the details: the
 * minimum amount, the choice of wallet where there is one, and the warnings. The minimum comes
 * from a second query, the token settings, and has its own Section, so the rest doesn't wait for
 * it.
 */
import { getTokenNameFromWalletChild, useQueryWalletTokenSettings, type WalletChild } from 'modules/coins/public';
import {
  DepositAddress,
  ReceiveAddressDetailContent,
  ReceiveAddressMemoSection,
  ReceiveIDRTWarningBox,
  ReceiveWalletSection,
  ReceiveWarningBox,
} from 'modules/pro/shared/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { useIsShowDefaultReceiveWallet } from './useIsShowDefaultReceiveWallet';
import { type KnownAddress, useQueryAddressWallet } from './useQueryAddressWallet';

type Props = { walletChild: WalletChild };

/** The address of one network, and all that a sender has to mind. */
export function WalletAddressCard({ walletChild }: Props) {
  return (
    <DepositAddress
      of={useQueryAddressWallet({ currency: walletChild.tokenSymbol })}
      token={getTokenNameFromWalletChild(walletChild) ?? ''}
      addressTestID="lbl-address-value"
    >
      {(known) => <Details walletChild={walletChild} known={known} />}
    </DepositAddress>
  );
}

function Details({ walletChild, known }: Props & { known: KnownAddress }) {
  const currency = getTokenNameFromWalletChild(walletChild) ?? '';
  // The token's name goes in as the currency group. For the rupiah token the hook itself turns
  // "IDRT" back into "IDR".
  const canChooseWallet = useIsShowDefaultReceiveWallet({
    currencyGroup: currency,
    networkName: walletChild.blockchain,
  });
  const { idrt_fee_percentage: fee = '', contract_address, min_confirmation } = known;
  // The fee warning needs both a symbol that contains "IDR" and a fee above zero. A fee of "0", or
  // one that can't be read, leads to the general warning instead.
  const hasFee = walletChild.tokenSymbol.includes('IDR') && readDecimalText(fee)?.gt(0);
  return (
    <>
      <MinimumAmount walletChild={walletChild} />
      {canChooseWallet && (
        <Box borderTopWidth={1} borderColor="outline" px="m" py="m">
          <ReceiveWalletSection />
        </Box>
      )}
      <Box gap="m">
        {hasFee ? <ReceiveIDRTWarningBox fee={fee} /> : <ReceiveWarningBox />}
        {contract_address && min_confirmation ? (
          <ReceiveAddressDetailContent minConfirmation={min_confirmation} />
        ) : null}
      </Box>
    </>
  );
}

/** Less than that is never credited. */
function MinimumAmount({ walletChild }: Props) {
  const { t } = useTranslation();
  const settings = useQueryWalletTokenSettings();
  return (
    <Section of={settings} loading={null}>
      {(list) => {
        // Settings belong to a token, so the match is on this network's tokenSymbol and not on the
        // currency group that its siblings share.
        const own = list.find(({ token }) => token === walletChild.tokenSymbol);
        const minimum = readDecimalText(own?.minReceiveAmount);
        // A minimum that is missing, unreadable or zero shows no row at all.
        if (!minimum?.gt(0)) return null;
        // Rounding goes up, as a minimum rounded down would promise too much: 0.0000123 at 6
        // decimals becomes 0.000013, where 0.000012 would fall short.
        return (
          <ReceiveAddressMemoSection
            showBorderTop
            isAbleToCopy={false}
            title={t('receive.qr_code.min_amount.label')}
            text={`${minimum.dp(walletChild.decimal_point, bn.ROUND_UP).toFormat()} ${walletChild.currencyGroup}`}
            notes={t('receive.qr_code.min_amount.label.desc')}
          />
        );
      }}
    </Section>
  );
}
