// Dashboards group by these texts: change none, odd blanks included.
export * from './startEvents';

// Sign-in and verification prompts in the navigation bar
export const K_TRACKING_DOVRA_PAGE_KYC_NAVBAR_BANNER_CLICK_BANNER = 'Page - KYC Navbar Banner: Click Banner';
/**
 * `asName` in the Firebase adapter makes "Page_Register_Navbar_Popup_Click_Login" of this: 38
 * characters, so nothing is cut.
 */
export const K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_POPUP_CLICK_LOGIN = 'Page - Register Navbar Popup: Click Login';
/**
 * One character too long for `asName`: 41 once blanks and signs have become "_", so the name ends
 * as "Page_Register_Navbar_Popup_Click_Registe". The constant says LOGIN_REGISTER, but the text
 * speaks of the register popup alone.
 */
export const K_TRACKING_DOVRA_PAGE_LOGIN_REGISTER_NAVBAR_POPUP_CLICK_REGISTER =
  'Page - Register Navbar Popup: Click Register';

// Limit-order screens
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_TO_SHOW_PRICE_CHART =
  'Limit Order(Pricechart): Click to show Price Chart';
/**
 * The periods are fixed text, not values. Whichever one is tapped, the name stays the same, so the
 * choice itself can only travel in the properties. This text starts with "Page - ", while the
 * other price chart event above does not.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_PRICE_DATA_INFO =
  'Page - Limit Order(Pricechart): Click Price Data info (24h, 1 week, 1 month, 1 year, Max)';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SWITCH_INPUT_MODE =
  'Page - Limit Order: Click button to switch input mode using amount or token base';
/**
 * As with the periods above, the percentages belong to the one text and do not tell which was
 * chosen.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_JUMLAH_BELI_OPTION =
  'Page - Limit Order(InputAmount): Click Jumlah beli option (25%, 50%, 75%, 100%)';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LANJUTKAN = 'Page - Limit Order: Click Lanjutkan';
/**
 * This and the next text are equal for their first 40 characters after `asName`: both become
 * "Page_Limit_Order_Insufficient_Balance_Cl". In Firebase only the `event` parameter, which holds
 * the full text, separates them.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_UBAH_JUMLAH_PEMBELIAN =
  'Page - Limit Order(Insufficient Balance): Click Ubah Jumlah Pembelian';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_DEPOSIT_RUPIAH =
  'Page - Limit Order(Insufficient Balance): Click Deposit Rupiah';
/**
 * The text ends in a blank, and so does the next one. A comparison with a trimmed copy fails, so
 * use the constant rather than typing the text again. After `asName` the two differ only in their
 * fortieth and last character, "O" here and "A" there.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_OKE_SAYA_MENGERTI =
  'Page - Limit Order(Exceeding Limit): Click Oke saya mengerti ';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_ATUR_OPEN_ORDER =
  'Page - Limit Order(Exceeding Limit): Click Atur Open Order ';
/**
 * Two blanks follow the first hyphen. `asName` hides this, since a run of blanks and signs becomes
 * a single "_", but services that get the text itself see both blanks.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CONFIRMATION_CLICK_PASANG_ORDER =
  'Page -  Limit Order(ConfirmationPage): Click Pasang Order';
/**
 * Does not name a side; the next two are the same view for buying and for selling. All three stay
 * distinct after `asName`, because "Buy" and "Sell" fall within the first 40 characters.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_CONFIRMATION_SCREEN =
  'Page View: Limit Order - View Confirmation Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_CONFIRMATION_SCREEN =
  'Page View: Limit Order - View Buy Confirmation Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_CONFIRMATION_SCREEN =
  'Page View: Limit Order - View Sell Confirmation Screen';
/**
 * Buying and selling share one name after `asName`, "Page_View_Limit_Order_Successfully_Creat",
 * because the side comes after the cut. To count them apart in Firebase, read the `event`
 * parameter.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_BUY_ORDER =
  'Page View: Limit Order - Successfully Create Buy Open Order';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_SELL_ORDER =
  'Page View: Limit Order - Successfully Create Sell Open Order';
/**
 * This text and the two below become the same "Page_View_Limit_Order_View_Create_Open_O" in
 * `asName`; "Buy" and "Sell" come too late to be kept.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SCREEN = 'Page View: Limit Order - View Create Open Order Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_SCREEN =
  'Page View: Limit Order - View Create Open Order Buy Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_SCREEN =
  'Page View: Limit Order - View Create Open Order Sell Screen';
/**
 * Unlike the two successes, the two failures stay apart after `asName`:
 * "Page_View_Limit_Order_Failed_to_Create_" takes 39 characters, which leaves room for the "B" or
 * the "S".
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_BUY_ORDER =
  'Page View: Limit Order - Failed to Create Buy Open Order';
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_SELL_ORDER =
  'Page View: Limit Order - Failed to Create Sell Open Order';
/**
 * The constant speaks of a switcher, the text of a pill. Search for both words when looking for
 * this event.
 */
