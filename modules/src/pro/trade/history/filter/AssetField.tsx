/*
 * Offers the base assets of the known markets in a searchable field, with the latest choices above
 * the list. The codes come from the store, and ChoiceField does the searching and choosing. Values
 * stay raw codes throughout; just the labels are renamed.
 */
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { renameIDRT, useProStore } from 'modules/pro/core/public';
import { SearchHistorySection } from 'modules/shared/searches/SearchHistorySection';
import { useSearchHistoryList } from 'modules/shared/searches/useSearchHistoryList';
import { useTranslation } from 'packages/i18n';
import { K_HISTORY_FILTER_ALL } from '../filters';
import { ChoiceField } from './ChoiceField';

type Props = {
  value: string;
  onChange: (asset: string) => void;
  /** Under which the latest choices are kept. */
  storageKey: string;
};

/** The asset whose movements show. */
export function AssetField({ value, onChange, storageKey }: Props) {
  const { t } = useTranslation();
  const { reference, assetProperties } = useProStore(({ reference, assetProperties }) => ({
    reference,
    assetProperties,
  }));
  const { searchHistorySymbols, addSearchHistory } = useSearchHistoryList({ storageKey });
  // Several markets share a base asset, so the Set keeps one of each, in the order they first
  // appear: BTC-IDR, BTC-USDT and ETH-IDR give BTC and ETH. While the store has no symbols the
  // list is empty and the choice for all assets remains.
  const codes = [...new Set([...(reference.symbols?.values() ?? [])].map(({ baseAsset }) => baseAsset))];
  return (
    <ChoiceField
      label={t(' pro.history.filter.asset.title')}
      value={value}
      all={{ id: K_HISTORY_FILTER_ALL, label: t('pro.\u200b\u200bbottom_sheet.\u200b\u200ball_assets.\u200blabel') }}
      choices={codes.map((code) => ({
        id: code,
        label: renameIDRT(code),
        name: assetProperties.tokens?.[code]?.name,
        logo: <ProAssetLogo symbol={code} width={24} height={24} />,
      }))}
      searchHint={t('pro.history.filter.asset.search')}
      renderRecent={(choose) => (
        <SearchHistorySection
          title={t('pro.history.filter.asset.recent')}
          searchHistory={searchHistorySymbols}
          labelOf={renameIDRT}
          isOpen={(code) => codes.includes(code)}
          onPress={choose}
        />
      )}
      onChange={(asset) => {
        // The entry for all assets is no asset, so it is kept out of the latest choices. A recent
        // one that is pressed again comes through here too.
        if (asset !== K_HISTORY_FILTER_ALL) addSearchHistory(asset);
        onChange(asset);
      }}
    />
  );
}
