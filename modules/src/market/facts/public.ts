export { coinFigureRows, figureText } from './coinFigureRows';
export { useQueryCoinMetrics } from './queries';