export const K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LIMIT_ORDER_SWITCHER =
  'Page - Limit Order: Click Limit Order Pill';

// Order tab of the coin page (market detail)
export const K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_OPEN_ORDER_TAB =
  'Page - Market Detail (Order): View Open Orders Tab';
/**
 * "Pills" is plural in this text and the next, while the limit-order switcher above says "Pill".
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_OPEN_ORDER_PILLS =
  'Page - Market Detail (Order): Click Open Order Pills';
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_RIWAYAT_ORDER_PILLS =
  'Page - Market Detail (Order): Click Riwayat Order Pills';
/**
 * The quotation marks are part of the text, here and in several events below, so a search without
 * them finds nothing if it spans the quoted words and what stands before them.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_PELAJARI_SELENGKAPNYA =
  'Page - Market Detail (Order): Click "Pelajari Selengkapnya"';
/**
 * The closing quotation mark leaves a trace in `asName`: the result is
 * "Page_Market_Detail_Order_Click_Delete_", with a "_" at its end.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_DELETE = 'Page - Market Detail (Order): Click "Delete"';
/**
 * Differs from the next text by a small "s" and the word "order". `asName` cuts both to
 * "Page_Market_Detail_Order_Click_Batalkan_", so Firebase tells them apart by the `event`
 * parameter alone.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA =
  'Page - Market Detail (Order): Click "Batalkan Semua"';
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA_ORDER =
  'Page - Market Detail (Order): Click "Batalkan semua order"';
/**
 * The buying and the selling icon both become "Page_Market_Detail_Order_Click_icon_Tota" in
 * `asName`: the quoted question mark and the blanks around it shrink to one "_", and the last word
 * is cut off.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_BELI =
  'Page - Market Detail (Order): Click icon "?" Total Open Order Beli';
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_JUAL =
  'Page - Market Detail (Order): Click icon "?" Total Open Order Jual';
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_SPECIFIC_OPEN_ORDER =
  'Page - Market Detail (Order): Click Specific Open Order';
/**
 * There is a blank before the colon, as in the two bottom-sheet texts of the wallet further down.
 * It has to stay for the text to match what was sent earlier under the same constant.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_OPEN_ORDER_DETAIL_CLICK_BATALKAN_ORDER =
  'Page - Market Detail (Open Order Detail) : Click Batalkan Order';

// Orders in the Wallet tab
export const K_TRACKING_DOVRA_PAGE_WALLET_CLICK_SEMUA_ORDER_SECTION = 'Page - Wallet: Click "Semua Order" Section';
export const K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_SEMUA_ASSET =
  'Page - Wallet (Open Order): Click Filter Semua Asset';
export const K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_ORDER_TYPE =
  'Page - Wallet (Open Order): Click Filter Order Type';
/**
 * Ends in a blank, which `asName` turns into a closing "_":
 * "Page_Wallet_Open_Order_Click_delete_".
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_DELETE = 'Page - Wallet (Open Order): Click delete ';
/**
 * Small "batalkan" here, capital "Batalkan" in the next text. Upper and lower case count in a
 * comparison, and `asName` keeps them as they are.
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN_SEMUA_OPEN_ORDER =
  'Page - Wallet (Open Order): Click batalkan semua open order';
export const K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN = 'Page - Wallet (Open Order): Click Batalkan';
export const K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_FILTER_BY_ASSET =
  'Page - Wallet (History Order): Click filter by asset';
export const K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_TOGGLE_HIDE_CANCELLED_ORDER =
  'Page - Wallet (History Order): Click toggle hide cancelled order';
/**
 * The one text of the asset detail group without a verb; it does not say whether something was
 * viewed or clicked.
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER = 'Page - Wallet (Asset Detail): Open Order';
export const K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER_CLICK_LIHAT_SEMUA_OPEN_ORDER =
  'Page - Wallet (Asset Detail): Click Lihat Semua Open Order';
/**
 * One order or all of them: `asName` gives "Page_Wallet_Asset_Detail_Click_batalkan_" for this
 * text and for the next, as exactly 40 characters are used up before they differ.
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_ORDER =
  'Page - Wallet (Asset Detail): Click batalkan order';
export const K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_SEMUA_ORDER =
  'Page - Wallet (Asset Detail): Click batalkan semua order';
export const K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_ICON_BATAS_OPEN_ORDER_BELI =
  'Page - Wallet (Asset Detail): Click "?" Batas open order beli';
/**
 * The blank before the colon appears in this text and the next. Both stay distinct after the cut,
 * ending in "Filter_As" and "Filter_Or".
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ASSET =
  'Page - Wallet (Bottom Sheet) : Click Filter Asset';
export const K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ORDER =
  'Page - Wallet (Bottom Sheet) : Click Filter Order';

// Account and sign-in
export const K_TRACKING_DOVRA_LOG_IN_USING_APPLE_ID = 'Log In: Using Apple ID';
/**
 * `EventMethod` in the Firebase adapter has members for e-mail and Gmail but none for Apple, so of
 * the three log-in texts here only the Apple one has no method of its own there.
 */
