export { ActiveAppWebView as OwnPageView } from './ActiveAppWebView';
