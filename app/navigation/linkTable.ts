/*
 * Maps the paths of links to screens, and screens back to paths. The linking config hands the one
 * table to the library for both directions, so a changed pattern changes what a link opens as well
 * as the address that the browser shows. The linking code also walks the table to learn which
 * screens have an address of their own; a screen without an entry shows the address of what lies
 * beneath it. The names in the table become a type as well, so that other code can be checked
 * against the routes that links can reach.
 */
import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { links as debugLinks } from 'modules/debug/public';
import type { RouteName } from 'packages/navigation/routes';

/**
 * A pattern is joined to that of the navigator around it unless it is marked exact: onboarding
 * below price-alert/:path? also answers to price-alert/onboarding, while the web3 tabs write out
 * their whole path to stay clear of :wc and :uri. Fixed words win over parameters whatever the
 * order of the entries, so earn/history opens the history and earn/flexible the products with
 * tabRoute "flexible". The wildcard gets what nothing else matches. The table has no type
 * annotation, since one would widen the keys and LinkedRoute could no longer list them.
 */
const table = {
  initialRouteName: 'Main',
  screens: {
    Main: {
      initialRouteName: 'MainStack',
      screens: {
        ...debugLinks,
        AppForceUpdateScreen: 'need-update',
        AuthHandlerScreen: 'auth/action',
        Default404Screen: '*',
        // With an address of its own a reload leads back to the step that the customer was at.
        EKYCIdentityScreen: {
          path: 'kyc/identity',
          parse: { renewalScopes: (scopes: string) => scopes.split(',') },
        },
        ForgetChangePasswordScreen: 'change-password',
        ForgetPasswordScreen: 'forget-password',
        GoogleAuthActivateScreen: 'google-auth/activate',
        GoogleAuthDisableScreen: 'google-auth/disable',
        KYCIntroScreen: 'kyc/introduction',
        KYCScreen: 'old-kyc',
        LoginEmailScreen: 'login/email',
        LoginScreen: 'login',
        MaintenanceScreen: 'maintenance',
        PerpsKYCMainScreen: 'kyc/futures',
        ReferralV2CodeEntryScreen: 'referralv2/code-entry',
        RegisterEmailScreen: 'register/email',
        RegisterScreen: 'register',
        TradingCompetitionWebViewScreen: 'trading-competition/:campaignId/:dovraBlogSlug',
        TransferBalanceScreen: 'transfer',
        UserDeviceScreen: 'user/devices',
        VerifyEmailAddressScreen: 'verify-email',
        WebViewDeeplinkScreen: 'webview',
        MainStack: {
          initialRouteName: 'MainScreen',
          screens: {
            AccountScreen: 'settings/account',
            AccountSecurityScreen: 'settings/security-screen',
            AddressBookScreen: 'settings/address-book',
            AllClaimRewardListScreen: 'campaigns/claim-reward/:type',
            AppSettingsScreen: 'settings/app',
            ArticleListDetailScreen: 'articles',
            BuyTradeScreen: 'buy/:currencyGroup',
            CampaignDetailScreen: 'campaigns/details/:id',
            ChatSupportScreen: 'chat-support/:flow?',
            CommunityScreen: 'community',
            CryptoEventDetailScreen: 'marketing/crypto-event/:eventId',
            DCACalculatorScreen: 'dca/calculator',
            DCACreateReminderScreen: 'dca/create/:currencyGroup',
            DCACreateScreen: 'dca/create-plan/:currencyGroup?',
            DCADetailScreen: 'dca',
            DCAHomeScreen: 'dca/buy',
            DCAOnboardingScreen: 'dca/onboarding',
            DCAScheduleDetailScreen: 'dca/schedule-detail/:currencyGroup',
            DCAScheduleScreen: 'transaction/dca/plan',
            DovraStakingDetailScreen: 'dvq/levels',
            DovraStakingHomepageScreen: 'dvq',
            EarnBonusRateDetailScreenV2: 'earn/bonus-rate',
            EarnInOutScreen: 'earn/history/:type?',
            EarnProductScreen: 'earn/:tabRoute?',
            EarnWalletDetailScreenV2: 'earn-detail/:currencyGroup/:initialTab?',
            EarnWalletTopupScreen: 'earn/:currencyGroup/topup',
            EarnWalletWithdrawScreen: 'earn/:currencyGroup/withdraw',
            InboxScreen: 'inbox',
            LanguageScreen: 'settings/language',
            LimitTradeScreen: 'limit-order/:tradeType/:currencyGroup',
            MarketAssetCategoryDetailScreen: 'market/category/:categoryId',
            MarketDetailScreen: 'market/:currencyGroup',
            MarketSearchScreen: 'market/search',
            QRCodeScannerScreen: 'QRCodeScannerScreen',
            RedeemVoucherCodeScreen: 'redeem-voucher-code/:code?',
            ReferralCommissionClaimProcessedScreen: 'referralv2/claim-processed/:transactionId',
            ReferralCommissionClaimScreen: 'referralv2/claim/:amount',
            ReferralCommissionDetailScreen: 'referralv2/commission/:date',
            ReferralCommissionHistoryScreen: 'referralv2/history',
            ReferralDetailAndSimulationScreen: 'referral/commission-calculation/:tab?',
            ReferralDetailScreen: 'referralv2/:tab?',
            ReferralMainScreenV2: 'referral/:section?',
            ReferralStakingBonusDetailScreen: 'referralv2/staking-bonus/:date',
            ReferralV2DeeplinkScreen: 'referral-v2/:code',
            RewardScreen: 'campaigns/:type',
            SellTradeScreen: 'sell/:currencyGroup',
            SendRecipientScreenV2: 'send/:currencyGroup',
            SettingsScreen: 'settings',
            TopupRecentScreen: 'topup',
            TradingHistoryTransactionScreen: 'trading-history/:currencyGroup',
            TransactionDetailScreen: 'transaction/:transactionId',
            TransactionHistoryScreen: 'transactions',
            UserBankScreen: 'user/banks',
            WalletDetailScreen: 'wallet/:currencyGroup',
            WalletOrderScreen: 'wallet/order-list/:type',
            WalletSearchScreen: 'wallet/search',
            PriceAlertStack: { path: 'price-alert/:path?', screens: { PriceAlertOnboardingScreen: 'onboarding' } },
            MainScreen: {
              screens: {
                ExploreScreen: 'explore/:tabIndex?',
                HomeScreen: 'dashboard',
                MarketScreen: 'market',
                WalletScreen: 'wallet',
              },
            },
          },
        },
        ProStack: {
          initialRouteName: 'ProSplashScreen',
          screens: { ProSplashScreen: 'pro/:feature?/:subFeature?/:subFeatureDetail?' },
        },
        W3WStack: {
          initialRouteName: 'W3WMainScreen',
          screens: {
            W3WMainScreen: {
              path: 'web3wallet/:wc?/:uri?',
              initialRouteName: 'W3WHomeTabScreen',
              screens: {
                W3WBrowserTabScreen: { path: 'web3wallet/browser', exact: true },
                W3WSwapTabScreen: { path: 'web3wallet/swap', exact: true },
                W3WTokensTabScreen: { path: 'web3wallet/market-screener', exact: true },
              },
            },
            W3WTokenDetailScreen: 'web3wallet/token/:blockchainId/:tokenId',
            W3WTransactionDetailScreen: 'web3wallet/transaction/:transactionType/:transactionID',
          },
        },
      },
    },
  },
};

/**
 * The paths that open screens, nested as the navigators are. A navigator's first screen is placed beneath the one that
 * a link opens, so that going back never leaves the app.
 */
export const linkTable = table as NonNullable<LinkingOptions<ParamListBase>['config']>;

/**
 * Collects the route names of a nested table into one union. The mapped type gives each key its
 * own name plus the names found below it, and the index by keyof at the end turns that object into
 * the union of its values. For { Main: { screens: { LoginScreen: 'login' } } } the result is
 * 'Main' | 'LoginScreen'.
 */
type NamesIn<Screens> = {
  /**
   * Only an entry with screens of its own is searched further. A bare path, or an object with just
   * a path and parsers like that of EKYCIdentityScreen, adds never, which vanishes from the union
   * and leaves the entry's own name.
   */
  [Name in keyof Screens]: Name | (Screens[Name] extends { screens: infer Inner } ? NamesIn<Inner> : never);
}[keyof Screens];

/** Every route that the table names. */
export type LinkedRoute = NamesIn<typeof table.screens> & RouteName;
