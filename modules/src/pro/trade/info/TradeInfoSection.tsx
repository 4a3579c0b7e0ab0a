type Props = {
  symbol: string;
  /** Keeps the page from scrolling as long as a finger is on the chart. */
  holdScroll: (isHeld: boolean) => void;
};

/** Chart, depth, latest trades and facts of a market. */
export const TradeInfoSection = (_: Props) => null;
