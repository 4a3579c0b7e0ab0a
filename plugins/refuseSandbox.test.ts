/*
 * Runs refuseSandbox on pairs of application id and address and checks whether it throws.
 */
import { refuseSandbox } from './refuseSandbox';

test.each([
  ['com.zevok.dovra', 'http://127.0.0.1:4700/retail', 'refused'],
  ['com.zevok.dovra', 'https://LOCALHOST:4700', 'refused'],
  ['com.zevok.dovra.staging', '/retail', 'refused'],
  ['com.zevok.dovra', 'https://api.dovra.test', 'built'],
  ['com.zevok.dovra.debug', '/retail', 'built'],
])('%s with the address %s is %s', (applicationId, address, outcome) => {
  const build = () => refuseSandbox(applicationId, { EXPO_PUBLIC_PRODUCTION_DOVRA_API_BASE_URL: address });
  // The text must occur in the error's message, so a refusal that doesn't name the setting fails
  // too.
  if (outcome === 'refused') expect(build).toThrow('EXPO_PUBLIC_PRODUCTION_DOVRA_API_BASE_URL');
  else expect(build).not.toThrow();
});
