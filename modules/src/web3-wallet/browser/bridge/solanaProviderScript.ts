/**
 * Runs in a page before its own scripts, and makes the customer's wallet known there as any other wallet on Solana. It
 * answers by itself what the address can answer; each signature is asked of the app, and comes back by the request's id.
 */
export const solanaProviderScript = `(() => {
  const address = 'SOLANA_WALLET_ADDRESS';
  if (!address || window.handleConnectResult) return;
  const LETTERS = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
  const toBase64 = (bytes) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  const fromBase64 = (text) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

  const publicKey = new Uint8Array(32);
  for (const letter of address) {
    let carry = LETTERS.indexOf(letter);
    for (let place = 31; place >= 0; place -= 1) {
      carry += publicKey[place] * 58;
      publicKey[place] = carry % 256;
      carry = Math.floor(carry / 256);
    }
  }

  const post = window.ReactNativeWebView.postMessage.bind(window.ReactNativeWebView);
  const pending = new Map();
  let count = 0;
  const ask = (method, data) =>
    new Promise((resolve, reject) => {
      count += 1;
      const id = count + '-' + Math.random().toString(36).slice(2);
      pending.set(id, { resolve, reject });
      post(JSON.stringify({ chain: 'solana', method, id, data }));
    });
  const handleConnectResult = ({ id, data }) => {
    const request = pending.get(id);
    pending.delete(id);
    if (!request) return;
    if (data && data.signatureBase64) request.resolve(fromBase64(data.signatureBase64));
    else request.reject(Object.assign(new Error('User rejected the request.'), { code: 4001 }));
  };
  Object.defineProperty(window, 'handleConnectResult', { value: handleConnectResult });

  // A length takes seven bits of each byte; the eighth says that there is another.
  const lengthAt = (bytes, place) => {
    let value = 0;
    for (let shift = 0; ; shift += 7) {
      const byte = bytes[place];
      place += 1;
      value |= (byte & 127) << shift;
      if (byte < 128) return { value, place };
    }
  };
  // Others may have signed before, and each signature has the place of its signer.
  const withSignature = (transaction, signature) => {
    const signatures = lengthAt(transaction, 0);
    const message = signatures.place + signatures.value * 64;
    const accounts = lengthAt(transaction, message + (transaction[message] > 127 ? 4 : 3));
    for (let index = 0; index < signatures.value; index += 1) {
      const start = accounts.place + index * 32;
      if (publicKey.every((byte, offset) => byte === transaction[start + offset])) {
        const signed = transaction.slice();
        signed.set(signature, signatures.place + index * 64);
        return signed;
      }
    }
    throw new Error('This wallet is no signer of the transaction.');
  };

  const chains = ['solana:mainnet'];
  const account = Object.freeze({
    address,
    publicKey,
    chains,
    features: ['solana:signMessage', 'solana:signTransaction'],
  });
  let accounts = [];
  const listeners = new Set();
  const show = (next) => {
    if (next.length === accounts.length) return;
    accounts = next;
    for (const listener of listeners) listener({ accounts });
  };
  const each = async (inputs, work) => {
    const outputs = [];
    for (const input of inputs) outputs.push(await work(input));
    return outputs;
  };
  const wallet = Object.freeze({
    version: '1.0.0',
    name: 'Dovra',
    icon: 'data:image/svg+xml;base64,' + btoa('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" rx="8" fill="#3043BC"/><path d="M10 8h6a8 8 0 0 1 0 16h-6z" fill="#fff"/></svg>'),
    chains,
    get accounts() {
      return accounts;
    },
    features: Object.freeze({
      'standard:connect': {
        version: '1.0.0',
        connect: async () => {
          show([account]);
          return { accounts };
        },
      },
      'standard:disconnect': { version: '1.0.0', disconnect: async () => show([]) },
      'standard:events': {
        version: '1.0.0',
        on: (event, listener) => {
          if (event === 'change') listeners.add(listener);
          return () => listeners.delete(listener);
        },
      },
      'solana:signMessage': {
        version: '1.0.0',
        signMessage: (...inputs) =>
          each(inputs, async ({ message }) => ({
            signedMessage: message,
            signature: await ask('solana_signMessage', { messageBase64: toBase64(message) }),
          })),
      },
      'solana:signTransaction': {
        version: '1.0.0',
        supportedTransactionVersions: ['legacy', 0],
        signTransaction: (...inputs) =>
          each(inputs, async ({ transaction }) => ({
            signedTransaction: withSignature(
              transaction,
              await ask('solana_signTransaction', { transactionBase64: toBase64(transaction) }),
            ),
          })),
      },
    }),
  });

  // Some dapps listen by now, others ask once they are ready.
  const register = (api) => api.register(wallet);
  window.dispatchEvent(new CustomEvent('wallet-standard:register-wallet', { detail: register }));
  window.addEventListener('wallet-standard:app-ready', ({ detail }) => register(detail));
})();`;
