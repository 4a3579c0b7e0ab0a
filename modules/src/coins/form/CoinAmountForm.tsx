import { useNavigation } from '@react-navigation/native';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { shareOf } from 'modules/shared/amount/entry';
import { toEntry, toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { useKeypad } from 'modules/shared/amount/useKeypad';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Button, HeaderTitleWithSubtitle, Text, useNavigationHeader } from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import type { Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import type { SupportedCurrency } from '../catalogue/api';

type Props = {
  title: string;
  wallet: SupportedCurrency;
  /** How many can be typed. */
  decimals: number;
  /** How many a share of the balance has, where that isn't the same. */
  shareDecimals?: number;
  /** What has been typed, and how to change it, where the page does that itself. */
  typed?: [entry: string, setEntry: (entry: string) => void];
  /** What there is to take from; unknown while it loads. */
  available: string | undefined;
  balanceLabel: string;
  balanceText: ReactNode;
  cta: string;
  isBusy: boolean;
  /** Something else than the amount is missing. */
  isDisabled?: boolean;
  /** Stays above the amount. */
  top?: ReactNode;
  /** Between the amount and the keypad. */
  children?: ReactNode;
  onSubmit: (amount: Decimal) => void;
};

/** Takes an amount of a coin that moves into one of the exchange's products or out of it. */
export function CoinAmountForm({
  title,
  wallet,
  decimals,
  shareDecimals = decimals,
  typed,
  available,
  balanceLabel,
  balanceText,
  cta,
  isBusy,
  isDisabled = false,
  top,
  children,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const own = useState('0');
  const [entry, setEntry] = typed ?? own;
  // The terms may come late, and allow fewer decimals than were typed.
  const amount = readTypedAmount(toEntry(entry, decimals));
  const { field, keys } = useKeypad(entry, decimals, (change) => setEntry(change(entry)));
  const subtitle = `${wallet.name} (${wallet.currencyGroup})`;
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} />,
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      {top}
      <ScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Box flex={1} minHeight={112} justifyContent="center" px="m" pointerEvents="none">
          <AmountFieldV2 wallet={wallet} value={toShown(entry, decimals)} {...field} />
        </Box>
        {children}
        <ClearOfMessages flexDirection="row" justifyContent="space-between" gap="s" px="m" py="s">
          <Text color="inkTertiary">{balanceLabel}</Text>
          {balanceText}
        </ClearOfMessages>
        <PresetPercentagesButtons
          disabled={available === undefined}
          onSelect={(fraction) => setEntry(shareOf(available ?? '0', fraction, shareDecimals))}
        />
        <OnScreenKeyboardV2 {...keys} />
      </ScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={isDisabled || !amount.gt(0)}
        loading={isBusy}
        onPress={() => onSubmit(amount)}
        testID="btn-continue"
      >
        {cta || t('general.cta.continue')}
      </Button>
    </ScreenContainer>
  );
}
