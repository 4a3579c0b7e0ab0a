import type { WalletChild } from 'modules/coins/public';
import { getTokenNameFromWalletChild, isMemoRequired, type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { getAddress } from 'modules/shared/addresses/scannedAddress';
import { Switch } from 'modules/shared/controls/Switch';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import {
  type BlockchainContact,
  useFindRecipient,
  useMutateCreateContact,
  useQueryValidNetworks,
} from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { Alert, ScanQR } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, Cell, IconButton, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { saveWithPin } from '../saveWithPin';
import { AddressBookAddressDetailModal } from './AddressBookAddressDetailModal';
import { WalletChildInput } from './WalletChildInput';

/** An address outside of the exchange, on the network that it is meant for. */
export function CreateBlockchainContactForm({ wallet }: { wallet: SupportedCurrency }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [name, setName] = useState<string>();
  const [typedAddress, setAddress] = useState<string>();
  const [network, setNetwork] = useState<WalletChild>();
  const [hasMemo, setHasMemo] = useState(false);
  const [typedMemo, setMemo] = useState('');
  const [asked, setAsked] = useState<BlockchainContact>();
  const [isBusy, setIsBusy] = useState(false);
  const { mutateAsync: create } = useMutateCreateContact();
  const findRecipient = useFindRecipient();

  const address = typedAddress?.trim() ?? '';
  const settled = useSettled(address);
  const chain = network?.blockchainName ?? '';
  // The verdict is of this address on this network, or there is none.
  const valid = useQueryValidNetworks(settled, [chain], Boolean(settled && chain));
  const verdict = settled === address ? valid.data?.includes(chain) : undefined;
  const canHaveMemo = network !== undefined && isMemoRequired(network);
  const memo = canHaveMemo && hasMemo ? typedMemo.trim() : '';
  const isComplete = Boolean(name && verdict && (!canHaveMemo || !hasMemo || memo));

  const required = (value: string | undefined) => (value === '' ? t('form.error.required') : undefined);
  const scan = (onScanned: (text: string) => void) => (
    <IconButton
      accessibilityLabel={t('send.scan.label')}
      onPress={() => void navigationService.navigate('QRCodeScannerScreen', { onScanned })}
    >
      <ScanQR color={colors.productPrimary} />
    </IconButton>
  );
  const paste = { enableClipboard: true, clipboardText: t('general.button.paste') };

  const contact = { address, currency: network?.tokenSymbol ?? '', memo: memo || undefined };
  const save = (details: Partial<BlockchainContact> = {}) =>
    saveWithPin(() => create({ ...contact, ...details, contact_name: name! }));
  const goOn = async () => {
    setIsBusy(true);
    const { username } = await findRecipient(contact).finally(() => setIsBusy(false));
    // Rupiah tokens have no owner here: the law asks for everybody.
    if (username && !contact.currency.includes('IDRT')) save();
    else setAsked(contact);
  };

  return (
    <Box flex={1} gap="l">
      <Text variant="h3" accessibilityRole="header">
        {t('settings.addressbook.new_address.subtitle_other')}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="s" overflow="hidden">
        <Cell
          icon={<WalletLogo wallet={wallet} />}
          title={wallet.name}
          description={getTokenNameFromWalletChild(network ?? wallet.wallets[0])}
          value={
            <Text variant="label14" color="productPrimary">
              {t('addressbook.contact_detail.button_edit')}
            </Text>
          }
          onPress={() => void navigationService.back()}
        />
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
        error={required(name)}
        testID="input-contact-name"
      />
      <LabelledInput
        label={t('settings.addressbook.new_address.wallet_address')}
        value={typedAddress}
        onChange={setAddress}
        error={
          verdict === false
            ? t('send.camera.form.wallet_address.error', { blockchain_name: chain })
            : required(typedAddress)
        }
        autoCapitalize="none"
        autoCorrect={false}
        {...paste}
        right={scan((text) => setAddress(getAddress(text)))}
        testID="input-address"
      />
      <WalletChildInput
        wallet={wallet}
        value={network}
        onChange={(next) => {
          setNetwork(next);
          setMemo('');
        }}
      />
      {valid.isError && (
        <Button variant="text-button" onPress={() => void valid.refetch()}>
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
        <Button disabled={!isComplete} loading={isBusy} onPress={() => void goOn()} testID="btn-create">
          {t('settings.addressbook.new_address.button')}
        </Button>
      </Box>
      <AddressBookAddressDetailModal
        preContact={asked}
        closeModal={(details) => {
          setAsked(undefined);
          if (details) save(details);
        }}
      />
    </Box>
  );
}
