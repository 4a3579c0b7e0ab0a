import { ChainType } from './constants';

/** The longest address of any chain here. What is longer may be a wallet's key, and no pasted key goes anywhere. */
export const K_CONTRACT_ADDRESS_LENGTH = 44;

export const isContractAddress = (text: string): boolean =>
  /^[A-Za-z\d]{32,}$/.test(text.trim()) && text.trim().length <= K_CONTRACT_ADDRESS_LENGTH;

const SHORTEST = 42;

/** Whether the exchange can be asked what stands behind a text that was typed or searched for. */
export const canBeContract = (text: string): boolean => {
  const { length } = text.trim();
  return length >= SHORTEST && length <= K_CONTRACT_ADDRESS_LENGTH;
};

/** Solana's addresses differ by their capitals, all others don't. */
export const isSameAddress = (chainType: string, one = '', other = ''): boolean =>
  chainType === ChainType.solana ? one === other : one.toLowerCase() === other.toLowerCase();

export const joinTokenUrl = (base: string, part: string): string => `${base.replace(/\/$/, '')}/${part}`;
