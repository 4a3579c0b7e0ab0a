/*
 * Lists the addresses of the customer's web3 wallet below a header card, one row for each entry.
 * The screen runs the query: its data fill the rows, and while there are none the whole query
 * state goes to a Section. Pressing a row hands its address to the clipboard.
 */
import { useNavigation } from '@react-navigation/native';
import { Kawung } from 'modules/shared/Kawung';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Copy, DovraIcon } from 'packages/icons';
import { Box, Image, Separator, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { type AddressBookWeb3Address, useQueryWeb3WalletUserAddresses } from '../queries';

/** Where the customer's own web3 wallet receives, chain by chain. */
export default function AddressBookWeb3DetailScreen() {
  const { t } = useCommonProps();
  // The query gets no `enabled` here. The card in the contact list that leads to this page is
  // shown only when the feature is on and there are addresses.
  const addresses = useQueryWeb3WalletUserAddresses();
  useNavigationHeader({ navigation: useNavigation(), title: t('addressbook.contact_detail.header') });
  // The list counts as empty both before the data arrive and when there are none, so the Section
  // gets the query itself to tell these apart, with three row shapes for the time of loading. The
  // name is the key of a row and must therefore occur only once among the addresses.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={addresses.data}
        keyExtractor={({ name }) => name}
        ListHeaderComponent={<AddressBookWeb3DetailHeaderCard />}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <AddressBookWeb3DetailItemCard address={item} />}
        ListEmptyComponent={
          <Section
            of={addresses}
            isWide
            loading={
              <Box px="m">
                <RowShapes length={3} />
              </Box>
            }
          />
        }
      />
    </ScreenContainer>
  );
}

/**
 * Depends on none of the addresses, so it can stand above the list while that is still loading or
 * empty.
 */
function AddressBookWeb3DetailHeaderCard() {
  const { t } = useCommonProps();
  // The hidden overflow cuts off whatever a child such as the pattern would draw beyond the card's
  // edges.
  return (
    <Box alignItems="center" py="xl" mb="m" gap="s" bg="canvasSecondary" overflow="hidden">
      <Kawung />
      <Box
        width={80}
        height={80}
        alignItems="center"
        justifyContent="center"
        bg="canvasPrimary"
        borderWidth={1}
        borderColor="outline"
        borderRadius="l"
      >
        <DovraIcon width={56} height={56} />
      </Box>
      <Text variant="h3" accessibilityRole="header">
        {t('send.destination.web3.label')}
      </Text>
    </Box>
  );
}

/**
 * The whole row is the button. The copy icon is just a hint for the eye and is hidden from screen
 * readers.
 */
function AddressBookWeb3DetailItemCard({ address: { address, name, image_url } }: { address: AddressBookWeb3Address }) {
  const { colors } = useCommonProps();
  const { save } = useClipboard();
  // The address goes to the clipboard just as the query gave it, without the name of its chain.
  return (
    <TouchableOpacity flexDirection="row" alignItems="center" gap="s" px="m" py="s" onPress={() => void save(address)}>
      <Image source={image_url} width={24} height={24} testID="img-address-book-web3-icon" />
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-address-book-web3-name">
          {name}
        </Text>
        <Text
          variant="label12"
          color="inkTertiary"
          fontFamily="IBMPlexMono-Regular"
          testID="lbl-address-book-web3-address"
        >
          {address}
        </Text>
      </Box>
      <Copy width={20} height={20} color={colors.productPrimary} aria-hidden />
    </TouchableOpacity>
  );
}
