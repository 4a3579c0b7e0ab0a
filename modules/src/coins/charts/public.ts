// Apart from the other public parts: the drawings must not load with them at start-up.
export { CANDLE_ROOM, CandleChart } from './CandleChart';
export { ChartLineV3 } from './ChartLineV3';
