/*
 * Opens sample popups from buttons or from the hash of the address. The samples sit in one table
 * whose keys serve as button labels and as hash names. Popups, loading, sheets and messages go
 * through services, while the full page is a modal controlled by state here. One sample opens a
 * sheet or a message from inside a popup to show how the layers stack.
 */
import { PopupLoadingService, PopupService, type PopupShowOptions } from 'packages/components';
import { Modal } from 'packages/components/modal/Modal';
import { BottomSheetService, Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { TextInput } from 'react-native';

/**
 * Called from a button inside the layers popup. That button does not close the popup first, so the
 * sheet is opened over it.
 */
const sheet = () =>
  BottomSheetService.show({
    title: 'A sheet over the popup',
    // The service supplies close, which is passed straight to the button as its way out of the
    // sheet.
    renderContent: ({ close }) => (
      <Box p="m">
        <TextInput placeholder="Type here" style={{ height: 44 }} />
        <Button onPress={close}>Close the sheet</Button>
      </Box>
    ),
  });

/**
 * Renaming a key changes both its button and the hash that opens it. The long sample repeats 52
 * characters 60 times, 3120 in all, to exceed the height of a screen.
 */
const popups: Record<string, PopupShowOptions> = {
  refusal: {
    image: (
      <Box width={56} height={56} borderRadius="full" bg="subduedWarning" alignItems="center" justifyContent="center">
        <Text variant="label20" color="inkWarning">
          !
        </Text>
      </Box>
    ),
    title: 'Saldo rupiah tidak cukup',
    description: 'Kamu perlu Rp7.250.000 lagi. Nominal yang kamu ketik tetap tersimpan.',
    confirmText: 'Deposit rupiah',
    cancelText: 'Ubah nominal',
  },
  danger: {
    title: 'Delete this address?',
    description: 'You can add it again at any time.',
    type: 'danger',
    confirmText: 'Delete address',
    cancelText: 'Keep address',
    isHorizontal: true,
    showCancelButtonBorder: true,
  },
  notice: { description: 'One text and one button.', showCancel: false },
  long: {
    title: 'Terms',
    description: 'Crypto prices can fall sharply. You can lose money. '.repeat(60),
    confirmText: 'I have read this',
  },
  layers: {
    title: 'With more on top',
    children: (
      <Box gap="xs">
        <Button variant="secondary" onPress={sheet}>
          Open a sheet
        </Button>
        <Button variant="secondary" onPress={() => SnackbarService.show({ description: 'Above the popup' })}>
          Show a message
        </Button>
      </Box>
    ),
  },
};

export default function Popups() {
  const [isPageOpen, setPageOpen] = useState(false);
  // The assertion holds because callers pass a key of the table or check the entry beforehand.
  const open = (name: string) => void PopupService.show(popups[name]!);

  // `/popups?theme=dark#refusal` opens one at once, for a picture.
  useEffect(() => {
    // Drops the leading hash sign, so "#refusal" becomes "refusal".
    const name = window.location.hash.slice(1);
    // Loading is tested first because it has its own service and no entry in the table. A hash
    // that matches no entry opens nothing.
    if (name === 'loading') void PopupLoadingService.show();
    else if (popups[name]) open(name);
  });

  return (
    <Box p="m" gap="s">
      {Object.keys(popups).map((name) => (
        <Button key={name} variant="secondary" onPress={() => open(name)}>
          {name}
        </Button>
      ))}
      <Button
        variant="secondary"
        onPress={() => {
          void PopupLoadingService.show();
          // Takes the loading popup away after 3000 milliseconds. The hash path sets no such
          // timer, so there it stays up for the picture.
          setTimeout(() => void PopupLoadingService.hide(), 3000);
        }}
      >
        loading
      </Button>
      <Button variant="secondary" onPress={() => setPageOpen(true)}>
        page
      </Button>
      <Modal isVisible={isPageOpen} onBackButtonPress={() => setPageOpen(false)}>
        <Box flex={1} bg="canvasPrimary" p="m" justifyContent="center">
          <Text variant="h1" mb="m">
            A page above everything
          </Text>
          <Button onPress={() => setPageOpen(false)}>Close</Button>
        </Box>
      </Modal>
    </Box>
  );
}
