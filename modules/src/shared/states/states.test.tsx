import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { useQuery, withGroupQuery } from 'packages/network';
import { networkInit } from 'packages/network/networkInit';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { EmptySearchComponent } from './EmptySearchComponent';
import { ErrorCard } from './ErrorCard';

const exchange = process.env.SANDBOX_URL;
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    {children}
    <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
  </QueryClientProvider>
);

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {}, clearUserData: async () => {} });
  await i18n.changeLanguage('en');
});

test('a failed section runs the queries of its screen again', async () => {
  const answers = [Promise.reject(new Error('offline')), Promise.resolve('Rp5.000')];
  const Screen = withGroupQuery(() => {
    const { data, isError } = useQuery({ queryKey: ['section'], queryFn: () => answers.shift()! });
    return isError ? <ErrorCard title={null} /> : data;
  });
  render(<Screen />, { wrapper });
  await screen.findByText("We couldn't load this");
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Rp5.000');
});

test('customers ask for a token that we do not list; guests are offered nothing', async () => {
  const search = (value: string) => <EmptySearchComponent searchValue={value} showTokenRequest />;
  const { rerender } = render(search('ABC'), { wrapper });
  screen.getByText('We couldn\'t find "ABC"');
  expect(screen.queryByText('Ask for ABC')).toBeNull();

  const payload = { email: 'listing@dovra.test', password: 'secret' };
  await axios.post(`${exchange}/sandbox/accounts`, payload);
  const { headers } = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload });
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(headers.authorization.replace('Bearer ', ''));
  auth.setUser({ id: '1', user_id: '1', email: payload.email, email_verified: true });

  const ask = async (name: string) => {
    fireEvent.click(await screen.findByText('Ask for ABC'));
    fireEvent.change(await screen.findByRole('textbox'), { target: { value: name } });
    fireEvent.click(screen.getByText('Send request'));
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  };
  // The exchange refuses a blank name: the offer stays.
  await ask(' ');
  await ask('ABCD');
  await screen.findByText('You asked for ABCD');

  rerender(search('XYZ'));
  await screen.findByText('Ask for XYZ');
});
