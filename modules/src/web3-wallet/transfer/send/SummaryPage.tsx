/*
 * Lays out the page on which a send is confirmed, the same for every chain. The payment supplies
 * what is known from the start, such as recipient and network, while sent and ready come from the
 * caller as soon as the fee allows. The caller also draws the fee part and passes it in as
 * children. A completed swipe gives ready back through onConfirm; the page keeps no state about
 * the send itself.
 */
import { SwipeableButton } from 'modules/shared/controls/SwipeableButton';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { coinText, getNFTName, rupiahText } from 'modules/web3-wallet/core/public';
import { BlockiesSvg, NFTMediaImage, W3WNetworkLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import type { Payment } from './payment';
import type { Web3Send } from './web3Send';

/**
 * With sent and ready both optional, the page can be drawn before the fee is known: it then shows
 * a placeholder for a missing amount and a locked button.
 */
type Props = {
  payment: Payment;
  /** What will have left the wallet; not known before the fee is, where that comes out of it. */
  sent?: Decimal;
  /** All that the customer says yes to; nothing as long as it can't be sent. */
  ready?: Web3Send;
  /**
   * Gets the ready of the current render, so what is confirmed belongs to the figures on the page.
   */
  onConfirm: (send: Web3Send) => unknown;
  /**
   * Locks the swipe as well, so that a send under way can't be confirmed a second time.
   */
  isBusy: boolean;
  /** What the network takes. */
  children: ReactNode;
};

/** The last look at a send: what, to whom, on which network, and at what price. */
export function SummaryPage({ payment, sent, ready, onConfirm, isBusy, children }: Props) {
  const { t } = useCommonProps();
  const { chain } = payment;
  // The swipe needs ready and no running confirmation; onToggle asks for ready again, which also
  // narrows its type for onConfirm. Taps persist as "handled" because the children may hold input
  // fields: a button pressed while the keyboard is open then reacts to the first tap.
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingVertical: 16, gap: 8 }}
        footer={
          <Box px="m" py="s">
            <SwipeableButton
              disabled={!ready || isBusy}
              onToggle={() => ready && onConfirm(ready)}
              isResetAfterComplete
              testID="btn_slide_to_confirm_send"
            />
          </Box>
        }
      >
        <Box px="m" pb="m" alignItems="center" gap="xs">
          <Text variant="label14" color="inkTertiary">
            {t('web3.send.summary.amount.label')}
          </Text>
          {payment.type === 'nft' ? <WhichNft {...payment} /> : <HowMuch {...payment} sent={sent} />}
        </Box>
        <Box px="m">
          <Recipient payment={payment} />
          <LabelValue
            label={t('web3.send.summary.network.label')}
            value={
              <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xxs">
                <W3WNetworkLogo imageUrl={chain.image_url} />
                <Text variant="label14" fontFamily="Inter-SemiBold" flexShrink={1}>
                  {chain.name}
                </Text>
              </Box>
            }
          />
        </Box>
        <Box height={1} bg="outline" mx="m" />
        {children}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}

/**
 * An amount of zero is still shown as text, since a Decimal is an object and therefore truthy;
 * only a missing one gives the placeholder. The rupiah line needs both price and amount: 1.5 at a
 * price of 20,000 reads as 30,000, and without a price the line is left out.
 */
function HowMuch({ token, sent }: Payment & { sent?: Decimal }) {
  // Payment has token as optional whatever its type says, so this check is what lets the code
  // below use it.
  if (!token) return null;
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap="s" maxWidth="100%">
        <W3WTokenLogo tokenImageUrl={token.image_url} networkImageUrl={token.blockchain.image_url} />
        {sent ? (
          <Text variant="h1" flexShrink={1} accessibilityRole="header" testID="lbl-send-amount">
            {coinText(token.symbol, sent)}
          </Text>
        ) : (
          <Box width={140}>
            <PlaceholderLine height={28} />
          </Box>
        )}
      </Box>
      {token.price && sent ? (
        <Text variant="label14" color="inkTertiary">
          {rupiahText(sent.times(token.price))}
        </Text>
      ) : null}
    </>
  );
}

/**
 * One piece leaves per send, however many nft.amount counts. So an amount of 5 adds "(x1)" to the
 * name to make that plain, and an amount of 1 shows the name alone.
 */
function WhichNft({ nft }: Payment) {
  if (!nft) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap="s" maxWidth="100%">
      <NFTMediaImage medias={nft.medias} mediaStatus={nft.media_status} width={32} height={32} />
      <Text variant="h2" flexShrink={1} numberOfLines={2} accessibilityRole="header">
        {`${getNFTName(nft.name, nft.token_id)}${bn(nft.amount).gt(1) ? ' (x1)' : ''}`}
      </Text>
    </Box>
  );
}

/** The whole address, in letters that can be told apart: no picture and no name proves who it belongs to. */
function Recipient({ payment: { to, type, name } }: { payment: Payment }) {
  // With a name, the address moves to the second line in a paler colour; without one it is the
  // main text. It has no limit of lines, so it wraps and isn't cut off. The picture is hidden from
  // screen readers, which have the address itself to read.
  const { t } = useCommonProps();
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="m" my="xs">
      <Text variant="label14">{t('web3.send.summary.to.label')}</Text>
      <Box flex={1} minWidth={0} gap="xxs">
        {name ? (
          <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
            {name}
          </Text>
        ) : null}
        <Box flexDirection="row" alignItems="flex-start" justifyContent="flex-end" gap="xs">
          {type === 'nft' && (
            <Box width={16} height={16} borderRadius="full" overflow="hidden" mt="xxxs" aria-hidden>
              <BlockiesSvg address={to} />
            </Box>
          )}
          <Text
            variant="label14"
            fontFamily="IBMPlexMono-Regular"
            color={name ? 'inkTertiary' : 'inkPrimary'}
            textAlign="right"
            flexShrink={1}
            // Two lines of about the same length are compared more easily than one and a bit.
            maxWidth={196}
            testID="lbl-send-address"
          >
            {to}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