export const K_TRACKING_DOVRA_LOG_IN_USING_EMAIL = 'Log In: Using Email';
export const K_TRACKING_DOVRA_LOG_IN_USING_GMAIL = 'Log In: Using Gmail';
export const K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_APPLE_ID =
  'Page - Sign Up: Click Create Account by Apple ID';
export const K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_APPLE_ID = 'Page - Log In: Click Log In by Apple ID';
/**
 * Exactly 40 characters after `asName`, "Page_Register_Navbar_Banner_Click_Banner", so it just
 * escapes the cut. One more letter would be lost.
 */
export const K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_BANNER_CLICK_BANNER = 'Page - Register Navbar Banner: Click Banner';
export const K_TRACKING_DOVRA_PAGE_LOCK_PIN_CLICK_LOGIN_AGAIN = 'Page - Lock PIN: Click Login Again';
/**
 * The failures are spelled "Login", the successes above "Log In", so a search for one spelling
 * misses the other. This constant and the next few also lack the DOVRA part.
 */
export const K_TRACKING_LOGIN_APPLE_FAILED = 'Login: Apple Failed';
export const K_TRACKING_LOGIN_EMAIL_FAILED = 'Login: Email Failed';
/**
 * Says "Google" where the matching success says "Gmail". Anyone who sets successes against
 * failures has to pair the two by hand.
 */
export const K_TRACKING_LOGIN_GOOGLE_FAILED = 'Login: Google Failed';
export const K_TRACKING_LOGIN_PIN_ERROR = 'Login: PIN Error';
export const K_TRACKING_REGISTER_DEVICE_ERROR = 'Register Device: Error';
/**
 * The bare text is the start of the next two, so compare whole texts: a test for "Biometric:
 * Prompt" at the beginning would count the failed and successful prompts too.
 */
export const K_TRACKING_DOVRA_PROMPT_BIOMETRIC = 'Biometric: Prompt';
export const K_TRACKING_DOVRA_PROMPT_BIOMETRIC_FAILED = 'Biometric: Prompt Failed';
export const K_TRACKING_DOVRA_PROMPT_BIOMETRIC_SUCCESS = 'Biometric: Prompt Success';

// One-time codes and the authenticator
export const K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_CHANGE_NUMBER_BUTTON =
  'Page - Input OTP Screen: Click Change Number Button';
export const K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_RESEND_BUTTON =
  'Page - Input OTP Screen: Click Resend Button';
/**
 * Two families follow: "Google Auth" for the authenticator's code alone and "MFA" where it is
 * combined with a one-time code.
 */
export const K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_INVALID = 'Google Auth: OTP Invalid';
export const K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_VALID = 'Google Auth: OTP Valid';
/**
 * Success is one event for both codes together, while a failure has one event per code below. The
 * counts of valid and invalid therefore do not pair up one to one.
 */
