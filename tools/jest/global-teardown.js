// Kills the sandbox process, first dropping the listener that treats its exit as failure.
module.exports = () => {
  globalThis.sandboxProcess?.removeAllListeners('exit');
  globalThis.sandboxProcess?.kill();
};
