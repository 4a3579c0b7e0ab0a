/*
 * Shows a list in which one press is the whole choice: the currency code goes to the onSelect that
 * came with the route's parameters, and the page closes. CoinChoice does the listing and
 * searching.
 */
import { useNavigation } from '@react-navigation/native';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Text, useNavigationHeader } from 'packages/tessel-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DCAAsset } from '../records';
import { CoinChoice } from './CoinChoice';
import { ItemView } from './ItemView';

/**
 * A missing list and an empty one both count as no past, so it takes at least one interval to be
 * offered.
 */
const hasPast = ({ intervals }: DCAAsset) => Boolean(intervals?.length);

/** Chooses one coin for whoever opened it, among those whose past can be worked out. */
export default function DCATokenSelectionScreen() {
  const { route, t } = useCommonProps<'DCATokenSelectionScreen'>();
  const close = useCloseItself();
  // The container leaves out the safe area at the bottom, so its height goes to the list as
  // padding and the last row can scroll clear of it.
  const { bottom } = useSafeAreaInsets();
  useNavigationHeader({ navigation: useNavigation(), title: t('dca.choose.header') });
  const choose = (currencyGroup: string) => {
    route.params.onSelect(currencyGroup);
    close();
  };
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="dca_token_selection_screen">
      <Text variant="label12" color="inkSecondary" mx="m" mt="xs">
        {t('dca.choose.disclaimer')}
      </Text>
      <CoinChoice
        isOffered={hasPast}
        renderCoin={(wallet) => <ItemView wallet={wallet} onPress={() => choose(wallet.currencyGroup)} />}
        bottomInset={bottom}
      />
    </ScreenContainer>
  );
}
