import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { FeatureFlagStatus, getFeatureStatus } from 'packages/navigation/featureControl';
import { Box } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { ReactNode } from 'react';
import { useExchangeStatus } from './useCheckFeatureControl';
import { useReloginPro } from './useReloginPro';

type Props = Omit<BoxProps, 'children'> & {
  /** A feature of `ProProductFeatureControl`; without one the exchange as a whole decides. */
  feature?: string;
  token?: string;
  /** Takes the place of a whole page during a maintenance. Without it the content stays, out of reach. */
  BlockerComponent?: ReactNode;
  /** False for content that stays readable while it can't be pressed. */
  dimmed?: boolean;
  withReloginAfterMaintenance?: boolean;
  children?: ReactNode | ((status: FeatureFlagStatus | undefined) => ReactNode);
};

const loading = (
  <Box flex={1} alignItems="center" justifyContent="center">
    <LoadingCircle />
  </Box>
);

/** Part of the Pro area, as far as the exchange offers it right now. */
export function FeatureControl({
  feature = '',
  token,
  BlockerComponent,
  dimmed,
  withReloginAfterMaintenance = false,
  children,
  ...layout
}: Props) {
  useReloginPro(withReloginAfterMaintenance);
  const exchange = useExchangeStatus();
  const status = getFeatureStatus(feature, { token });
  const draw = () => (typeof children === 'function' ? children(status) : children);

  if (status === FeatureFlagStatus.OFF) return null;
  if (status === FeatureFlagStatus.LIVE) return draw();
  if (!BlockerComponent) {
    return (
      // What isn't known yet is no maintenance, but no press may go out before it is.
      <DisabledArea {...layout} disabled dimmed={status !== undefined && dimmed}>
        {draw()}
      </DisabledArea>
    );
  }
  if (status === FeatureFlagStatus.MAINTENANCE) return BlockerComponent;
  return <Section of={exchange} loading={loading} failed={(retry) => <BasicErrorView retry={retry} />} />;
}
