export { getFormattedDate } from 'packages/utils/getFormattedDate';
