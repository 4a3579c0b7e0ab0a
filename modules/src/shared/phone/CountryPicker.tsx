/*
 * Shows a full-screen modal with a searchable list of countries and reports the chosen one by its
 * code. The list comes from `countriesIn`, and `isFound` decides which rows a search leaves. The
 * parent owns the visibility: going back and choosing both end in `onClose`.
 */
import { SearchList } from 'modules/shared/pickers/SearchList';
import { Modal } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { Box, Text } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { type Country, type CountryCode, countriesIn, countryMark } from './phoneNumber';

type Props = { isVisible: boolean; onSelect: (country: CountryCode) => void; onClose: () => void };

/**
 * Matches a part of the name regardless of case, or a part of the calling code with its plus: "62"
 * and "+62" both find +62. Outer spaces are ignored, and an empty search matches all countries,
 * since any string includes the empty one.
 */
const isFound = ({ name, callingCode }: Country, search: string) =>
  name.toLowerCase().includes(search.trim().toLowerCase()) || `+${callingCode}`.includes(search.trim());

/** All countries with their calling codes, under a search. */
export function CountryPicker({ isVisible, onSelect, onClose }: Props) {
  const { t, i18n } = useTranslation();
  // Names and their order depend on the language alone, so the list is built and sorted again only
  // when that changes.
  const countries = useMemo(() => countriesIn(i18n.language), [i18n.language]);
  return (
    <Modal isVisible={isVisible} onBackButtonPress={onClose} style={{ margin: 0 }}>
      <Box flex={1} bg="canvasPrimary">
        <SearchList
          isV2
          data={countries}
          filterData={isFound}
          ListHeaderComponent={undefined}
          ListEmptyComponent={
            <Text textAlign="center" color="inkSecondary" m="xxl">
              {t('account.phone_change.country.none')}
            </Text>
          }
          renderItem={({ item: { code, name, callingCode } }) => (
            <Box flexDirection="row" alignItems="center" gap="s" minHeight={56} px="m">
              <Text variant="label16" minWidth={28}>
                {countryMark(code)}
              </Text>
              <Text flex={1}>{`${name} (+${callingCode})`}</Text>
              <ChevronRight width={20} height={20} />
            </Box>
          )}
          onBack={onClose}
          onClick={({ code }) => {
            // The choice is reported before the modal is closed, and only the code is passed on,
            // not the whole row.
            onSelect(code);
            onClose();
          }}
        />
      </Box>
    </Modal>
  );
}
