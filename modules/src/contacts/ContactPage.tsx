/*
 * Shows one saved recipient and leaves deleting and editing to the caller. Whether there is a
 * username decides most of the page: with one, it shows the Dovra label, a gradient avatar and the
 * username to copy; without one, the asset's logo and name, its colour and the shortened address.
 * Memo, network and owner details appear whenever they are given, in both cases.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { generateGradientByUsername } from 'modules/shared/avatar/generateGradientByUsername';
import { initialsOf } from 'modules/shared/avatar/ProfileAvatar';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Copy, DovraIcon, Shield, Trash } from 'packages/icons';
import { Box, Button, IconButton, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

type Owner = { full_name?: string; residential_address?: string };

type Props = {
  name: string;
  /** Only other customers of Dovra have one; everybody else is an address. */
  username?: string;
  address?: string;
  memo?: string | null;
  /** What is sent to the address, and on which network. */
  asset?: { logo: ReactNode; name: string; network?: string; color?: string };
  /** Who stands behind the address, where the law asks for it. */
  owner?: Owner;
  /**
   * Gets a callback to run once the contact is gone. The page then goes back only if it is still
   * in front; otherwise going back would close whatever screen the user has moved on to.
   */
  onDelete: (name: string, onDeleted: () => void) => void;
  onEdit: () => void;
};

/** One saved recipient. */
export function ContactPage({ name, username, address = '', memo, asset, owner, onDelete, onEdit }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const navigation = useNavigation();
  useNavigationHeader({
    navigation,
    title: t('addressbook.contact_detail.header'),
    headerRight: (
      <IconButton
        accessibilityLabel={t('addressbook.popup.delete.button_delete')}
        onPress={() => onDelete(name, () => navigation.isFocused() && navigation.goBack())}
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
            {username ? <DovraIcon width={24} height={24} aria-hidden /> : asset?.logo}
            <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-asset-wallet">
              {username ? t('addressbook.contact_detail.dovra.label') : asset?.name}
            </Text>
          </Box>
          {asset?.network ? (
            <Text variant="label12" color="inkSecondary" testID="lbl-token-type">
              {asset.network}
            </Text>
          ) : null}
          <Avatar name={name} username={username} color={asset?.color} />
          <Text variant="h2" textAlign="center" testID="lbl-contact-name">
            {name}
          </Text>
          {username ? <CopyLine text={username} /> : <CopyLine text={address} shown={truncateAddress} />}
          {memo ? <CopyLine text={memo} shown={(text) => `Memo: ${text}`} /> : null}
        </Box>
        {owner && <OwnerDetails owner={owner} />}
      </ScrollView>
      <Button variant="secondary" containerProps={{ mx: 'm', my: 's' }} onPress={onEdit} testID="btn-change-address">
        {t('addressbook.cta.change_address')}
      </Button>
    </ScreenContainer>
  );
}

/**
 * Width and height of the avatar, which must stay equal for the full radius to give a circle.
 */
const SIZE = 80;

/**
 * The background is the product colour unless the asset brings its own, and a username's gradient
 * covers either. The order of the children matters: gradient, dark layer, then initials, each over
 * the one before. Text may grow by 1.3 at most, because the circle doesn't grow with the font size
 * of the device.
 */
function Avatar({ name, username, color }: { name: string; username?: string; color?: string }) {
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
        {initialsOf(name)}
      </Text>
    </Box>
  );
}

/**
 * Pressing copies `text` itself, never the form that `shown` makes of it: a memo 123 reads "Memo:
 * 123" but is copied as 123, and a shortened address is copied in full.
 */
function CopyLine({ text, shown = (all) => all }: { text: string; shown?: (text: string) => string }) {
  const { colors } = useTheme();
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

/**
 * The hint to edit appears as soon as one of the two details is missing, and an empty text counts
 * as missing. An owner without any details still gets this section, with a dash in both rows.
 */
function OwnerDetails({ owner: { full_name, residential_address } }: { owner: Owner }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `as const` keeps each row a tuple. As a plain array its label would have the type of the
  // values too, which can be undefined, and wouldn't do as a translation key.
  const rows = [
    ['send.fatf.label.name', full_name, 'lbl-full-name'],
    ['send.fatf.label.address', residential_address, 'lbl-residential-address'],
  ] as const;
  return (
    <Box p="m" gap="m">
      {(!full_name || !residential_address) && (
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
