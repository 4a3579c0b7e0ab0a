/*
 * Decides by type what the page of a transaction is called and what its upper part looks like. A
 * view from kinds gets the record, picks out the part that concerns it, turns the status into a
 * phase and looks up the sentence for that phase in a table; Head shows this with a picture and a
 * title. Below it come the other party or the balance changes, if the kind has them. The views
 * look under chain_evm first and then under chain_sol, except for Permission, which knows only
 * chain_evm. The small readers typeOf, swapOf, approvalOf and rateOf also serve the screen and
 * TransactionInfo.
 */
import {
  getNFTName,
  isAmountInfinite,
  K_W3W_TRANSACTION_TYPE_CONTRACT_CALL,
  K_W3W_TRANSACTION_TYPE_RECEIVE_FT,
  K_W3W_TRANSACTION_TYPE_RECEIVE_NFT,
  K_W3W_TRANSACTION_TYPE_SEND_FT,
  K_W3W_TRANSACTION_TYPE_SEND_NFT,
  K_W3W_TRANSACTION_TYPE_SWAP,
  K_W3W_TRANSACTION_TYPE_SWAP_TOKEN_APPROVE,
  type W3WTransactionDetail,
} from 'modules/web3-wallet/core/public';
import { DappLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import type { ComponentType } from 'react';
import { type Phase, phaseOf } from '../phase';
import { amountText, BalanceChange, Counterpart, Head, NFTPicture, Part, worthText } from './parts';

type Props = { of: W3WTransactionDetail };

/** What the record itself says it is. */
export const typeOf = ({ chain_evm, chain_sol }: W3WTransactionDetail) =>
  chain_evm?.transaction_type ?? chain_sol?.transaction_type;

/**
 * evm_swap is a list of which the first entry counts, sol_swap a single record. An empty list
 * gives undefined and so falls through to chain_sol. Callers take undefined to mean that this is
 * no swap.
 */
export const swapOf = ({ chain_evm, chain_sol }: W3WTransactionDetail) => chain_evm?.evm_swap[0] ?? chain_sol?.sol_swap;

/**
 * Undefined without chain_evm or with an empty list; TransactionInfo then takes the network from
 * elsewhere.
 */
export const approvalOf = ({ chain_evm }: W3WTransactionDetail) => chain_evm?.evm_approve[0];

/**
 * Serves tokens and NFTs alike, which put their own name in as token_name.
 */
const movedKeys: Record<Phase, string> = {
  in_progress: 'web3.history.details.header_status.in_progress',
  // This key begins with a blank.
  canceling: ' web3.history.details.header_status.canceling',
  failed: 'web3.history.details.header_status.failed',
  canceled: 'web3.history.details.header_status.canceled',
  success: 'web3.history.details.header_status.success',
};

function MovedToken({ of }: Props) {
  const { t } = useTranslation();
  const phase = phaseOf(of.status);
  // If neither chain has an entry, the empty object lets the defaults apply: the head is still
  // drawn, with an amount of '0', and the other party is left out.
  const { amount = '0', enriched_token: token, from, to } = of.chain_evm?.evm_ft[0] ?? of.chain_sol?.sol_ft[0] ?? {};
  // One flag settles both address and sign. What was received shows the sender and no sign;
  // anything else shows the recipient and a minus. The flag rests on the record's own type, not on
  // the one in the route.
  const isIncoming = typeOf(of) === K_W3W_TRANSACTION_TYPE_RECEIVE_FT;
  const address = isIncoming ? from : to;
  const sign = isIncoming ? '' : '-';
  return (
    <>
      <Head
        phase={phase}
        status={phase && t(movedKeys[phase], { token_name: token?.name ?? token?.symbol ?? '' })}
        picture={<W3WTokenLogo tokenImageUrl={token?.image} networkImageUrl={of.blockchain?.image} />}
        title={amountText(sign, token?.symbol, amount)}
        worth={worthText(sign, amount, token?.price)}
      />
      {address && <Counterpart isIncoming={isIncoming} address={address} />}
    </>
  );
}

function MovedNFT({ of }: Props) {
  const { t } = useTranslation();
  const phase = phaseOf(of.status);
  // Unlike the token entries, these are single records and not lists, and the amount is compared
  // as a number. From 2 on it is added to the name, so 3 gives (x3), while 1 or a missing amount
  // adds nothing.
  const { amount = 0, nft_token: nft, from, to } = of.chain_evm?.evm_nft ?? of.chain_sol?.sol_nft ?? {};
  const isIncoming = typeOf(of) === K_W3W_TRANSACTION_TYPE_RECEIVE_NFT;
  const address = isIncoming ? from : to;
  return (
    <>
      <Head
        phase={phase}
        status={phase && t(movedKeys[phase], { token_name: nft?.collection?.name ?? 'NFT' })}
        picture={<NFTPicture nft={nft} network={of.blockchain?.image} />}
        title={
          <Text variant="h2" textAlign="center" numberOfLines={2}>
            {getNFTName(nft?.name, nft?.id ?? '') + (amount > 1 ? ` (x${amount})` : '')}
          </Text>
        }
      />
      {address && <Counterpart isIncoming={isIncoming} address={address} />}
    </>
  );
}

/**
 * These sentences name no token, so they are translated without parameters.
 */
const callKeys: Record<Phase, string> = {
  in_progress: 'web3.history.details.header_status.contract.in_progress',
  canceling: 'web3.history.details.status.canceling',
  failed: 'web3.history.details.header_status.contract.failed',
  canceled: 'web3.history.details.header_status.contract.canceled',
  success: 'web3.history.details.header_status.contract.success',
};

function ContractCall({ of }: Props) {
  const { t } = useTranslation();
  const phase = phaseOf(of.status);
  const { chain_evm, chain_sol, blockchain } = of;
  const { dapp } = chain_evm?.evm_sc ?? chain_sol?.sol_sc ?? {};
  // The two chains keep the effects at different depths: directly in evm_sc, but under metadata in
  // sol_sc.
  const effects = chain_evm?.evm_sc?.effects ?? chain_sol?.sol_sc?.metadata?.effects;
  // A change with neither a token nor an NFT that has an id is dropped, as there would be nothing
  // to name in its row. Without effects the list is empty, and the whole part with its title is
  // left out.
  const changes = effects?.balance_changes.filter(({ nft, token }) => nft?.token_id || token) ?? [];
  // The record says image where BalanceChange is given image_url, so the field is renamed here,
  // and likewise for each token below.
  const network = { name: blockchain?.name, image_url: blockchain?.image };
  // The sign of a change is split from its digits: '-1.5' becomes '-' and '1.5', '2' becomes '+'
  // and '2'. If a change has both an NFT with an id and a token, the NFT is the one that is shown.
  return (
    <>
      <Head
        phase={phase}
        status={phase && t(callKeys[phase])}
        picture={<DappLogo imageUrl={dapp?.logo_url} size={32} />}
        title={
          <>
            <Text variant="h2" textAlign="center" numberOfLines={1}>
              {dapp?.name}
            </Text>
            {chain_evm?.evm_sc?.contract_address && <Contract address={chain_evm.evm_sc.contract_address} />}
          </>
        }
      />
      {changes.length > 0 && (
        <Part title={t('web3.history.balance_changes.title')}>
          {changes.map(({ diff = '0', nft, token }, index) => (
            <BalanceChange
              key={index}
              sign={diff.startsWith('-') ? '-' : '+'}
              amount={diff.replace('-', '')}
              network={network}
              {...(nft?.token_id ? { nft } : { token: { ...token, image_url: token?.image } })}
            />
          ))}
        </Part>
      )}
    </>
  );
}

/**
 * Shows a shortened address and copies the full one. The text is small, so hitSlop lets a press
 * count that lands 14 points beside it.
 */
function Contract({ address }: { address: string }) {
  const { colors } = useTheme();
  const { save } = useClipboard();
  return (
    <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" hitSlop={14} onPress={() => void save(address)}>
      <Text variant="label12" fontFamily="IBMPlexMono-Regular" color="inkSecondary">
        {truncateAddress(address)}
      </Text>
      <Copy width={14} height={14} color={colors.productPrimary} aria-hidden />
    </TouchableOpacity>
  );
}

/**
 * A swap being canceled reads like one in progress here; the status row in TransactionInfo is
 * where the two differ.
 */
const swapKeys: Record<Phase, string> = {
  in_progress: 'web3.history.details.swap_in_progress',
  canceling: 'web3.history.details.swap_in_progress',
  failed: 'web3.history.details.swap_failed',
  canceled: 'web3.history.details.swap_cancel',
  success: 'web3.history.details.swap_success',
};

function Swap({ of }: Props) {
  const { t } = useTranslation();
  const phase = phaseOf(of.status);
  // in_token is what was given, out_token what was got. Either can be missing: its symbol is then
  // left blank in the title and its row is not drawn.
  const { in_token: given, out_token: got } = swapOf(of) ?? {};
  // Each row takes the network of its own token, so the two may differ, while the picture at the
  // top carries only that of the token given.
  return (
    <>
      <Head
        phase={phase}
        status={phase && t(swapKeys[phase])}
        picture={
          <W3WTokenLogo
            tokenImageUrl={given?.image_url}
            secondTokenImageUrl={got?.image_url ?? ''}
            networkImageUrl={given?.blockchain?.image_url}
          />
        }
        title={<Text variant="h2">{`${given?.symbol ?? ''} → ${got?.symbol ?? ''}`}</Text>}
      />
      <Part title={t('web3.swap.history.balance_changes.title')}>
        {given && (
          <BalanceChange
            sign="-"
            amount={given.amount}
            token={given}
            network={given.blockchain}
            testID="item-spend-token-changes"
          />
        )}
        {got && (
          <BalanceChange
            sign="+"
            amount={got.amount}
            token={got}
            network={got.blockchain}
            testID="item-get-token-changes"
          />
        )}
      </Part>
    </>
  );
}

/**
 * Five phases share three sentences: canceling reads as in progress, and canceled reads as failed.
 */
const approvalKeys: Record<Phase, string> = {
  in_progress: 'web3.swap.details.token_access.status.allow_in_progress',
  canceling: 'web3.swap.details.token_access.status.allow_in_progress',
  failed: 'web3.swap.details.token_access.status.allow_failed',
  canceled: 'web3.swap.details.token_access.status.allow_failed',
  success: 'web3.swap.details.token_access.status.allowed',
};

function Permission({ of }: Props) {
  const { t } = useTranslation();
  const phase = phaseOf(of.status);
  const { amount = '0', token } = approvalOf(of) ?? {};
  // Without a limit the amount is no figure worth reading, so a word takes its place and no worth
  // is worked out. A limited one is written without a sign, because a permission by itself moves
  // nothing.
  const isUnlimited = isAmountInfinite(amount);
  return (
    <Head
      phase={phase}
      status={phase && t(approvalKeys[phase])}
      picture={<W3WTokenLogo tokenImageUrl={token?.image_url} networkImageUrl={token?.blockchain?.image_url} />}
      title={isUnlimited ? `${token?.symbol ?? ''} Unlimited` : amountText('', token?.symbol, amount, token?.decimal)}
      worth={isUnlimited ? undefined : worthText('', amount, token?.price)}
    />
  );
}

/**
 * The title is a translation key that whoever draws the heading translates. The View gets the
 * record alone, so it has to find type and phase in there by itself.
 */
type Kind = { title: string; View: ComponentType<Props> };

/** What a page about a transaction is called, and what it shows, by the type. */
export const kinds: Record<string, Kind | undefined> = {
  [K_W3W_TRANSACTION_TYPE_SEND_FT]: { title: 'web3.history.details.send.header', View: MovedToken },
  [K_W3W_TRANSACTION_TYPE_SEND_NFT]: { title: 'web3.history.details.send.header', View: MovedNFT },
  [K_W3W_TRANSACTION_TYPE_RECEIVE_FT]: { title: 'web3.history.details.receive.header', View: MovedToken },
  [K_W3W_TRANSACTION_TYPE_RECEIVE_NFT]: { title: 'web3.history.details.receive.header', View: MovedNFT },
  [K_W3W_TRANSACTION_TYPE_CONTRACT_CALL]: {
    title: 'web3.history.details.contract_interaction.header',
    View: ContractCall,
  },
  [K_W3W_TRANSACTION_TYPE_SWAP_TOKEN_APPROVE]: {
    title: 'web3.history.details.contract_interaction.header',
    View: Permission,
  },
  [K_W3W_TRANSACTION_TYPE_SWAP]: { title: ' web3.history.details.swap.header', View: Swap },
};

/** What one of what was bought has cost; nothing while nobody knows how much it will be. */
export function rateOf(of: W3WTransactionDetail): string | undefined {
  const { in_token: given, out_token: got } = swapOf(of) ?? {};
  // Both amounts have to be there, and the one that was got must not be zero, or the division
  // below would give no finite number.
  if (!given?.amount || !got?.amount || bn(got.amount).isZero()) return undefined;
  // Given divided by got: 30 of A for 4 of B makes 30 / 4 = 7.5, so the text starts with B 1 = and
  // goes on with 7.5 in A. toFixed writes a very small rate in plain digits and not with an
  // exponent.
  return `${got.symbol} 1 = ${amountText('', given.symbol, bn(given.amount).div(got.amount).toFixed())}`;
}
