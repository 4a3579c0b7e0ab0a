import { startSandbox } from './server.ts';

const { url } = await startSandbox({ port: Number(process.env.PORT ?? 4700), appFolder: process.env.APP_FOLDER });
console.log(`The exchange answers at ${url}; its mail and messages lie at ${url}/sandbox/outbox`);
