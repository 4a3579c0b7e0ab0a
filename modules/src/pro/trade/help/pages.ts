/** The pages of the help for trading, in their order. */
export const TradeHelpPage = { LIMIT_ORDER: 0, MARKET_ORDER: 1, STOP_ORDER: 2, ORDER_EXECUTION: 3 } as const;
export type TradeHelpPage = (typeof TradeHelpPage)[keyof typeof TradeHelpPage];
