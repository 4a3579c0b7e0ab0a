/*
 * Asks an outside service for the public IP address, and turns every failure, an empty answer
 * among them, into one error for the caller to handle.
 */
import { publicIpAddress } from 'packages/network/outsideAddresses';
import { instance } from 'packages/network/outsideClient';

/** Nobody who asks for help should wait for this. */
const TIMEOUT_MS = 3000;

export async function getPublicIpAddress(): Promise<string> {
  try {
    const { data } = await instance.get<{ ip: string }>(publicIpAddress()!, {
      params: { format: 'json' },
      timeout: TIMEOUT_MS,
    });
    if (!data.ip) throw new Error();
    return data.ip;
  } catch {
    throw new Error('Unable to get IP Address');
  }
}
