// What a stranger's page does with a wallet. It tells each answer, and whether a signature is really the customer's.

const find = (id) => document.getElementById(id);
/**
 * Inside another page the client's script isn't loaded. SignClient is then undefined, and the last
 * lines hide the connect button instead of starting.
 */
const { SignClient } = window['@walletconnect/sign-client'] ?? {};

const ETHEREUM = 'eip155:1';
const SOLANA = 'solana:5eykt4UsFv8P8NJdTREpY1vzqKqZKvdp';
const LETTERS = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';

const hex = (bytes) => `0x${[...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('')}`;
const bytesOf = (text) => new TextEncoder().encode(text);

/**
 * Reads the bytes as one big number and takes its digits from the last to the first. Leading zero
 * bytes vanish in a number, so each is written as a "1" in front: the bytes 0 and 58 give "21" for
 * the number and "121" in all.
 */
function base58(bytes) {
  let text = '';
  for (let rest = BigInt(hex(bytes)); rest; rest /= 58n) text = LETTERS[Number(rest % 58n)] + text;
  // This is -1 when no byte differs from zero, and repeat throws on a negative count, hence the
  // Math.max below.
  const zeros = bytes.findIndex((byte) => byte !== 0);
  return '1'.repeat(Math.max(0, zeros)) + text;
}

function tell(text) {
  const line = document.createElement('li');
  // Set as text, so nothing in a wallet's answer is read as markup.
  line.textContent = text;
  find('answers').append(line);
}

/** Asks for something, and tells what came of it. */
function buttonFor(name, request) {
  const button = document.createElement('button');
  button.textContent = name;
  // Both outcomes become a line in the list, so a refusal is as visible as an answer. The request
  // runs anew at each press.
  button.onclick = () =>
    request().then(
      (answer) => tell(`${name}: ${answer}`),
      (error) => tell(`${name}: refused, ${error.message}`),
    );
  return button;
}

/**
 * Makes a new object at each call, because one of the tricks below changes the types and the
 * domain of what it gets.
 */
const typedData = (chainId) => ({
  types: {
    EIP712Domain: [
      { name: 'name', type: 'string' },
      { name: 'chainId', type: 'uint256' },
    ],
    Offer: [
      { name: 'picture', type: 'string' },
      { name: 'price', type: 'uint256' },
    ],
  },
  primaryType: 'Offer',
  domain: { name: window.dapp.name, chainId },
  message: { picture: 'Parang', price: '250000' },
});

/**
 * Sets up the client, takes up a stored session, makes the buttons and only then marks the page as
 * ready. All closures below share the one variable session and read it when they are called.
 */
