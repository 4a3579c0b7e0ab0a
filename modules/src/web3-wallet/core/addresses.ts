import { mayBeKey } from 'packages/utils/mayBeKey';
import { ChainType } from './constants';

export const isContractAddress = (text: string): boolean => /^[A-Za-z\d]{32,}$/.test(text.trim()) && !mayBeKey(text);

const SHORTEST = 42;

/** Whether the exchange can be asked what stands behind a text that was typed or searched for. */
export const canBeContract = (text: string): boolean => text.trim().length >= SHORTEST && !mayBeKey(text);

/** Solana's addresses differ by their capitals, all others don't. */
export const isSameAddress = (chainType: string, one = '', other = ''): boolean =>
  chainType === ChainType.solana ? one === other : one.toLowerCase() === other.toLowerCase();

export const joinTokenUrl = (base: string, part: string): string => `${base.replace(/\/$/, '')}/${part}`;
