/*
 * Frames the pages that tell how to pay by bank transfer: logo and name on top, then a heading, an
 * optional note and the caller's content. The page sets the deposit header and refetches the
 * surrounding query group on a pull. TransferCard is the bordered box that callers put their rows
 * in.
 */
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BankItemLogo } from '../channels/BankItemLogo';
import { useDepositHeader } from '../useDepositHeader';

/**
 * The name and logoUrl may be empty while the bank is still loading: the logo is then left out and
 * the name stays blank, but the page itself is there.
 */
type Props = { name: string; logoUrl: string; note?: string; children: ReactNode };

/** What the customer types into the banking app. */
export function BankPage({ name, logoUrl, note, children }: Props) {
  const { t } = useTranslation();
  useDepositHeader();
  const { isRefresh, refetchAll } = useGroupQuery();
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView
        contentContainerStyle={{ padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Box flexDirection="row" alignItems="center" gap="s" mb="xl">
          {logoUrl ? <BankItemLogo logoUrl={logoUrl} /> : null}
          <Text flex={1} variant="label16" fontFamily="Inter-SemiBold">
            {name}
          </Text>
        </Box>
        <Text variant="h3" accessibilityRole="header">
          {t('deposit.introduction.title')}
        </Text>
        {note ? (
          <Text variant="label12" color="inkSecondary" mt="xxxs">
            {note}
          </Text>
        ) : null}
        {children}
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * Adds no lines between its children; the space between them comes from the rows themselves.
 */
export const TransferCard = ({ children }: { children: ReactNode }) => (
  <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m" py="xxs" mt="m">
    {children}
  </Box>
);
