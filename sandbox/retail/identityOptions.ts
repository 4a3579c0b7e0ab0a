/*
 * Serves the choices behind the identity forms: countries, short lists in English or Indonesian,
 * and Indonesian regions from province down to district. Everything comes from constant tables,
 * and no customer is looked up. The regions are asked for in turn, since the id of a city carries
 * the province that the district lookup needs.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** English, Indonesian, and a mark where the choice asks for more. */
type Choice = [en: string, id: string, needsDetail?: boolean];

/**
 * Keyed by the list's name in the path. The field is the name under which the answer holds the
 * choices, so 'source-of-fund' comes back as source_of_funds.
 */
const lists: Record<string, { field: string; choices: Choice[] } | undefined> = {
  occupation: {
    field: 'occupations',
    choices: [
      ['Private employee', 'Karyawan swasta', true],
      ['Civil servant', 'Pegawai negeri sipil', true],
      ['Entrepreneur', 'Wiraswasta', true],
      ['Teacher', 'Guru', true],
      ['Doctor', 'Dokter', true],
      ['Farmer', 'Petani'],
      ['Fisher', 'Nelayan'],
      ['Freelancer', 'Pekerja lepas'],
      ['Student', 'Pelajar atau mahasiswa'],
      ['Homemaker', 'Ibu rumah tangga'],
      ['Retired', 'Pensiunan'],
      ['Not working', 'Belum bekerja'],
    ],
  },
  'source-of-fund': {
    field: 'source_of_funds',
    choices: [
      ['Salary', 'Gaji'],
      ['Business', 'Hasil usaha'],
      ['Savings', 'Tabungan'],
      ['Investments', 'Hasil investasi'],
      ['Inheritance', 'Warisan'],
      ['Parents or spouse', 'Orang tua atau pasangan'],
    ],
  },
  'average-annual-income': {
    field: 'average_annual_incomes',
    choices: [
      ['Below Rp 60 million', 'Di bawah Rp 60 juta'],
      ['Rp 60 million to 120 million', 'Rp 60 juta sampai 120 juta'],
      ['Rp 120 million to 500 million', 'Rp 120 juta sampai 500 juta'],
      ['Above Rp 500 million', 'Di atas Rp 500 juta'],
    ],
  },
  'usage-purpose': {
    field: 'usage_purposes',
    choices: [
      ['Investment', 'Investasi'],
      ['Trading', 'Trading'],
      ['Payments', 'Pembayaran'],
    ],
  },
};

/**
 * One array shared by the three yes-or-no questions below, so a change here reaches them all.
 */
const yesOrNo: Choice[] = [
  ['Yes', 'Ya'],
  ['No', 'Tidak'],
];

/**
 * Keyed by the question without its language ending: 'gender' is asked for as gender_en_opt or
 * gender_id_opt.
 */
const dictionary: Record<string, Choice[] | undefined> = {
  marital_status: [
    ['Single', 'Belum kawin'],
    ['Married', 'Kawin', true],
    ['Divorced', 'Cerai hidup'],
    ['Widowed', 'Cerai mati'],
  ],
  gender: [
    ['Female', 'Perempuan'],
    ['Male', 'Laki-laki'],
  ],
  house_ownership_status: [
    ['Own home', 'Milik sendiri'],
    ["Parents' or family's home", 'Milik orang tua atau keluarga'],
    ['Rented', 'Sewa'],
    ["Employer's home", 'Rumah dinas'],
  ],
  emergency_relation: [
    ['Parent', 'Orang tua'],
    ['Spouse', 'Pasangan'],
    ['Sibling', 'Saudara kandung'],
    ['Child', 'Anak'],
    ['Friend', 'Teman'],
  ],
  investment_exp: yesOrNo,
  gov_related_member: yesOrNo,
  have_bankrupt_before: yesOrNo,
};

/** The id is the same in both languages. */
const entries = (choices: Choice[], language: string) =>
  choices.map(([en, id, need_detail = false]) => ({ id, name: language === 'en' ? en : id, need_detail }));

/**
 * Province, then city, then districts. The names double as ids and lookup keys, so renaming one
 * changes what the forms send back. A slash in the name of a province or city would break the
 * splitting of city ids.
 */
