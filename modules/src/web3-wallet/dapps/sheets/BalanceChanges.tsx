/*
 * Draws the result of a simulated contract call as a list of gains and losses, or as one sentence
 * where there is no list to show. The status of the simulation and the number of changes choose
 * between the two. Each change then becomes a token row or an NFT row; both take sign and size
 * from the same signed text and hand them to one common layout.
 */
import { coinText, getNFTName } from 'modules/web3-wallet/core/public';
import { NFTMediaImage, W3WNetworkLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Alert } from 'packages/icons';
import { Box, Separator, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { Fragment, type ReactNode } from 'react';
import {
  type BalanceChange,
  type ContractCall,
  K_WEB_CONTRACT_SIMULATION_REVERTED,
  K_WEB_CONTRACT_SIMULATION_SUCCESS,
} from '../signing/requests';

const Frame = ({ children }: { children: ReactNode }) => (
  <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" px="s">
    {children}
  </Box>
);

/** What a transaction would move, by a try that has changed nothing. */
export function BalanceChanges({ call: { summary } }: { call: ContractCall }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { balance_changes: changes } = summary.effects;
  // There may be no simulation at all. The status is then undefined, which counts neither as
  // reverted nor as a success.
  const status = summary.simulation?.status;
  // Changes of a reverted try are not listed, even if some came along, as a reverted transaction
  // moves nothing. With any other status, a missing one included, the changes that are there are
  // shown.
  if (status !== K_WEB_CONTRACT_SIMULATION_REVERTED && changes.length) {
    return (
      <Captioned>
        <Frame>
          {changes.map((change, index) => (
            <Fragment key={index}>
              {index > 0 && <Separator />}
              {change.token?.id ? <TokenChange change={change} /> : <NftChange change={change} />}
            </Fragment>
          ))}
        </Frame>
      </Captioned>
    );
  }
  // Only a success with an empty list may say that the balance stays as it is. A reverted try, or
  // an empty list without a success, falls through to the alert below, so that an unknown result
  // doesn't read as "nothing changes".
  if (status === K_WEB_CONTRACT_SIMULATION_SUCCESS) {
    return (
      <Text color="inkSecondary" textAlign="center">
        {t('web3.transact.balance_unaffected.notice')}
      </Text>
    );
  }
  return (
    <Captioned>
      <Frame>
        <Box flexDirection="row" gap="s" py="s">
          <Alert color={colors.inkTertiary} aria-hidden />
          <Text flex={1} color="inkSecondary">
            {t('web3.tx_simulation.error.desc')}
          </Text>
        </Box>
      </Frame>
    </Captioned>
  );
}

function Captioned({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box gap="xs">
      <Text variant="label12" color="inkTertiary">
        {t('web3.transact.bottom_sheet.request.label')}
      </Text>
      {children}
    </Box>
  );
}

type RowProps = { logo: ReactNode; name?: string; network?: string; isGain: boolean; amount: string; more?: ReactNode };

/**
 * `accessible` makes the row one element for screen readers, so name, network and amount are read
 * together. The sign is written here, which is why `amount` has to come without one.
 */
function Row({ logo, name, network, isGain, amount, more }: RowProps) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap="s" py="s" accessible>
      {logo}
      <Box flex={1}>
        <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
          {name}
        </Text>
        <Text variant="label12" color="inkSecondary" numberOfLines={1}>
          {t('wallet.web3.token_network.label', { blockchain_name: network })}
        </Text>
      </Box>
      <Box flexShrink={1} maxWidth="55%" alignItems="flex-end">
        <Text fontFamily="Inter-Medium" color={isGain ? 'inkSuccess' : 'inkPrimary'} textAlign="right">
          {isGain ? '+ ' : '- '}
          {amount}
        </Text>
        {more}
      </Box>
    </Box>
  );
}

/**
 * Whatever doesn't begin with a minus is a gain, zero too: "-1.5" is a loss, "1.5" and "0" are
 * gains.
 */
const isGain = ({ diff }: BalanceChange) => !diff.startsWith('-');
/**
 * The size without its sign: "-1.5" gives 1.5, and an empty text gives 0.
 */
const sizeOf = ({ diff }: BalanceChange) => bn(diff.replace('-', '') || 0);

/**
 * Needs `change.token`, which the caller has checked by its id.
 */
function TokenChange({ change }: { change: BalanceChange }) {
  const { symbol, name, decimal, image_url, blockchain } = change.token!;
  // No more decimals than the token has, nor than the wallet shows. A token that doesn't tell its
  // decimals is shown in whole units.
  const amount = sizeOf(change).dp(Math.min(K_MAX_DP_WALLET, Number(decimal ?? 0)));
  // Rupiah are worked out from the rounded amount and rounded up to whole ones: 0.5 at a price of
  // 1,001 makes 500.5 and shows 501. Without a price the line is left out.
  const price = change.prices?.price;
  return (
    <Row
      logo={<W3WTokenLogo tokenImageUrl={image_url} networkImageUrl={blockchain?.image_url} />}
      name={name}
      network={blockchain?.name}
      isGain={isGain(change)}
      amount={coinText(symbol, amount)}
      more={
        price ? (
          <Text variant="label12" color="inkTertiary" numberOfLines={1}>
            {isGain(change) ? '+ Rp ' : '- Rp '}
            {amount.times(price).integerValue(bn.ROUND_CEIL).toFormat()}
          </Text>
        ) : null
      }
    />
  );
}

/**
 * Takes each change that has no token id, so `change.nft` must be there.
 */
function NftChange({ change }: { change: BalanceChange }) {
  const { name, token_id, medias, media_status, collection } = change.nft!;
  // Written only above one: "-3" shows a minus before the name and "(3x)" below it, "-1" just the
  // minus and the name.
  const count = sizeOf(change);
  return (
    <Row
      logo={
        <Box width={32} height={32}>
          <NFTMediaImage medias={medias} mediaStatus={media_status} width={32} height={32} />
          <W3WNetworkLogo imageUrl={collection?.blockchain?.image_url} position="absolute" right={-5} bottom={-5} />
        </Box>
      }
      name={collection?.name}
      network={collection?.blockchain?.name}
      isGain={isGain(change)}
      amount={getNFTName(name, token_id ?? '')}
      more={count.gt(1) ? <Text variant="label12">{` (${count.toFormat()}x)`}</Text> : null}
    />
  );
}
