/*
 * Lists the ways to receive: a cell for the username under one heading, then the networks passed
 * as children under another. Without `onUsername` the children come back alone.
 */
import { useTranslation } from 'packages/i18n';
import { DovraIcon } from 'packages/icons';
import { Box, Cell, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  /** Left out where an asset can't come from others on Dovra. */
  onUsername?: () => void;
  /** The networks. */
  children: ReactNode;
};

/** By username, or on one of the networks. */
export function WaysToReceive({ onUsername, children }: Props) {
  const { t } = useTranslation();
  // With the networks as the only way there is nothing to tell apart, so both headings go too, not
  // just the username's cell.
  if (!onUsername) return children;
  return (
    <>
      <Heading>{t('pro.receive.tray.section.username')}</Heading>
      <Cell
        variant="cell-24"
        icon={<DovraIcon />}
        title={t('pro.receive.tray.section.my_username.label')}
        decoration={{ variant: 'icon-button' }}
        onPress={onUsername}
        testIDProps={{ cell: 'btn-receive-username' }}
      />
      <Heading>{t('pro.receive.tray.section.onchain')}</Heading>
      {children}
    </>
  );
}

/**
 * The header role lets screen reader users jump from section to section.
 */
const Heading = ({ children }: { children: string }) => (
  <Box bg="canvasSecondary" px="m" py="xs">
    <Text variant="label12" color="inkTertiary" accessibilityRole="header">
      {children}
    </Text>
  </Box>
);
