/** A point of a drawn series. Charts draw with numbers; what a customer reads of it stands in `marker`, made of decimals. */
export type ChartPoint = {
  /** Milliseconds. */
  date: number;
  y: number;
  /** "Rp 1.842.350.000". */
  marker: string;
};

export type CandlePoint = ChartPoint & { open: number; high: number; low: number; close: number };
