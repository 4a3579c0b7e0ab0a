import { StyledScrollView } from 'packages/components/screen/themedLists';
import type { ScrollViewInstance } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { FavouriteSites } from '../favourites/FavouriteSites';
import { Banners } from './Banners';

/** What a tab without a page shows: what the exchange offers there, and the sites that the customer has chosen. */
export function StartPage({ onItemPress }: { onItemPress: (address: string) => void }) {
  const list = useAnimatedRef<ScrollViewInstance>();
  return (
    <StyledScrollView
      ref={list}
      contentContainerStyle={{ flexGrow: 1, paddingVertical: 16 }}
      showsVerticalScrollIndicator={false}
    >
      <Banners onItemPress={onItemPress} />
      <FavouriteSites onItemPress={onItemPress} scrollableRef={list} />
    </StyledScrollView>
  );
}
