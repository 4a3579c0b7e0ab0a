import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { type Answer, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { type Catalogue, catalogue, getSupportedCurrencies, getTokenSettings, type SupportedCurrency } from './api';
import { copyOf } from './catalogueCopy';

const { SETTINGS_WALLET_TOKEN_QUERY_KEY, WALLET_SUPPORTED_CURRENCIES_QUERY_KEY } = RetailQueryKeys;

/** All currencies, in the exchange's order. */
export const useQueryWallets = (isAllowUpcoming = false, enabled = true) =>
  useCatalogue({ isAllowUpcoming, enabled, select: asItIs });

const asItIs = (wallets: SupportedCurrency[]) => wallets;

/** Whatever `select` makes of the catalogue; its caller is drawn again only when that changes. */
export function useCatalogue<Selected>({
  select,
  isAllowUpcoming = false,
  enabled = true,
}: {
  select: (wallets: SupportedCurrency[]) => Selected;
  isAllowUpcoming?: boolean;
  enabled?: boolean;
}) {
  const fetch = useFetch(getSupportedCurrencies);
  const client = useQueryClient();
  return useQuery({
    queryKey: keyOf(isAllowUpcoming),
    queryFn: () => load(client, isAllowUpcoming, (tag) => fetch(isAllowUpcoming, tag)),
    enabled,
    select,
    meta: { persist: catalogue.payload },
  });
}

const keyOf = (isAllowUpcoming: boolean) => [
  WALLET_SUPPORTED_CURRENCIES_QUERY_KEY,
  isAllowUpcoming,
  copyOf(isAllowUpcoming).tag(),
];

async function load(
  client: QueryClient,
  isAllowUpcoming: boolean,
  fetch: (tag: string) => Promise<Answer<Catalogue>>,
): Promise<SupportedCurrency[]> {
  const copy = copyOf(isAllowUpcoming);
  const tag = copy.tag();
  const { status, data, headers } = await fetch(tag);
  if (status === 304) {
    const kept = copy.read();
    if (kept) return kept.payload;
    copy.forget();
    if (tag) return load(client, isAllowUpcoming, fetch);
  }

  const newTag = headers['x-dovra-etag'];
  if (newTag) {
    copy.write(newTag, data);
    // Every entry is kept on the device: without this, each change of the catalogue would leave one there for good.
    client.removeQueries({ queryKey: [WALLET_SUPPORTED_CURRENCIES_QUERY_KEY, isAllowUpcoming], type: 'inactive' });
    // Readers move on to the entry of the new tag: the list must not vanish until that is confirmed.
    client.setQueryData(keyOf(isAllowUpcoming), data.payload, { updatedAt: 0 });
  }
  return data.payload;
}

/** A currency by its code; nothing while the catalogue is on its way, or without such a currency. */
export const useQueryWallet = ({
  currencyGroup,
  isAllowUpcoming,
}: {
  currencyGroup: string | undefined;
  isAllowUpcoming?: boolean;
}) => useCurrency((currency) => currency.currencyGroup === currencyGroup, isAllowUpcoming);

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

const useCurrency = (matches: (currency: SupportedCurrency) => boolean, isAllowUpcoming?: boolean) =>
  useCatalogue({ isAllowUpcoming, select: (wallets) => wallets.findLast(matches) }).data;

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