const regions: Record<string, Record<string, string[]>> = {
  Bali: {
    'Kota Denpasar': ['Denpasar Barat', 'Denpasar Selatan', 'Denpasar Timur', 'Denpasar Utara'],
    'Kabupaten Badung': ['Kuta', 'Kuta Selatan', 'Kuta Utara', 'Mengwi'],
  },
  'DI Yogyakarta': {
    'Kota Yogyakarta': ['Danurejan', 'Gondokusuman', 'Kraton', 'Umbulharjo'],
    'Kabupaten Sleman': ['Depok', 'Gamping', 'Mlati', 'Ngaglik'],
  },
  'DKI Jakarta': {
    'Jakarta Pusat': ['Gambir', 'Menteng', 'Senen', 'Tanah Abang'],
    'Jakarta Selatan': ['Cilandak', 'Kebayoran Baru', 'Setiabudi', 'Tebet'],
  },
  'Jawa Barat': {
    'Kota Bandung': ['Bandung Wetan', 'Cibeunying Kaler', 'Coblong', 'Lengkong'],
    'Kota Bogor': ['Bogor Barat', 'Bogor Tengah', 'Bogor Utara'],
  },
  'Jawa Timur': {
    'Kota Malang': ['Blimbing', 'Klojen', 'Lowokwaru'],
    'Kota Surabaya': ['Genteng', 'Gubeng', 'Rungkut', 'Wonokromo'],
  },
  Papua: { 'Kota Jayapura': ['Abepura', 'Heram', 'Jayapura Selatan', 'Jayapura Utara'] },
  'Sulawesi Selatan': { 'Kota Makassar': ['Panakkukang', 'Rappocini', 'Tamalate'] },
  'Sumatera Utara': { 'Kota Medan': ['Medan Baru', 'Medan Kota', 'Medan Polonia'] },
};
/**
 * The place goes into the id but not the name: with 'Bali/' before it, 'Kota Denpasar' gets the id
 * 'Bali/Kota Denpasar' and is still shown as 'Kota Denpasar'.
 */
const named = (names: string[], place = '') => names.map((name) => ({ id: place + name, name }));

/**
 * Separated by single spaces, as the route splits on exactly one. The codes must be ones that Intl
 * knows as regions.
 */
const COUNTRIES = 'AU BN CA CN DE FR GB HK ID IN IT JP KR MY NL NZ PH SA SG TH TL TR TW US VN';
/**
 * These stay in the list of countries and are marked there as not allowed futures.
 */
const FUTURES_FORBIDDEN = ['US', 'CA', 'GB'];
/**
 * Country names are given in English whatever language the customer uses.
 */
const countryNames = new Intl.DisplayNames('en', { type: 'region' });

/** What the forms of the verification offer to choose from. */
export function identityOptions(server: FastifyInstance, _exchange: Exchange) {
  // A function, so that a Refusal is made when a request fails and not once for the whole server.
  const unknown = () => new Refusal(404, 'err_unknown_list', { en: 'No such list.', id: 'Daftar tidak ada.' });

  server.get('/v1/kyc/countries', async () =>
    v2({
      country: COUNTRIES.split(' ').map((country_code) => ({
        country_name: countryNames.of(country_code)!.toUpperCase(),
        country_code,
        futures_allowed: !FUTURES_FORBIDDEN.includes(country_code),
      })),
    }),
  );
  // Two open segments, yet the city and district routes below are not caught by it: Fastify
  // prefers a fixed segment to a parameter, in whatever order they are registered.
  server.get('/v3/user/kyc/:list/:language', async (request) => {
    const { list, language } = request.params as { list: string; language: string };
    // An unknown list falls back to an empty object, which leaves both values undefined and leads
    // to the 404.
    const { field, choices } = lists[list] ?? {};
    if (!field || !choices) throw unknown();
    // Any language other than 'en' gets the Indonesian names.
    return v3({ [field]: entries(choices, language) });
  });
  server.get('/v3/user/dictionary/introduction_video_url', async () =>
    v3({ value: 'https://www.youtube.com/watch?v=dovra-futures' }),
  );
  server.get('/v3/user/dictionary/:key', async (request) => {
    // Splits off the ending: 'marital_status_en_opt' gives 'marital_status' and 'en'. A key in
    // another shape, or in a third language, finds no list and is refused with a 404.
    const [, name = '', language = ''] = /^(.+)_(en|id)_opt$/.exec((request.params as { key: string }).key) ?? [];
    const choices = dictionary[name];
    if (!choices) throw unknown();
    return v3({ values: entries(choices, language) });
  });

  server.get('/v3/user/kyc/province', async () => v3({ provinces: named(Object.keys(regions)) }));
  server.get('/v3/user/kyc/city/:province', async (request) => {
    const { province } = request.params as { province: string };
    // An unknown province gives an empty list, not a 404. The prefix lets the district route find
    // the city without searching the provinces.
    return v3({ cities: named(Object.keys(regions[province] ?? {}), `${province}/`) });
  });
  server.get('/v3/user/kyc/district/:city', async (request) => {
    // Takes the city's id apart again. Its slash has to come encoded as %2F, or the path would
    // have one segment too many and miss this route. Half an id or an unknown one gives no
    // districts.
    const [province = '', city = ''] = (request.params as { city: string }).city.split('/');
    return v3({ districts: named(regions[province]?.[city] ?? []) });
  });
}
