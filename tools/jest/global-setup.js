const { spawn } = require('node:child_process');
const path = require('node:path');

/** One exchange for the whole run; tests of one file use customers of their own. */
module.exports = () =>
  new Promise((resolve, reject) => {
    const sandbox = spawn(process.execPath, [path.join(__dirname, '../../sandbox/main.ts')], {
      env: { ...process.env, PORT: '0' },
    });
    globalThis.sandboxProcess = sandbox;
    sandbox.stdout.on('data', (text) => {
      const url = /http:\S+?(?=;)/.exec(String(text))?.[0];
      if (!url) return;
      process.env.SANDBOX_URL = url;
      resolve();
    });
    sandbox.on('exit', (code) => reject(new Error(`The sandbox ended with ${code}`)));
  });
