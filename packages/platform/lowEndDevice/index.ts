import { platformApiLevel, totalMemory } from 'expo-device';

const MIN_API_LEVEL = 26;
const MIN_MEMORY = 1_000_000_000;

/** Phones that a steady stream of requests would slow down. What a phone does not tell does not count against it. */
export const isLowEndDevice = () =>
  (platformApiLevel ?? MIN_API_LEVEL) < MIN_API_LEVEL || (totalMemory ?? Number.POSITIVE_INFINITY) <= MIN_MEMORY;
