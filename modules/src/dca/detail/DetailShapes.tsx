import { Placeholder, PlaceholderLine } from 'packages/components/loaders';

/** In the place of a plan that is on its way. */
export const DetailShapes = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    <PlaceholderLine width={60} height={34} />
    <PlaceholderLine width={40} style={{ marginBottom: 28 }} />
    <PlaceholderLine width={20} />
    <PlaceholderLine height={148} style={{ marginBottom: 28 }} />
    <PlaceholderLine width={20} />
    <PlaceholderLine height={90} />
  </Placeholder>
);
