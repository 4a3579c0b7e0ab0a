import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';

const Logo = () => <PlaceholderMedia size={32} isRound style={{ marginRight: 16 }} />;

/** In the place of rows with a logo and two lines that are on their way. */
export const RowShapes = ({ length }: { length: number }) =>
  Array.from({ length }, (_, row) => (
    <Placeholder key={row} Left={Logo} style={{ height: 64, alignItems: 'center' }}>
      <PlaceholderLine width={40} />
      <PlaceholderLine width={20} noMargin />
    </Placeholder>
  ));
