/**
 * What pages are opened with, by the names of their parameters. Every page gets them all and takes what it knows; where two
 * pages mean different things by one name, the page's own entry below wins.
 */
export async function pageParams(exchangeUrl: string): Promise<(page: string) => object> {
  const answer = await fetch(`${exchangeUrl}/retail/v2/wallet/supportedCurrencies`);
  const currencies: { currencyGroup: string; wallets?: object[] }[] = (await answer.json()).payload;
  const find = (code: string) => currencies.find(({ currencyGroup }) => currencyGroup === code)!;
  const [rupiah, bitcoin] = [find('IDR'), find('BTC')];

  const byName = {
    currencyGroup: 'BTC',
    wallet: bitcoin,
    walletChild: bitcoin.wallets?.[0],
    fromWallet: rupiah,
    toWallet: bitcoin,
    email: 'sari@dovra.test',
    link: `${exchangeUrl}/site/en/faq`,
    title: 'Dovra',
    videoId: 'dovra',
    // A camera draws this over its picture.
    MaskComponent: 'div',
  };
  const byPage: Record<string, object | undefined> = {};
  return (page) => ({ ...byName, ...byPage[page] });
}
