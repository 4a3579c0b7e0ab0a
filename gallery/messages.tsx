/*
 * Shows the ways the app tells the user something: approval notices, snackbars and bottom sheets.
 * Notices and SnackbarViews are drawn in place with fixed props, while the buttons call
 * SnackbarService and BottomSheetService, which show their content outside this component. That is
 * why showSheet can be a plain function with no state.
 */
import { ApprovalNoticeView } from 'modules/web3-wallet/swap/engine/ApprovalNoticeView';
import { BottomSheetService, Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { SnackbarView } from 'packages/tessel-ui/snackbar/SnackbarView';
import { Group, Page, say } from './parts';

const noop = () => {};

/**
 * as const keeps each is as a literal, so an entry can be matched to a kind of notice. failed
 * appears twice, with and without a reason, so the list below uses the index as key.
 */
const approvals = [
  { is: 'waiting' },
  { is: 'unfinished' },
  { is: 'changed' },
  { is: 'failed' },
  { is: 'failed', reason: say("Your balance doesn't cover the fee.", 'Saldo kamu tidak cukup untuk biayanya.') },
] as const;

/**
 * as const makes each row a pair, so label and value can be taken apart with known types.
 */
const rows = [
  [say('Price per BTC', 'Harga per BTC'), 'Rp1.842.350.000'],
  [say('Value in rupiah', 'Nilai dalam rupiah'), 'Rp997.682'],
  [say('Fee', 'Biaya transaksi'), '- Rp2.318'],
] as const;

/**
 * Without an argument it shows each row once. A larger count repeats them by index % 3: index 3
 * gives the first row again, and with 40 the last index, 39, gives it too. The remainder never
 * leaves the array, which is what the ! relies on.
 */
const showSheet = (count: number = rows.length) =>
  BottomSheetService.show({
    title: say('Confirm purchase', 'Konfirmasi pembelian'),
    // The service hands in close, so the content can dismiss its own sheet. Only the first button
    // uses it; the second shows its message while the sheet stays open.
    renderContent: ({ close }) => (
      <Box px="m" pb="m">
        {Array.from({ length: count }, (_, index) => rows[index % rows.length]!).map(([label, value], index) => (
          <Box key={index} flexDirection="row" justifyContent="space-between" flexWrap="wrap" py="xs">
            <Text color="inkTertiary">{label}</Text>
            <Text>{value}</Text>
          </Box>
        ))}
        <Button
          mt="m"
          onPress={() => {
            // The sheet is told to close before the snackbar is asked for, so the message isn't
            // tied to a sheet that is going away.
            close();
            SnackbarService.show({ description: say('Order placed', 'Order dibuat'), type: 'success' });
          }}
        >
          {say('Buy now', 'Beli sekarang')}
        </Button>
        <Button
          variant="text-button"
          onPress={() => SnackbarService.show({ description: say('Still here', 'Masih di sini') })}
        >
          {say('Show a message', 'Tampilkan pesan')}
        </Button>
      </Box>
    ),
  });

/**
 * The sheet buttons wrap showSheet in an arrow function; passed directly, it would receive the
 * press event as its count.
 */
export default function Messages() {
  return (
    <Page>
      <Group title="A swap that waits for permission">
        <Box gap="s">
          {approvals.map((notice, index) => (
            <ApprovalNoticeView key={index} notice={notice} token="USDC" hide={noop} />
          ))}
        </Box>
      </Group>
      <Group title="Snackbar">
        <Box mx={-8} gap="s">
          <SnackbarView description={say('Address copied', 'Alamat disalin')} onActionClick={noop} />
          <SnackbarView
            type="success"
            description={say('Price alert set for Bitcoin', 'Price alert Bitcoin dipasang')}
            actionText={say('View', 'Lihat')}
            onActionClick={noop}
          />
          <SnackbarView
            type="danger"
            description={say(
              'You are offline. The amount you typed is kept.',
              'Koneksi terputus. Nominal kamu tetap tersimpan.',
            )}
            actionText={say('Try again', 'Coba lagi')}
            onActionClick={noop}
          />
          <SnackbarView
            actionOnBottom
            description={say('The action may stand below a longer text, too.', 'Aksi juga bisa di bawah teks panjang.')}
            onActionClick={noop}
          />
          <SnackbarView showActionText={false} description={say('No action', 'Tanpa aksi')} />
        </Box>
        <Button
          variant="secondary"
          testID="btn-snackbar"
          onPress={() => SnackbarService.show({ description: say('Address copied', 'Alamat disalin') })}
        >
          {say('Show a snackbar', 'Tampilkan snackbar')}
        </Button>
      </Group>
      <Group title="Bottom sheet">
        <Button variant="secondary" testID="btn-sheet" onPress={() => showSheet()}>
          {say('Open a sheet', 'Buka sheet')}
        </Button>
        <Button variant="secondary" testID="btn-tall-sheet" onPress={() => showSheet(40)}>
          {say('Open a tall sheet', 'Buka sheet tinggi')}
        </Button>
      </Group>
    </Page>
  );
}