export const K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_AND_OTP_VALID = 'MFA: Google Auth and OTP Valid';
export const K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_INVALID = 'MFA: Google Auth Invalid';
export const K_TRACKING_DOVRA_MFA_OTP_INVALID = 'MFA: OTP Invalid';
/**
 * `asName` cuts this to "Page_View_Google_Auth_View_Activate_Conf", so a further screen whose text
 * starts the same way would share its name in Firebase.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_GOOGLE_AUTH_ACTIVATE_CONFIRMATION_SECRET_KEY_APP_SCREEN =
  'Page View: Google Auth - View Activate Confirmation Secret Key App Screen';

// Identity verification
export const K_TRACKING_DOVRA_KYC_INTRO_CTA_SKIP = 'KYC Intro: Click Skip';
export const K_TRACKING_DOVRA_KYC_INTRO_CTA_VERIFY = 'KYC Intro: Click Verify';
/**
 * "KYC: Submit" below is the beginning of this text. They are two events, so match them whole and
 * not by their start.
 */
export const K_TRACKING_DOVRA_KYC_SUBMIT_FORM = 'KYC: Submit Form';
export const K_TRACKING_DOVRA_SUBMIT_KYC = 'KYC: Submit';
export const K_TRACKING_DOVRA_PAGE_ACCOUNT_PAGE_CLICK_UPDATE_KYC_RENEWAL =
  'Page - Account Page: Click Update KYC Renewal';
/**
 * The renewal can be started from the account page, as above, or from this popup; each place has
 * its own text.
 */
export const K_TRACKING_DOVRA_PAGE_KYC_RENEWAL_POPUP_CLICK_UPDATE = 'Page - KYC Renewal Popup: Click Update';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_ADDITIONAL_INFO = 'Page View: KYC - View Additional Info';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_CURRENT_ADDRESS = 'Page View: KYC - View Current Address';
/**
 * This text is the beginning of the next one, which adds "Type". A handler that matches by prefix
 * would take both for the same screen.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY = 'Page View: KYC - View Identity';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY_TYPE = 'Page View: KYC - View Identity Type';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_LIVENESS_PAGE = 'Page View: KYC - View Liveness Page';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHONE_REGISTRATION = 'Page View: KYC - View Phone Registration';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO = 'Page View: KYC - View Photo';
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_SUMMARY = 'Page View: KYC - View Summary';
/**
 * The only one of these identity views that `asName` shortens: it becomes
 * "Page_View_KYC_View_Upload_ID_Image_Confi". The longest of the others, the phone registration,
 * has 37 characters.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_KYC_UPLOAD_ID_IMAGE_CONFIRMATION =
  'Page View: KYC - View Upload ID Image Confirmation';
/**
 * Constant and text put the words in a different order: VIEW_GUARD_KYC here, "KYC Guard: View" in
 * what is sent.
 */
export const K_TRACKING_VIEW_GUARD_KYC_PENDING = 'KYC Guard: View Pending';
export const K_TRACKING_VIEW_GUARD_KYC_REJECTED = 'KYC Guard: View Rejected';

// Camera and pictures
export const K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO = 'Page - Camera: Take Photo';
/**
 * A photo that fails ends in "Error", while cropping and compressing below end in "Failed". A
 * filter on one word misses part of the camera's failures.
 */
export const K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO_ERROR = 'Page - Camera: Take Photo Error';
export const K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE = 'Page - Camera: Crop Image';
export const K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE_FAILED = 'Page - Camera: Crop Image Failed';
export const K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE = 'Page - Camera: Compress Image';
export const K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE_FAILED = 'Page - Camera: Compress Image Failed';
export const K_TRACKING_DOVRA_RESIZE_IMAGE = 'Image: Resize';
export const K_TRACKING_DOVRA_START_UPLOAD_IMAGE = 'Image: Start Upload';
export const K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS = 'Image: Upload Success';
export const K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED = 'Image: Upload Failed';
/**
 * An upload without an answer has its own text beside "Upload Failed", so a total of unsuccessful
 * uploads needs both.
 */
export const K_TRACKING_DOVRA_UPLOAD_IMAGE_NO_RESPONSE = 'Image: Upload No Response';

// First steps
export const K_TRACKING_DOVRA_FIRST_INSTALL = 'First Install';
export const K_TRACKING_DOVRA_FIRST_DAY_OPEN_APP_OPEN = 'First Day Open: App Open';

