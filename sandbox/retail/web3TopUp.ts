/*
 * Shows an account's coins at the exchange together with the networks that carry them, as the
 * source for topping up a web3 wallet. `coinOf` finds the coin, `balance` reads the ledger and
 * `networksOf` joins the exchange's networks with the web3 chains and tokens. Routes that answer
 * with networks await `web3.chains.begin()` first, because contract addresses are looked up there.
 * Nothing is changed by these routes.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import type { Coin } from '../rules/coins.ts';
import { networks } from '../rules/networks.ts';
import { tokens } from '../rules/web3/tokens.ts';
import { pictureOf } from './catalogue.ts';
import { blockchainRecord, chains, inWeb3 } from './web3Records.ts';

/** What customers hold at the exchange, for whoever wants to bring it to the web3 wallet. */
export function web3TopUp(server: FastifyInstance, exchange: Exchange) {
  const { ledger, market, web3 } = exchange;
  const balance = ({ id }: Account, { code, decimals }: Coin) => toText(ledger.balance(id, code), decimals);

  /** A coin on all networks where the exchange has it; those of the web3 wallet are told by their explorers. */
  const networksOf = (request: FastifyRequest, coin: Coin) =>
    coin.networks.map(({ name, tokenSymbol, decimals }) => {
      // The exchange may have a coin on networks that aren't among the web3 chains. `chain` is
      // undefined for those, so no token matches and the contract address stays undefined.
      const chain = chains.find((known) => known === name);
      const token = tokens.find((known) => known.chain === chain && known.coin === coin.code);
      return {
        blockchain_name: networks[name].blockchainName,
        explorer: chain ? blockchainRecord(request, chain).blockchain_explorer_url : `https://explorer.example/${name}`,
        contract_address: token && web3.chains.contractOf(token),
        retail_token_group: coin.code,
        retail_token_symbol: tokenSymbol,
        decimal_point: decimals,
        listing_date: coin.listedAt,
        logo: pictureOf(request, `networks/${name}`),
        token_type: networks[name].tokenType,
      };
    });

  // A coin marked as gone is treated like an unknown symbol. The routes answer both without an
  // error: with no networks, or with a balance of '0'.
  const coinOf = (request: FastifyRequest) => {
    const { symbol } = request.params as { symbol: string };
    return exchange.coins.find(({ code, isGone }) => code === symbol && !isGone);
  };

  server.get('/v3/web3wallet/retail-tokens/:symbol', async (request) => {
    inWeb3(exchange, request);
    await web3.chains.begin();
    const coin = coinOf(request);
    return v3(coin ? { name: coin.name, networks: networksOf(request, coin) } : { networks: [] });
  });
  server.get('/v3/web3wallet/retail-wallet/:symbol', async (request) => {
    const account = inWeb3(exchange, request);
    const coin = coinOf(request);
    return v3({ active_balance: coin ? balance(account, coin) : '0' });
  });
  server.get('/v3/web3wallet/non-zero-retail-tokens', async (request) => {
    const account = inWeb3(exchange, request);
    await web3.chains.begin();
    // The ledger is asked in whole units, so the smallest fraction of a coin is enough to be
    // listed. Rupiah are left out whatever their balance.
    return v3(
      exchange.coins
        .filter((coin) => coin.code !== 'IDR' && !coin.isGone && ledger.balance(account.id, coin.code) > 0n)
        .map((coin) => ({
          name: coin.name,
          symbol: coin.code,
          logo: pictureOf(request, `coins/${coin.code}`),
          active_balance: balance(account, coin),
          price: String(market.price(coin.code)),
          networks: networksOf(request, coin),
        })),
    );
  });
}
