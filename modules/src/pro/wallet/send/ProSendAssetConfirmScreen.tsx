/*
 * Shows the receipt of a send that has gone out, and offers to save its recipient. The figures
 * come from the route's parameters alone; the address book is read just to learn whether a
 * customer is saved already. Saving runs from the name sheet to the PIN page to the mutation, and
 * then puts the new name on the receipt. Both buttons leave by resetting the navigation state, so
 * the form can't be reached again.
 */
import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import { saveWithPin } from 'modules/contacts/public';
import { useInAppNotifier } from 'modules/notification/public';
import { renameToIDR } from 'modules/pro/core/public';
import { composeReadablePriceBn } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Send } from 'packages/icons';
import { useBackLeadsHome } from 'packages/navigation/browserBack';
import { useBackKey } from 'packages/platform/backKey';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import {
  useMutateAddWithdrawalAddress,
  useMutateAddWithdrawalUsername,
  useQueryProAddressBook,
} from '../addressBook/queries';
import { Receipt } from '../Receipt';
import type { ProSend } from '../routes';
import { askForLabel } from './ProSaveAddressBottomSheet';

/** Minutes until a send by a network has arrived. */
const K_SEND_ESTIMATED_TIME = 30;

/** The exchange has taken a send out of the Pro wallet. */
export default function ProSendAssetConfirmScreen() {
  const { colors, route, t } = useCommonProps<'ProSendAssetConfirmScreen'>();
  const { amount, asset, fee, idrtFee, isOffChain, network } = route.params;
  // The main button wraps this in an arrow function, so that the press event doesn't arrive as the
  // page to open.
  const leave = useWaysOut();
  const token = renameToIDR(asset);
  const sent = readTypedAmount(amount);
  // Takes whatever the formatter takes, so a parsed decimal and the fallback 0 both fit.
  const inToken = (value: Parameters<typeof composeReadablePriceBn>[0]['value']) =>
    composeReadablePriceBn({ value, decimalPlaces: K_MAX_DP_WALLET, currencyPrefix: token });
  const row = { labelColor: colors.staticLight };
  // A row without a value is dropped, as the network is for a send to a customer. The test id
  // doubles as the React key and so has to be unique.
  const figures: [label: string, value: string | undefined, testID: string][] = [
    [t('send.save_address.network.label'), isOffChain ? undefined : network, 'lbl-network'],
    [t('pro.withdraw.tray.confirm.amount.label'), inToken(sent), 'lbl-amount'],
    [
      t('pro.withdraw.tray.confirm.fee.label'),
      isOffChain ? t('send.review.label.free') : inToken(readDecimalText(fee) ?? 0),
      'lbl-fee',
    ],
  ];
  return (
    <Receipt
      Icon={Send}
      title={t('pro.withdraw.confirm.arrive.title', { amount: formatNumber(sent, K_MAX_DP_WALLET), token })}
      text={isOffChain ? undefined : t('pro.withdraw.confirm.arrive.label', { minute: K_SEND_ESTIMATED_TIME })}
      main={{ label: t('pro.withdraw.confirm.cta.ok'), onPress: () => leave(), testID: 'btn-ok' }}
      second={{
        label: t('pro.withdraw.confirm.cta.history'),
        // Lands above the main page, so going back from the history leads there and not to this
        // receipt.
        onPress: () => leave({ name: 'HistoryScreen', params: { tab: 'send-receive' } }),
        testID: 'btn-view-history',
      }}
    >
      <LabelValue
        {...row}
        label={t('pro.withdraw.tray.confirm.address.label')}
        value={<Recipient send={route.params} />}
        valueWidth={2}
      />
      {figures.map(([label, value, testID]) =>
        value ? (
          <Box key={testID} testID={testID}>
            <LabelValue {...row} label={label} value={value} isValueBold />
          </Box>
        ) : null,
      )}
      {idrtFee && (
        <LabelValue
          {...row}
          label={t('pro.send.tray.confirm.idrt_fee.label', {
            amount: formatNumber(readDecimalText(idrtFee.idrtFeePercentage) ?? 0, K_MAX_DP_WALLET),
          })}
          value={inToken(readDecimalText(idrtFee.idrtFeeAmount) ?? 0)}
          isValueBold
        />
      )}
    </Receipt>
  );
}

