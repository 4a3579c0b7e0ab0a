import { RowShapes } from 'modules/shared/rows/RowShapes';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = { of: QueryState<unknown>; empty?: ReactNode };

/** In a list's place of tokens or networks: they are on their way, there are none, or nobody knows. */
export const TokenSection = ({ of, empty }: Props) => (
  <Section
    of={of}
    loading={
      <Box px="m">
        <RowShapes length={6} />
      </Box>
    }
    empty={empty}
    isWide
  />
);
