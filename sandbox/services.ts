/*
 * Maps each address prefix to the functions that add its routes. startSandbox walks this table,
 * opens one Fastify scope for each prefix and calls the listed functions in order with that scope
 * and the exchange. Paths inside a feature are therefore relative: chart adds /perps/index.html
 * and it is reached as /chart/perps/index.html. The keys carry no slash at the end, because the
 * not-found handler adds one to tell service addresses from the app's pages. Some prefixes are
 * also written out elsewhere, as /pro in the chart page and /strangers in strangersAddress, and
 * have to change together with the key.
 */
import type { FastifyInstance } from 'fastify';
import { announcements } from './content/announcements.ts';
import { coinTexts } from './content/coinTexts.ts';
import { funding } from './content/funding.ts';
import { greetingCards } from './content/greetingCards.ts';
import { maintenanceModes } from './content/maintenance.ts';
import { homeFeatures } from './content/products.ts';
import { shareCopies } from './content/shareCopies.ts';
import { stakingNews } from './content/stakingNews.ts';
import { web3Browser as browserContent } from './content/web3Browser.ts';
import { onboardingStories } from './content/web3Stories.ts';
import { widgets } from './content/widgets.ts';
import { dappParts } from './dapps/dapps.ts';
import type { Exchange } from './exchange.ts';
import { films } from './files/films.ts';
import { academy } from './outside/academy.ts';
import { analytics } from './outside/analytics.ts';
import { cards } from './outside/cards.ts';
import { chat } from './outside/chat.ts';
import { custody } from './outside/custody.ts';
import { documents } from './outside/documents.ts';
import { experiments } from './outside/experiments.ts';
import { google } from './outside/google.ts';
import { helpDesk } from './outside/helpDesk.ts';
import { icons } from './outside/icons.ts';
import { relay } from './outside/relay.ts';
import { store } from './outside/store.ts';
import { worldTime } from './outside/worldTime.ts';
import { futuresMarkets } from './perps/markets.ts';
import { futuresStream } from './perps/stream.ts';
import { futuresTrading } from './perps/trading.ts';
import { futuresWallet } from './perps/wallet.ts';
import { pictures } from './pictures/pictures.ts';
import { web3Pictures } from './pictures/web3Pictures.ts';
import { proAddressBook } from './pro/addressBook.ts';
import { proBalances } from './pro/balances.ts';
import { proFunds } from './pro/funds.ts';
import { proMarkets } from './pro/markets.ts';
import { proOrders } from './pro/orders.ts';
import { proSession } from './pro/session.ts';
import { proStatus } from './pro/status.ts';
import { proStream } from './pro/stream.ts';
import { proTransfers } from './pro/transfers.ts';
import { proWithdrawals } from './pro/withdrawals.ts';
import { addresses } from './retail/addresses.ts';
import { buySimulations } from './retail/buySimulations.ts';
import { catalogue } from './retail/catalogue.ts';
import { codes } from './retail/codes.ts';
import { coinFacts } from './retail/coinFacts.ts';
import { tradingCompetitions } from './retail/competitions.ts';
import { contacts } from './retail/contacts.ts';
import { deposits } from './retail/deposits.ts';
import { devices } from './retail/devices.ts';
import { earn } from './retail/earn.ts';
import { checkout, eWallets } from './retail/eWallets.ts';
import { friends } from './retail/friends.ts';
import { history } from './retail/history.ts';
import { identityOptions } from './retail/identityOptions.ts';
import { inbox } from './retail/inbox.ts';
import { kyc } from './retail/kyc.ts';
import { marketEvents } from './retail/marketEvents.ts';
import { markets } from './retail/markets.ts';
import { news } from './retail/news.ts';
import { orders } from './retail/orders.ts';
import { payouts } from './retail/payouts.ts';
import { phoneNumbers } from './retail/phoneNumbers.ts';
import { pin } from './retail/pin.ts';
import { priceAlerts } from './retail/priceAlerts.ts';
import { prices } from './retail/prices.ts';
import { qris } from './retail/qris.ts';
import { ratings } from './retail/ratings.ts';
import { recurringBuys } from './retail/recurringBuys.ts';
import { referrer } from './retail/referrer.ts';
import { rewards } from './retail/rewards.ts';
import { savedLists } from './retail/savedLists.ts';
import { sends } from './retail/sends.ts';
import { session } from './retail/session.ts';
import { signUp } from './retail/signUp.ts';
import { staking } from './retail/staking.ts';
import { taxReport } from './retail/taxReport.ts';
import { tokenRequests } from './retail/tokenRequests.ts';
import { trades } from './retail/trades.ts';
import { transfers } from './retail/transfers.ts';
import { username } from './retail/username.ts';
import { verification } from './retail/verification.ts';
import { wallet } from './retail/wallet.ts';
import { web3Browser } from './retail/web3Browser.ts';
import { web3Dapps } from './retail/web3Dapps.ts';
import { web3History } from './retail/web3History.ts';
import { web3Nfts } from './retail/web3Nfts.ts';
import { web3Screener } from './retail/web3Screener.ts';
import { web3Swaps } from './retail/web3Swaps.ts';
import { web3TopUp } from './retail/web3TopUp.ts';
import { web3Transfers } from './retail/web3Transfers.ts';
import { web3Wallet } from './retail/web3Wallet.ts';
import { withdrawals } from './retail/withdrawals.ts';
import { chart } from './site/chart.ts';
import { pages, strangers } from './site/pages.ts';
import { search } from './site/search.ts';

type Feature = (server: FastifyInstance, exchange: Exchange) => void;

/** One address prefix for each service of the exchange and for the outside services; one file for each feature. */
export const services: Record<string, Feature[]> = {
  '/retail': [
    session,
    codes,
    devices,
    signUp,
    pin,
    kyc,
    verification,
    identityOptions,
    phoneNumbers,
    catalogue,
    wallet,
    deposits,
    eWallets,
    qris,
    sends,
    payouts,
    withdrawals,
    history,
    inbox,
    prices,
    markets,
    marketEvents,
    coinFacts,
    staking,
    taxReport,
    earn,
    recurringBuys,
    buySimulations,
    news,
    savedLists,
    trades,
    transfers,
    orders,
    priceAlerts,
    username,
    addresses,
    contacts,
    referrer,
    friends,
    rewards,
    tradingCompetitions,
    tokenRequests,
    ratings,
    web3Wallet,
    web3TopUp,
    web3Nfts,
    web3History,
    web3Transfers,
    web3Swaps,
    web3Dapps,
    web3Screener,
    web3Browser,
  ],
  '/content': [
    announcements,
    coinTexts,
    funding,
    greetingCards,
    homeFeatures,
    maintenanceModes,
    widgets,
    shareCopies,
    stakingNews,
    onboardingStories,
    browserContent,
  ],
  '/chart': [chart],
  '/pro': [
    proAddressBook,
    proFunds,
    proSession,
    proStatus,
    proBalances,
    proMarkets,
    proOrders,
    proStream,
    proTransfers,
    proWithdrawals,
    futuresMarkets,
  ],
  '/perps': [futuresWallet, futuresTrading, futuresStream],
  '/site': [pages],
  '/strangers': [checkout, search, strangers],
  '/pictures': [pictures, web3Pictures],
  '/files': [films],
  '/outside': [
    custody,
    google,
    analytics,
    cards,
    store,
    experiments,
    worldTime,
    helpDesk,
    chat,
    academy,
    documents,
    icons,
    relay,
  ],
  '/dapps': [dappParts],
};
