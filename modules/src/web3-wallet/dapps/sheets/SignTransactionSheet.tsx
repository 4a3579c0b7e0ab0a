/*
 * Fetches nothing itself: it waits for the preview promise it is given and keeps the result in
 * state. The balance changes, the danger notice, the fee and the readiness of the decision all
 * follow from that state. A rejected promise ends in `onFailed`, with nothing to confirm.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders';
import { Box } from 'packages/tessel-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Preview } from '../signing/work';
import type { Dapp } from '../who/dapp';
import { BalanceChanges } from './BalanceChanges';
import { DangerNotice } from './DangerNotice';
import { DappHead, nameOf } from './DappHead';
import { Decision } from './Decision';
import { FeeRow } from './FeeRow';

type Props = {
  dapp: Dapp;
  /** On its way from the exchange. */
  preview: Promise<Preview>;
  /**
   * Gets the very preview that was shown, so that the ids signed afterwards belong to the call the
   * customer has read.
   */
  onConfirm: (preview: Preview) => void;
  onFailed: () => void;
  onReject: () => void;
};

/** What a transaction would do and cost. Until that is known, nobody can say yes. */
export function SignTransactionSheet({ dapp, preview: coming, onConfirm, onFailed, onReject }: Props) {
  const [preview, setPreview] = useState<Preview>();
  // As an effect event it calls the latest `onFailed`, without a new callback making the effect
  // run again.
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    // Drops a result that comes after the sheet has gone or `coming` was replaced: an old promise
    // neither sets the preview nor reports a failure.
    let isOpen = true;
    coming.then(
      (come) => isOpen && setPreview(come),
      () => isOpen && fail(),
    );
    return () => {
      isOpen = false;
    };
  }, [coming]);

  // A great danger counts wherever it stands in the list.
  const danger = preview?.call.summary.firewall?.risks.find(({ severity }) => severity === 'high');
  return (
    <Box px="m" pt="xs" pb="m" gap="l">
      <DappHead dapp={dapp} title={nameOf(dapp)} />
      {preview ? <BalanceChanges call={preview.call} /> : <Coming />}
      {danger && <DangerNotice title={danger.title ?? ''} text={danger.description} />}
      {preview && <FeeRow fee={preview.fee} />}
      <Decision isReady={preview !== undefined} onConfirm={() => preview && onConfirm(preview)} onReject={onReject} />
    </Box>
  );
}

const Coming = () => (
  <Placeholder>
    <PlaceholderLine width={40} />
    <PlaceholderLine height={64} />
    <PlaceholderLine noMargin height={40} />
  </Placeholder>
);
