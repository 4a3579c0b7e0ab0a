import { BalanceText } from 'modules/coins/public';
import { getNFTName, rupiahText, type W3WTransactionDetail } from 'modules/web3-wallet/core/public';
import { BlockiesSvg, Glow, NFTMediaImage, W3WNetworkLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { type Phase, phaseColors } from '../phase';

type HeadProps = {
  /**
   * Only colours the status: without a phase the sentence still stands there, with no colour of
   * its own.
   */
  phase: Phase | undefined;
  /** How it stands, in a sentence. */
  status?: string;
  /** What was moved, and a picture of it. */
  picture: ReactNode;
  /**
   * A string is set in large type by a BalanceText that can hide it. Any other node is drawn as it
   * comes, so a caller that passes one with an amount in it has to take care of the hiding.
   */
  title: ReactNode;
  worth?: string;
};

/** What a transaction is about, and how it stands. */
export const Head = ({ phase, status, picture, title, worth }: HeadProps) => (
  <Box alignItems="center" gap="xs" px="m" pt="l" pb="l">
    <Glow />
    {status && (
      <Text
        variant="label14"
        fontFamily="Inter-SemiBold"
        color={phase && phaseColors[phase]}
        textAlign="center"
        testID="lbl-transaction-status"
      >
        {status}
      </Text>
    )}
    {picture}
    {typeof title === 'string' ? (
      <BalanceText variant="h2" textAlign="center" maxWidth="100%" enableObfuscation>
        {title}
      </BalanceText>
    ) : (
      title
    )}
    {worth && (
      <BalanceText variant="label12" color="inkTertiary" enableObfuscation>
        {worth}
      </BalanceText>
    )}
  </Box>
);

/** "- USDC 25". */
export const amountText = (sign: string, symbol: string | undefined, amount: string, places = K_MAX_DP_WALLET) =>
  [sign, symbol, bn(amount).dp(Math.min(K_MAX_DP_WALLET, places)).toFormat()].filter(Boolean).join(' ');

/** "- Rp 400.000"; nothing for what nobody trades. */
export function worthText(sign: string, amount: string, price: string | undefined): string | undefined {
  // Missing and zero prices both end here, so callers can drop the line on a falsy result. A zero
  // amount with a real price goes on and gives a text.
  if (!price || bn(price).isZero()) return undefined;
  // With "-", an amount of "2" and a price of "40" this gives "- Rp 80". An empty sign is filtered
  // out and leaves no space in front.
  return [sign, rupiahText(bn(price).times(amount))].filter(Boolean).join(' ');
}

/**
 * Each step into the detail may be null or undefined, so both are stripped before the next key is
 * looked up. What comes out may still be nullish, hence the further NonNullable in PictureProps.
 */
type Nft = NonNullable<NonNullable<W3WTransactionDetail['chain_evm']>['evm_nft']>['nft_token'];

type PictureProps = { nft: Pick<NonNullable<Nft>, 'medias' | 'media_status'> | undefined; network?: string };

export const NFTPicture = ({ nft, network }: PictureProps) => (
  <Box>
    <NFTMediaImage medias={nft?.medias ?? []} mediaStatus={nft?.media_status} width={32} height={32} />
    {network && <W3WNetworkLogo imageUrl={network} position="absolute" right={-5} bottom={-5} />}
  </Box>
);

type Change = {
  /** "+" for what has come. */
  sign: '+' | '-';
  /** Left out while nobody knows it. */
  amount?: string;
  network?: { name?: string; image_url?: string };
  /**
   * `decimal` limits the places shown, and amountText never goes above K_MAX_DP_WALLET whatever it
   * says. Left out, that maximum applies.
   */
  token?: { name?: string; symbol?: string; price?: string; image_url?: string; decimal?: number };
  nft?: { name?: string; token_id?: string } & PictureProps['nft'];
  testID?: string;
};

/** Something that the wallet has more of since, or less. */
export function BalanceChange({ sign, amount, network, token, nft, testID }: Change) {
  const name = nft ? getNFTName(nft.name, nft.token_id ?? '') : (token?.name ?? token?.symbol);
  // Used for NFTs only: "3" gives " (3x)", while "1" or no amount gives nothing. The space belongs
  // to the count, so that a single piece ends without one.
  const count = amount && bn(amount).gt(1) ? ` (${bn(amount).toFormat()}x)` : '';
  const worth = token && amount && worthText(sign, amount, token.price);
  return (
    <Box flexDirection="row" alignItems="center" gap="m" minHeight={56} testID={testID}>
      {nft ? (
        <NFTPicture nft={nft} network={network?.image_url} />
      ) : (
        <W3WTokenLogo tokenImageUrl={token?.image_url} networkImageUrl={network?.image_url} />
      )}
      <Box flex={1} minWidth={0}>
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1}>
          {name}
        </Text>
        {network?.name && (
          <Text variant="label12" color="inkTertiary" numberOfLines={1}>
            {network.name}
          </Text>
        )}
      </Box>
      <Box alignItems="flex-end" maxWidth="55%">
        <BalanceText
          variant="label14"
          fontFamily="Inter-SemiBold"
          color={sign === '+' ? 'alertSuccess' : 'inkPrimary'}
          enableObfuscation
        >
          {nft ? `${sign} ${name}${count}` : amount ? amountText(sign, token?.symbol, amount, token?.decimal) : '-'}
        </BalanceText>
        {worth && (
          <BalanceText variant="label12" color="inkTertiary" enableObfuscation>
            {worth}
          </BalanceText>
        )}
      </Box>
    </Box>
  );
}

/** A part of the page, above a thin line. */
export const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box mx="m" pb="m" borderBottomWidth={0.5} borderColor="borderSecondary">
    <Text variant="label12" color="inkTertiary" mb="xs" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);

/** Who has sent it, or got it. Its address stands there whole: look-alikes share both ends. */
export function Counterpart({ isIncoming, address }: { isIncoming: boolean; address: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { save } = useClipboard();
  return (
    <Part title={t(`web3.history.details.${isIncoming ? 'from' : 'to'}.label`)}>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        minHeight={44}
        onPress={() => void save(address)}
      >
        <Box width={32} height={32} borderRadius="full" overflow="hidden" aria-hidden>
          <BlockiesSvg address={address} />
        </Box>
        <Text flex={1} minWidth={0} variant="label14" fontFamily="IBMPlexMono-Regular">
          {address}
        </Text>
        <Copy width={16} height={16} color={colors.productPrimary} aria-hidden />
      </TouchableOpacity>
    </Part>
  );
}
