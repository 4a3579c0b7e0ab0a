/*
 * Shows its children in a modal that fills the screen, below a row with a back button and the
 * title. It keeps no state of its own: the back button and the system's back press both just call
 * `onClose`.
 */
import { Modal, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Back } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/**
 * `onClose` has to make `isVisible` false, since nothing here closes the modal by itself.
 */
type Props = { title: string; isVisible: boolean; onClose: () => void; children: ReactNode };

/** A step of a form on a page of its own, which keeps the form beneath. */
export function FullScreenModal({ title, isVisible, onClose, children }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The empty box at the end of the row is a counterweight to the back button, for the sake of the
  // centred title.
  return (
    <Modal isVisible={isVisible} onBackButtonPress={onClose} label={title} style={{ margin: 0 }}>
      <ScreenContainer>
        <Box flexDirection="row" alignItems="center" height={56} px="xs">
          <IconButton accessibilityLabel={t('header.back.label')} onPress={onClose}>
            <Back color={colors.inkPrimary} />
          </IconButton>
          <Text flex={1} variant="label14" fontFamily="Inter-SemiBold" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Box width={40} />
        </Box>
        {children}
      </ScreenContainer>
    </Modal>
  );
}
