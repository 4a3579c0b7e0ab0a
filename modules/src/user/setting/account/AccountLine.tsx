import { Figure } from 'modules/shared/states/Figure';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** A dash says that there is none, so it waits for the answer. */
export const Value = <Data,>({
  of,
  children,
}: {
  of: QueryState<Data>;
  children: (data: Data) => string | undefined;
}) => (
  <Figure of={of} variant="label14" mt="xxxs">
    {(data) => children(data) || '-'}
  </Figure>
);

/** One thing that is known of the customer. */
export const Line = ({ children }: { children: ReactNode }) => (
  <Box py="m" borderBottomWidth={1} borderColor="outline">
    {children}
  </Box>
);
