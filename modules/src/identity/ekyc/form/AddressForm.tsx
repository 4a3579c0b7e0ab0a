import { useFormContext, useFormWatch } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { findOption } from '../../options/findOption';
import { useQueryCities, useQueryCountries, useQueryDistricts, useQueryProvinces } from '../../options/queries';
import { K_DEFAULT_COUNTRY } from '../draft/draft';
import { ChoiceField, TextField } from './fields';

/** Choices are kept by name, as on papers. */
const namesOf = <Entry,>(query: QueryState<Entry[]>, nameOf: (entry: Entry) => string): QueryState<string[]> => ({
  ...query,
  data: query.data?.map(nameOf),
});
const regionsOf = (query: QueryState<{ name: string }[]>) => namesOf(query, ({ name }) => name);

/**
 * Edits `country`, `province`, `city`, `district` and `address` of the form around it. The country of an identity card is
 * known.
 */
export function AddressForm({ isInIndonesia: isKnown = false }: { isInIndonesia?: boolean }) {
  const { t } = useTranslation();
  const { setValue } = useFormContext();
  const [country = '', province = '', city = ''] = useFormWatch({ name: ['country', 'province', 'city'] });
  const isInIndonesia = isKnown || country.toUpperCase() === K_DEFAULT_COUNTRY;

  const countries = useQueryCountries();
  const provinces = useQueryProvinces({ enabled: isInIndonesia });
  const provinceId = isInIndonesia ? findOption(provinces.data, province)?.id : undefined;
  const cities = useQueryCities({ provinceId });
  const cityId = provinceId && findOption(cities.data, city)?.id;
  const districts = useQueryDistricts({ cityId });
  const empty = (names: string[]) => () => {
    for (const name of names) setValue(name, '');
  };

  return (
    <>
      {isKnown ? null : (
        <ChoiceField
          name="country"
          label={t('kyc.personal_address.country.label')}
          of={namesOf(countries, ({ country_name }) => country_name)}
          hasSearch
          beforeChange={empty(['province', 'city', 'district'])}
          testID="dropdown-country"
        />
      )}
      {isInIndonesia && (
        <>
          <ChoiceField
            name="province"
            label={t('kyc.personal_address.province.label')}
            of={regionsOf(provinces)}
            hasSearch
            beforeChange={empty(['city', 'district'])}
            testID="dropdown-province"
          />
          <ChoiceField
            name="city"
            label={t('kyc.personal_address.city.label')}
            of={regionsOf(cities)}
            hasSearch
            disabled={!provinceId}
            beforeChange={empty(['district'])}
            testID="dropdown-city"
          />
          <ChoiceField
            name="district"
            label={t('kyc.personal_address.district.label')}
            of={regionsOf(districts)}
            hasSearch
            disabled={!cityId}
            testID="dropdown-district"
          />
        </>
      )}
      <TextField name="address" label={t('kyc.personal_address.address.label')} testID="input-address" />
    </>
  );
}
