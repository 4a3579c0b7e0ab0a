/*
 * Lists what is known of a token as rows of icon, label and value. Each row is a Fact, which finds
 * its icon and label in kinds, and Frame puts the same heading above the facts and above their
 * placeholders. The network comes from the token and has a row at all times; the contract has one
 * if the token names it. The other rows depend on single fields of the overview, which may be
 * missing in part or as a whole.
 */
import { type W3WToken, type W3WTokenOverview, w3wFormatGeneralAmount } from 'modules/web3-wallet/core/public';
import { W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { AllFeature } from 'packages/icons/AllFeature';
import { CirculatingSupply } from 'packages/icons/CirculatingSupply';
import { Clock } from 'packages/icons/Clock';
import { Connection } from 'packages/icons/Connection';
import { Copy } from 'packages/icons/Copy';
import { Volume } from 'packages/icons/Volume';
import { Wallet } from 'packages/icons/Wallet';
import { Whale } from 'packages/icons/Whale';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import { type ReactNode, useMemo } from 'react';
import { useCopyContract } from '../head/TokenHead';
import { ageOf } from './facts';
import { SocialLinks } from './SocialLinks';
import { VolumeOfDay } from './VolumeOfDay';

/**
 * OverviewShapes draws one placeholder for each entry, in this order. TokenDetailOverview sets its
 * rows out by hand, so a new or moved kind has to be changed there too, or the rows will shift
 * when the facts arrive.
 */
const kinds = {
  network: [AllFeature, 'web3.add_token.network.label'],
  contract: [Connection, 'web3.add_token.contract.label'],
  created: [Clock, 'web3.market_screener.token_created'],
  volume: [Volume, 'web3.market_screener.24h_vol'],
  holders: [Wallet, 'web3.market_screener.holders'],
  whales: [Whale, 'web3.market_screener.top_10'],
  supply: [CirculatingSupply, 'web3.market_screener.circulation'],
} as const;

/**
 * A value is plain text, and children are anything else; given both, the children stand below the
 * value.
 */
type FactProps = { kind: keyof typeof kinds; value?: string; children?: ReactNode };

/**
 * Draws its label even without a value, so whoever uses it must leave the whole row out when
 * nothing is known.
 */
function Fact({ kind, value, children }: FactProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [Icon, label] = kinds[kind];
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" minHeight={40}>
      <Icon width={20} height={20} color={colors.inkTertiary} aria-hidden />
      <Text variant="label14" color="inkTertiary" flexShrink={1}>
        {t(label)}
      </Text>
      <Box flexGrow={1} flexShrink={1} alignItems="flex-end">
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

/**
 * Sets the day's volume apart from the rows around it, and is drawn only along with it.
 */
const Line = () => <Box height={1} bg="borderSecondary" my="xs" />;

/**
 * Shared by facts and placeholders, so the heading stays as it is when one gives way to the other.
 */
function Frame({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box px="m" mt="l">
      <Text fontFamily="Inter-SemiBold" mb="xs" accessibilityRole="header">
        {t('discover.header.overview')}
      </Text>
      {children}
    </Box>
  );
}

/** In place of the facts while they are on their way. */
export const OverviewShapes = () => (
  <Frame>
    {Object.keys(kinds).map((kind) => (
      <Fact key={kind} kind={kind as keyof typeof kinds}>
        <PlaceholderLine width={70} height={20} noMargin />
      </Fact>
    ))}
  </Frame>
);

/** What is known of a token on its chain. Whatever nobody knows has no row. */
export function TokenDetailOverview({ overview = {}, token }: { overview?: W3WTokenOverview; token: W3WToken }) {
  // Volume needs both halves, because a sum with one missing would be too small. They are strings,
  // so '0' still counts as known: bought '30' and sold '0' give a volume of 30, while an undefined
  // half leaves out the row, its bar and both lines.
  const { token_created_at: created, buy_24h: buy, sell_24h: sell, holder, top_10_holder_percent: whales } = overview;
  // One of the two is enough for a row; supply writes '-' for the other.
  const { circulating_supply: circulating, max_supply: most } = overview;
  // Where the age has hours, these are the value and the date goes below in small type; otherwise
  // the date itself is the value. It is worked out again only when the creation time changes.
  const age = useMemo(() => (created ? ageOf(created) : undefined), [created]);
  const supply = (amount: string | undefined) => (amount ? w3wFormatGeneralAmount(amount) : '-');
  return (
    <Frame>
      <Fact kind="network">
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text variant="label14">{token.blockchain.name}</Text>
          <W3WNetworkLogo imageUrl={token.blockchain.image_url} bg={undefined} />
        </Box>
      </Fact>
      {token.contract_address ? <Contract address={token.contract_address} /> : null}
      {age && (
        <Fact kind="created" value={age.hours ?? age.date}>
          {age.hours && (
            <Text variant="label12" color="inkTertiary" textAlign="right">
              {age.date}
            </Text>
          )}
        </Fact>
      )}
      {buy && sell ? (
        <>
          <Line />
          <Fact kind="volume" value={w3wFormatGeneralAmount(bn(buy).plus(sell).toFixed(), '$')} />
          <VolumeOfDay buy={buy} sell={sell} />
          <Line />
        </>
      ) : null}
      {holder && <Fact kind="holders" value={w3wFormatGeneralAmount(holder)} />}
      {whales && <Fact kind="whales" value={`${bn(whales).dp(2).toFormat()}%`} />}
      {(circulating || most) && <Fact kind="supply" value={`${supply(circulating)} / ${supply(most)}`} />}
      <SocialLinks overview={overview} />
    </Frame>
  );
}

/**
 * The address is shortened for the eye and for screen readers, but copied whole.
 */
function Contract({ address }: { address: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The same hook as in the token's head, so that copying from this row passes the backup guard as
  // well.
  const copy = useCopyContract(address);
  return (
    <Fact kind="contract">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        hitSlop={12}
        onPress={copy}
        accessibilityLabel={t('web3.market_screener.token_detail.copy.label', { address: truncateAddress(address) })}
      >
        <Text variant="label14" fontFamily="IBMPlexMono-Regular">
          {truncateAddress(address)}
        </Text>
        <Copy width={16} height={16} color={colors.productPrimary} aria-hidden />
      </TouchableOpacity>
    </Fact>
  );
}
