/*
 * Lays out a sheet with a shortfall in coins, its rough worth in rupiah, a framed description and
 * two buttons. The caller works out the difference and supplies the texts; only the worth is
 * computed here, from the coin's market price.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import type { ReactElement } from 'react';
import { useWorthInRupiah } from './useWorthInRupiah';

type Props = {
  close: () => void;
  title: string;
  description1: string;
  currencyGroup: string;
  /** What lacks to the minimum. */
  minDifferenceBalance: Decimal;
  /** Names the minimum. */
  description: ReactElement;
  cta1Text: string;
  /**
   * May be left out; the first button then just closes the sheet, as the second does.
   */
  handleCtaPress?: () => void;
  cta2Text: string;
};

/** Says how much more an amount has to be. */
export function EarnLowBalanceBottomSheetContent({
  close,
  title,
  description1,
  currencyGroup,
  minDifferenceBalance,
  description,
  cta1Text,
  handleCtaPress,
  cta2Text,
}: Props) {
  const worthOf = useWorthInRupiah(currencyGroup);
  return (
    <SheetMessage
      title={title}
      detail={
        <Box alignItems="center" mt="xs">
          <Text color="inkSecondary" textAlign="center">
            {description1}
          </Text>
          <Text variant="h2" textAlign="center" numberOfLines={1} adjustsFontSizeToFit mt="m">
            {`${currencyGroup} ${minDifferenceBalance.toFormat()}`}
          </Text>
          <Text color="inkTertiary" mb="m">
            {`~${worthOf(minDifferenceBalance)}`}
          </Text>
          <Box alignSelf="stretch" borderWidth={1} borderColor="outline" borderRadius="s" px="m" py="s">
            {description}
          </Box>
        </Box>
      }
    >
      <Button
        onPress={() => {
          // Closing comes before the handler, because the handler may open a sheet of its own: the
          // flexible top-up asks for the terms that way.
          close();
          handleCtaPress?.();
        }}
      >
        {cta1Text}
      </Button>
      <Button variant="tertiary" onPress={close}>
        {cta2Text}
      </Button>
    </SheetMessage>
  );
}
