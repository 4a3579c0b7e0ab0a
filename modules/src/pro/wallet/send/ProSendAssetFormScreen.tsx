/*
 * Collects recipient, amount and message for sending one asset, and places the order.
 * `useRecipient` holds who gets it, `typed` how much; balance and terms go through `costOf` and
 * `mostOf` to fill in Max and to judge the amount. Pressing the button runs `goOn`, which checks
 * permission and availability, builds the order and opens the confirmation, for an address without
 * a saved travel rule only after asking who owns it. `send` then places the order and puts the
 * receipt in the form's place.
 */
import { useNavigation } from '@react-navigation/native';
import { useOnceKnown } from 'modules/coins/public';
import { K_KYC_RENEWAL_PERMISSION_SEND, useEKYCRenewal } from 'modules/identity/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { isIndonesianRupiah, renameToIDR, useProStore } from 'modules/pro/core/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { AddressNotSupportedBottomSheet } from 'modules/transaction/send/recipient/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { ChevronDown } from 'packages/icons';
import { FeatureFlagStatus, getFeatureStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { combineQueries, useMoneyRequest } from 'packages/network';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Recipient } from '../routes';
import { AmountSection } from './AmountSection';
import type { SendFromPro, ToAddress, ToCustomer } from './api';
import { costOf, free, mostOf } from './cost';
import { ProSendPersonalMessageSection } from './ProSendPersonalMessageSection';
import { proSend } from './proSend';
import { RecipientFields } from './RecipientFields';
import { confirmSend } from './SendConfirmationBottomSheet';
import { tellSendsRest } from './sheets';
import { useRecipient } from './useRecipient';
import { useHolding, useSentDecimals, useTerms } from './useTerms';

const { OFFCHAIN_SEND, ONCHAIN_SEND } = ProProductFeatureControl;

/** Sends an asset out of the Pro wallet. */
export default function ProSendAssetFormScreen() {
  const { route } = useCommonProps<'ProSendAssetFormScreen'>();
  const { symbol } = route.params;
  // Another asset has other networks, and another balance.
  return <SendForm key={symbol} symbol={symbol} />;
}

/**
 * Its state belongs to one asset: the `key` above makes React mount it anew for another symbol,
 * which drops the amount, the message and the owner's details together.
 */
