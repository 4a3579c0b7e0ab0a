// Apart from the feature's other public parts, which pages without a chart need as well.
export { useValueSeries } from './useValueSeries';
export { ValueFailed } from './ValueFailed';
export { PointHeadline } from './ValueOverTime';
export { VeiledChart } from './VeiledChart';
