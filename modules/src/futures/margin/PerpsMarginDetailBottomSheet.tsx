/*
 * Opens a bottom sheet that explains the margin in use. `openMarginDetails` is the way in; the
 * sheet reads the margin itself through usePerpsMargin, so callers pass no figures and what it
 * shows follows the query. At high usage an alert comes first, with buttons that close the sheet
 * and lead to a transfer or to the wallet. As a mere explanation the sheet leaves out that alert
 * and the table of totals.
 */
import {
  K_PERPS_MARGIN_LINKS,
  K_PERPS_WALLET_OPEN_ORDER_MODE,
  K_PERPS_WALLET_OPEN_POSITION_MODE,
  K_WARNING_MARGIN_THRESHOLD_PERCENT,
  proEvent,
  useFundManagement,
  usePerpsStore,
} from 'modules/pro/core/public';
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Button, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { PerpsMarginDataSection } from './PerpsMarginDataSection';
import { PerpsMarginUsage } from './PerpsMarginUsage';
import { UsageFormula } from './UsageFormula';
import { marginUsageColors, usePerpsMargin } from './usage';

type Props = {
  /**
   * Comes from BottomSheetService, which is why the options of `openMarginDetails` omit it.
   */
  close: () => void;
  /** Only what the figure means: the others stand on the page already. */
  isExplanation?: boolean;
};

/** Tells how the margin in use comes about, and what to do when it is too much. */
export const openMarginDetails = (options: Omit<Props, 'close'> = {}): void =>
  void BottomSheetService.show({
    // `close` stands after the spread, so nothing in the options can take its place.
    renderContent: ({ close }) => <PerpsMarginDetailBottomSheet {...options} close={close} />,
  });

function PerpsMarginDetailBottomSheet({ close, isExplanation = false }: Props) {
  const { t, i18n } = useTranslation();
  const { data } = usePerpsMargin();
  // Undefined without data and false for a share that isn't a number. The `data!` below rests on
  // this: `isHigh` can't be true unless there is data.
  const isHigh = data?.percentage.gte(K_WARNING_MARGIN_THRESHOLD_PERCENT);
  return (
    <SheetMessage
      title={t('pro.futures.margin_details.bottomsheet.title')}
      detail={
        <Box mt="m" gap="m">
          {isHigh && !isExplanation && <PerpsMarginUsageAlert percentage={data!.percentage} close={close} />}
          {data && <PerpsMarginUsage percentage={data.percentage} />}
          <UsageFormula />
          <Text variant="label12" color="inkTertiary">
            {t('pro.futures.margin_usage.calculation.disclaimer')}
          </Text>
          {!isExplanation && <PerpsMarginDataSection />}
        </Box>
      }
    >
      <Button onPress={close} testID="btn-ok">
        {t('pro.futures.margin_details.cta1')}
      </Button>
      <Button
        variant="text-button"
        onPress={() => {
          // The sheet goes first, so that it isn't left lying over the web page.
          close();
          void openWebViewScreen(K_PERPS_MARGIN_LINKS[i18n.language]);
        }}
      >
        {t('pro.futures.margin_usage_details.cta2')}
      </Button>
    </SheetMessage>
  );
}

/** Leads to the orders that hold margin back, or else to the positions that need it. */
function openWhatNeedsMargin(): void {
  // Read from the store at the moment of the press. This is a plain function outside React, so it
  // can't use a hook, and it needs no updates later.
  const { openOrders } = usePerpsStore.getState().openOrders;
  // Orders come first: with two open orders and three positions this leads to the orders. Without
  // orders it leads to the positions, even if there are none. The same mode goes out as a route
  // parameter and as an event, so both have to keep using this one value.
  const mode = openOrders.length > 0 ? K_PERPS_WALLET_OPEN_ORDER_MODE : K_PERPS_WALLET_OPEN_POSITION_MODE;
  void navigationService.navigate('ProWalletScreen', { mode });
  // The wallet may be open already.
  proEvent.next({ name: mode });
}

/**
 * Calls useFundManagement here and not in the sheet, so that hook runs just while the alert is
 * shown.
 */
function PerpsMarginUsageAlert({ percentage, close }: { percentage: Decimal; close: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  // The tint follows the usage by the thresholds in `usage`, which are separate from the one that
  // makes the alert appear.
  const { background, fill } = marginUsageColors(percentage);
  // Returns a press handler, so it is called while rendering and not within a press. `go` gets no
  // arguments, which keeps the press event from reaching the navigation functions as a parameter.
  const closeAnd = (go: () => void) => () => {
    close();
    go();
  };
  return (
    <Box gap="xs">
      <Box flexDirection="row" gap="xs" bg={background} borderRadius="xs" p="s">
        <AlertFilled width={16} height={16} color={colors[fill]} aria-hidden />
        <MarkedText
          flex={1}
          variant="label12"
          i18nKey="pro.futures.liquidation_alert.message"
          marks={['plain', 'strong']}
        />
      </Box>
      <Box flexDirection="row" gap="xs">
        <Box flex={1}>
          <Button variant="secondary" onPress={closeAnd(navigateToTransferAssetFromPerps)} testID="btn-add-margin">
            {t('pro.futures.liquidation_alert.cta1')}
          </Button>
        </Box>
        <Box flex={1}>
          <Button variant="secondary" onPress={closeAnd(openWhatNeedsMargin)} testID="btn-free-margin">
            {t('pro.futures.liquidation_alert.cta2')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}
