/*
 * Checks the texts that show prices and balances, as they read on screen, with answers from a
 * sandbox server. show renders into a query cache of its own and returns the container, whose text
 * the tests compare. What a test plans on the server has to be there before it calls show, since
 * rendering sends the requests.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { ConfigInit } from 'packages/config';
import { defaultKVStore } from 'packages/storage';
import type { ComponentProps, ReactNode } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { DiffPriceText } from './DiffPriceText';
import { FormattedBalanceText } from './FormattedBalanceText';
import { StaticIDRValueText } from './IDRValueText';
import { WalletBalanceValueText } from './WalletBalanceValueText';

const post = (path: string, body: object) => axios.post(`${process.env.SANDBOX_URL}/sandbox${path}`, body);
const show = (text: ReactNode) => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  return render(<QueryClientProvider client={client}>{text}</QueryClientProvider>).container;
};

beforeAll(ConfigInit);
// The choice to hide balances is stored outside the components, so without this a test that hides
// them would leave them hidden for the next one.
beforeEach(() => defaultKVStore.delete('balance_obfuscated'));

// The percentage is taken of diffPrice: from 200 to 150 is 50 down, and 50 / 200 is 25%; from 3 to
// 4 is 1 / 3, or 33,33%.
test.each<[ComponentProps<typeof DiffPriceText>, string]>([
  [{ currentPrice: 150, diffPrice: 200, showValue: true }, 'down Rp 50 (25%)'],
  [{ currentPrice: '4', diffPrice: '3' }, 'up 33,33%'],
  [{ currentPrice: 7, diffPrice: 7 }, 'up 0%'],
  [{ currentPrice: 7, diffPrice: 7, enablePriceSign: true }, '+0%'],
  [{ currentPrice: 3, diffPrice: 4, enablePriceSign: true }, '-25%'],
  [{ currentPrice: 5, diffPrice: 0 }, ''],
  [{ currentPrice: 5, diffPrice: undefined, showZeroPercentage: true }, 'up 0%'],
  [{ currentPrice: undefined, diffPrice: 200 }, ''],
])('the change of a price with %j reads "%s"', (props, text) => {
  const shown = show(<DiffPriceText {...props} />);
  // The arrow has no text of its own and is found by its test ID. With enablePriceSign neither
  // arrow is there, and the filter below drops the undefined.
  const arrow = ['up', 'down'].find((way) => screen.queryByTestId(`lbl-price-${way}`));
  expect([arrow, shown.textContent].filter(Boolean).join(' ')).toBe(text);
});

test('an amount that is not known is no zero', () => {
  const text = (props: ComponentProps<typeof FormattedBalanceText>) =>
    show(<FormattedBalanceText prefix="BTC" {...props} />).textContent;
  expect(text({ value: '0.5' })).toBe('BTC 0,5');
  expect(text({ value: '1500000.5', type: 'IDR', prefix: '' })).toBe('1.500.000');
  expect(text({ value: undefined })).toBe('Loading...');
  expect(text({ value: undefined, isError: true })).toBe("We couldn't load your balance");
  // Text that is no number counts as a failure, where a missing value without an error is still
  // awaited.
  expect(text({ value: 'soon' })).toBe("We couldn't load your balance");
});

test('a value in rupiah waits for the price', async () => {
  // Gives the 30.000 below: 1.5 × 20 000.
  await post('/prices', { XTZ: 20_000 });
  await post('/plan', { url: '/v3/trade/price-changes?base=ada', status: 500 });
  show(
    <>
      <StaticIDRValueText amount="1.5" currency="XTZ" testID="worth" />
      <StaticIDRValueText amount="1.5" currency="ADA" testID="failed" />
      <StaticIDRValueText amount="1.5" currency="IDR" testID="rupiah" />
    </>,
  );
  const text = (id: string) => screen.queryByTestId(id)?.textContent;
  // Read straight after the render, before an answer can have come in.
  expect(text('worth')).toBe('Loading...');
  await waitFor(() => expect(text('worth')).toBe('Rp 30.000'));
  // A price that fails takes the element away, so the query finds nothing and the text is
  // undefined. An amount already in rupiah draws no element either.
  await waitFor(() => expect(text('failed')).toBeUndefined());
  expect(text('rupiah')).toBeUndefined();
});

/**
 * Shares no props with the balance texts, so a press can reach them only through the state behind
 * the hook.
 */
function Eye() {
  const { handleToggleVisibility } = useBalanceObfuscation();
  return <Text onPress={handleToggleVisibility}>Eye</Text>;
}

test('hiding reaches every text at once, and no amount flashes up before it is known', async () => {
  await signIn('hiding@dovra.test', { balances: { BTC: '0.5' } });
  const seen: string[] = [];
  const wallet = (
    <>
      <WalletBalanceValueText currencyGroup="BTC" testID="amount" />
      <WalletBalanceValueText currencyGroup="BTC" isDynamicFontSize />
      <Eye />
    </>
  );
  const shown = show(wallet);
  // Both paths of WalletBalanceValueText are drawn, with and without isDynamicFontSize, and have
  // to read the same.
  await waitFor(() => expect(shown.textContent).toBe('BTC 0,5BTC 0,5Eye'));
  fireEvent.click(screen.getByText('Eye'));
  await waitFor(() => expect(shown.textContent).toBe('••••••••••••Eye'));

  // A second show has an empty cache, so the balance is loaded anew while hiding is already on.
  const later = show(wallet);
  // Notes the text after each batch of changes. Waiting for the dots alone would miss an amount
  // that stood there for a moment before them.
  new MutationObserver(() => seen.push(later.textContent)).observe(later, {
    subtree: true,
    characterData: true,
    childList: true,
  });
  await waitFor(() => expect(later.textContent).toBe('••••••••••••Eye'));
  expect(seen.join()).not.toContain('0,5');
});
