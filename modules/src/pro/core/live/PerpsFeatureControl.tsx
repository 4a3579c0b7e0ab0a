import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ReactNode } from 'react';
import { useQueryPerpsInstruments } from '../futures/queries';
import { ProMaintenanceView } from '../maintenance/ProMaintenanceView';

type Props = {
  children: ReactNode;
  /** Shapes of what comes, until it is known whether futures are open. */
  loading?: ReactNode;
  color?: ColorToken;
};

/** In place of futures while none of their markets is live. */
export function PerpsMaintenance({ color }: Pick<Props, 'color'>) {
  const { t } = useTranslation();
  return (
    <ProMaintenanceView
      title={t('pro.futures.home.maintenance.title')}
      description={t('pro.futures.home.maintenance.desc')}
      color={color}
      scrollEnabled={false}
    />
  );
}

const isAnyLive = (instruments: { status?: string }[]) =>
  instruments.some(({ status }) => status === FeatureFlagStatus.LIVE);

/** For lists that have more in them than futures. */
export function useArePerpsClosed(): boolean {
  const { data } = useQueryPerpsInstruments();
  return data !== undefined && !isAnyLive(data);
}

/** Shows what belongs to futures only while at least one of their markets is live. */
export function PerpsFeatureControl({ children, loading, color }: Props) {
  const closed = <PerpsMaintenance color={color} />;
  return (
    <Section of={useQueryPerpsInstruments()} loading={loading} isWide empty={closed}>
      {(instruments) => (isAnyLive(instruments) ? children : closed)}
    </Section>
  );
}
