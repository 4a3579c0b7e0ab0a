/** First element of a query's key in the cache; what the query depends on follows it. */
export const RetailQueryKeys = {
  AMPLITUDE_EXPERIMENT_QUERY_KEY: 'amplitude_experiment',
  DEVICE_USER_QUERY_KEY: 'device_user',
  DOVRA_USERNAME_BLOCKCHAIN_QUERY_KEY: 'tag_username',
  DOVRA_USERNAME_CHECK_QUERY_KEY: 'tag',
  DOVRA_USERNAME_QUERY_KEY: 'tag_me',
  KYC_PHONE_NUMBER_QUERY_KEY: 'kyc_phone_number',
  KYC_QUERY_KEY: 'kyc',
  SECURITY_BIOMETRIC_PROMP_QUERY_KEY: 'security_biometric_prompt',
  SECURITY_BIOMETRIC_SUPPORT_QUERY_KEY: 'security_biometric_support',
  TRANSACTIONS_QUERY_KEY: 'transactions',
  WALLET_BALANCE_QUERY_KEY: 'wallet_balance',
  WALLET_BALANCE_VALUES_QUERY_KEY: 'wallet_balance_values',
  WALLET_OBFUSCATED_QUERY_KEY: 'wallet_obfuscated',
  WALLET_SUPPORTED_CURRENCIES_QUERY_KEY: 'wallet_supported_currencies',
  WIDGET_QUERY_KEY: 'widget',
} as const;
