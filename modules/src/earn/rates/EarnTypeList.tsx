/*
 * Draws a row of pills that scrolls sideways, one for each product type it can label, and reports
 * the position of the one pressed. It keeps no selection of its own: the parent passes the
 * selected type back in.
 */
import { useTranslation } from 'packages/i18n';
import { Pills } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import type { EarnProductType } from '../api';
import { lockedDays } from '../productTypes';

type Props = {
  data: EarnProductType[];
  selectedData: EarnProductType;
  /**
   * The position counts in the whole of data, including types without a pill.
   */
  onItemPress: (position: number) => void;
};

/** Chooses a product. Kinds that this version can't name have no pill. */
export function EarnTypeList({ data, selectedData, onItemPress }: Props) {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingVertical: 12 }}
    >
      {data.map((type, position) => {
        // "locked_earn_30" gives "30" and a label with that number; a type that is neither "earn"
        // nor of this form gives undefined and draws nothing.
        const days = lockedDays(type);
        const label = type === 'earn' ? 'Flexi' : days && t('earn.locked_period.tab', { days });
        return (
          label && (
            <Pills key={type} selected={type === selectedData} onPress={() => onItemPress(position)}>
              {label}
            </Pills>
          )
        );
      })}
    </ScrollView>
  );
}
