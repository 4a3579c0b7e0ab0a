/*
 * Draws a bar of the common header height with a single button at its start, which only calls
 * `onClose`; leaving the page is up to the caller. Another `icon` changes the picture but not the
 * spoken label, which still says that it closes.
 */
import { getHeaderHeight } from 'packages/components/headerHeight';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { Box, IconButton } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** The way out of a full-screen modal page. */
export function ModalHeader({ onClose, icon = <Close /> }: { onClose: () => void; icon?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box height={getHeaderHeight(false)} alignItems="flex-start" pt="m">
      <IconButton
        testID="btn-back"
        accessibilityLabel={t('snackbar.button.close')}
        containerProps={{ mx: 'xs' }}
        onPress={onClose}
      >
        {icon}
      </IconButton>
    </Box>
  );
}
