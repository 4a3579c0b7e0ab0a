/*
 * Draws one coin as a radio item with its logo and name. It keeps no choice of its own: the caller
 * says through isChosen whether the item is marked, and a press is only reported, so the caller
 * decides whether pressing a chosen coin clears it.
 */
import { type SupportedCurrency, WalletLogoV2 } from 'modules/coins/public';
import { Box, RadioButton, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

type Props = { wallet: SupportedCurrency; isChosen: boolean; onPress: () => void };

export const TokenOption = ({ wallet: { currencyGroup, name, logo, color }, isChosen, onPress }: Props) => (
  <RadioButton.Item
    status={isChosen ? 'CHECKED' : 'UNCHECKED'}
    bg={isChosen ? 'productSubdued' : 'canvasPrimary'}
    borderColor={isChosen ? 'productPrimary' : 'outline'}
    borderWidth={0.5}
    borderRadius="xs"
    mb="xs"
    onPress={onPress}
    {...createTestProps(name)}
  >
    <Box flexDirection="row" alignItems="center" gap="s">
      <WalletLogoV2 data={{ logo, color, currency_group: currencyGroup }} width={24} height={24} />
      <Text variant="label16" fontFamily="Inter-SemiBold" flexShrink={1}>
        {name}
      </Text>
    </Box>
  </RadioButton.Item>
);