/** Back to the tab that the send came from, or to a page above it; never to the form. */
function useWaysOut() {
  const navigation = useNavigation();
  useBackLeadsHome();
  // True reports the key as handled, so nothing happens on a press.
  useBackKey(() => true);
  return (above?: { name: string; params: object }) => {
    // The tabs sit in the first route of this navigator. Their state is missing until they have
    // been rendered, and the wallet tab is chosen then.
    const tabs = navigation.getState()?.routes[0]?.state as NavigationState | undefined;
    const visited = (tabs?.history ?? []) as { key: string }[];
    // React Navigation builds a key from the route's name and a random suffix, hence `includes`.
    // The order of visits doesn't count: the trade tab wins if it is anywhere in the history.
    const tab = visited.some(({ key }) => key.includes('ProTradeStack')) ? 'ProTradeStack' : 'ProWalletScreen';
    // With `above` there are two routes and index 1, so that page is on top; without it there is
    // one route and index 0.
    const routes = [{ name: 'ProMainScreen', state: { routes: [{ name: tab }] } }, ...(above ? [above] : [])];
    navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  };
}

/** Who gets it; whoever isn't in the address book yet can be saved. */
function Recipient({ send }: { send: ProSend }) {
  const { navigationService, t } = useCommonProps();
  const {
    isOffChain,
    address = '',
    asset,
    label,
    memo = '',
    network = '',
    recipientUsername = '',
    fullname,
    travelRule,
  } = send;
  // Kept here so that the name appears and the button goes as soon as the save is through, without
  // waiting for the book to load again.
  const [savedLabel, setSavedLabel] = useState(label);
  // While this loads, a customer can't be saved, as they may be in it already. If it fails, the
  // button is offered all the same.
  const book = useQueryProAddressBook();
  const notify = useInAppNotifier();
  // Neither mutation gets a text, so no snackbar appears; `save` notifies by itself.
  const { mutateAsync: addAddress } = useMutateAddWithdrawalAddress();
  const { mutateAsync: addUsername } = useMutateAddWithdrawalUsername();

  // Counts for sends to customers only: `name` below ignores it for an address.
  const known = book.data?.find((entry) => 'username' in entry && entry.username === recipientUsername);
  const name = savedLabel || (isOffChain ? known?.label : undefined);
  // An id instead of the owner's details means that the address was picked from the book, so there
  // is nothing to save, even without a label.
  const isOutOfBook = travelRule !== undefined && 'id' in travelRule;
  // Whether somebody on Dovra is saved is only known once the book is.
  const canSave = !name && (isOffChain ? book.data !== undefined || book.isError : !isOutOfBook);

  const add = (chosen: string) => {
    if (isOffChain) return addUsername({ label: chosen, username: recipientUsername });
    // Falls back to empty strings if the owner's details aren't at hand.
    const { fullName = '', residentialAddress = '' } = travelRule && 'fullName' in travelRule ? travelRule : {};
    const owner = { full_name: fullName, residential_address: residentialAddress };
    return addAddress({ label: chosen, address, asset, network, memo, ...owner });
  };
  const save = () =>
    askForLabel((chosen) =>
      saveWithPin(
        'MFAPinScreen',
        () => add(chosen),
        () => {
          // Set before going back, so the receipt already shows the name when the PIN page closes.
          setSavedLabel(chosen);
          notify({ title: t('send.save_address.notif.label') });
          return navigationService.back();
        },
      ),
    );
  return (
    <Box gap="xxxs">
      {name || fullname ? (
        <Text color="staticLight" fontFamily="Inter-SemiBold" textAlign="right">
          {name || fullname}
        </Text>
      ) : null}
      <Text
        variant="label12"
        fontFamily="IBMPlexMono-Regular"
        color="staticLight"
        textAlign="right"
        testID="lbl-address"
      >
        {isOffChain ? recipientUsername : address}
      </Text>
      {canSave && (
        <TouchableOpacity alignSelf="flex-end" hitSlop={12} mt="xs" onPress={save} testID="btn-save-recipient">
          <Text color="staticLight" fontFamily="Inter-SemiBold" textDecorationLine="underline">
            {t('pro.withdraw.addressbook.add.cta')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
