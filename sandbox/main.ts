import { freePort } from './freePort.ts';
import { startSandbox } from './server.ts';

const port = await freePort(Number(process.env.PORT ?? 4700));
const { url, exchange } = await startSandbox({ port, appFolder: process.env.APP_FOLDER });

const customer = exchange.addAccount({
  email: 'sari@dovra.test',
  password: 'Kawung-2026',
  email_verified: true,
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  devices: [
    {
      device_id: 'sari-phone',
      device_name: 'Samsung Galaxy A54',
      device_os: 'Android',
      device_type: 'Handset',
      device_model: 'samsung',
      pin_public_key: '',
      fcm_token: '',
      last_login: exchange.clock.text(),
    },
  ],
});

console.log(`
  Exchange  ${url}
            ${url}/sandbox/outbox  mails, messages and codes
            ${url}/sandbox/log     what the app asked for
  Customer  ${customer.email}
            ${customer.password}
`);