// Home
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_ACADEMY_THIS_WEEK_ARTICLE =
  'Page - Home: Click Academy This Week Article';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_EDIT_WATCHLIST = 'Page - Home: Click Edit Watchlist';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_EXPLORE_ALL_NEWS = 'Page - Home: Click Explore All News';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_FAQ_ARTICLE = 'Page - Home: Click FAQ Article';
/**
 * `asName` ends this at "Page_Home_Click_Learn_Crypto_Investment_", dropping the word "Article".
 */
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_LEARN_CRYPTO_INVESTMENT_ARTICLE =
  'Page - Home: Click Learn Crypto Investment Article';
/**
 * Begins with "Click: Home" and not with "Page - Home:" like its neighbours, so a group built on
 * that prefix leaves it out.
 */
export const K_TRACKING_DOVRA_HOME_CLICK_VERIFY_NOW_KYC_CTA = 'Click: Home - Click Verify Now KYC CTA';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_NEWS_ARTICLE = 'Page - Home: Click News Article';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_TOP_MOVERS = 'Page - Home: Click Top Movers';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_WATCHLIST_ITEM = 'Page - Home: Click Watchlist Item';
export const K_TRACKING_DOVRA_PAGE_HOME_CLICK_WIDGET_CRYPTO_EVENT_SECTION =
  'Page - Home: Click Widget Crypto Event Section';
export const K_TRACKING_DOVRA_PAGE_HOME_SCROLL_TOP_MOVERS = 'Page - Home: Scroll Top Movers';
/**
 * Entry points are filed under the feature they lead to, not the screen they are on: this one and
 * the two below carry "Home" in the middle of the text, and do not begin with "Page - Home:".
 */
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_HOME_ENTRY_POINT = 'Page - DCA: Click Home Entry Point';
export const K_TRACKING_DOVRA_PAGE_FUTURES_CLICK_HOME_ENTRY_POINT = 'Page - Futures: Click Home Entry Point';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_HOME_ENTRY_POINT =
  'Page - Redeem Rewards: Click Home Entry Point';
/**
 * Shares its first 26 characters after `asName` with the text above; "Home" and "My_Account"
 * follow early enough to keep the two apart.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_MY_ACCOUNT_ENTRY_POINT =
  'Page - Redeem Rewards: Click My Account Entry Point';

// Market and trading
export const K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_SCREEN_NEWS_TAB = 'Page View: Market Detail - View News Tab';
export const K_TRACKING_DOVRA_PAGE_MARKET_CLICK_TOKEN_CATEGORY = 'Page - Market: Click Token Category';
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM = 'Page - Market Detail (News): Click Item';
/**
 * The constant leaves out the click, the text has it.
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_PRICE_PERIOD_BUTTON = 'Page - Market: Click Price Period Button';
export const K_TRACKING_DOVRA_CLICK_MARKET_SUMMARY_CARD = 'Market Summary: Click Card';
export const K_TRACKING_DOVRA_SWITCH_CHART_TO_CANDLE_STICK = 'Chart: Switch to Candle Stick';
export const K_TRACKING_DOVRA_SWITCH_CHART_TO_LINE = 'Chart: Switch to Line';
export const K_TRACKING_DOVRA_CREATE_PRICE_ALERT = 'Price Alert: Create';
export const K_TRACKING_DOVRA_SHOW_PRICE_ALERT_INFO_POPUP = 'Price Alert: Show Info Popup';
export const K_TRACKING_DOVRA_SHOW_ESTIMATION_PRICE_INFO_POPUP = 'Estimation Price: Show Info Popup';
/**
 * "Trade: Click Buy", the next text, is the beginning of this one. Compare in full, or clicks on
 * the combined button are counted as purchases.
 */
export const K_TRACKING_DOVRA_CLICK_BUY_AND_SELL = 'Trade: Click Buy and Sell';
export const K_TRACKING_DOVRA_CLICK_TRADE_BUY = 'Trade: Click Buy';
export const K_TRACKING_DOVRA_CLICK_TRADE_SELL = 'Trade: Click Sell';

