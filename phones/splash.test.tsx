import { cleanup, render, screen } from '@testing-library/react-native/pure';
import type { AppEntry } from 'app/AppEntry';
import { hide } from 'expo-splash-screen';
import { Linking, View } from 'react-native';

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: async () => {}, hide: jest.fn() }));

afterAll(cleanup);

test('the splash picture gives way to the page that a link asks for', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue('dovra://login/email');
  const fields: number[] = [];
  jest
    .mocked(hide)
    .mockImplementation(() => void fields.push(screen.container.queryAll(({ type }) => type === 'TextInput').length));
  await render(<View />);
  // Required this late so that whatever the module does while it loads already meets the link and
  // the replaced hide.
  const app = require('app/AppEntry') as { AppEntry: typeof AppEntry };
  await screen.rerender(<app.AppEntry />);
  while (!fields.length) await new Promise((resolve) => setTimeout(resolve, 10));
  expect(fields).toEqual([2]);
}, 30_000);
