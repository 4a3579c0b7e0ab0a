import { create } from 'zustand';

export const FeatureFlagStatus = { LIVE: 'LIVE', MAINTENANCE: 'MAINTENANCE', OFF: 'OFF' } as const;
export type FeatureFlagStatus = (typeof FeatureFlagStatus)[keyof typeof FeatureFlagStatus];

export const ProductFeatureControl = { RETAIL: 'retail' } as const;
export const ProProductFeatureControl = {
  OFFCHAIN_RECEIVE: 'offchain_receive',
  OFFCHAIN_SEND: 'offchain_send',
  ONCHAIN_RECEIVE: 'onchain_receive',
  ONCHAIN_SEND: 'onchain_send',
  STATUS: 'status',
  TRADE: 'trade',
  TRANSFER: 'transfer',
} as const;

type Statuses = Record<string, FeatureFlagStatus | undefined>;

export type ExchangeStatus = {
  status: FeatureFlagStatus;
  features: Statuses;
  tokens: Record<string, Statuses | undefined>;
  networks: Record<string, Record<string, Statuses | undefined> | undefined>;
};

type FeatureControlState = Omit<ExchangeStatus, 'status'> & {
  /** Undefined until the exchange has answered: that is no maintenance. */
  status: FeatureFlagStatus | undefined;
  /** Nothing is known because nobody answers. */
  hasFailed: boolean;
  setExchangeStatus: (part: Partial<ExchangeStatus>) => void;
};

/** What the Pro exchange offers right now. */
export const featureControlStore = create<FeatureControlState>()((set) => ({
  status: undefined,
  hasFailed: false,
  features: {},
  tokens: {},
  networks: {},
  setExchangeStatus: (part) => set(part),
}));

/** Reads the state of this moment without subscribing, so that long lists may ask for every row. */
export function getFeatureStatus(
  feature: string,
  { token, network }: { token?: string; network?: string } = {},
): FeatureFlagStatus | undefined {
  if (feature === ProductFeatureControl.RETAIL) return FeatureFlagStatus.LIVE;
  const { status, features, tokens, networks } = featureControlStore.getState();
  if (status !== FeatureFlagStatus.LIVE) return status;
  const featureStatus = features[feature] ?? FeatureFlagStatus.LIVE;
  if (featureStatus !== FeatureFlagStatus.LIVE || !token) return featureStatus;
  // An empty list of tokens means that none has been told yet, not that none is offered.
  if (Object.keys(tokens).length === 0) return undefined;
  // A token or network that the exchange does not list is not offered.
  return (network ? networks[token]?.[feature]?.[network] : tokens[token]?.[feature]) ?? FeatureFlagStatus.OFF;
}

/** Draws its caller anew whenever the exchange switches anything on or off. */
export function useFeatureControl() {
  const { status } = featureControlStore();
  return { status, getFeatureStatus };
}
