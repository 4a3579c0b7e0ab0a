/** A page of the exchange's own as a part of a screen, on the screen's own ground. It stays as it is while the app rests. */
export { LastingWebView as OwnPageView } from './LastingWebView';
