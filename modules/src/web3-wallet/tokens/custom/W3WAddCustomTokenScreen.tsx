/*
 * Lets somebody pick a network, enter a contract address, look the token up and then save it to
 * the wallet. Checking and saving are two steps: a check stores its answer together with the
 * address and network it was asked for, and saving stays disabled until such an answer matches
 * what the fields hold now. After a successful save it tells the screen that opened it, if that
 * one came from a search, and closes. The key of another wallet might be pasted here, so text that
 * can't be a contract is not sent.
 */
import { useNavigation } from '@react-navigation/native';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  canBeContract,
  useMutateAddCustomToken,
  useMutateCustomTokenInfo,
  useQueryBlockchains,
  type W3WNetworkChoice,
  type W3WTokenInfo,
} from 'modules/web3-wallet/core/public';
import { chooseNetwork, NetworkName } from 'modules/web3-wallet/parts/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Warning } from 'packages/icons/Warning';
import { hasNoAnswer, reasonOf } from 'packages/network';
import { pasteText } from 'packages/platform/clipboard';
import {
  Box,
  Button,
  SnackbarService,
  Text,
  TouchableOpacity,
  useNavigationHeader,
  useTheme,
} from 'packages/tessel-ui';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { shortName } from '../shortName';

/**
 * An answer along with its question. After a check it has either info or error; the address and
 * network tell whether it still fits the fields.
 */
type Found = { address: string; networkId: string; info?: W3WTokenInfo; error?: string };

