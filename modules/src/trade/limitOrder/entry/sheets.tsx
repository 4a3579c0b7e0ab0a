/*
 * Two bottom sheets that explain why an order can't go on, one for too little balance and one for
 * too little room among the open orders. Neither checks anything: the caller has found the problem
 * and passes in the figures, the side and a close function. Each button closes the sheet itself,
 * and some also navigate or call back into the form. The second sheet formats its rupiah figures
 * through one helper and lays them out with one row component.
 */
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { LIMIT_ORDER_FAQ_RULES_LINK } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_ATUR_OPEN_ORDER,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_DEPOSIT_RUPIAH,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_OKE_SAYA_MENGERTI,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_UBAH_JUMLAH_PEMBELIAN,
} from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useState } from 'react';
import type { LimitOrderHistorySummary, LimitOrderSide, OpenOrderConfig } from '../api';

/**
 * For both sheets, currencyGroup is the coin being traded, even where the side is a buy and rupiah
 * are spent.
 */
type Sheet = { close: () => void; currencyGroup: string; tradeType: LimitOrderSide };

/** Rupiah can be deposited; whoever lacks coins can only sell fewer. */
export function InsufficientBalanceBottomSheet({ close, currencyGroup, tradeType }: Sheet) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const isBuy = tradeType === 'buy';
  // Only logs and closes: the amount in the form stays as it was for the customer to edit.
  const change = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_UBAH_JUMLAH_PEMBELIAN);
    close();
  };
  const deposit = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_DEPOSIT_RUPIAH);
    // Closes first, so the sheet is already dismissed when the next screen is asked for.
    close();
    void navigationService.navigate('TopupRecentScreen');
  };
  return (
    <SheetMessage
      title={t(
        isBuy ? 'limit_order.insufficient_rupiah.bottom_sheet.title' : 'trade.sell.insufficient.bottom_sheet.title',
      )}
      text={t(`trade.${tradeType}.insufficient.bottom_sheet.desc`, { currency: currencyGroup })}
    >
      <Button testID="btn-change-amount" onPress={change}>
        {t(`trade.${tradeType}.insufficient.bottom_sheet.cta`)}
      </Button>
      {isBuy && (
        <Button variant="secondary" testID="btn-deposit" onPress={deposit}>
          {t('trade.insufficient_balance_popup.button.deposit')}
        </Button>
      )}
    </SheetMessage>
  );
}

type ExceededProps = Sheet & {
  /** Rupiah. */
  orderAmount: string;
  /**
   * The caller puts the room for this very order into the side's remaining field, which for an
   * edit can differ from what the query gave. The row and the amount offered by onPressOK then
   * agree.
   */
  summary: LimitOrderHistorySummary;
  /**
   * May still be undefined when the sheet opens; only the sentence built from it is left out then.
   */
  config?: OpenOrderConfig;
  /**
   * Fills the form with the remaining amount. The sheet itself passes no figure back.
   */
  onPressOK: () => void;
};

/**
 * The sign is dropped before formatting, so -2500 and 2500 read the same.
 */
const inRupiah = (amount: string) => `Rp ${formatNumber(bn(amount).abs(), 0)}`;

/**
 * The keys follow no common pattern across the two sides, so they are listed rather than built
 * from the side. The constant type keeps each key a literal.
 */
const texts = {
  buy: {
    desc: 'trade.open_buy_order.limit.desc',
    amount: 'trade.label.buy_amount',
    remaining: 'trade.open_order_exceeded.bottom_sheet.remaining_buy.label',
    limit: 'trade.open_order_exceeded.bottom_sheet.limit.label',
    total: 'trade.open_order_exceeded.bottom_sheet.buy_total_limit.label',
  },
  sell: {
    desc: 'trading.open_sell_order.order_limit.bottom_sheet.desc',
    amount: 'trade.label.sell_amount',
    remaining: 'trade.open_order_exceeded.bottom_sheet.remaining.label',
    limit: 'trade.open_order_exceeded.bottom_sheet.sell_limit.label',
    total: 'trade.open_order_exceeded.bottom_sheet.sell_order.label',
  },
} as const;

