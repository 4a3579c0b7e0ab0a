/*
 * Shows side by side what a customer sees when something fails, loads or finds nothing. Fixed
 * objects in the shape of a query's state go through Section and Figure, so no request is needed
 * to see each branch. The children of both are functions that get the data, here a list of coins.
 * A button opens the token request as a sheet, which shares the page's query client.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import { Petals } from 'modules/shared/Petals';
import { CactusEmptyStateIcon } from 'modules/shared/states/CactusEmptyStateIcon';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { Figure } from 'modules/shared/states/Figure';
import { RequestTokenBottomSheet } from 'modules/shared/states/RequestTokenBottomSheet';
import { DroppedIceCream } from 'packages/components/states/DroppedIceCream';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { Group, Page, say } from './parts';

const noop = () => {};
const known = { data: ['BTC', 'ETH'], isError: false };
/**
 * In the order of the group's title: loading has neither data nor an error, failed has an error
 * and a refetch, known has data. The refetch settles after one second without a value and changes
 * nothing here, so a retry ends in the same failure.
 */
const states = [
  { data: undefined, isError: false },
  { data: undefined, isError: true, refetch: () => new Promise((resolve) => setTimeout(resolve, 1000)) },
  known,
];
/**
 * Made once for the module, so that drawing the page again doesn't start with an empty cache.
 */
const client = new QueryClient();

const askForToken = () =>
  BottomSheetService.show({
    // The service gets this content instead of the page drawing it, so it brings its own provider
    // and doesn't rely on the page's.
    renderContent: ({ close }) => (
      <QueryClientProvider client={client}>
        <RequestTokenBottomSheet close={close} value="XYZ" />
      </QueryClientProvider>
    ),
  });

export default function States() {
  return (
    <QueryClientProvider client={client}>
      <Page>
        <Group title={say('A section that failed', 'Bagian yang gagal dimuat')}>
          <ErrorCard ctaAction={noop} />
          <ErrorCard title={say('We couldn’t load your watchlist', 'Watchlist belum bisa dimuat')} ctaAction={noop} />
          <ErrorView ctaAction={noop} />
        </Group>
        <Group title={say('Loading, failed, known', 'Memuat, gagal, ada')}>
          {states.map((state, index) => (
            <Section key={index} of={state}>
              {(coins) => <Text>{coins.join(', ')}</Text>}
            </Section>
          ))}
          {states.map((state, index) => (
            <Figure key={index} of={state} variant="h3">
              {(coins) => coins.length}
            </Figure>
          ))}
        </Group>
        <Group title={say('Nothing found', 'Tidak ditemukan')}>
          <EmptySearchComponent searchValue="bitcin" />
          <Button variant="secondary" onPress={askForToken}>
            {say('Ask for a token', 'Minta token')}
          </Button>
        </Group>
        <Group title={say('Drawings', 'Gambar')}>
          <Box alignItems="center" gap="m">
            <Petals />
            <MaintenanceIcon />
            <CactusEmptyStateIcon width={281} height={200} />
            <CactusEmptyStateIcon />
            <DroppedIceCream width={281} height={200} />
          </Box>
        </Group>
      </Page>
    </QueryClientProvider>
  );
}
