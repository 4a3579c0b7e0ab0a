/*
 * Gathers a new outside address and decides when it can be saved. The typed values live in
 * `useAddressEntry`, apart from the form, so that whoever renders the form can read `settled`,
 * have it checked against the chosen network, and pass the answer back in as `check`. The form
 * matches that answer with what stands in the field now, and from it derives the error text, the
 * memo block and whether the button works. Only trimmed values of address and memo reach
 * `onSubmit`.
 */
import { getAddress } from 'modules/shared/addresses/scannedAddress';
import { Switch } from 'modules/shared/controls/Switch';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useTranslation } from 'packages/i18n';
import { Alert, ScanQR } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import type { QueryState } from 'packages/network';
import { Box, Button, IconButton, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactNode, useState } from 'react';
import { nameError } from './nameError';

/** What is typed of a new address. The exchange is asked about `settled`, which follows the typing. */
export function useAddressEntry() {
  // Name and address start as undefined, not as an empty string. Undefined means untouched and
  // shows no error; an empty string means the customer cleared the field, and it is then reported
  // as required.
  const [name, setName] = useState<string>();
  const [typedAddress, setAddress] = useState<string>();
  const [hasMemo, setHasMemo] = useState(false);
  const [typedMemo, setMemo] = useState('');
  // The field keeps the text as typed, while checking and submitting use this trimmed copy: " abc
  // " stays in the input, but "abc" is what gets settled and saved.
  const address = typedAddress?.trim() ?? '';
  return {
    ...{ name, typedAddress, address, hasMemo, typedMemo },
    ...{ setName, setAddress, setHasMemo, setMemo },
    settled: useSettled(address),
  };
}

type Props = {
  entry: ReturnType<typeof useAddressEntry>;
  /** Names of other contacts. */
  taken?: readonly string[];
  /** What will be sent there. */
  asset: ReactNode;
  networkField: ReactNode;
  /**
   * Undefined until a network is chosen. Until then there is no verdict and no memo block, so the
   * form can't be completed.
   */
  network: { name: string; canHaveMemo: boolean } | undefined;
  /** Whether `entry.settled` is an address on the network. */
  check: QueryState<boolean>;
  isBusy?: boolean;
  /**
   * `memo` is an empty string where the network has none or the switch is off.
   */
  onSubmit: (contact: { name: string; address: string; memo: string }) => void;
};

/** An address outside of the exchange, on the network that it is meant for. */
export function AddressForm({ entry, taken, asset, networkField, network, check, isBusy, onSubmit }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { name, typedAddress, address, hasMemo, typedMemo, setName, setAddress, setHasMemo, setMemo } = entry;
  // The verdict is of this address on this network, or there is none.
  const verdict = network && address && entry.settled === address ? check.data : undefined;
  const canHaveMemo = network?.canHaveMemo ?? false;
  // Text typed earlier stays in the entry when the switch goes off or the network changes, so it
  // has to be dropped here. Otherwise a hidden memo would be saved along with the address.
  const memo = canHaveMemo && hasMemo ? typedMemo.trim() : '';
  const wrongName = nameError(name, taken);
  // An undefined verdict counts like a false one: with "abcd" typed while "abc" is still the
  // settled text, the button stays off. A memo that was switched on must be filled, so "  " trims
  // to nothing and blocks too. The button's `name!` relies on the check for a name here.
  const isComplete = Boolean(name && !wrongName && verdict && (!canHaveMemo || !hasMemo || memo));

  // The scanner screen gets the callback as a parameter and delivers the raw text through it. The
  // address field passes that text through `getAddress` first, while the memo field takes it as it
  // is.
  const scan = (onScanned: (text: string) => void) => (
    <IconButton
      accessibilityLabel={t('send.scan.label')}
      onPress={() => void navigationService.navigate('QRCodeScannerScreen', { onScanned })}
    >
      <ScanQR color={colors.productPrimary} />
    </IconButton>
  );
  const paste = { enableClipboard: true, clipboardText: t('general.button.paste') };
  // Compares with the empty string on purpose, as an untouched field is undefined and must not
  // complain yet. A false verdict takes precedence over this message, and it needs a chosen
  // network, so the network's name is there for the text.
  const missingAddress = typedAddress === '' ? t('form.error.required') : undefined;
  const wrongAddress =
    verdict === false ? t('send.camera.form.wallet_address.error', { blockchain_name: network?.name }) : missingAddress;

  return (
    <Box flex={1} gap="l">
      <Text variant="h3" accessibilityRole="header">
        {t('settings.addressbook.new_address.subtitle_other')}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="s" overflow="hidden">
        {asset}
      </Box>
      <Box flexDirection="row" gap="s" bg="canvasStain" borderRadius="s" p="s">
        <Alert width={20} height={20} color={colors.alertDanger} aria-hidden />
        <MarkedText
          flex={1}
          i18nKey="settings.addressbook.new_address.warning_memo"
          marks={['plain', 'strong']}
          variant="label12"
        />
      </Box>
      <LabelledInput
        label={t('settings.addressbook.new_address.name')}
        value={name}
        onChange={setName}
        error={wrongName}
        isShowErrorMessage={Boolean(wrongName)}
        testID="input-contact-name"
      />
      <LabelledInput
        label={t('settings.addressbook.new_address.wallet_address')}
        value={typedAddress}
        onChange={setAddress}
        error={wrongAddress}
        isShowErrorMessage={Boolean(wrongAddress)}
        autoCapitalize="none"
        autoCorrect={false}
        {...paste}
        right={scan((text) => setAddress(getAddress(text)))}
        testID="input-address"
      />
      {networkField}
      {check.isError && (
        <Button variant="text-button" onPress={() => void check.refetch?.()}>
          {t('settings.addressbook.check_again.cta')}
        </Button>
      )}
      {canHaveMemo && (
        <Box bg="canvasSecondary" borderRadius="s" p="m" gap="s">
          <Box flexDirection="row" alignItems="center" gap="s">
            <Text flex={1} variant="label14">
              {t('settings.addressbook.new_address.wallet')}
            </Text>
            <Switch
              value={hasMemo}
              onChange={setHasMemo}
              accessibilityLabel={t('settings.addressbook.new_address.wallet')}
              testID="btn-memo"
            />
          </Box>
          {hasMemo && (
            <>
              <LabelledInput
                label="Memo"
                value={typedMemo}
                onChange={setMemo}
                autoCapitalize="none"
                autoCorrect={false}
                {...paste}
                right={scan(setMemo)}
                testID="input-memo"
              />
              <Text variant="label12" color="inkSecondary">
                {t('settings.addressbook.new_address.desc_memo')}
              </Text>
            </>
          )}
        </Box>
      )}
      <Box flex={1} justifyContent="flex-end">
        <Button
          disabled={!isComplete}
          loading={isBusy}
          onPress={() => onSubmit({ name: name!, address, memo })}
          testID="btn-create"
        >
          {t('settings.addressbook.new_address.button')}
        </Button>
      </Box>
    </Box>
  );
}