/** All open orders together have a limit; the sheet says what is left of it, and offers just that. */
export function ExceededOpenOrderBottomSheet({
  close,
  currencyGroup,
  tradeType,
  orderAmount,
  summary,
  config,
  onPressOK,
}: ExceededProps) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Folded at first: the order's amount and the remaining room are in view, while the whole limit
  // and the total of open orders appear after a press.
  const [isOpen, setIsOpen] = useState(false);
  const own = texts[tradeType];
  const currency = { currency: currencyGroup };
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  const readMore = () => {
    void openWebViewScreen(LIMIT_ORDER_FAQ_RULES_LINK[i18n.language]);
    close();
  };
  // Fills the form before closing. Nothing is submitted here: the customer has to press save
  // again, and the smaller order goes through all the checks anew.
  const takeRest = () => {
    onPressOK();
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_OKE_SAYA_MENGERTI);
    close();
  };
  const showOrders = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_ATUR_OPEN_ORDER);
    close();
    // A buy opens the list under IDR, the same key under which useSaveOrder reads the summary for
    // a buy. A sale stays with its own coin.
    void navigationService.navigate('OpenOrderDetailScreen', {
      currencyGroup: tradeType === 'buy' ? 'IDR' : currencyGroup,
    });
  };

  // The summary's fields are picked by side through the key, so a buy reads
  // remaining_open_order_buy, max_limit_order_buy and total_open_order_buy. A new side would need
  // fields of the same pattern as well as an entry in texts.
  return (
    <SheetMessage
      title={t(`trade.${tradeType}.open_order_exceeded.bottom_sheet.title`)}
      detail={
        <Box mt="xs" gap="m">
          {config && (
            <Text color="inkSecondary" textAlign="center">
              {t(own.desc, {
                ...currency,
                max_open_order: formatNumber(config.base_limit, 0),
                value: config.open_order_threshold_percentage,
              })}
            </Text>
          )}
          <Text color="productPrimary" fontFamily="Inter-SemiBold" textAlign="center" onPress={readMore}>
            {t('trading.limit_order.disclaimer.bottom_sheet.cta2')}
          </Text>
          <TouchableOpacity
            bg="canvasSecondary"
            borderRadius="s"
            p="s"
            gap="xs"
            aria-expanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
          >
            <Row label={t(own.amount)} value={inRupiah(orderAmount)} />
            <Row
              label={t(own.remaining, currency)}
              value={inRupiah(summary[`remaining_open_order_${tradeType}`])}
              end={<Chevron width={16} height={16} color={colors.inkTertiary} aria-hidden />}
            />
            {isOpen && (
              <>
                <Row label={t(own.limit)} value={inRupiah(summary[`max_limit_order_${tradeType}`])} />
                <Row label={t(own.total, currency)} value={inRupiah(summary[`total_open_order_${tradeType}`])} />
                {tradeType === 'buy' && (
                  <Text variant="label12" color="inkTertiary">
                    {t('wallet.asset_filter.all.bottom_sheet.label')}
                  </Text>
                )}
              </>
            )}
          </TouchableOpacity>
        </Box>
      }
    >
      <Button onPress={takeRest}>{t('trade.open_order_exceeded.bottom_sheet.cta')}</Button>
      <Button variant="secondary" onPress={showOrders}>
        {t('trade.open_order_exceeded.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}

/**
 * The end element sits in the label's box, so the chevron follows the label while the value keeps
 * to the right edge.
 */
const Row = ({ label, value, end }: { label: string; value: string; end?: React.ReactNode }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s">
    <Box flexDirection="row" alignItems="center" gap="xxxs" flexShrink={1}>
      <Text variant="label12" flexShrink={1}>
        {label}
      </Text>
      {end}
    </Box>
    <Text variant="label12" fontFamily="Inter-SemiBold">
      {value}
    </Text>
  </Box>
);
