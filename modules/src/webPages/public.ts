export { useLoadProgress } from './useLoadProgress';
export { usePageHeader } from './usePageHeader';
