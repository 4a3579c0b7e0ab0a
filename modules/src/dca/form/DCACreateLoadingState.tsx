import { Placeholder, PlaceholderLine } from 'packages/components/loaders';

/** In the place of a form that is on its way. */
export const DCACreateLoadingState = () => (
  <Placeholder style={{ padding: 16 }}>
    <Group title={20} height={45} />
    <Group title={30} height={80} />
    <Group title={20} height={45} />
  </Placeholder>
);

const Group = ({ title, height }: { title: number; height: number }) => (
  <>
    <PlaceholderLine width={title} height={15} />
    <PlaceholderLine height={height} style={{ marginBottom: 24 }} />
  </>
);
