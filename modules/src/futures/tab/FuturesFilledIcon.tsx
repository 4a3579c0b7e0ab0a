import { DovraProFutures } from 'packages/icons';
import type { ComponentProps } from 'react';

export const FuturesFilledIcon = (props: ComponentProps<typeof DovraProFutures>) => (
  <DovraProFutures {...props} strokeWidth={2.5} />
);
