/*
 * Brings up the sandbox with settings from the environment, then gets a customer from it and
 * prints the addresses and login; the server has to run before the customer is welcomed.
 */
import { freePort } from './freePort.ts';
import { welcomeSari } from './sari.ts';
import { startSandbox } from './server.ts';

const port = await freePort(Number(process.env.PORT ?? 4700));
const sandbox = await startSandbox({
  port,
  appFolder: process.env.APP_FOLDER,
  coins: process.env.COINS ? Number(process.env.COINS) : undefined,
});
const customer = await welcomeSari(sandbox);
const { url } = sandbox;

console.log(`
  Exchange  ${url}
            ${url}/sandbox/outbox  mails, messages and codes
            ${url}/sandbox/log     what the app asked for
  Customer  ${customer.email}
            ${customer.password}
`);
