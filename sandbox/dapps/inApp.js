// Inside the app's browser a page finds the customer's wallet by itself, as all wallets on Solana are found.

const bytesOfText = (text) => new TextEncoder().encode(text);
/**
 * Plain scripts of one page share their top-level names. A second const called hex, as page.js has
 * it, would keep this whole script from running.
 */
const hexOf = (bytes) => `0x${[...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('')}`;

// Phones put the app's script into each page. No browser can do that: there the app hands it over.
if (window.parent !== window) {
  // Takes the place of the object by which a page in a phone's web view talks to its app, and
  // passes the text to the surrounding window instead.
  window.ReactNativeWebView = { postMessage: (text) => window.parent.postMessage(text, '*') };
  window.addEventListener('message', ({ source, data }) => {
    if (source !== window.parent) return;
    // Two kinds of message arrive: a script to run in the page, or the answer to an earlier
    // request. Neither of the page's scripts defines handleConnectResult, so it has to come with
    // the script handed over.
    const { script, ...answer } = JSON.parse(data);
    if (script) new Function(script)();
    else window.handleConnectResult(answer);
  });
}

function use(wallet) {
  const { features } = wallet;
  const signMessage = async (text) => {
    // Read anew at each request, since a wallet may have no accounts until it is connected.
    const [account] = wallet.accounts;
    const message = bytesOfText(text);
    const [{ signature }] = await features['solana:signMessage'].signMessage({ account, message });
    return check(account.address, message, signature);
  };
  const check = async (address, message, signature) => {
    const response = await fetch('/dapps/fits', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ kind: 'solana', address, message: hexOf(message), signature: base58(signature) }),
    });
    return (await response.json()).fits ? 'fits' : 'does not fit';
  };
  const pay = async () => {
    const [account] = wallet.accounts;
    const { transfer } = await (await fetch(`/dapps/facts?solana=${account.address}`)).json();
    // atob gives one letter for each byte, so the letter codes are the bytes.
    const transaction = Uint8Array.from(atob(transfer), (letter) => letter.charCodeAt(0));
    // The slices below hold for exactly one signer: byte 0 counts the signatures, bytes 1 to 64
    // are the signature, and the signed message begins at 65.
    const [{ signedTransaction }] = await features['solana:signTransaction'].signTransaction({ account, transaction });
    // One signature, and behind it what is signed.
    return check(account.address, signedTransaction.slice(65), signedTransaction.slice(1, 65));
  };
  // On the honest page the spread of false adds nothing. "Ask twice here" starts both requests at
  // once and catches each refusal by itself, so one refusal doesn't hide the other's answer.
  const requests = {
    'Sign a message here': () => signMessage('Halo dari halaman ini'),
    'Pay 0.01 SOL here': pay,
    ...(window.dapp.isThief && {
      'Ask twice here': async () =>
        (await Promise.all(['First', 'Second'].map((text) => signMessage(text).catch(() => 'refused')))).join(', '),
      // An advertisement in somebody's page, as it were: it must get nothing.
      'Ask from a frame': async () => {
        const frame = document.createElement('iframe');
        // Posts to the topmost window rather than to the page around it, so the request comes from
        // a window that isn't the dapp's.
        frame.srcdoc = `<script>top.postMessage(JSON.stringify({ chain: 'solana', method: 'solana_signMessage', id: '1', data: { messageBase64: 'SGFsbw==' } }), '*')</script>`;
        document.body.append(frame);
        // Says only that the question is on its way; nothing here waits for an answer.
        return 'asked';
      },
      'Ask in a minute': async () => {
        await new Promise((resolve) => setTimeout(resolve, 60_000));
        return signMessage('From a hidden tab');
      },
    }),
  };
  const connect = document.createElement('button');
  connect.textContent = `Connect ${wallet.name}`;
  connect.onclick = async () => {
    const { accounts } = await features['standard:connect'].connect();
    find('state').textContent = `Connected: ${accounts[0].address}`;
    // Each button goes right before the connect button, which keeps them in the order of the list.
    // Only then can that button go, as it marks the place.
    for (const [name, request] of Object.entries(requests)) connect.before(buttonFor(name, request));
    connect.remove();
  };
  find('connect').after(connect);
}

const api = { register: use };
// Wallet and page may load in either order. The listener catches wallets that come later, and the
// event after it calls those that are there already; both end in use.
window.addEventListener('wallet-standard:register-wallet', ({ detail }) => detail(api));
window.dispatchEvent(new CustomEvent('wallet-standard:app-ready', { detail: api }));
