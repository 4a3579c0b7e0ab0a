import { ScannableCode } from 'modules/shared/controls/ScannableCode';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import type { ReactNode } from 'react';
import { NothingToReceiveWith } from './NothingToReceiveWith';
import { ReceiveAddressMemoSection } from './ReceiveAddressMemoSection';

type Place = {
  address: string;
  /** On networks where customers share one address, this is what makes the money theirs. */
  memo?: string;
};

type Props<Known extends Place> = {
  /** Null for whoever has to verify their identity first. */
  of: QueryState<Known | null>;
  /** What comes in, as its networks name it. */
  token: string;
  addressTestID: string;
  /** All that a sender has to mind. */
  children: (known: Known) => ReactNode;
};

/**
 * Where money comes in, to be scanned or copied. Give it the network as its `key`: nothing of the last one may stay, not for
 * a moment.
 */
export function DepositAddress<Known extends Place>({ of, token, addressTestID, children }: Props<Known>) {
  const { t } = useTranslation();
  return (
    <Section
      of={of}
      loading={<Address token={token} testID={addressTestID} />}
      failed={(retry) => (
        <ErrorCard
          title={t('receive.error.address.title', { tokenSymbol: token })}
          description={t('receive.error.address.label', { tokenSymbol: token })}
          ctaText={t('receive.error.address.cta', { tokenSymbol: token })}
          ctaAction={retry}
          style={{ margin: 16 }}
        />
      )}
      empty={<NothingToReceiveWith />}
    >
      {(known) =>
        known && (
          <>
            <Address token={token} testID={addressTestID} address={known.address} />
            {known.memo ? (
              <ReceiveAddressMemoSection
                title={t('pro.receive.address.memo.label')}
                text={known.memo}
                textTestId="lbl-memo-value"
                notes={t('receive.memo.warning', { currency: token })}
              />
            ) : null}
            {children(known)}
          </>
        )
      }
    </Section>
  );
}

/** Shapes of the right size while it is on its way. */
function Address({ token, testID, address }: { token: string; testID: string; address?: string }) {
  const { t } = useTranslation();
  const width = useColumnWidth();
  return (
    <>
      <Box alignItems="center" py="xl">
        <ScannableCode value={address} size={Math.round(width * 0.6)} />
      </Box>
      <ReceiveAddressMemoSection
        title={t('pro.receive.address.label', { token })}
        titleTestId="label-coin-deposit-address"
        text={address ?? ''}
        textTestId={testID}
        isLoading={!address}
      />
    </>
  );
}
