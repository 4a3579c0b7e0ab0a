/*
 * Joins a position with the wallet's margin, derives its leverage and its share of the usage, and
 * fills the card with them. The card is redrawn whenever the figures move. The buttons for sharing
 * and closing are memoized and get a ref instead of the position, so they sit still and look up
 * the current values when pressed. Closing at market may skip its question, while closing at a
 * limit goes through a sheet.
 */
import type { PerpsPosition } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Share } from 'packages/icons/Share';
import { BottomSheetService, Box, Button, IconButton, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { lazy, memo, type RefObject, Suspense, useLayoutEffect, useRef } from 'react';
import { usePerpsMargin } from '../../margin/usage';
import { usePerpsConfirmationSettings } from '../orderForm/questions';
import { useMarketAssets } from '../orders/useMarketAssets';
import { PerpsLimitCloseBottomSheet, PerpsMarketCloseBottomSheet } from './closeSheets';
import { useClosePosition } from './closing';
import { openPerpsMarket } from './openPerpsMarket';
import { PerpsMaintenanceMarginUsageBar } from './PerpsMaintenanceMarginUsageBar';
import { PerpsPositionCard } from './PerpsPositionCard';

// Its code for cameras takes a library of its own.
const PerpsSharePnLBottomSheet = lazy(() => import('./PerpsSharePnLBottomSheet'));

type Props = {
  position: PerpsPosition;
  /** The customer hides what they have. */
  isHidden?: boolean;
  /** An order that closes the position waits among the open ones now. */
  onConfirmLimitClose?: () => void;
};

/** An open position, with all that can be done about it. A press opens its market. */
export const PerpsOpenPositionItem = memo(function PerpsOpenPositionItem({
  position,
  isHidden,
  onConfirmLimitClose,
}: Props) {
  const { symbol, initialMarginRequirement } = position;
  const { settlement } = useMarketAssets(symbol);
  const wallet = usePerpsMargin().data;
  // The inverse of the margin requirement: 0.05 gives 20. A requirement of 0 would divide by zero,
  // so it gives a leverage of 0.
  const leverage = initialMarginRequirement > 0 ? bn(1).div(initialMarginRequirement).toNumber() : 0;
  const margin = bn(position.maintenanceMargin);
  const total = wallet?.total.maintenanceMargin;
  // The usage is split in proportion to maintenance margin: at 40 percent, a position with 30 of a
  // total of 120 has a share of 10. It stays undefined without a wallet or with a total of 0,
  // which also avoids dividing by zero.
  const share = wallet && total?.gt(0) ? wallet.percentage.times(margin).div(total) : undefined;

  // The ref keeps its identity while its content changes, which is what lets the memoized buttons
  // skip a render. For the same reason they must read it in their handlers: what they read while
  // rendering would go stale.
  const latest = useRef({ position, leverage });
  // Without a dependency list this runs after every render that is committed, so a press finds the
  // values that are on the screen.
  useLayoutEffect(() => {
    latest.current = { position, leverage };
  });
  return (
    <PerpsPositionCard
      of={{ ...position, leverage }}
      isHidden={isHidden}
      onPress={() => openPerpsMarket(symbol)}
      corner={<ShareButton symbol={symbol} latest={latest} />}
    >
      <PerpsMaintenanceMarginUsageBar
        margin={margin}
        usage={wallet?.percentage}
        share={share}
        asset={settlement}
        isHidden={isHidden}
      />
      <CloseButtons symbol={symbol} latest={latest} onConfirmLimitClose={onConfirmLimitClose} />
    </PerpsPositionCard>
  );
});

/** Prices move the figures of a position all the time, and not its buttons: they read them when they are pressed. */
type ButtonProps = { symbol: string; latest: RefObject<{ position: PerpsPosition; leverage: number }> };

const ShareButton = memo(function ShareButton({ symbol, latest }: ButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const sharePnL = () => {
    // Read once, outside renderContent, so that the sheet keeps these values even if its content
    // is rendered again.
    const shared = latest.current;
    void BottomSheetService.show({
      renderContent: () => (
        <Suspense>
          <PerpsSharePnLBottomSheet {...shared} />
        </Suspense>
      ),
    });
  };
  return (
    <IconButton
      variant="icon-20"
      onPress={sharePnL}
      accessibilityLabel={t('pro.futures.share_pnl.label', { market: symbol })}
      testID="btn-share-pnl"
    >
      <Share width={20} height={20} color={colors.inkTertiary} />
    </IconButton>
  );
});

/**
 * The literal types are kept by 'as const'; as plain strings they would be too wide for props that
 * accept only certain names.
 */
const button = { variant: 'secondary', height: 36, textProps: { variant: 'label12' } } as const;

const CloseButtons = memo(function CloseButtons({
  symbol,
  latest,
  onConfirmLimitClose,
}: ButtonProps & Pick<Props, 'onConfirmLimitClose'>) {
  const { t } = useTranslation();
  const confirmations = usePerpsConfirmationSettings();
  const { close, isBusy } = useClosePosition(symbol);
  // The setting is asked at the press, not at the render. If no question is wanted, the position
  // is closed at once and no sheet appears.
  const closeAtMarket = () => {
    if (!confirmations.isShow()) return void close();
    const { position } = latest.current;
    // The sheet's own close is renamed, as that name already stands for closing the position here.
    void BottomSheetService.show({
      renderContent: ({ close: hide }) => <PerpsMarketCloseBottomSheet position={position} close={hide} />,
    });
  };
  // The confirmation setting has no say here: the sheet opens either way. Its onConfirm reaches up
  // to the tabs, which then turn to the open orders.
  const closeAtLimit = () => {
    const { position } = latest.current;
    void BottomSheetService.show({
      renderContent: ({ close: hide }) => (
        <PerpsLimitCloseBottomSheet position={position} close={hide} onConfirm={onConfirmLimitClose} />
      ),
    });
  };
  return (
    <Box flexDirection="row" gap="xs">
      <Box flex={1}>
        <Button {...button} loading={isBusy} onPress={closeAtMarket} testID="btn-market-close">
          {t('pro.futures.positions.market_close.button')}
        </Button>
      </Box>
      <Box flex={1}>
        <Button {...button} onPress={closeAtLimit} testID="btn-limit-close">
          {t('pro.futures.positions.limit_close.button')}
        </Button>
      </Box>
    </Box>
  );
});
