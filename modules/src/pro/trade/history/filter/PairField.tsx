/*
 * Offers the markets that are open for trading as choices, with one more entry that stands for all
 * of them. The chosen value belongs to the caller.
 */
import { K_DEFAULT_PAIR, useProStore } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import {
  FeatureFlagStatus,
  getFeatureStatus,
  ProProductFeatureControl,
  useFeatureControl,
} from 'packages/navigation/featureControl';
import { ChoiceField } from './ChoiceField';

/** The market whose history shows. */
export function PairField({ value, onChange }: { value: string; onChange: (pair: string) => void }) {
  const { t } = useTranslation();
  // Draws anew when a market is switched on or off.
  useFeatureControl();
  const symbols = useProStore(({ reference }) => reference.availableSymbols);
  // The flag is looked up by the coin before the dash: "BTC-IDR" asks about "BTC". A market is
  // dropped when its status is OFF; any other status keeps it.
  const open = symbols.filter(
    (symbol) =>
      getFeatureStatus(ProProductFeatureControl.TRADE, { token: symbol.split('-')[0] }) !== FeatureFlagStatus.OFF,
  );
  // The id keeps the dash of the symbol and only the label changes: "BTC-IDR" reads "BTC/IDR".
  return (
    <ChoiceField
      label={t(' pro.history.filter.pairs.title')}
      value={value}
      all={{ id: K_DEFAULT_PAIR, label: t('pro.\u200bhistory.\u200ball.value') }}
      choices={open.map((symbol) => ({ id: symbol, label: symbol.replace('-', '/') }))}
      searchHint={t('pro.pair.search.placeholder')}
      onChange={onChange}
    />
  );
}
