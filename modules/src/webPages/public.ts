export { useLoadProgress } from './useLoadProgress';
export { usePageHeader } from './usePageHeader';
export { WebPage } from './WebPage';
