/*
 * Shows the lock periods as a row of pills that scrolls sideways, and reports the type of the one
 * pressed. The selection is held by the parent, so a press changes nothing here by itself.
 */
import { useTranslation } from 'packages/i18n';
import { Pills, SnackbarService } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import type { EarnProductType } from '../api';
import type { Period } from './periods';

type Props = {
  periods: Period[];
  selected: EarnProductType | undefined;
  onItemSelected: (type: EarnProductType) => void;
};

/** For how long the amount stays. */
export function EarnLockedTopupTypeList({ periods, selected, onItemSelected }: Props) {
  const { t } = useTranslation();
  // A period under maintenance can still be pressed, but that explains itself in a snackbar and
  // leaves the selection as it was. A period without terms is different: its pill is disabled, so
  // it does not get here.
  const choose = ({ type, days, terms }: Period) =>
    terms?.is_maintenance
      ? void SnackbarService.show({ description: t('earn.locked.maintenance.snackbar', { days }) })
      : onItemSelected(type);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: 'center',
        gap: 8,
        paddingHorizontal: 16,
        paddingVertical: 8,
      }}
    >
      {periods.map((period) => (
        <Pills
          key={period.type}
          selected={period.type === selected}
          disabled={!period.terms}
          onPress={() => choose(period)}
        >
          {t('earn.locked.days.pill', { days: period.days })}
        </Pills>
      ))}
    </ScrollView>
  );
}
