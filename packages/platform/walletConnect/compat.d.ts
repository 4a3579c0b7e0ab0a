/** It has no types, and is only loaded for what it does. */
declare module '@walletconnect/react-native-compat';