/** Adds a token that the wallet doesn't list, by the address of its contract. */
export default function W3WAddCustomTokenScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The route may be opened without any params, hence the empty object. An empty keyword means
  // that no search led here.
  const { initialNetwork, keyword = '', onSuccess } = useCommonProps<'W3WAddCustomTokenScreen'>().route.params ?? {};
  useNavigationHeader({ navigation: useNavigation(), title: t('web3.add_token.header') });
  const close = useCloseItself();

  const networks = useQueryBlockchains();
  const [chosen, setChosen] = useState<W3WNetworkChoice | undefined>(initialNetwork);
  // Until somebody chooses, the first network of the loaded list stands in. It is undefined while
  // the list loads, which disables both the picker and the check.
  const network = chosen ?? networks.data?.[0];
  // Only a keyword that could be an address fills the field. Somebody who searched for a name such
  // as "pepe" starts with an empty one.
  const [typed, setTyped] = useState(canBeContract(keyword) ? keyword.trim() : '');
  const address = typed.trim();

  const [found, setFound] = useState<Found>();
  // An answer counts for what was asked, and for nothing that stands in the fields by then.
  const current = found?.address === address && found.networkId === network?.id ? found : undefined;
  // Both are derived, not cleared by hand: editing the address or changing the network hides the
  // old result and disables saving at once. Typing the same address back brings the result back
  // without a new request.
  const { info, error } = current ?? {};
  const lookUp = useMutateCustomTokenInfo();
  // Holds the question asked last. Each check makes a new object, so comparing by identity tells
  // apart even two checks of the same address.
  const last = useRef<object>(undefined);
  const check = async () => {
    if (!network || !address) return;
    Keyboard.dismiss();
    // Fixed before the request, since the fields can change while it runs. The answer is stored
    // under these values and not under the ones of that later moment.
    const asked = { address, networkId: network.id };
    last.current = asked;
    // Drops the answer to an older question. If A is checked and then B, and A answers last, it
    // would otherwise replace B's result and leave the form without one.
    const tell = (answer: Partial<Found>) => last.current === asked && setFound({ ...asked, ...answer });
    // A longer text may be the key of another wallet: it goes nowhere.
    if (!canBeContract(address)) return tell({ error: t('web3.add_token.no_address.error') });
    // A failure ends up as text below the field, so callers can start a check without catching
    // anything.
    try {
      const { data } = await lookUp.mutateAsync({ blockchain_id: network.id, contract_address: address });
      tell({ info: data.data });
    } catch (reason) {
      tell({ error: reasonOf(reason) });
    }
  };
  // Runs only if the search had a network chosen and its keyword filled the field. With the
  // default network somebody has to press the button, as the token may live on another one.
  const checkAtOnce = useEffectEvent(() => {
    if (initialNetwork && address) void check();
  });
  // The empty list keeps this to the first mount; otherwise each typed letter could start a
  // request.
  useEffect(() => checkAtOnce(), []);

  const add = useMutateAddCustomToken();
  // Sends the address and network that were checked, taken from the answer and not from the
  // fields, so what is saved is what the info on screen describes.
  const save = async () => {
    if (!info || !current) return;
    const contract = { blockchain_id: current.networkId, contract_address: current.address };
    // Turns a rejection into false. The form then stays open with its contents and can be saved
    // again.
    const isDone = await add.mutateAsync(contract).then(
      () => true,
      () => false,
    );
    if (!isDone) return;
    const description = t('web3.add_token.success.snackbar', { custom_token_symbol: shortName(info.symbol) });
    SnackbarService.show({ type: 'success', description });
    // Hands back the kind of text that was searched for: the contract address if the keyword was
    // one, or else the token's name. Without a keyword there is no search to update.
    if (keyword) onSuccess?.(canBeContract(keyword) ? info.contract_address : info.name);
    close();
  };
  // Leaving the sheet without a choice keeps the present network. A different one makes the shown
  // result stale, so the address has to be checked again.
  const pickNetwork = async () => {
    const choice = await chooseNetwork({
      title: t('web3.add_token.select_network.bottom_sheet.title'),
      useNetworks: useQueryBlockchains,
      chosen: network,
    });
    if (choice) setChosen(choice);
  };

  // The error takes the whole screen only if there is no network to work with. One that came with
  // the route keeps the form usable even when the list can't be loaded.
  if (!network && hasNoAnswer(networks))
    return <ErrorCard ctaAction={async () => void (await networks.refetch?.())} style={{ margin: 16 }} />;
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        contentContainerStyle={{ padding: 16, gap: 24 }}
        footer={
          <Box px="m" py="s">
            <Button disabled={!info} loading={add.isPending} onPress={() => void save()} testID="btn-save-token">
              {t('web3.add_token.save.cta')}
            </Button>
          </Box>
        }
      >
        <Part label={t('web3.add_token.network.label')}>
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            minHeight={48}
            px="s"
            borderWidth={1}
            borderColor="canvasOutline"
            borderRadius="s"
            disabled={!network}
            onPress={() => void pickNetwork()}
            testID="btn-select-network"
          >
            {network ? <NetworkName network={network} /> : <Text color="inkTertiary">{t('loading.general')}</Text>}
            <ChevronDown width={16} height={16} color={colors.inkTertiary} aria-hidden />
          </TouchableOpacity>
        </Part>
        <Box>
          <RetailTextInput
            // An address is read to its end before it is used.
            variant="textarea"
            label={t('web3.add_token.contract.label')}
            value={typed}
            onChangeText={setTyped}
            errorLabel={error}
            autoCorrect={false}
            spellCheck={false}
            returnKeyType="done"
            blurOnSubmit
            onSubmitEditing={() => void check()}
            testID="input-contact-address"
          />
          <Box flexDirection="row" justifyContent="flex-end" gap="l">
            <Button
              variant="text-button"
              onPress={() => (typed ? setTyped('') : void pasteText(setTyped))}
              testID={typed ? 'btn-remove' : 'btn-paste'}
            >
              {t(typed ? 'web3.add_token.clear.cta' : 'general.button.paste')}
            </Button>
            <Button variant="text-button" disabled={!address || !network} loading={lookUp.isPending} onPress={check}>
              {t('web3.add_token.check.button_text')}
            </Button>
          </Box>
        </Box>
        {info && (
          <Box gap="s">
            <RoundedTextBox label={t('web3.add_token.token_name.label')} value={info.name} />
            <RoundedTextBox label={t('web3.add_token.decimals.label')} value={String(info.decimal)} />
            <RoundedTextBox label={t('web3.add_token.token_symbol.label')} value={info.symbol} />
          </Box>
        )}
        <Box flexDirection="row" gap="s" bg="subduedDanger" borderRadius="s" p="s">
          <Warning width={20} height={20} color={colors.alertDanger} aria-hidden />
          <Box flex={1}>
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t('web3.add_token.disclaimer.title')}
            </Text>
            <Text variant="label12">{t('web3.add_token.disclaimer.desc')}</Text>
          </Box>
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}

/**
 * The label is hidden from screen readers, so what stands inside has to name itself, as
 * RoundedTextBox does.
 */
const Part = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box>
    <Text variant="label12" fontFamily="Inter-SemiBold" mb="xxxs" aria-hidden>
      {label}
    </Text>
    {children}
  </Box>
);

/**
 * Read out as one element, label and value together. The value is cut to one line on screen but is
 * read in full.
 */
const RoundedTextBox = ({ label, value }: { label: string; value: string }) => (
  <Part label={label}>
    <Box
      bg="canvasSecondary"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      p="s"
      accessible
      accessibilityLabel={`${label}: ${value}`}
    >
      <Text variant="label14" numberOfLines={1}>
        {value}
      </Text>
    </Box>
  </Part>
);
