import { getTokenNameFromWalletChild, useQueryWalletTokenSettings, type WalletChild } from 'modules/coins/public';
import {
  ReceiveAddressDetailContent,
  ReceiveAddressMemoSection,
  ReceiveIDRTWarningBox,
  ReceiveWalletSection,
  ReceiveWarningBox,
} from 'modules/pro/shared/public';
import { ScannableCode } from 'modules/shared/controls/ScannableCode';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { NothingToReceiveWith } from './NothingToReceiveWith';
import { useIsShowDefaultReceiveWallet } from './useIsShowDefaultReceiveWallet';
import { type DepositAddress, useQueryAddressWallet } from './useQueryAddressWallet';

type Props = { walletChild: WalletChild };

/** The address of one network, and all that a sender has to mind. */
export function WalletAddressCard({ walletChild }: Props) {
  const { t } = useTranslation();
  const tokenSymbol = getTokenNameFromWalletChild(walletChild) ?? '';
  const query = useQueryAddressWallet({ currency: walletChild.tokenSymbol });
  return (
    <Section
      of={query}
      loading={<Address walletChild={walletChild} />}
      failed={(retry) => (
        <ErrorCard
          title={t('receive.error.address.title', { tokenSymbol })}
          description={t('receive.error.address.label', { tokenSymbol })}
          ctaText={t('receive.error.address.cta', { tokenSymbol })}
          ctaAction={retry}
          style={{ margin: 16 }}
        />
      )}
      empty={<NothingToReceiveWith />}
    >
      {(known) => known && <Details walletChild={walletChild} known={known} />}
    </Section>
  );
}

/** Shapes of the right size while it is on its way. */
function Address({ walletChild, known }: Props & { known?: DepositAddress }) {
  const { t } = useTranslation();
  const width = useColumnWidth();
  const token = getTokenNameFromWalletChild(walletChild);
  return (
    <>
      <Box alignItems="center" py="xl">
        <ScannableCode value={known?.address} size={Math.round(width * 0.6)} />
      </Box>
      <ReceiveAddressMemoSection
        title={t('pro.receive.address.label', { token })}
        titleTestId="label-coin-deposit-address"
        text={known?.address ?? ''}
        textTestId="lbl-address-value"
        isLoading={!known}
      />
    </>
  );
}

function Details({ walletChild, known }: Props & { known: DepositAddress }) {
  const { t } = useTranslation();
  const currency = getTokenNameFromWalletChild(walletChild) ?? '';
  const canChooseWallet = useIsShowDefaultReceiveWallet({
    currencyGroup: currency,
    networkName: walletChild.blockchain,
  });
  const { memo, idrt_fee_percentage: fee = '', contract_address, min_confirmation } = known;
  const hasFee = walletChild.tokenSymbol.includes('IDR') && readDecimalText(fee)?.gt(0);
  return (
    <>
      <Address walletChild={walletChild} known={known} />
      {memo ? (
        <ReceiveAddressMemoSection
          title={t('pro.send.memo.label')}
          text={memo}
          textTestId="lbl-memo-value"
          notes={t('receive.memo.warning', { currency })}
        />
      ) : null}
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
        const own = list.find(({ token }) => token === walletChild.tokenSymbol);
        const minimum = readDecimalText(own?.minReceiveAmount);
        if (!minimum?.gt(0)) return null;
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
