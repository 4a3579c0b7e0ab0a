import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';

const { OFFCHAIN_RECEIVE, OFFCHAIN_SEND, ONCHAIN_RECEIVE, ONCHAIN_SEND, TRANSFER } = ProProductFeatureControl;

/** Either way of sending or receiving is enough to enter. */
const ways = new Map([
  ['send', [ONCHAIN_SEND, OFFCHAIN_SEND]],
  ['receive', [ONCHAIN_RECEIVE, OFFCHAIN_RECEIVE]],
]);

type Target = { token?: string; network?: string };

/** Tells whether a customer may open a feature of Pro. Moving money between their own wallets is never switched off. */
export function useIsFeatureEntryAllowed() {
  const { getFeatureStatus } = useFeatureControl();
  return (feature: string, target?: Target): boolean =>
    feature === TRANSFER ||
    (ways.get(feature) ?? [feature]).some((way) => getFeatureStatus(way, target) === FeatureFlagStatus.LIVE);
}
