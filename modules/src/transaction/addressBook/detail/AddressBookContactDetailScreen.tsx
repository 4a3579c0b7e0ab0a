import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { getTokenNameFromWalletChild, RUPIAH_COLOR, WalletLogo } from 'modules/coins/public';
import { generateGradientByUsername } from 'modules/shared/avatar/generateGradientByUsername';
import { initialsOf } from 'modules/shared/avatar/ProfileAvatar';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { ScreenContainer } from 'packages/components';
import { Copy, DovraIcon, Shield, Trash } from 'packages/icons';
import { Box, Button, IconButton, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import { ScrollView, StyleSheet } from 'react-native';
import { useDeleteContact } from '../AddressBookContactDeleteBottomSheet';
import { useContact } from './useContact';

/** One saved recipient. */
export default function AddressBookContactDetailScreen() {
  const { colors, navigationService, route, t } = useCommonProps<'AddressBookContactDetailScreen'>();
  const { contact } = route.params;
  const { contact_name, dovra_contact, blockchain_contact } = contact;
  const { isDovra, wallet, network, owner } = useContact(contact);
  const navigation = useNavigation();
  const deleteContact = useDeleteContact();
  const token = getTokenNameFromWalletChild(network);
  useNavigationHeader({
    navigation,
    title: t('addressbook.contact_detail.header'),
    headerRight: (
      <IconButton
        accessibilityLabel={t('addressbook.popup.delete.button_delete')}
        onPress={() => deleteContact(contact, () => navigation.isFocused() && navigation.goBack())}
        testID="btn-delete-contact"
      >
        <Trash color={colors.inkPrimary} />
      </IconButton>
    ),
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box bg="canvasSecondary" alignItems="center" px="m" py="xl" gap="xs">
          <Box flexDirection="row" alignItems="center" gap="xs">
            {isDovra ? <DovraIcon width={24} height={24} aria-hidden /> : null}
            {wallet && <WalletLogo wallet={wallet} width={24} height={24} />}
            <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-asset-wallet">
              {isDovra ? t('addressbook.contact_detail.dovra.label') : wallet && `${wallet.name} (${token})`}
            </Text>
          </Box>
          {network?.tokenType ? (
            <Text variant="label12" color="inkSecondary" testID="lbl-token-type">
              {network.tokenType}
            </Text>
          ) : null}
          <Avatar contact={contact} color={wallet?.currencyGroup === 'IDR' ? RUPIAH_COLOR : wallet?.color} />
          <Text variant="h2" textAlign="center" testID="lbl-contact-name">
            {contact_name}
          </Text>
          {isDovra ? (
            <CopyLine text={dovra_contact?.username ?? ''} />
          ) : (
            <CopyLine text={blockchain_contact?.address ?? ''} shown={truncateAddress} />
          )}
          {blockchain_contact?.memo ? (
            <CopyLine text={blockchain_contact.memo} shown={(memo) => `Memo: ${memo}`} />
          ) : null}
        </Box>
        {!isDovra && !owner && <Person contact={contact} />}
      </ScrollView>
      <Button
        variant="secondary"
        containerProps={{ mx: 'm', my: 's' }}
        onPress={() => void navigationService.push('AddressBookEditContactScreen', { contact, isDovraUser: owner })}
        testID="btn-change-address"
      >
        {t('addressbook.cta.change_address')}
      </Button>
    </ScreenContainer>
  );
}

const SIZE = 80;

function Avatar({ contact, color }: { contact: AddressBookContact; color: string | undefined }) {
  const username = contact.dovra_contact?.username;
  return (
    <Box
      width={SIZE}
      height={SIZE}
      my="s"
      borderRadius="full"
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      bg="productPrimary"
      style={color ? { backgroundColor: color } : undefined}
      aria-hidden
    >
      {username ? (
        <LinearGradient colors={generateGradientByUsername(username)} style={StyleSheet.absoluteFill} />
      ) : null}
      {/* Some of the colours are too light for what stands on them. */}
      {username ? <Box style={StyleSheet.absoluteFill} bg="staticDark" opacity={0.4} /> : null}
      <Text variant="h1" color="staticLight" maxFontSizeMultiplier={1.3}>
        {initialsOf(contact.contact_name)}
      </Text>
    </Box>
  );
}

function CopyLine({ text, shown = (all) => all }: { text: string; shown?: (text: string) => string }) {
  const { colors } = useCommonProps();
  const { save } = useClipboard();
  return (
    <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" hitSlop={8} onPress={() => void save(text)}>
      <Text variant="label14" color="inkTertiary" flexShrink={1} textAlign="center">
        {shown(text)}
      </Text>
      <Copy width={17} height={17} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}

/** Who stands behind an address, as the law asks for it. */
function Person({ contact: { blockchain_contact } }: { contact: AddressBookContact }) {
  const { colors, t } = useCommonProps();
  const { full_name, residential_address } = blockchain_contact ?? {};
  const rows = [
    ['send.fatf.label.name', full_name, 'lbl-full-name'],
    ['send.fatf.label.address', residential_address, 'lbl-residential-address'],
  ] as const;
  return (
    <Box p="m" gap="m">
      {!full_name && !residential_address && (
        <Box flexDirection="row" gap="s" bg="canvasStain" borderRadius="s" p="s">
          <Shield width={20} height={20} color={colors.alertWarning} aria-hidden />
          <Text flex={1} variant="label12">
            {t('addressbook.infobox.edit')}
          </Text>
        </Box>
      )}
      <Text variant="h3" accessibilityRole="header">
        {t('send.fatf.label.detail')}
      </Text>
      {rows.map(([label, value, testID]) => (
        <Box key={label} gap="xxxs">
          <Text variant="label12" color="inkTertiary">
            {t(label)}
          </Text>
          <Text variant="label14" testID={testID}>
            {value || '-'}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
