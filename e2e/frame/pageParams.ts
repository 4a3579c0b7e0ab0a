/*
 * Supplies the parameters with which the app's pages can be opened directly, without the steps
 * that would lead there. `pageParams` asks the exchange for its currencies once and returns a
 * lookup that lays a page's own entry over a common set. The other two functions return entries of
 * the same kind, keyed by page, but take their ids from requests made as the customer. Their
 * results are separate from the lookup, so a caller has to combine them. One of them also changes
 * the account, because it unstakes.
 */
import type { ExchangeDesk } from './exchange.ts';

/**
 * The answer is only declared to have this shape and is not checked, so a renamed field would turn
 * up as `undefined` in the parameters and not as a type error.
 */
type Currency = {
  currency_id: number;
  currencyGroup: string;
  logo: string;
  color: string;
  wallets?: { tokenSymbol: string }[];
};

/** What pages hand a choice back with; nobody waits for it here. */
export const callbacks = [
  'onAuthenticate',
  'onComplete',
  'onRetry',
  'onSaveMessage',
  'onSelect',
  'onSelectedAsset',
  'onSubmit',
  'onTakePicture',
];

/**
 * What pages are opened with, by the names of their parameters. Every page gets them all and takes what it knows; where two
 * pages mean different things by one name, the page's own entry below wins.
 */
