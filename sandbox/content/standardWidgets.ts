/** A text of the exchange in both of its languages. */
export type Bilingual = { en: string; id: string };

/**
 * Milliseconds, for the times below that are counted from `now`. They are worked out once per call
 * and come in two forms: `kyc_sim_update` holds an ISO text, while `end_date` of the event holds
 * whole seconds as text, 2.2 days or 190,080 seconds after `now`. In the record, the outer key is
 * the name by which `/widgets` is asked and the inner keys become the names of its props. A plain
 * string goes out the same in both languages; a pair is cut down to the one asked for, so text
 * that needs translating has to be a pair.
 */
const DAY = 86_400_000;

/** What the content service says from the start. */
export const standardWidgets = (now: number): Record<string, Record<string, string | Bilingual>> => ({
  value_added_tax: { value_added_tax: '0,11%' },
  /** Until when those who have to verify again can do so. */
  kyc_sim_update: { date: new Date(now + 30 * DAY).toISOString() },
  trading_disclaimer: {
    disclaimer_text: {
      en: 'Crypto prices can fall sharply. You can lose money.',
      id: 'Harga kripto bisa turun tajam. Kamu bisa rugi.',
    },
  },
  web3_screener_disclaimer: {
    web3_screener_disclaimer_text: {
      en: "Anybody can make a token and give it any name. We show what is traded, and don't check who is behind it. You can lose all that you put in.",
      id: 'Siapa saja bisa membuat token dan menamainya sesuka hati. Kami menampilkan yang diperdagangkan, tanpa memeriksa pembuatnya. Uang kamu bisa habis.',
    },
  },
  web3_token_detail_disclaimer: {
    web3_token_detail_disclaimer_text: {
      en: 'These figures come from the network and from others. They can be late or wrong.',
      id: 'Angka ini berasal dari jaringan dan pihak lain. Bisa terlambat atau keliru.',
    },
  },
  crypto_event_section: {
    end_date: String(Math.floor((now + 2.2 * DAY) / 1000)),
    token_name: 'btc',
    text_description: {
      en: '<0>Bitcoin turns 18 in</0> <1>{{time}}</1>',
      id: '<0>Bitcoin berusia 18 tahun dalam</0> <1>{{time}}</1>',
    },
    text_description_finished: { en: '<0>Bitcoin is 18 today</0>', id: '<0>Bitcoin berusia 18 tahun hari ini</0>' },
    redirection_link: 'dovra://market/BTC',
  },
  dovra_staking_about: {
    text: {
      en: 'DVQ is the token of Dovra. Whoever **stakes** it pays less and earns more.',
      id: 'DVQ adalah token Dovra. Yang **staking** bayar lebih sedikit dan dapat lebih banyak.',
    },
  },
  dovra_staking_benefit: {
    text: {
      en: 'The more DVQ you stake, the higher your level.',
      id: 'Makin banyak DVQ yang kamu staking, makin tinggi level kamu.',
    },
  },
  dovra_staking_buy_burn_about: {
    text: {
      en: 'Each month we buy DVQ with a part of our fees and burn it.',
      id: 'Tiap bulan kami membeli DVQ dengan sebagian biaya kami lalu membakarnya.',
    },
  },
  dovra_staking_market_statistics: {
    market_capitalization: 'Rp 412.500.000.000',
    supply: '500.000.000 DVQ',
    max_supply: '1.000.000.000 DVQ',
    burned_in_dvq: '12.450.000 DVQ',
    burned_in_idr: 'Rp 10.270.000.000',
  },
});
