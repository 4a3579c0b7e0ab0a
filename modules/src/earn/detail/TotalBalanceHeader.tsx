/*
 * Shows the total an asset has in earn, with its value in rupiah beneath and the wallet's logo at
 * the side. Two independent queries feed it: the wallet gives colour and logo, the balances give
 * the figure, so either part can appear before the other. The same total goes to both texts,
 * rounded for the asset amount and unrounded for the rupiah value.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StaticIDRValueText, useQueryWallet, WalletLogo } from 'modules/coins/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { Figure } from 'modules/shared/states/Figure';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { bn } from 'packages/utils/bn';
import { StyleSheet } from 'react-native';
import { useQueryEarnBalances } from '../balances';
import { K_MAX_DP_EARN } from '../decimals';

/** All that the customer has of an asset in earn. */
export function TotalBalanceHeader({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  // Without a wallet, or with one that has no colour, the gradient is left out and the text keeps
  // its place. The gradient fades from an alpha of 0.14 to 0 of the same colour, and it takes no
  // touches.
  const wallet = useQueryWallet({ currencyGroup });
  // An answer without total_balance counts as '0', so the header then reads zero instead of
  // failing in the conversion.
  const balances = useQueryEarnBalances(currencyGroup);
  return (
    <Box flexDirection="row" alignItems="center" px="m" py="l">
      {wallet?.color && (
        <LinearGradient
          colors={[withAlpha(wallet.color, 0.14), withAlpha(wallet.color, 0)]}
          style={StyleSheet.absoluteFill}
          pointerEvents="none"
        />
      )}
      <Box flex={1}>
        <Text color="inkSecondary">{t('earn.total_balance.label')}</Text>
        <Section of={balances} loading={<Figure of={balances}>{() => ''}</Figure>}>
          {({ total_balance = '0' }) => (
            <>
              <DynamicFontSizeText
                text={`${currencyGroup} ${bn(total_balance).dp(K_MAX_DP_EARN).toFormat()}`}
                variant="h1"
                testID="lbl-earn-balance"
              />
              <StaticIDRValueText currency={currencyGroup} amount={String(total_balance)} color="inkSecondary" />
            </>
          )}
        </Section>
      </Box>
      {wallet && <WalletLogo wallet={wallet} />}
    </Box>
  );
}
