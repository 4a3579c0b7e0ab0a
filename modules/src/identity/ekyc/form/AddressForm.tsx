/*
 * Edits an address inside a form that somebody else owns: it keeps no state and reads and writes
 * through the form context. The form holds names, but the lists of cities and districts are asked
 * for by id, so each name is first looked up in the list above it: province to id, id to cities,
 * city to id, id to districts. A change higher up empties what lies below, so that no city stays
 * under the wrong province. Outside Indonesia only the country and the free address line are
 * shown.
 */
import { useFormContext, useFormWatch } from 'modules/shared/form/form';
import { type CountryCode, countryMark } from 'modules/shared/phone/phoneNumber';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { findOption } from '../../options/findOption';
import { useQueryCities, useQueryCountries, useQueryDistricts, useQueryProvinces } from '../../options/queries';
import type { KYCCountry } from '../../options/types';
import { isIndonesia } from '../draft/draft';
import { ChoiceField, TextField } from './fields';

/** Choices are kept by name, as on papers. */
const namesOf = <Entry,>(query: QueryState<Entry[]>, nameOf: (entry: Entry) => string): QueryState<string[]> => ({
  ...query,
  data: query.data?.map(nameOf),
});
const regionsOf = (query: QueryState<{ name: string }[]>) => namesOf(query, ({ name }) => name);

type Props = {
  /** The country of an identity card is known. */
  isInIndonesia?: boolean;
  /** Stands before the names of the fields: "current_" for where the customer lives. */
  prefix?: '' | 'current_';
  /** Futures are closed to people who live in some countries. */
  isForFutures?: boolean;
};

/** Edits `country`, `province`, `city`, `district` and `address` of the form around it. */
export function AddressForm({ isInIndonesia: isKnown = false, prefix = '', isForFutures = false }: Props) {
  const { t } = useTranslation();
  const { setValue } = useFormContext();
  // With the prefix "current_", "city" becomes the form field "current_city"; without a prefix it
  // stays "city".
  const field = (name: string) => prefix + name;
  // For test IDs, which use hyphens: "current_" and "city" give "current-city", and the picker is
  // then "dropdown-current-city".
  const id = (name: string) => `${prefix.replace('_', '-')}${name}`;
  // Watched rather than read once, as each choice decides which lists are loaded and which pickers
  // are open. The defaults cover fields that have no value yet.
  const [country = '', province = '', city = ''] = useFormWatch({ name: ['country', 'province', 'city'].map(field) });
  // A card settles this without a look at the form. Otherwise the chosen country decides, in upper
  // or lower case alike.
  const isInIndonesia = isKnown || isIndonesia(country);

  const countries = useQueryCountries();
  const provinces = useQueryProvinces({ enabled: isInIndonesia });
  // Undefined until the provinces are loaded and one of them matches, and the city picker is
  // disabled for as long. A draft with a known province therefore opens its cities without a new
  // choice.
  const provinceId = isInIndonesia ? findOption(provinces.data, province)?.id : undefined;
  const cities = useQueryCities({ provinceId });
  // Without a province no city is looked up, whatever the query still holds, and the district
  // picker stays disabled.
  const cityId = provinceId && findOption(cities.data, city)?.id;
  const districts = useQueryDistricts({ cityId });
  // Returns the function that `ChoiceField` runs before it takes another choice; choosing the same
  // value again empties nothing. Example: a new province clears city and district, a new city only
  // the district.
  const empty = (names: string[]) => () => {
    for (const name of names) setValue(field(name), '');
  };
  // Compares exactly, which is enough because the names in the list come from the same
  // `country_name`.
  const find = (name: string) => countries.data?.find(({ country_name }) => country_name === name);
  // The search ignores case and outer spaces, so " indo" finds "INDONESIA". A country is off
  // unless it is known to allow futures, so one that isn't found is off too.
  const futuresList = {
    filterData: (name: string, search: string) => name.toLowerCase().includes(search.trim().toLowerCase()),
    isOff: (name: string) => !find(name)?.futures_allowed,
    renderItem: ({ item }: { item: string }) => <FuturesCountry name={item} country={find(item)} />,
  };

  // The country field is left out when the caller knows the country; the value then has to be in
  // the form already, as nothing here sets it.
  return (
    <>
      {isKnown ? null : (
        <ChoiceField
          name={field('country')}
          label={t('kyc.personal_address.country.label')}
          of={namesOf(countries, ({ country_name }) => country_name)}
          hasSearch
          list={isForFutures ? futuresList : undefined}
          beforeChange={empty(['province', 'city', 'district'])}
          testID={`dropdown-${id('country')}`}
        />
      )}
      {isInIndonesia && (
        <>
          <ChoiceField
            name={field('province')}
            label={t('kyc.personal_address.province.label')}
            of={regionsOf(provinces)}
            hasSearch
            beforeChange={empty(['city', 'district'])}
            testID={`dropdown-${id('province')}`}
          />
          <ChoiceField
            name={field('city')}
            label={t('kyc.personal_address.city.label')}
            of={regionsOf(cities)}
            hasSearch
            disabled={!provinceId}
            beforeChange={empty(['district'])}
            testID={`dropdown-${id('city')}`}
          />
          <ChoiceField
            name={field('district')}
            label={t('kyc.personal_address.district.label')}
            of={regionsOf(districts)}
            hasSearch
            disabled={!cityId}
            testID={`dropdown-${id('district')}`}
          />
        </>
      )}
      <TextField
        name={field('address')}
        label={t('kyc.personal_address.address.label')}
        testID={`input-${id('address')}`}
      />
    </>
  );
}

/**
 * A row of the futures list. Closed countries stay visible with the reason below the name, so that
 * customers who search for theirs learn why they can't choose it.
 */
function FuturesCountry({ name, country }: { name: string; country?: KYCCountry }) {
  const { t } = useTranslation();
  // Undefined when the country isn't found, which shows the row as closed, in line with `isOff`.
  const isOpen = country?.futures_allowed;
  return (
    <Box p="s" minHeight={44} justifyContent="center">
      <Text variant="label14" color={isOpen ? 'inkPrimary' : 'inkSecondary'}>
        {country?.country_code ? `${countryMark(country.country_code as CountryCode)} ${name}` : name}
      </Text>
      {isOpen ? null : (
        <Text variant="label12" color="inkSecondary">
          {t('pro.futures.kyc.unsupported_country.label')}
        </Text>
      )}
    </Box>
  );
}