// Wallet
export const K_TRACKING_DOVRA_CLICK_DEPOSIT = 'Wallet: Click Deposit';
export const K_TRACKING_DOVRA_CLICK_WITHDRAW = 'Wallet: Click Withdraw';
export const K_TRACKING_DOVRA_DEPOSIT_BANK_TRANSFER_CLICK_COPY_VA = 'Deposit Bank Transfer: Click Copy VA';
export const K_TRACKING_CLICK_TRANSACTION_DETAIL = 'Transaction History: Click Transaction Detail';
/**
 * PRESS in the constant, "Click" in the text, and "Wallet Details" in the plural. The market page
 * has a twin of this event, which stands among the recurring buys.
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_DETAIL_PRESS_EARN_ENTRY_POINT =
  'Page - Wallet Details: Click Earn Entry Point';
export const K_TRACKING_DOVRA_VALUE_CHART_CLICK_HELP_BUTTON = 'Value Chart: Click Help Button';
/**
 * Clicks on the two empty states are here, views of the same states further down; a click rate
 * needs one from each pair.
 */
export const K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_DEPOSIT_STATE = 'Page - Wallet: Click Empty Deposit State';
export const K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_TRADE_STATE = 'Page - Wallet: Click Empty Trade State';
export const K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_WALLET_SCREEN = 'First Day Page View: Wallet Screen';
export const K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_SCREEN = 'Page - Wallet Screenshot Popup: View Page';
/**
 * The constant says WALLET_DETAIL, but the text sent says "Asset Details".
 */
export const K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_DETAIL_SCREEN =
  'Page - Asset Details Screenshot Popup: View Page';
export const K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD = 'Page - Wallet: Click Wallet Card';
export const K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_DEPOSIT_STATE = 'Page - Wallet: View Empty Deposit State';
export const K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_TRADE_STATE = 'Page - Wallet: View Empty Trade State';
export const K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CHANGE_PAGE = 'Page - Wallet (Onboarding): Change Page';
export const K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CLICK_UNDERSTOOD = 'Page - Wallet (Onboarding): Click Understood';

// Money events: the type of a revenue
export const K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT = 'Deposit';
/**
 * A revenue carries such a text in `properties.type`. The crash report and the error monitor
 * record that text alone, while the Firebase adapter treats it as the event's name and adds
 * `amount` and `product_id`.
 */
export const K_TRACKING_DOVRA_REVENUE_TYPE_WITHDRAW = 'Withdraw';
export const K_TRACKING_DOVRA_REVENUE_TYPE_SEND = 'Send';
/**
 * Contains the word "Deposit", as the locked variant does, so a search for that word adds earn
 * deposits to the plain ones. Whole texts keep the three apart.
 */
export const K_TRACKING_DOVRA_REVENUE_EARN_DEPOSIT = 'Earn Deposit';
export const K_TRACKING_DOVRA_REVENUE_EARN_WITHDRAW = 'Earn Withdraw';
export const K_TRACKING_DOVRA_REVENUE_LOCKED_EARN_DEPOSIT = 'Locked Earn Deposit';
/**
 * Built like an ordinary event, with a subject and a colon, and without REVENUE in the constant,
 * unlike the others of this group.
 */
export const K_TRACKING_DOVRA_CANCEL_UNSTAKE = 'Unstake: Cancel';

// Earn
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SUCCESS_SCREEN =
  'Page View: Earn Wallet Topup Success Screen';
/**
 * The full stop at the end is part of the text. It also starts with "Page - " although the
 * constant says PAGE_VIEW, so it is not found together with the "Page View:" texts.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SUCCESS_SCREEN =
  'Page - Locked Earn: View Locked Earn Topup Success Screen.';
export const K_TRACKING_DOVRA_PAGE_EARN_CLICK_FLEXI_EARN = 'Page - Earn - Homepage: Click Flexi Earn Toggle';
export const K_TRACKING_DOVRA_PAGE_EARN_CLICK_LOCKED_EARN = 'Page - Earn - Homepage: Click Locked Earn Toggle';
/**
 * The constant names only Earn and a tab bar; the text places the tab on the asset detail of Flexi
 * Earn. `asName` stops after "Click_Earn_", before the words "Type Tab".
 */
export const K_TRACKING_DOVRA_PAGE_EARN_CLICK_TAB_BAR = 'Page - Flexi Earn - Asset Detail: Click Earn Type Tab';

// Recurring buy
export const K_TRACKING_DOVRA_PAGE_VIEW_DCA_DETAIL_SCREEN = 'Page View: DCA - View Detail Screen';
/**
 * Views of recurring buys come in two forms: "Page View: DCA" for the detail screen above and
 * "Page - DCA: View" for this one and the next.
 */
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_CREATE_DCA_PAGE = 'Page - DCA: View Create DCA Page';
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_EMPTY_DCA_PAGE = 'Page - DCA: View Empty DCA Page';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_PLAN = 'Page - DCA: Click Create New Plan';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_DCA_ASSET = 'Page - DCA: Click DCA Asset';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_DELETE_PLAN = 'Page - DCA: Click Delete Plan';
/**
 * Belongs to Earn by its content and is the market's twin of the wallet event; the texts differ
 * only in "Market" and "Wallet".
 */