export async function pageParams(exchangeUrl: string): Promise<(page: string) => object> {
  // `fetch` does not reject on an error status, so a refusal shows only when the body is parsed or
  // searched. Since all waiting happens up here, the returned lookup can be synchronous.
  const answer = await fetch(`${exchangeUrl}/retail/v2/wallet/supportedCurrencies`);
  const currencies: Currency[] = (await answer.json()).payload;
  // The `!` convinces only the compiler. Without BTC in the list, reading `bitcoin.wallets` below
  // throws, whereas a missing IDR passes on quietly as an undefined `fromWallet`.
  const find = (code: string) => currencies.find(({ currencyGroup }) => currencyGroup === code)!;
  const [rupiah, bitcoin] = [find('IDR'), find('BTC')];
  const address = 'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4';

  // The figures of `trade` agree: 100,000 at a price of 1,800,000,000 buys 0.0000555..., cut to
  // eight decimals 0.00005555. The credit's `amount` of 5555 is the same quantity counted in units
  // of the eighth decimal, while the debit's `amount` is not scaled.
  const byName = {
    // Coins, and what is done with them.
    currencyGroup: 'BTC',
    wallet: bitcoin,
    walletChild: bitcoin.wallets?.[0],
    fromWallet: rupiah,
    toWallet: bitcoin,
    amount: '100000',
    tradeType: 'buy',
    trade: {
      finalPrice: '1800000000',
      debit: { amount: '100000', totalAmountDecimal: '100000.00' },
      credit: { amount: '5555', totalAmountDecimal: '0.00005555' },
    },
    period: 30,
    categoryId: 'money',
    // The recipient's address, by the names that the pages have for it.
    address,
    recipientAddress: address,
    blockchainAddress: { address, currency: 'BTC' },
    contact: { id: '1', type: 'dovra_contact', contact_name: 'Budi', dovra_contact: { username: '@budi' } },
    withdrawType: 'bank',
    // Web pages, videos and pictures.
    link: `${exchangeUrl}/site/en/faq`,
    title: 'Dovra',
    videoId: 'dovra',
    MaskComponent: 'div',
  };
  // The parts have to add up: 99,870 for the purchase and 130 in fees make the `purchase_amount`
  // of 100,000. The only asset takes the whole allocation of 100, and so the whole 99,870.
  const priced = {
    asset: 'BTC',
    asset_name: 'Bitcoin',
    asset_img: bitcoin.logo,
    asset_img_color: bitcoin.color,
    assets: [{ id: bitcoin.currency_id, allocation: 100, amount: '99870.00' }],
    calculation_details: [
      { calculation_name: 'Purchase amount', calculation_amount: '99870.00' },
      { calculation_name: 'Fees', calculation_amount: '130.00' },
    ],
    payment_method: 'IDRT',
    purchase_amount: '100000.00',
    title: '',
  };
  // The picker and the confirmation page share this one plan, and its `weekly` is among the
  // `plans` that the picker is given.
  const schedule = { plan: 'weekly', hour: 9, interval: 0, day: 3, date: 0 };
  // The payment expires ten minutes after `pageParams` runs, not after a page opens, so a lookup
  // kept for longer hands out one that has run out. The fee of 2,000 is 2 percent of 100,000,
  // which leaves the total of 98,000.
  const payment = {
    result: {
      expired_date: new Date(Date.now() + 600_000).toISOString(),
      fee: { amount: '2000', percentage: '2' },
      total_amount: '98000',
    },
  };
  const bank = { bank_id: 'bca', name: 'BCA' };
  // Both withdrawal pages get this object, one as `withdrawData` and the other as `userBank`. Its
  // number and holder are those of the saved account in `verifiedCustomer`.
  const account = {
    id: '1',
    type: 'bank',
    bank_id: 'bca',
    account_number: '1234567890',
    fullname: 'Sari Lestari',
    verification_status: 'approved',
  };
  // Two address book pages receive this as `contact`. Their own entries are needed because the
  // common `contact` describes a Dovra user and has other fields.
  const savedInPro = {
    address_id: '1',
    label: 'Ibu',
    address,
    asset: 'BTC',
    network: 'Bitcoin',
    full_name: 'Dewi Lestari',
    residential_address: '',
  };
  // Holds what two detail pages have in common. Each spreads it and adds its own ids and
  // direction: `deposit_id` and `tx_id` for the deposit, `id`, `sender` and `receiver` for the
  // transfer.
  const movement = { asset: 'BTC', amount: '0.01', status: 'SUCCESS', created_at: Date.now() };
  // The token, the NFT and the swap pages all nest this object, and its `id` is repeated as the
  // `blockchainId` of the token detail page, so the two must change together.
  const ethereum = {
    id: 'ethereum_mainnet',
    name: 'Ethereum',
    chain_type: 'evm',
    image_url: `${exchangeUrl}/pictures/networks/ethereum.svg`,
    native_token: { id: '1', symbol: 'ETH', name: 'Ethereum' },
  };
  // Its `id` is the `tokenId` with which the token detail and send amount pages are opened. The
  // swap spreads this object into LINK, so any field not overridden there carries over. The swap's
  // amounts are close in value: 10 at 16,000 is 160,000, and 0.6 at 260,000 is 156,000.
  const usdc = {
    id: '2',
    name: 'USD Coin',
    symbol: 'USDC',
    decimal: 6,
    image_url: `${exchangeUrl}/pictures/coins/USDC.svg`,
    is_native_token: false,
    is_shown: true,
    native_token: { id: '1', symbol: 'ETH' },
    price: '16000',
    balance: '500',
    blockchain: ethereum,
  };
  // The collection's `id` is the one that the two NFT pages are opened with. Three are held here,
  // of which the success page reports 1 as sent.
  const nft = {
    id: '512',
    token_id: '3',
    name: 'Truntum',
    amount: '3',
    medias: [],
    collection: { id: 'batik-blocks', name: 'Batik Blocks', blockchain: ethereum },
  };
  // Goes with a token on Ethereum, hence the different form from the bitcoin `address` above.
  const destination = { address: '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed' };
  // Keys are page names and must match exactly, or the page silently gets the common set alone.
  // Figures within an entry agree with each other. The limit order of 0.00005 at 2,000,000,000
  // comes to 100,000, which is 99,780 plus 220 in tax. The timestamps of `DCADetailScreen` are in
  // seconds and lie 31,536,000 apart, which is 365 days and fits `year: 1`. The futures order has
  // filled 0.01 of 0.02, as its status says.
  const byPage: Record<string, object | undefined> = {
    AddUserBankConfirmationScreen: { bank },
    WebsocketLoggerDetailScreen: {
      baseUrl: 'wss://stream.example',
      channel: 'market_tickers',
      data: { symbol: 'BTC-IDR', c: '1842350000' },
      formattedTime: '10:45:12.345',
      source: 'PRO',
    },
    BuyTradeSuccessScreen: { amount: '0.00005555 BTC' },
    DCADetailScreen: {
      amount: '100000',
      interval: 'week',
      startTimestamp: 1_735_664_400,
      endTimestamp: 1_767_200_400,
      year: 1,
    },
    DCASchedulePickerScreen: {
      schedule,
      plans: ['hourly', 'daily', 'weekly', 'monthly'],
      screen: 'DCACreateScreen',
    },
    DCAPlanConfirmationScreen: { confirmationDCAData: priced, schedule },
    // Sari's basket.
    DCAScheduleDetailV2Screen: { id: 'plan-2' },
    DCASuccessScreen: { asset: 'BTC', isMultiToken: false },
    EarnTransactionDetailScreen: {
      currencyGroup: 'SOL',
      earnTransactionId: 'earned',
      earnTransaction: {
        earn_transaction_id: 'earned',
        transaction_id: 'earned',
        type: 'earn_interest',
        status: 'success',
        currency: 'SOL',
        amount: '0.00012',
        date: '2026-03-05T00:00:00Z',
        interest_metadata: { apy: '4.1' },
      },
    },
    EarnWalletLockedTopupConfirmationScreen: { amount: '0.001' },
    GreetingCardShareScreen: {
      message: 'Selamat, ya!',
      themeImageTitle: 'Selamat',
      currency: 'BTC',
      sender: 'sari',
      receiver: 'budi',
    },
    LimitOrderHistoryScreen: {
      orderId: '1',
      type: 'buy',
      amount: '0.00005',
      targetPrice: '2000000000',
      quoteAmountWithTax: '100000',
      quoteAmountWithoutTax: '99780',
      taxAmount: '220',
      createdAt: '2026-03-05T07:05:00Z',
    },
    PerpsHistoryFilterScreen: { type: 'ORDER', enableOrderStatusFilter: true },
    PerpsHistoryOrderDetailScreen: {
      data: {
        order_id: 'f6fb8f1c-3d94-4e6f-a3d9-4e6fa1c3d94e',
        symbol: 'BTCUSDT-PERP',
        side: 'SELL',
        type: 'STOP_LIMIT',
        client_order_link_id: 'family',
        exec_inst: 'MARK,CLOSE',
        status: 'PARTIALLY_FILLED',
        price: '64000',
        trigger_price: '65000',
        size: '0.02',
        cum_size: '0.01',
        avg_price: '64010.5',
        created_at: Date.now(),
      },
    },
    PerpsHistoryScreen: { tab: 'order-history' },
    PerpsKYCResultScreen: { bankStatus: 'rejected', rejectedReason: 'The bank account is closed.' },
    ProAddOnChainAddressScreen: { asset: { name: 'Bitcoin', symbol: 'BTC' } },
    ProAddressBookDetailScreen: { contact: savedInPro },
    ProAddressBookEditScreen: { contact: savedInPro },
    ProAddressBookScreen: { asset: undefined },
    ProReceiveAssetSelectionScreen: {},
    ProReceiveDetailScreen: { symbol: 'USDT', network: 'TRON' },
    ProSendAssetFormScreen: { symbol: 'USDT' },
    ProSendAssetConfirmScreen: {
      amount: '0.05',
      fee: '0.0001',
      isOffChain: false,
      asset: 'BTC',
      network: 'Bitcoin',
      travelRule: { fullName: 'Dewi Lestari', residentialAddress: 'Jl. Kenanga 3, Bandung' },
    },
    SellTradeConfirmationScreen: { fromWallet: bitcoin, toWallet: rupiah },
    SellTradeSuccessScreen: { fromWallet: bitcoin, toWallet: rupiah, amount: '0.00005555 BTC' },
    SendAmountScreen: { amount: undefined },
    SendSuccessScreen: { transactionId: 'f6fb8f1c3d94e6fa' },
    SendSummaryScreen: { amount: '0.0001' },
    PerpsFullscreenChartScreen: { symbol: 'BTCUSDT-PERP' },
    SpotFullscreenChartScreen: { symbol: 'BTC-IDR' },
    SendReceiveDetailScreen: {
      deposit_id: 'moved',
      details: { ...movement, type: 'DEPOSIT', deposit_id: 'moved', tx_id: 'moved' },
    },
    StakeSuccessScreen: { amount: '1000', currencyGroup: 'DVQ' },
    TopupDetailQrisScreen: { bankId: 'qris' },
    TopupInstructionJeniusPayScreen: payment,
    TopupViaEWalletConfirmationScreen: { type: 'dana' },
    TopupViaEWalletScreen: { type: 'dana' },
    TopupViaOVOInstructionScreen: payment,
    TransactionDetailScreen: {
      transaction: {
        transaction_id: 'f6fb8f1c3d94e6fa',
        transaction_type: 'deposit',
        status: 'success',
        created_at: '2026-03-05T07:05:00Z',
        transaction_amount: {
          currency: 'IDR',
          total_amount: '50000',
          transfer_amount: '50000',
          fee_amount: '0',
          additional_fees: [],
        },
        currency_metadata: [],
      },
    },
    TransferAssetSelectionScreen: { source: 'PRO' },
    TransferBalanceScreen: { source: 'PRO', destination: 'PERPS', symbol: 'USDT' },
    TransferConfirmationScreen: {
      amount: '500',
      asset: 'USDT',
      destinationWalletType: 'PERPS',
      fee: 'FREE',
      recipientName: 'Dovra Pro Futures',
      senderName: 'Dovra Pro Spot',
    },
    TransferDetailScreen: { id: 'moved', details: { ...movement, id: 'moved', sender: 'SPOT', receiver: 'PRO' } },
    UnstakeConfirmationScreen: { amount: '100', currencyGroup: 'DVQ' },
    W3WNFTCollectionScreen: { id: 'batik-blocks' },
    W3WNFTDetailScreen: { collectionId: 'batik-blocks', tokenId: '1' },
    W3WOnboardingStories: {
      stories: {
        id: '1',
        order: 1,
        title: 'Dovra',
        icon: { url: `${exchangeUrl}/pictures/web3/stories/key.svg` },
        contents: [1, 2].map((page) => ({ url: `${exchangeUrl}/files/web3-stories/id/key-${page}.json` })),
      },
      isOpened: false,
    },
    W3WSelectRecipientScreen: { token: usdc },
    W3WSendAmountScreen: { destination, tokenId: '2' },
    W3WSendNFTSuccessScreen: { amount: '1', transactionID: 'sent', nft },
    W3WSendSuccessScreen: { amount: '10', transactionID: 'sent', entryScreen: 'W3WMainScreen', token: usdc },
    W3WSendSummaryScreen: { type: 'token', token: usdc, destination, amount: '10' },
    W3WSwapConfirmationScreen: {
      blockchain: ethereum,
      inTokenToken: usdc,
      inTokenAmount: '10',
      outTokenToken: { ...usdc, id: '5', name: 'Chainlink', symbol: 'LINK', decimal: 18, price: '260000' },
      outTokenAmount: '0.6',
      slippage: '0.5',
    },
    W3WSwapTokenSearchScreen: { blockchain: ethereum, type: 'out' },
    W3WTokenActivityScreen: { token: usdc },
    W3WTokenDetailScreen: { blockchainId: 'ethereum_mainnet', tokenId: '2' },
    WithdrawAmountScreen: { withdrawData: account },
    WithdrawConfirmationScreen: { userBank: account },
    WalletOnboardingScreen: { data: [{ title: 'Dovra', description: 'Bitcoin' }] },
  };
  // The later spread wins: `SendSummaryScreen` gets an `amount` of 0.0001 and not 100000. A key
  // set to `undefined` wins too, which is how `SendAmountScreen` opens without an amount. A page
  // with no entry spreads `undefined`, which adds nothing. The merge is shallow, so an entry
  // replaces a nested object whole, and nested objects are shared between the results.
  return (page) => ({ ...byName, ...byPage[page] });
}

