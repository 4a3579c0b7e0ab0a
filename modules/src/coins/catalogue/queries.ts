import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { type Answer, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { type Catalogue, catalogue, getSupportedCurrencies, getTokenSettings, type SupportedCurrency } from './api';
import { catalogueCopy } from './catalogueCopy';

const { SETTINGS_WALLET_TOKEN_QUERY_KEY, WALLET_SUPPORTED_CURRENCIES_QUERY_KEY } = RetailQueryKeys;

/** The currencies of the exchange in its order, and if wanted those that are only announced. */
export const useQueryWallets = (isAllowUpcoming = false, enabled = true) =>
  useCatalogue({ enabled, select: isAllowUpcoming ? asItIs : listed });

const asItIs = (wallets: SupportedCurrency[]) => wallets;
const listed = (wallets: SupportedCurrency[]) => wallets.filter(({ is_upcoming }) => !is_upcoming);

type Options<Selected> = { select: (wallets: SupportedCurrency[]) => Selected; enabled?: boolean };

/** Whatever `select` makes of all currencies, announced ones included; its caller is drawn again only when that changes. */
export function useCatalogue<Selected>({ select, enabled = true }: Options<Selected>) {
  const fetch = useFetch(getSupportedCurrencies);
  const client = useQueryClient();
  return useQuery({
    queryKey: keyNow(),
    queryFn: () => load(client, fetch),
    enabled,
    select,
    meta: { persist: catalogue.payload },
  });
}

const keyNow = () => [WALLET_SUPPORTED_CURRENCIES_QUERY_KEY, catalogueCopy.tag()];

async function load(
  client: QueryClient,
  fetch: (tag: string) => Promise<Answer<Catalogue>>,
): Promise<SupportedCurrency[]> {
  const tag = catalogueCopy.tag();
  const { status, data, headers } = await fetch(tag);
  if (status === 304) {
    const kept = catalogueCopy.read();
    if (kept) return kept.payload;
    catalogueCopy.forget();
    if (tag) return load(client, fetch);
  }

  const newTag = headers['x-dovra-etag'];
  if (newTag) {
    catalogueCopy.write(newTag, data);
    // Every entry is kept on the device: without this, each change of the catalogue would leave one there for good.
    client.removeQueries({ queryKey: [WALLET_SUPPORTED_CURRENCIES_QUERY_KEY], type: 'inactive' });
    // Readers move on to the entry of the new tag: the list must not vanish until that is confirmed.
    client.setQueryData(keyNow(), data.payload, { updatedAt: 0 });
  }
  return data.payload;
}

/** A currency by its code, also an announced one; nothing while the catalogue is on its way, or without such a currency. */
export const useQueryWallet = ({ currencyGroup }: { currencyGroup: string | undefined }) =>
  useCurrency((currency) => currency.currencyGroup === currencyGroup);

export const useQueryWalletByCurrencyId = ({ currencyId }: { currencyId: string }) =>
  useCurrency((currency) => String(currency.currency_id) === currencyId);

/** The last currency that has such a token on one of its networks. */
export const useQueryWalletByTokenSymbol = ({ tokenSymbol }: { tokenSymbol: string }) =>
  useCurrency((currency) => currency.wallets.some((wallet) => wallet.tokenSymbol === tokenSymbol));

/** The last network on which a token has that symbol. */
export const useQueryWalletChild = ({ tokenSymbol }: { tokenSymbol: string | undefined }) =>
  useCatalogue({
    select: (wallets) =>
      wallets.flatMap((currency) => currency.wallets).findLast((child) => child.tokenSymbol === tokenSymbol),
  }).data;

const useCurrency = (matches: (currency: SupportedCurrency) => boolean) =>
  useCatalogue({ select: (wallets) => wallets.findLast(matches) }).data;

/** What the exchange has opened, for all tokens or for the one named by `token`. */
export function useQueryWalletTokenSettings({ enabled = true, ...params }: { enabled?: boolean; token?: string } = {}) {
  const fetch = useFetch(getTokenSettings);
  return useQuery({
    queryKey: [SETTINGS_WALLET_TOKEN_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data.payload.results,
    enabled,
    staleTime: 0,
  });
}

/** Whether the currency can leave the exchange on any network; as long as nobody knows, sends are offered. */
export function useQueryWalletIsSendBlockchainEnabled(currencyGroup: string): boolean {
  const wallet = useQueryWallet({ currencyGroup });
  const { data: settings } = useQueryWalletTokenSettings();
  if (!settings) return true;
  const tokens = wallet?.wallets.map(({ tokenSymbol }) => tokenSymbol) ?? [];
  return settings.some(({ token, isSendBlockchainEnabled }) => isSendBlockchainEnabled && tokens.includes(token));
}
