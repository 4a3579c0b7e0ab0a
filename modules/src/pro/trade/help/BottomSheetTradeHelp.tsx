/*
 * Explains order types and order execution in four tabs inside a bottom sheet. The open tab is an
 * index into routes; the route's key then finds the component that draws it. Each tab supplies its
 * own content and academy link to the shared Page frame, which adds the scrolling, the link to
 * learn more and the closing button. The close function travels from the sheet through every tab
 * down to that frame.
 */
import { openWebViewScreen } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import type { LinkByLanguage } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { type ReactNode, useState } from 'react';
import {
  K_LIMIT_ORDER_DOVRA_ACADEMY_LINK,
  K_MARKET_ORDER_DOVRA_ACADEMY_LINK,
  K_ORDER_EXECUTION_DOVRA_ACADEMY_LINK,
  K_STOP_ORDER_DOVRA_ACADEMY_LINK,
} from '../constants';
import { OrderPicture } from './OrderPicture';
import { TradeHelpPage } from './pages';

/**
 * The order must match the numbers in TradeHelpPage, because a page is opened by its position.
 * STOP_ORDER is 2, so it opens routes[2], 'stop-order-help'; swapping entries here alone would
 * open the wrong tab.
 */
const routes = [
  { key: 'limit-order-help', title: 'trade.helper.limit_order.title' },
  { key: 'market-order-help', title: 'trade.helper.market_order.title' },
  { key: 'stop-order-help', title: 'pro.order_form.stop_order' },
  { key: 'order-execution-help', title: 'trade.helper.order_execution.title' },
];

type PageProps = { close: () => void };

/**
 * The tabs are named here before they are declared, which works because function declarations are
 * hoisted. Turned into const arrow functions below this point, they would throw as soon as the
 * module loads.
 */
const pages: Record<string, ((props: PageProps) => ReactNode) | undefined> = {
  'limit-order-help': LimitOrderHelp,
  'market-order-help': MarketOrderHelp,
  'stop-order-help': StopOrderHelp,
  'order-execution-help': OrderExecutionHelp,
};

type Props = PageProps & { initialPage?: TradeHelpPage };

export default function BottomSheetTradeHelp({ close, initialPage = TradeHelpPage.LIMIT_ORDER }: Props) {
  // The requested page only sets the starting tab. After that the tab view moves the index, and a
  // later change of initialPage has no effect.
  const [index, setIndex] = useState<number>(initialPage);
  return (
    <TabViewContainer
      routes={routes}
      currentIndex={index}
      onIndexChange={setIndex}
      renderScene={({ route }) => {
        // The lookup is typed as possibly undefined, but each key in routes has an entry in pages,
        // which is what the assertion relies on. A new route without its page would fail when
        // drawn. This local Page hides the frame of the same name below.
        const Page = pages[route.key]!;
        return <Page close={close} />;
      }}
      scrollEnabled
    />
  );
}

function LimitOrderHelp({ close }: PageProps) {
  const { t } = useTranslation();
  return (
    <Page close={close} link={K_LIMIT_ORDER_DOVRA_ACADEMY_LINK}>
      <OrderPicture kind="limit" />
      <Title>{t('trade.helper.limit_order.title')}</Title>
      <Words>{t('trade.helper.limit_order.desc')}</Words>
    </Page>
  );
}

function MarketOrderHelp({ close }: PageProps) {
  const { t } = useTranslation();
  return (
    <Page close={close} link={K_MARKET_ORDER_DOVRA_ACADEMY_LINK}>
      <OrderPicture kind="market" />
      <Title>{t('trade.helper.market_order.title')}</Title>
      <Words>{t('trade.helper.market_order.desc')}</Words>
    </Page>
  );
}

function StopOrderHelp({ close }: PageProps) {
  const { t } = useTranslation();
  return (
    <Page close={close} link={K_STOP_ORDER_DOVRA_ACADEMY_LINK}>
      <OrderPicture kind="stop" />
      <Title>{t('pro.order_form.stop_order')}</Title>
      <Words>{t('pro.futures.order_confirmation.bottomsheet.stop_order.desc1')}</Words>
      <Text variant="label12" fontFamily="Inter-SemiBold">
        {t('pro.futures.order_confirmation.bottomsheet.stop_order.example')}
      </Text>
      <Words>{t('pro.futures.order_confirmation.bottomsheet.stop_order.desc2')}</Words>
    </Page>
  );
}

/**
 * Pairs of a title key and a description key. The title key also serves as the React key, so it
 * must not repeat.
 */
const times = [
  ['trade.helper.gtc.title', 'trade.helper.gtc.desc'],
  ['trade.helper.ioc.title', 'trade.helper.ioc.desc'],
  ['trade.helper.fok.title', 'trade.helper.fok.desc'],
] as const;

function OrderExecutionHelp({ close }: PageProps) {
  const { t } = useTranslation();
  return (
    <Page close={close} link={K_ORDER_EXECUTION_DOVRA_ACADEMY_LINK}>
      <Title>{t('trade.helper.post_only.title')}</Title>
      <Words>{t('trade.helper.post_only.desc')}</Words>
      <Title>{t('trade.helper.tif.title')}</Title>
      {times.map(([title, words]) => (
        <Box key={title} gap="xxxs">
          <Text variant="label12" fontFamily="Inter-SemiBold">
            {t(title)}
          </Text>
          <Words>{t(words)}</Words>
        </Box>
      ))}
    </Page>
  );
}

/**
 * Title and Words take a plain string, so texts must be translated before they are passed in.
 */
const Title = ({ children }: { children: string }) => (
  <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header" mt="xs">
    {children}
  </Text>
);
const Words = ({ children }: { children: string }) => (
  <Text variant="label12" color="inkSecondary">
    {children}
  </Text>
);

function Page({ close, link, children }: PageProps & { link: LinkByLanguage; children: ReactNode }) {
  const { t, i18n } = useTranslation();
  // Closes the sheet before opening the web view, so the help is not left open once the customer
  // moves to the article. The link is picked by the language in use at that moment.
  const learnMore = () => {
    close();
    void openWebViewScreen(link[i18n.language]);
  };
  return (
    <Box flex={1}>
      <StyledScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
        {children}
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          accessibilityRole="link"
          py="s"
          onPress={learnMore}
        >
          {t('pro.chart.info.academy.button_text')}
        </Text>
      </StyledScrollView>
      <Button mx="m" my="xs" onPress={close}>
        {t('trade.helper.cta')}
      </Button>
    </Box>
  );
}