export const K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_PRESS_EARN_ENTRY_POINT =
  'Page - Market Details: Click Earn Entry Point';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_MARKET_DETAILS_ENTRY_POINT =
  'Page - DCA: Click Market Details Entry Point';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_UPDATE_MODIFY_DCA = 'Page - DCA: Click Update Modify DCA';
export const K_TRACKING_DOVRA_DCA_CALCULATOR_CALCULATE = 'DCA Calculator: Calculate';
export const K_TRACKING_DOVRA_DCA_CREATE_REMINDER = 'DCA: Create Reminder';
export const K_TRACKING_DOVRA_DCA_OPEN_CALENDAR = 'DCA: Open Calendar';

// News, academy and community
export const K_TRACKING_DOVRA_PAGE_VIEW_ARTICLE_SCREEN = 'Page View: Article - View Article Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_LEARN_TAB = 'Page View: Explore - View Learn Tab';
export const K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_NEWS_TAB = 'Page View: Explore - View News Tab';
export const K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_VIDEO_TAB = 'Page View: Explore - View Video Tab';
/**
 * The text is the same for every item. Which article was opened has to come in the properties, and
 * `plainValues` in the Firebase adapter lets through only strings, numbers and booleans.
 */
export const K_TRACKING_DOVRA_PAGE_EXPLORE_NEWS_CLICK_ITEM = 'Page - Explore (News): Click Item';
export const K_TRACKING_DOVRA_PAGE_EXPLORE_VIDEO_CLICK_ITEM = 'Page - Explore (Video): Click Item';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_VIEW_PAGE = 'Page - Discover (Overview): View Page';
/**
 * The six Discover clicks from here on stay distinct after the cut, but barely: the "See All" ones
 * keep three letters of their target, as in "Page_Discover_Overview_Click_See_All_Aca".
 */
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_ACADEMY_DETAILS =
  'Page - Discover (Overview): Click Academy Details';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_CALENDAR_DETAILS =
  'Page - Discover (Overview): Click Calendar Details';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_NEWS_DETAILS =
  'Page - Discover (Overview): Click News Details';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_ACADEMY =
  'Page - Discover (Overview): Click See All Academy';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_CALENDAR =
  'Page - Discover (Overview): Click See All Calendar';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_NEWS =
  'Page - Discover (Overview): Click See All News';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_VIEW_PAGE = 'Page - Discover (Calendar): View Page';
/**
 * Fits exactly: "Page_Discover_Calendar_Details_View_Page" has 40 characters.
 */
export const K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_VIEW_PAGE =
  'Page - Discover (Calendar Details): View Page';
export const K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_ASSET_IN_FOCUS =
  'Page - Discover (Calendar Details): Click Asset in Focus';
/**
 * The cut falls right after "CTA", so a second button with another word in place of "Primary"
 * would get the same name in Firebase.
 */
export const K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_CTA_PRIMARY =
  'Page - Discover (Calendar Details): Click CTA Primary';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_DISCORD = 'Page - Community: Click Discord';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_FACEBOOK = 'Page - Community: Click Facebook';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_INSTAGRAM = 'Page - Community: Click Instagram';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TELEGRAM = 'Page - Community: Click Telegram';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TWITTER = 'Page - Community: Click Twitter';
export const K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_YOUTUBE = 'Page - Community: Click YouTube';

// Referral and rating
export const K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_VIEW_PAGE = 'Page - List of Referee: View Page';
/**
 * Extends the plain list's text with "with Transactions" before the colon, so the two can be told
 * apart by their full beginning, colon included.
 */
export const K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_WITH_TRANSACTIONS_VIEW_PAGE =
  'Page - List of Referee with Transactions: View Page';
export const K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_COMMISSION_DETAILS_SCREEN =
  'Page View: Referral - View Commission Details Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_SIMULATION_SCREEN = 'Page View: Referral - View Simulation Screen';
/**
 * Again exactly 40 characters after `asName`: "Referral_Commission_Details_Click_Invite".
 */
