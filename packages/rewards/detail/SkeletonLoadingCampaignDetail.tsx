/*
 * Draws grey blocks in the rough shape of the detail page while the campaign loads: banner, text
 * lines, button, divider and terms.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/**
 * The heights are fixed, so this needs updating by hand when the layout of `CampaignDetail`
 * changes.
 */
export const SkeletonLoadingCampaignDetail = () => (
  <Placeholder>
    <Box height={150} bg="canvasSecondary" />
    <Box p="m">
      <PlaceholderLine height={24} width={32} />
      <PlaceholderLine height={24} />
      <PlaceholderLine width={30} />
      <PlaceholderLine />
      <PlaceholderLine width={60} />
      <PlaceholderLine height={44} />
      <Box height={1} bg="canvasSecondary" my="m" />
      <PlaceholderLine />
      <PlaceholderLine />
      <PlaceholderLine width={80} />
    </Box>
  </Placeholder>
);
