/** Numbers that nobody can foresee: for keys, ids and signatures. */
export { getRandomBytes, randomUUID } from 'expo-crypto';
