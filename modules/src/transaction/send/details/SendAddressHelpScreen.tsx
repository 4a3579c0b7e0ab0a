/*
 * Explains where one currency can go: to other users of the exchange, and to outside addresses
 * over the networks listed at the end. The wallet comes whole from the route; this screen picks
 * the wording, and the list below works out how each network is doing.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { DovraIcon } from 'packages/icons';
import { Box, HeaderTitleWithSubtitle, Text, useNavigationHeader } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import { TokenNetworkList } from './TokenNetworkList';

/** Where a currency can be sent to. */
export default function SendAddressHelpScreen() {
  const { route, t } = useCommonProps<'SendAddressHelpScreen'>();
  const { wallet } = route.params;
  // This one check decides the token's symbol, the title's key and the shape of the header. For
  // the IDR group the texts say IDRT, while another currency goes by the name of its group.
  const isRupiah = wallet.currencyGroup === 'IDR';
  const named = { tokenName: wallet.name, tokenSymbol: isRupiah ? 'IDRT' : wallet.currencyGroup };
  const title = t(`send.select.explanation.popup.title.${isRupiah ? 'idrt' : 'general'}`, named);
  const subtitle = t('send.select.explanation.popup.desc.idrt');
  // Only the IDR group gets a header with a second line; the subtitle is used nowhere else.
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: isRupiah ? () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} /> : undefined,
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
        <Text variant="h3" accessibilityRole="header">
          {t('send.select.explanation.popup.dovrausers.title')}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xs" mb="l">
          <DovraIcon width={16} height={16} aria-hidden />
          <Text flex={1} variant="label14" color="inkSecondary">
            {t('send.select.explanation.popup.dovrausers.desc')}
          </Text>
        </Box>
        <Text variant="h3" accessibilityRole="header">
          {t('send.select.explanation.popup.exchange.title')}
        </Text>
        <Text variant="label14" color="inkSecondary">
          {t('send.select.explanation.popup.exchange.desc', named)}
        </Text>
        <TokenNetworkList wallets={wallet.wallets} />
      </ScrollView>
    </ScreenContainer>
  );
}
