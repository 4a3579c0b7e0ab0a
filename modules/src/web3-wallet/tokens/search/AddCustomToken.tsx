/*
 * Looks up a searched text as a contract address on the chosen network and shows one of four
 * things: a loader, the token found, a lost answer or the empty state. A found token comes with a
 * warning that it isn't listed, and its button opens a sheet that asks once more. Only confirming
 * there adds the token. The empty state leads to the form instead.
 */
import {
  K_ALL_NETWORK_ITEM,
  useMutateAddCustomToken,
  useQueryCustomTokenInfo,
  type W3WNetworkChoice,
  type W3WTokenInfo,
} from 'modules/web3-wallet/core/public';
import { TokenSection, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { LoadingCircle } from 'packages/components/loaders';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Warning } from 'packages/icons/Warning';
import { isAnswerLost } from 'packages/network';
import { BottomSheetService, Box, Button, SnackbarService, Text, useTheme } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import { Keyboard } from 'react-native';
import { shortName } from '../shortName';
import { EmptySearchToken } from './EmptySearchToken';

type Props = {
  /**
   * The text of the search field as it stands, which may just as well be an ordinary word as an
   * address.
   */
  contractAddress: string;
  /** On all networks at once nothing can be looked up. */
  network: W3WNetworkChoice;
  /** Leads to the form. */
  onPress: () => void;
};

/** What an address leads to that was searched for in vain among the wallet's tokens. */
export function AddCustomToken({ contractAddress, network, onPress }: Props) {
  const { t } = useTranslation();
  const info = useQueryCustomTokenInfo({ blockchain_id: network.id, contract_address: contractAddress });
  // Comes before the other cases, since neither data nor an error says anything final while the
  // first answer is on its way.
  if (info.isLoading) {
    return (
      <Box alignItems="center" gap="m" py="xxl">
        <LoadingCircle />
        <Text variant="label14" color="inkSecondary">
          {t('wallet.\u200bweb3\u200b.\u200btoken_search.loading.title')}
        </Text>
      </Box>
    );
  }
  if (info.data) return <Found token={info.data} network={network} />;
  // Only a refusal says that there is no such token.
  if (isAnswerLost(info.error)) return <TokenSection of={info} />;
  // Reached when the lookup was refused or never ran, as on all networks at once. Whether a single
  // network is chosen decides which explanation the empty state gives.
  return <EmptySearchToken hasChosenNetwork={network.id !== K_ALL_NETWORK_ITEM.id} onPress={onPress} />;
}

type FoundProps = { token: W3WTokenInfo; network: W3WNetworkChoice };

function Found({ token, network }: FoundProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The keyboard goes first, because the search field usually still has the focus and the sheet
  // comes up from the same edge.
  const ask = () => {
    Keyboard.dismiss();
    void BottomSheetService.show({
      // The sheet gets the token and network of the moment it was opened, so a search that moves
      // on beneath it can't change what is being confirmed.
      renderContent: ({ close }) => <BottomSheetAddToken token={token} network={network} onCancel={close} />,
    });
  };
  return (
    <Box px="m" gap="m">
      <Box flexDirection="row" alignItems="center" gap="xs" bg="subduedDanger" borderRadius="s" p="s">
        <Warning width={20} height={20} color={colors.alertDanger} aria-hidden />
        <Text variant="label12" flex={1}>
          {t('web3.wallet.add_token.not_listed.warning')}
        </Text>
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s">
        <W3WTokenLogo tokenImageUrl={token.image_url} networkImageUrl={network.image_url} />
        <Box flex={1} minWidth={0}>
          <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} testID="lbl-token-name">
            {token.symbol}
          </Text>
          <Text variant="label12" color="inkTertiary" numberOfLines={1} testID="lbl-network-name">
            {`${token.name} ${truncateAddress(token.contract_address)}`}
          </Text>
        </Box>
        <Button height={36} variant="secondary" onPress={ask} testID="btn-add-custom-token">
          {t('web3.add_token.cta')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * Asks for a confirmation and adds the token itself. It depends on the sheet's own close function,
 * passed as onCancel, for both ways out.
 */
function BottomSheetAddToken({ token, network, onCancel }: FoundProps & { onCancel: () => void }) {
  const { t } = useTranslation();
  const { contract_address } = token;
  // Used in the title and in the message afterwards, so that both call the token by the same
  // shortened symbol.
  const symbol = shortName(token.symbol);
  const { mutateAsync, isPending } = useMutateAddCustomToken();
  const add = async () => {
    // A rejection becomes false here, because the button starts add without waiting for it and
    // nobody else would catch the error.
    const isDone = await mutateAsync({ blockchain_id: network.id, contract_address }).then(
      () => true,
      () => false,
    );
    // Closes the sheet whether or not the token was added; only then does a success get its
    // message. After a failure the row is still there to try again.
    onCancel();
    if (!isDone) return;
    const description = t('web3.add_token.success.snackbar', { custom_token_symbol: symbol });
    SnackbarService.show({ type: 'success', description });
  };
  // Cancelling is disabled while the request runs, since it could no longer stop the token from
  // being added.
  return (
    <SheetMessage
      title={t('web3.wallet.add_token.not_listed.warning_popup.title', { network: network.name, token: symbol })}
      text={t('web3.wallet.add_token.not_listed.warning_popup.desc')}
    >
      <Button onPress={() => void add()} loading={isPending}>
        {t('web3.add_token.cta')}
      </Button>
      <Button variant="text-button" onPress={onCancel} disabled={isPending}>
        {t('web3.history.details.cancel.cta')}
      </Button>
    </SheetMessage>
  );
}