export const K_TRACKING_DOVRA_REFERRAL_COMMISSION_DETAILS_CLICK_INVITE = 'Referral (Commission Details): Click Invite';
export const K_TRACKING_DOVRA_REFERRAL_V2_CLICK_HISTORY_ITEM = 'Referral V2: Click History Item';
export const K_TRACKING_DOVRA_REFERRAL_VIEW_INPUT_REFERRER_PAGE = 'Referral: View Input Referrer Page';
export const K_TRACKING_DOVRA_REFERRAL_VIEW_INVITE_FRIEND_PAGE = 'Referral: View Invite Friend Page';
export const K_TRACKING_DOVRA_RATING_SHOW_LIKE_OR_DISLIKE_RATING_PROMPT = 'Rating: Show Like or Dislike Rating Prompt';
export const K_TRACKING_DOVRA_RATING_SKIP_LIKE_OR_DISLIKE_RATING_PROMPT = 'Rating: Skip Like or Dislike Rating Prompt';
/**
 * Two ways of asking for a rating: the system's own popup here, the self-built one in the next
 * text. Only the self-built one has events for submitting.
 */
export const K_TRACKING_DOVRA_RATING_SHOW_NATIVE_OS_IN_APP_RATING_POPUP = 'Rating: Show Native OS In-App Rating Popup';
export const K_TRACKING_DOVRA_RATING_SHOW_SELF_BUILD_IN_APP_RATING = 'Rating: Show Self-Build In-App Rating';
/**
 * One text for skipping and for dismissing; the name does not tell which it was.
 */
export const K_TRACKING_DOVRA_RATING_SKIP_OR_DISMISS_IN_APP_RATING = 'Rating: Skip or Dismiss In-App Rating';
export const K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING = 'Rating: Submit Self-Build In-App Rating';
/**
 * `asName` keeps just the first letter of "Failed": "Rating_Submit_Self_Build_In_App_Rating_F".
 * That letter is all that separates it from the successful submission.
 */
export const K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING_FAILED =
  'Rating: Submit Self-Build In-App Rating Failed';

// Settings
export const K_TRACKING_DOVRA_PAGE_LANGUAGE_SCREEN_CHANGE_LANGUAGE = 'Page - Language Screen: Change Language';
export const K_TRACKING_DOVRA_PAGE_SETTING_CLICK_LOGIN = 'Page - Setting: Click Login';
export const K_TRACKING_DOVRA_PAGE_SETTING_CLICK_REGISTER = 'Page - Setting: Click Register';
/**
 * Has no "Click", unlike the log-in and register texts above, so a filter on that word skips
 * logging out.
 */
export const K_TRACKING_DOVRA_PAGE_SETTING_LOG_OUT = 'Page - Setting: Log Out';
export const K_TRACKING_DOVRA_PAGE_USER_DEVICES_CLICK_DELETE_DEVICE = 'Page - User Devices: Click Delete Device';

// Futures and the web3 wallet, as far as the messaging service hears of them
export const K_TRACKING_CLICK_TRANSFER_BUTTON_PRO = 'Pro: Click - Transfer Button';
/**
 * The feature comes first and "Page View" second, so this view is not among the texts that begin
 * with "Page View:". The closing bracket becomes a "_" at the end of the Firebase name.
 */
export const K_TRACKING_PAGE_VIEW_WALLET_OVERVIEW = 'Pro: Page View - Wallet (Overview)';
/**
 * Contains the whole of "KYC: Submit Form", the text of the ordinary verification. A search for
 * that text inside names would mix the two forms.
 */
export const K_TRACKING_DOVRA_PERPS_KYC_SUBMIT_FORM = 'Perps KYC: Submit Form';
export const K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_USER_BANK_ACCOUNTS = 'Page View: Perps KYC - User Bank Accounts';
export const K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_VIDEO = 'Perps KYC - Introduction: Click Video';
export const K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_CTA = 'Perps KYC - Introduction: Click CTA';
/**
 * Starts with "Click:", like the verification click on the home page, and not with "Perps KYC"
 * like the two before it. `asName` leaves "Click_Perps_KYC_Introduction_Click_CTA_U".
 */
export const K_TRACKING_DOVRA_PERPS_KYC_CLICK_CTA_UPDATE_PERSONAL_INFO =
  'Click: Perps KYC Introduction - Click CTA Update Personal Info';