/** For pages about one movement of Sari's money: only the exchange knows its id. */
export async function movesOf(exchange: ExchangeDesk, sari: { email: string }): Promise<Record<string, object>> {
  // Only reads, but the customer must already have something locked in SOL: with an empty list,
  // taking the first one's id throws.
  const locked = await exchange.does(sari, 'GET', '/v3/earn/SOL/transactions/locked');
  // This really asks for 100 DVQ to be unstaked, as the success page needs the id of an actual
  // request. Calling the function again posts another. The content of this v2 answer is in
  // `payload`, that of the v3 answer above in `data`.
  const unstake = await exchange.does(sari, 'POST', '/v2/staking/DVQ/unstake', { amount: '100', duration: 14 });
  return {
    EarnLockedDetailScreen: { transactionId: locked.data.transactions[0].transaction_id },
    UnstakeSuccessScreen: { transactionId: unstake.payload.transaction_id },
  };
}

/** The same of her web3 wallet, once she has one. */
export async function web3MovesOf(exchange: ExchangeDesk, sari: { email: string }): Promise<Record<string, object>> {
  // The session has to come first, because the history request carries its token in a header of
  // its own.
  const { data: session } = await exchange.does(sari, 'POST', '/v3/web3wallet/auth');
  // The `undefined` stands where a body would go, so that the headers land in the fifth place.
  const { data } = await exchange.does(sari, 'GET', '/v3/web3wallet/transaction/history/own', undefined, {
    'x-web3wallet-auth': `Bearer ${session.web3wallet_user_session}`,
  });
  // Each item of the list wraps its details in `transaction`. The names are changed to those of
  // the page's parameters, and the type travels with the id. An empty history throws here, so the
  // wallet needs at least one transaction.
  const { id: transactionID, transaction_type: transactionType } = data.transactions[0].transaction;
  return { W3WTransactionDetailScreen: { transactionID, transactionType } };
}
