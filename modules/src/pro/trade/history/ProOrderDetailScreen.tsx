/*
 * Reads one order and its trades with the route's params and lays them out as labelled figures, a
 * table of trades and a help section. Figures go through one writer that puts a dash for what
 * isn't known, and the symbol of the order supplies the currencies beside them. The fee label
 * opens a sheet whose text depends on the side of the order and on how its trades were charged.
 */
import { useNavigation } from '@react-navigation/native';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import i18n from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { HelpSection } from '../funds/HelpSection';
import { averagePriceOf, type SpotOrder } from '../orders/spotOrder';
import type { SpotTrade } from '../orders/spotTrade';
import { writeMoment } from '../writeMoment';
import { HistoryListLoader } from './HistoryListLoader';
import { OrderStatus } from './OrderStatus';
import { useGetOrderDetailQuery } from './queries';
import { sumFees } from './sumFees';

/** A figure that isn't known must not read as 0. */
const write = (figure: string | undefined, currency: string) => {
  // A missing figure is turned into NaN on purpose, so both it and one that doesn't parse end in
  // the dash. The figure '0' with 'IDR' still reads '0 IDR', while undefined reads '-'.
  const amount = bn(figure ?? Number.NaN);
  return amount.isNaN() ? '-' : `${amount.toFormat()} ${currency}`;
};

/** One order of the history, with every part that was filled. */
export default function ProOrderDetailScreen() {
  // The params go to the query as they are: the id and symbol of the order, and the start and end
  // of the days it was listed under.
  const { t, route } = useCommonProps<'ProOrderDetailScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.order_details.title') });
  // Detail is rendered from the query's result through a function, so it can take the order and
  // its trades as given and needs no loading state of its own.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Section of={useGetOrderDetailQuery(route.params)} loading={<HistoryListLoader />}>
          {({ order_info, trades_info }) => <Detail order={order_info} trades={trades_info} />}
        </Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}

function Detail({ order, trades }: { order: SpotOrder; trades: SpotTrade[] }) {
  const { t } = useCommonProps();
  // 'BTC-IDR' gives 'BTC' and 'IDR'. Sizes are written in the first and prices and values in the
  // second. A symbol without a dash leaves the second one empty.
  const [base = '', quote = ''] = order.symbol.split('-');
  // Whatever isn't 'BUY' reads as a sale. The type works alike: whatever isn't 'MARKET' reads as a
  // limit order and gets a price row, which a market order goes without.
  const isBuy = order.side === 'BUY';
  // Fees may have been taken in more than one asset, so the sums are written one by one and
  // joined: 0.1 in BTC and 500 in IDR read '0.1 BTC + 500 IDR'. Without trades the joined text is
  // empty and the dash takes its place, the fee label can't be pressed, and the table of trades is
  // left out.
  return (
    <>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb="m">
        <Text variant="h2" accessibilityRole="header" testID="txt-orderhistory-pairing">
          {`${base}/${quote}`}
        </Text>
        <OrderStatus of={order} hasPercentage />
      </Box>
      <LabelValue
        label={t('pro.order_details.type.label')}
        value={`${t(isBuy ? 'pro.order_form.buy.tab' : 'pro.order_form.sell.tab')} · ${t(
          order.type === 'MARKET' ? 'pro.order_form.market_order' : 'pro.order_form.limit_order',
        )}`}
      />
      {order.type !== 'MARKET' && (
        <LabelValue label={t('pro.order_form.price.label')} value={write(order.price, quote)} />
      )}
      <LabelValue label={t('pro.order.filled.label')} value={write(order.cum_size, base)} />
      <LabelValue label={t('pro.order_details.average_price.label')} value={write(averagePriceOf(order), quote)} />
      <LabelValue label={t('pro.order_form.total.label')} value={write(order.cum_value, quote)} />
      <LabelValue
        label={
          // Nobody has paid a fee for an order without trades.
          trades.length === 0 ? (
            t('pro.order_details.fees.title')
          ) : (
            <TouchableOpacity
              flexDirection="row"
              alignItems="center"
              alignSelf="flex-start"
              gap="xxs"
              hitSlop={12}
              onPress={() => explainFees(isBuy, trades)}
            >
              <Text variant="label14">{t('pro.order_details.fees.title')}</Text>
              <HelpOutline width={16} height={16} aria-hidden />
            </TouchableOpacity>
          )
        }
        value={
          sumFees(trades)
            .map(([asset, fee]) => write(fee, asset))
            .join(' + ') || '-'
        }
      />
      <LabelValue label={t('pro.order.placed.label')} value={writeMoment(order.created_at)} />
      {trades.length > 0 && (
        <Box mt="xl">
          <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header" mb="xs">
            {t('pro.tx_details.trade.title')}
          </Text>
          <Columns
            isHead
            texts={[
              t('pro.tx_details.trade.date.label'),
              t('pro.tx_details.trade.price.label', { currency: quote }),
              t('pro.tx_details.trade.amount.label'),
            ]}
          />
          {trades.map((trade, place) => (
            <Columns
              key={trade.trade_id}
              isLast={place === trades.length - 1}
              texts={[
                writeMoment(trade.traded_at),
                bn(trade.price).toFormat(),
                `${bn(trade.traded_size).toFormat()} ${base}`,
              ]}
            />
          ))}
        </Box>
      )}
      <HelpSection id={order.order_id} labelId="pro.order_details.id.label" testID="btn-need-help" />
    </>
  );
}

/** A moment is the longest of them. */
const widths = [1.33, 1, 1.14];

/**
 * Texts are matched to widths by their place, and the third one is aligned right. The head and the
 * rows must therefore pass three texts in the same order. The widths are shares of 3.47, so the
 * first column takes about 38 percent of the room between the gaps.
 */
type ColumnsProps = { texts: string[]; isHead?: boolean; isLast?: boolean };

/** The last one needs no line: the next part of the page begins with one. */
const Columns = ({ texts, isHead = false, isLast = false }: ColumnsProps) => (
  <Box flexDirection="row" gap="xs" py="xs" borderBottomWidth={isLast ? 0 : 1} borderColor="borderSecondary">
    {texts.map((text, place) => (
      <Box key={place} flex={widths[place]}>
        <ShrinkingText
          variant="label12"
          color={isHead ? 'inkTertiary' : 'inkPrimary'}
          textAlign={place === 2 ? 'right' : 'left'}
        >
          {text}
        </ShrinkingText>
      </Box>
    ))}
  </Box>
);

/**
 * An ordinary function called from a press, where hooks can't be used, so it translates through
 * i18n directly.
 */
function explainFees(isBuy: boolean, trades: SpotTrade[]) {
  // A single 'TAKER' trade is enough to choose the taker text, even when the others are of another
  // kind. A sale with such a trade uses 'pro.order_details.fees_sell_trade_taker.tooltip', one
  // without it 'pro.order_details.fees_sell_trade.tooltip'. The translations need all four
  // combinations of side and kind.
  const kind = trades.some(({ fee_type }) => fee_type === 'TAKER') ? '_taker' : '';
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <SheetMessage
        title={i18n.t('pro.order_details.fees.title')}
        text={i18n.t(`pro.order_details.fees_${isBuy ? 'buy' : 'sell'}_trade${kind}.tooltip`)}
      >
        <Button onPress={close}>{i18n.t('pro.tray.maintenance.cta')}</Button>
      </SheetMessage>
    ),
  });
}