function SendForm({ symbol }: { symbol: string }) {
  const { navigationService, t } = useCommonProps<'ProSendAssetFormScreen'>();
  useMarketRules();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.send.header') });
  const recipient = useRecipient(symbol);
  const { customer, named, address, network, memo, isValid, isMemoMissing, label } = recipient;
  // Holds either a text or the wish for the maximum. Each setter replaces the whole object, so
  // typing after Max ends it.
  const [typed, setTyped] = useState<{ entry?: string; isMax?: boolean }>({});
  const [message, setMessage] = useState('');
  /** What was told of an address's owner stays, should the send not go out at the first try. */
  const [told, setTold] = useState<{ address: string; owner: Recipient }>();
  const holding = useHolding(symbol);
  const terms = useTerms(symbol, recipient);
  // Joins balance and terms into one object. Terms of null, for an asset that isn't offered, make
  // the whole result null.
  const known = useOnceKnown(combineQueries([holding, terms], (held, cost) => cost && { ...held, ...cost }));
  const { isPermissionGranted } = useEKYCRenewal();
  const { press, isBusy } = useMoneyRequest(proSend);

  const decimals = useSentDecimals(symbol);
  // All that there is follows the fee, whatever is chosen after it.
  const most = typed.isMax && holding.data && mostOf(holding.data.available, terms.data ?? free(decimals));
  // The maximum wins over typed text. Until the terms are known it assumes a free send, so the
  // figure may drop once a fee arrives. `toFixed` writes 1e-7 as 0.0000001, without an exponent.
  const entry = most ? toEntry(most.toFixed(), decimals) : typed.entry;
  // Read back from the text even for Max, so that what is sent equals what the field shows after
  // cutting to `decimals`.
  const amount = readTypedAmount(entry);
  // An address needs an explicit true; undefined, for a check still running or failed, isn't
  // enough.
  const isRecipientKnown = customer ? !recipient.isOwnUsername : isValid === true && !isMemoMissing;
  // A failed check ends the waiting, or the button would go on spinning; it is disabled then, as
  // `isValid` is still undefined.
  const isAsking =
    named.is === 'asked' || Boolean(address && network && isValid === undefined && !recipient.check.isError);
  // Compares the total including fees. A total of 10 out of 10 available passes, 10.1 doesn't.
  // False until the balance is there.
  const isTooMuch = Boolean(
    holding.data && costOf(amount, terms.data ?? free(decimals)).total.gt(holding.data.available),
  );

  const send = async (order: SendFromPro) => {
    const outcome = await press(order);
    // With any other outcome the form stays as it is, ready for another try.
    if (outcome.is !== 'done') return;
    const { asset, fee, conversion, to } = order;
    // Replaces the form instead of covering it. The amount goes back into entry form, since the
    // receipt reads it as typed text, while the fees stay plain decimals.
    void navigationService.replace('ProSendAssetConfirmScreen', {
      amount: toEntry(order.amount),
      asset,
      fee,
      idrtFee: conversion && { idrtFeeAmount: conversion.fee, idrtFeePercentage: conversion.percentage },
      label: order.label,
      ...('username' in to
        ? { isOffChain: true, recipientUsername: to.username, fullname: to.fullname }
        : { isOffChain: false, ...to }),
    });
  };
  const goOn = () =>
    known.run((held) => {
      // Null means that the asset isn't offered, so there is no cost to build an order from.
      if (!held || !isPermissionGranted(K_KYC_RENEWAL_PERMISSION_SEND)) return;
      Keyboard.dismiss();
      // Sends to customers and to addresses are switched separately, and for each asset.
      const isOpen =
        getFeatureStatus(customer ? OFFCHAIN_SEND : ONCHAIN_SEND, { token: symbol }) === FeatureFlagStatus.LIVE;
      // Has to come before the general answer below, which would otherwise catch this case too and
      // not mention that an address would do.
      if (!isOpen && customer && isIndonesianRupiah(symbol)) return tellOnlyAddresses();
      if (!isOpen) return tellSendsRest();
      // Fee, conversion and total all come from the same `held`, so the parts of the order agree
      // with its sum.
      const { total, conversionFee } = costOf(amount, held);
      // Called at once, or later from the travel rule page; either way it uses the amount and
      // costs of this press.
      const confirm = (to: ToCustomer | ToAddress) => {
        const order: SendFromPro = {
          asset: symbol,
          amount: amount.toFixed(),
          total: total.toFixed(),
          fee: held.networkFee.toFixed(),
          conversion: held.conversion.gt(0)
            ? { fee: conversionFee.toFixed(), percentage: held.conversion.toFixed() }
            : undefined,
          label,
          to,
        };
        confirmSend({ send: order, isConfirmButtonDisabled: isBusy, onConfirm: () => void send(order) });
      };
      if (customer) {
        // The name is an extra: without one the order still goes by username.
        const fullname = named.is === 'found' ? named.fullname : undefined;
        return confirm({ username: customer.username, fullname, message });
      }
      const place = { address, network: network ?? '', memo };
      const { saved } = recipient.entry;
      // A saved address that has its travel rule on record is sent with the id alone, so nobody is
      // asked again. Other addresses go on to the page below.
      if (saved && 'address' in saved && saved.travel_rule_id) {
        return confirm({ ...place, travelRule: { id: saved.travel_rule_id } });
      }
      // The earlier answer is offered only for the same address: what was told about one must not
      // be filled in for another.
      void navigationService.push('ProTravelRuleScreen', {
        recipient: told?.address === address ? told.owner : undefined,
        // Remembered before the confirmation opens, so that closing it or a failed send doesn't
        // lose what was entered.
        onSubmit: (travelRule) => {
          setTold({ address, owner: travelRule });
          confirm({ ...place, travelRule });
        },
      });
    });

  // Terms of null and undefined differ here: null disables the button and shows the error text,
  // while undefined means not known yet and leaves the waiting to the spinner.
  return (
    <ScreenContainer safeAreaTop={false} testID="pro-send-form">
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 16, gap: 24 }}
        footer={
          <Button
            containerProps={{ mx: 'm', my: 's' }}
            disabled={!isRecipientKnown || terms.data === null || !amount.gt(0) || isTooMuch}
            loading={isBusy || isAsking || (isRecipientKnown && known.isLoading)}
            onPress={goOn}
            testID="btn-continue"
          >
            {t('pro.send.continue.cta')}
          </Button>
        }
      >
        <Asset symbol={symbol} />
        <RecipientFields recipient={recipient} asset={symbol} />
        {terms.data === null && (
          <Text variant="label14" color="inkDanger" role="alert">
            {t('pro.send.not_offered.error', { token: renameToIDR(symbol) })}
          </Text>
        )}
        <AmountSection
          symbol={symbol}
          entry={entry}
          amount={amount}
          decimals={decimals}
          onChange={(changed) => setTyped({ entry: changed })}
          onMax={() => setTyped({ isMax: true })}
          holding={holding}
          terms={terms.data}
          isTooMuch={isTooMuch}
        />
        {customer && (
          <ProSendPersonalMessageSection
            personalMessage={message}
            onEdit={() =>
              void navigationService.push('ProSendPersonalMessageScreen', { message, onSaveMessage: setMessage })
            }
          />
        )}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}

const tellOnlyAddresses = () =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <AddressNotSupportedBottomSheet currency="IDRT" close={close} />,
  });

/** What is sent; a press chooses something else. */
function Asset({ symbol }: { symbol: string }) {
  const { colors, navigationService, t } = useCommonProps();
  // Undefined until the store has the token's properties, and the second line is empty for that
  // time. Rupiah doesn't need it, as it shows a fixed text.
  const name = useProStore(({ assetProperties }) => assetProperties.tokens?.[symbol]?.name);
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={64}
      px="s"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      onPress={() => void navigationService.navigate('ProSendAssetSelectionScreen')}
      testID="btn-choose-aset"
    >
      <ProAssetLogo symbol={symbol} width={32} height={32} />
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {renameToIDR(symbol)}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {isIndonesianRupiah(symbol) ? t('pro.send.header.as_idrt') : name}
        </Text>
      </Box>
      <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
