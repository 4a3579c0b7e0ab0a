import type { RouteName, RouteParams } from 'packages/navigation/routes';
import type { LinkedRoute } from './linkTable';

/** What a route is given, but for the screen that a navigator is opened at. */
type Given<Name extends RouteName> = Exclude<RouteParams[Name], undefined | { screen: string }>;
type KeyOf<Params> = Params extends unknown ? keyof Params & string : never;
type ValueOf<Params, Key> = Params extends { [Name in Key & string]?: infer Value } ? Value : never;

type IsText<Value> = [Value] extends [string | number | boolean | undefined]
  ? [Extract<Value, string>] extends [never]
    ? false
    : true
  : false;
/** The parameters that a link can fill: whatever else their page is given there, it also reads a text. */
type Texts<Params> = { [Key in KeyOf<Params>]: IsText<ValueOf<Params, Key>> extends true ? Key : never }[KeyOf<Params>];

/** Lists of texts: an address holds them as one text, which the table of links takes apart. */
type Lists<Params> = {
  [Key in KeyOf<Params>]: Exclude<ValueOf<Params, Key>, undefined> extends string[] ? Key : never;
}[KeyOf<Params>];

type PlainRoute = {
  [Name in LinkedRoute]: [Exclude<KeyOf<Given<Name>>, Texts<Given<Name>>>] extends [never] ? Name : never;
}[LinkedRoute];

type TakenFromLinks = { [Name in Exclude<LinkedRoute, PlainRoute>]: (Texts<Given<Name>> | Lists<Given<Name>>)[] } & {
  [Name in PlainRoute]?: Texts<Given<Name>>[];
};

/**
 * What a link may tell a page of ours: a stranger's words must not stand there, nor may a link lift its checks. Links bring
 * texts, so a page that is also given something else (a record, a number, a function) has to say here what it takes from
 * them, and can name nothing but texts. All others take whatever comes.
 */
export const takenFromLinks: TakenFromLinks = {
  DCACreateScreen: ['currencyGroup', 'id'],
  Default404Screen: [],
  DovraStakingDetailScreen: [],
  EKYCIdentityScreen: ['renewalScopes'],
  EarnWalletDetailScreenV2: ['currencyGroup', 'initialTab'],
  // A link and a reload begin the verification anew: what was collected is not there any more.
  KYCScreen: [],
  QRCodeScannerScreen: [],
  ReferralV2CodeEntryScreen: [],
  TransactionDetailScreen: ['transactionId', 'tradingType'],
  TransactionHistoryScreen: ['transactionType'],
  W3WTokenDetailScreen: ['blockchainId', 'tokenId', 'funnelSource'],
  WebViewDeeplinkScreen: ['link', 'title'],
};
