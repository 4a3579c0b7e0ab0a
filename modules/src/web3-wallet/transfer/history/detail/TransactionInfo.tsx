/*
 * Draws the rows below the head of a transaction, from its time and network to its fee, hash and
 * status, and a link to the blockchain explorer. Most of them depend on what the record holds,
 * while network and fee are drawn in any case. A swap adds its rate and slippage, which swapOf and
 * rateOf find in the record.
 */
import { getGasFeeDetail, type W3WTransactionDetail } from 'modules/web3-wallet/core/public';
import { W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { isWebAddress } from 'packages/components/links/isWebAddress';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { truncateAddress, useClipboard } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import { writeDate } from 'packages/utils/writeDate';
import type { ReactNode } from 'react';
import { isCancelable } from '../cancel/isCancelable';
import { type Phase, phaseColors, phaseOf } from '../phase';
import { approvalOf, rateOf, swapOf } from './kinds';

/**
 * The label is a translation key, the value is finished text. Children go below the value or,
 * without one, take its place: the fee uses both, the network only children.
 */
type RowProps = { label: string; value?: string; testID?: string; children?: ReactNode };

function Row({ label, value, testID, children }: RowProps) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={44} testID={testID}>
      <Text variant="label14" color="inkTertiary" flexShrink={1}>
        {t(label)}
      </Text>
      <Box flexShrink={1} alignItems="flex-end">
        {value && (
          <Text variant="label14" textAlign="right">
            {value}
          </Text>
        )}
        {children}
      </Box>
    </Box>
  );
}

/** When and where it happened, what it has cost, and where everybody can look it up. */
export function TransactionInfo({ of, type }: { of: W3WTransactionDetail; type: string }) {
  const { t } = useTranslation();
  const swap = swapOf(of);
  // The first source that exists supplies both name and logo, so the two can't come from different
  // networks: the token given in a swap, then the token of an approval, then the record itself.
  // The record calls its picture image, hence the renaming to image_url.
  const { name, image_url } = swap?.in_token?.blockchain ??
    approvalOf(of)?.token?.blockchain ?? { name: of.blockchain?.name, image_url: of.blockchain?.image };
  // Which fee is asked for depends on whether the transaction can still be cancelled. The cancel
  // sheet passes true for the same question, so the two places agree.
  const { gasFeeText, gasFeeFiatText } = getGasFeeDetail(of, isCancelable(of, type));
  // The address comes with the record, and the link is drawn only if isWebAddress accepts it. If
  // the browser can't be opened, the error is dropped and the page stays as it is.
  const explorer = of.blockchain_explorer_url;
  // Undefined for whatever isn't a swap, and for a swap in which one of the two amounts is missing
  // or nothing was got.
  const rate = rateOf(of);
  // Two of the labels below begin with a blank. It is part of the key that is looked up, so
  // trimming it asks for another key. Slippage is printed as it stands, 0.5 as 0.5%, and as 0% if
  // the swap has none. A fiat fee of '-' means there is no figure, and its line is left out.
  return (
    <Box px="m" py="xs">
      {of.created_at && (
        <Row
          label="web3.history.details.time.label"
          value={writeDate(of.created_at, 'DD MMM YYYY, HH:mm')}
          testID="item-transaction-time"
        />
      )}
      {rate && <Row label=" web3.history.details.rate.label" value={rate} />}
      {swap && (
        <Row label=" web3.history.details.slippage_tolerance.label" value={`${bn(swap.slippage ?? 0).toFormat()}%`} />
      )}
      <Row label="web3.history.details.network.label" testID="item-transaction-network">
        <Box flexDirection="row" alignItems="center" gap="xs">
          <W3WNetworkLogo imageUrl={image_url} />
          <Text variant="label14">{name}</Text>
        </Box>
      </Row>
      <Row label="web3.history.details.fee.label" value={gasFeeText} testID="item-transaction-blockchain-fee">
        {gasFeeFiatText !== '-' && (
          <Text variant="label12" color="inkTertiary">
            {gasFeeFiatText}
          </Text>
        )}
      </Row>
      {of.tx_hash ? <Hash hash={of.tx_hash} /> : null}
      {of.status && (
        <Row label="web3.history.details.status.label" testID="item-transaction-status">
          <TransactionStatusLabel status={of.status} />
        </Row>
      )}
      {isWebAddress(explorer) && (
        <TouchableOpacity
          alignSelf="flex-start"
          py="s"
          accessibilityRole="link"
          onPress={() => void openBrowserView(explorer).catch(() => {})}
          testID="btn-view-blockchain-explorer"
        >
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('web3.history.details.blockchain_explorer.button_text')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}

/**
 * The whole row can be pressed, not just the icon. It shows a shortened hash but copies the full
 * one.
 */
function Hash({ hash }: { hash: string }) {
  const { colors } = useTheme();
  const { save } = useClipboard();
  return (
    <TouchableOpacity onPress={() => void save(hash)} testID="icon-copy-transaction-hash">
      <Row label="web3.history.details.hash.label">
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text variant="label14" fontFamily="IBMPlexMono-Regular" testID="item-transaction-hash">
            {truncateAddress(hash)}
          </Text>
          <Copy width={16} height={16} color={colors.productPrimary} aria-hidden />
        </Box>
      </Row>
    </TouchableOpacity>
  );
}

/**
 * Being a Record over Phase, this has to get an entry for each new phase before the code compiles.
 * Phases that share a background are told apart by their text and by phaseColors.
 */
const labels: Record<Phase, [text: string, background: ColorToken]> = {
  in_progress: ['web3.history.entry_status.in_progress', 'subduedWarning'],
  canceling: ['web3.history.details.status.canceling', 'subduedWarning'],
  failed: ['web3.history.entry_status.failed', 'subduedDanger'],
  canceled: ['web3.history.details.status.canceled', 'subduedDanger'],
  success: ['web3.history.details.status.completed', 'subduedSuccess'],
};

function TransactionStatusLabel({ status }: { status: string }) {
  const { t } = useTranslation();
  // A status without a phase gives no label; the row around it is still drawn, with nothing on its
  // right.
  const phase = phaseOf(status);
  if (!phase) return null;
  const [text, background] = labels[phase];
  return (
    <Box bg={background} borderRadius="xxs" px="xs" py={2}>
      <Text variant="label12" fontFamily="Inter-SemiBold" color={phaseColors[phase]}>
        {t(text)}
      </Text>
    </Box>
  );
}
