// What the history of any market of Pro is made of.

export { HelpSection } from '../funds/HelpSection';
export { writeMoment } from '../writeMoment';
export { CanceledSwitch } from './CanceledSwitch';
export { EmptyList } from './EmptyList';
export { ChoiceField } from './filter/ChoiceField';
export { FilterPage } from './filter/FilterPage';
export { TimeRangeSection } from './filter/TimeRangeSection';
export { useFilterForm } from './filter/useFilterForm';
export { type HistoryFilters, K_HISTORY_FILTER_ALL, setHistoryFilter, useHistoryFilter, widening } from './filters';
export { HistoryList } from './HistoryList';
export { HistoryListLoader } from './HistoryListLoader';
export { HistoryRow, RowFigure } from './HistoryRow';
export { OrderStatus } from './OrderStatus';
export { QuickFilter } from './QuickFilter';
export { useMatching } from './useMatching';
export * from './window';
