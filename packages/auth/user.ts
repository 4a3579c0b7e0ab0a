export { getAppVersion } from 'packages/platform/application';