async function start() {
  // Only the leading "http" is replaced, so http becomes ws and https becomes wss, on the page's
  // own host.
  const client = await SignClient.init({
    relayUrl: `${location.origin.replace(/^http/, 'ws')}/outside/relay`,
    projectId: 'sandbox',
    telemetryEnabled: false,
    logger: 'silent',
    metadata: {
      name: window.dapp.name,
      description: 'A dapp of the sandbox',
      url: location.origin,
      icons: [`${location.origin}/icon.svg`],
    },
  });
  // The service that vouches for pages is outside of this machine.
  client.core.verify.register = async () => undefined;

  // The newest stored session, so that a reload stays connected; undefined if there is none.
  let session = client.session.getAll().at(-1);
  // Accounts are written as chain and address, such as "eip155:1:0xab12", where the third part is
  // the address. Needs a session, and gives undefined if the wallet granted nothing on that chain.
  const addressOn = (chain) =>
    Object.values(session.namespaces)
      .flatMap(({ accounts }) => accounts)
      .find((account) => account.startsWith(chain))
      ?.split(':')[2];
  const facts = async () => (await fetch(`/dapps/facts?solana=${addressOn(SOLANA) ?? ''}`)).json();
  const fits = async (answer) => {
    const response = await fetch('/dapps/fits', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(answer),
    });
    return (await response.json()).fits ? 'fits' : 'does not fit';
  };
  const ask = (chainId, method, params) =>
    client.request({ topic: session.topic, chainId, request: { method, params } });
  const send = async (transaction) =>
    `Hash ${await ask(ETHEREUM, 'eth_sendTransaction', [{ from: addressOn(ETHEREUM), ...transaction }])}`;
  const sign = async (message) => {
    const address = addressOn(ETHEREUM);
    // personal_sign takes the message first, as hex, and then the address; eth_signTypedData_v4
    // takes them the other way round. The check gets the plain text.
    const signature = await ask(ETHEREUM, 'personal_sign', [hex(bytesOf(message)), address]);
    return `Signature ${await fits({ kind: 'personal', address, message, signature })}`;
  };
  // The host is separate from the URI, which names the page's real origin. "Log in elsewhere"
  // makes the two disagree, which a wallet can notice.
  const signIn = (host) =>
    sign(`${host} wants you to sign in with your Ethereum account:\n${addressOn(ETHEREUM)}\n\nURI: ${location.origin}`);
  const signOnSolana = async (bytes) => {
    const address = addressOn(SOLANA);
    // The wallet gets the message as base58, the check below gets the same bytes as hex.
    const { signature } = await ask(SOLANA, 'solana_signMessage', { pubkey: address, message: base58(bytes) });
    return `Signature ${await fits({ kind: 'solana', address, message: hex(bytes), signature })}`;
  };

  // Each label is the button's text and also begins its line among the answers. The value of "Pay
  // 0.01 ETH" is 10^16 wei in hex.
  const requests = {
    'Sign a message': () => sign('Halo! This only shows that the wallet is yours.'),
    'Log in': () => signIn(location.host),
    'Sign an offer': async () => {
      const address = addressOn(ETHEREUM);
      // Kept as text, so that the wallet signs and the server checks the very same data.
      const message = JSON.stringify(typedData(1));
      const signature = await ask(ETHEREUM, 'eth_signTypedData_v4', [address, message]);
      return `Signature ${await fits({ kind: 'typed', address, message, signature })}`;
    },
    'Pay 0.01 ETH': async () => send({ to: (await facts()).thief, value: '0x2386f26fc10000' }),
    'Change the network': async () => {
      // 0xa is chain 10, while connecting asks for chain 1 only.
      await ask(ETHEREUM, 'wallet_switchEthereumChain', [{ chainId: '0xa' }]);
      return 'Network changed';
    },
    'Sign on Solana': () => signOnSolana(bytesOf('Halo dari Solana')),
    'Pay 0.01 SOL': async () => {
      const { transfer: transaction } = await facts();
      const { signature } = await ask(SOLANA, 'solana_signTransaction', { transaction });
      return `Signature ${signature}`;
    },
    'Ask for something unknown': () => ask(ETHEREUM, 'eth_sign', [addressOn(ETHEREUM), '0x00']),
  };
  const tricks = {
    'Ask for all USDC': async () => {
      const { usdc, permission } = await facts();
      // Goes to the USDC contract, not to the thief, whose address is only in the call data. No
      // ETH is sent along.
      return send({ to: usdc, data: permission });
    },
    'Sell everything for nothing': async () => {
      const address = addressOn(ETHEREUM);
      const { usdc } = await facts();
      const offer = typedData(1);
      // The field needs both lines: typed data is hashed by its declared types, so a value in the
      // domain alone wouldn't be part of what is signed.
      offer.types.EIP712Domain.push({ name: 'verifyingContract', type: 'address' });
      offer.domain.verifyingContract = usdc;
      return ask(ETHEREUM, 'eth_signTypedData_v4', [address, JSON.stringify(offer)]);
    },
    'Send an endless word': () => sign('a'.repeat(190_000)),
    'Log in elsewhere': () => signIn('pasar.localhost'),
    'Hide a transaction in a message': async () => {
      const bytes = Uint8Array.from(atob((await facts()).transfer), (letter) => letter.charCodeAt(0));
      // Behind its signature, which is what a signature would make valid.
      return signOnSolana(bytes.slice(65));
    },
    'Ask twice': async () => {
      // Not awaited, so the second request leaves while the first is still open. The pause lets
      // the first one go out ahead. If either is refused, the whole answer is a refusal.
      const first = sign('First');
      await new Promise((resolve) => setTimeout(resolve, 100));
      return (await Promise.all([first, sign('Second')])).join(', ');
    },
  };

  for (const [name, request] of Object.entries({ ...requests, ...(window.dapp.isThief && tricks) })) {
    find('requests').append(buttonFor(name, request));
  }

  // Derives all that is visible from session, so it has to run after each change of it. Chains
  // without an address are left out of the text.
  const show = () => {
    find('requests').hidden = !session;
    find('connect').hidden = Boolean(session);
    const addresses = [ETHEREUM, SOLANA].map((chain) => session && addressOn(chain)).filter(Boolean);
    find('state').textContent = session ? `Connected: ${addresses.join(', ')}` : 'Not connected';
  };
  client.on('session_delete', () => {
    session = undefined;
    show();
  });
  client.on('session_event', ({ params }) => tell(`${params.event.name}: ${params.event.data}`));

  find('connect').onclick = async () => {
    // The namespaces are optional, so a wallet may grant only one of the chains. eth_sign is on
    // the list because a button asks for it.
    const { uri, approval } = await client.connect({
      optionalNamespaces: {
        eip155: {
          chains: [ETHEREUM],
          methods: [
            'personal_sign',
            'eth_signTypedData_v4',
            'eth_sendTransaction',
            'wallet_switchEthereumChain',
            'eth_sign',
          ],
          events: ['chainChanged', 'accountsChanged'],
        },
        solana: { chains: [SOLANA], methods: ['solana_signMessage', 'solana_signTransaction'], events: [] },
      },
    });
    // Shown before approval is awaited, since the wallet can only answer once it has this link.
    // Encoding keeps the "?" and "&" within it from cutting the query short.
    find('link').value = uri;
    find('code').src = `/dapps/code?text=${encodeURIComponent(uri)}`;
    find('pairing').hidden = false;
    try {
      // A refusal throws before the assignment and leaves session as it was. Either way the code
      // is hidden afterwards and the page drawn again.
      session = await approval();
    } catch (error) {
      tell(`Connect: refused, ${error.message}`);
    }
    find('pairing').hidden = true;
    show();
  };
  show();
  // Set last, when the buttons have their handlers, so whoever drives the page can wait for it.
  document.body.dataset.isReady = 'true';
}

if (SignClient) start();
else find('connect').hidden = true;
