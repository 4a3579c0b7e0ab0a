import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { renameIDRT, useProStore } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { K_HISTORY_FILTER_ALL } from '../filters';
import { ChoiceField } from './ChoiceField';

/** The asset whose movements show. */
export function AssetField({ value, onChange }: { value: string; onChange: (asset: string) => void }) {
  const { t } = useTranslation();
  const { reference, assetProperties } = useProStore(({ reference, assetProperties }) => ({
    reference,
    assetProperties,
  }));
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
      onChange={onChange}
    />
  );
}
