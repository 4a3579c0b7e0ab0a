import { Box } from 'packages/tessel-ui';
import { Cell, type CellProps } from 'packages/tessel-ui/cell/Cell';
import type { ComponentProps, ReactNode } from 'react';
import { W3WTokenLogo } from '../W3WTokenLogo';

type Props = Omit<CellProps, 'icon' | 'testIDProps'> &
  Pick<ComponentProps<typeof W3WTokenLogo>, 'tokenImageUrl' | 'networkImageUrl' | 'isTokenHidden'> & {
    /** On the corner of its logo, in place of its network. */
    badge?: ReactNode;
    testId: NonNullable<CellProps['testIDProps']> & { card?: string };
  };

/** A row that begins with the logo of a token. Names of tokens are strangers' words: they never take more than their line. */
export function TokenItemCard({
  tokenImageUrl,
  networkImageUrl,
  isTokenHidden,
  badge,
  testId: { card, ...testIDProps },
  ...props
}: Props) {
  return (
    <Cell
      borderBottomWidth={0}
      {...props}
      icon={
        <Box>
          <W3WTokenLogo {...{ tokenImageUrl, networkImageUrl, isTokenHidden }} />
          {badge}
        </Box>
      }
      testIDProps={{ cell: card, ...testIDProps }}
    />
  );
}
