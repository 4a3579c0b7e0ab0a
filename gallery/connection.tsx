/*
 * Shows the popup for a lost connection when the page opens and again at each press, while the
 * real connection stays as it is.
 */
import i18n from 'packages/i18n';
import { showPopupNoInternet } from 'packages/network/connection/showPopupNoInternet';
import { Box, Button } from 'packages/tessel-ui';
import { useEffect } from 'react';

const show = () => showPopupNoInternet((key) => i18n.t(key));

export default function Connection() {
  useEffect(show, []);
  return (
    <Box p="m">
      <Button variant="secondary" onPress={show}>
        Lose the connection
      </Button>
    </Box>
  );
}
