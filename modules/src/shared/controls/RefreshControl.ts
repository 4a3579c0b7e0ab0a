/** Pull to refresh. No layout tells the colour behind it, so its spinner is drawn in ink as everywhere. */
export { RefreshControl } from 'packages/components';
