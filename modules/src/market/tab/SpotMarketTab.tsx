/*
 * Owns the search text, the category filter and the order of the spot list, and feeds all three to
 * one query. Filter and order take effect as soon as their sheets apply them, while the search
 * text has to settle first. The rows get the categories and tools as their head and the request
 * footer as their foot. A floating button is added when there is a category of new coins.
 */
import { RequestTokenBottomSheet } from 'modules/shared/states/RequestTokenBottomSheet';
import { FloatingButton } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { StarBlink } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { type MarketSorting, MarketSortingField } from '../list/api';
import { MarketRows } from '../list/MarketRows';
import { useInfiniteMarketListData } from '../list/useInfiniteMarketListData';
import { MarketCategories } from './MarketCategories';
import { MarketTools } from './MarketTools';
import { useQueryCheckNewCryptoAssets } from './queries';
import { RequestTokenFooter } from './RequestTokenFooter';

/** All coins that are traded for rupiah. Search, filter and order stay while the customer is elsewhere. */
export function SpotMarketTab() {
  const { t } = useTranslation();
  const [sortBy, setSortBy] = useState<MarketSorting>(MarketSortingField.DEFAULT);
  const [categoryIds, setCategoryIds] = useState<(number | string)[]>([]);
  const [search, setSearch] = useState('');
  // `search` is what the field shows, and `name` is what the query and the rows go by. Querying by
  // `search` would start a new list with each keystroke.
  const name = useSettled(search);
  const markets = useInfiniteMarketListData({ categoryIds, name, sortBy });
  const { data: news } = useQueryCheckNewCryptoAssets();
  // Holds the category's id only if the flag is set and an id came with it; otherwise it is falsy
  // and the floating button is left out. The flag alone is not enough, as the button would have
  // nowhere to lead.
  const newCategory = news?.is_contain_new_crypto_asset && news.crypto_category_id;

  // Opened from the footer, which is left out as long as there is a settled name.
  const requestToken = () =>
    BottomSheetService.show({ renderContent: ({ close }) => <RequestTokenBottomSheet close={close} value={search} /> });
  return (
    <Box flex={1}>
      <MarketRows
        markets={markets}
        name={name}
        head={
          <>
            <MarketCategories />
            <MarketTools
              categoryIds={categoryIds}
              setCategoryIds={setCategoryIds}
              searchValue={search}
              setSearchValue={setSearch}
              sortBy={sortBy}
              setSortBy={setSortBy}
            />
          </>
        }
        foot={name ? null : <RequestTokenFooter onPressRequest={requestToken} />}
      />
      {newCategory && (
        <FloatingButton
          text={t('home.button.new_assets')}
          Icon={StarBlink}
          onPress={() =>
            void navigationService.navigate('MarketAssetCategoryDetailScreen', { categoryId: newCategory })
          }
        />
      )}
    </Box>
  );
}
