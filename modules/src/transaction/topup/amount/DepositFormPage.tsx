/*
 * Lays out a deposit form for one e-wallet: a row with logo and name, an optional intro, a heading
 * and the caller's fields, with the footer handed to the scroll view. The caller owns the amount
 * and the button. Pulling down refetches the queries of the surrounding group, and a tap on a
 * button is handled even while the keyboard is open.
 */
import { KeyboardAwareScrollView, RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { BankItemLogo } from '../channels/BankItemLogo';
import { getNameByEWalletType } from '../channels/channels';
import { useDepositMaintenance } from '../methods/useDepositMaintenance';
import { useDepositHeader } from '../useDepositHeader';

type Props = {
  /** The e-wallet, as the exchange names it. */
  type: string;
  /**
   * An empty string leaves the logo out, and the name takes the whole row.
   */
  logoUrl: string;
  /** What there is to know first. */
  intro?: ReactNode;
  title: string;
  children: ReactNode;
  footer: ReactNode;
};

/** The form of one way to deposit, with its button above the keyboard. */
export const DepositFormPage = ({ type, logoUrl, intro, title, children, footer }: Props) => {
  useDepositHeader();
  const { isRefresh, refetchAll } = useGroupQuery();
  // The key is built from the type, as in "deposit.ewallet.ovo" for "ovo". Maintenance only adds a
  // label under the name here; it doesn't disable the footer.
  const { isOff } = useDepositMaintenance();
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        footer={
          <Box px="m" py="xs">
            {footer}
          </Box>
        }
      >
        <Box flexDirection="row" alignItems="center" gap="s" pb="m" borderBottomWidth={1} borderColor="outline">
          {logoUrl ? <BankItemLogo logoUrl={logoUrl} /> : null}
          <Box flex={1}>
            <Text variant="label16" fontFamily="Inter-SemiBold">
              {getNameByEWalletType(type)}
            </Text>
            {isOff(`deposit.ewallet.${type}`) && (
              <Text variant="label12" color="inkTertiary">
                Maintenance
              </Text>
            )}
          </Box>
        </Box>
        {intro}
        <Text variant="h3" accessibilityRole="header" mt="xl" mb="m">
          {title}
        </Text>
        {children}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
};
