// What a trade page is made of, for spot and for futures.
export { BookSides, LatestPrice } from '../book/BookSides';
export { useOrderbook, useOrderbookFeed } from '../book/useOrderbook';
export { K_ORDERBOOK_LIMIT_LEVEL_COUNT, K_ORDERBOOK_MARKET_LEVEL_COUNT } from '../constants';
export { useTrades, useTradesFeed } from '../latestTrades/useTrades';
export { FigureRow, FigureRowLoader, SmallFigure } from './FigureRow';
export { MarketBar } from './MarketBar';
export { MarketBody } from './MarketBody';
export { MarketMenu, MenuContent, menuButton } from './MarketMenu';
