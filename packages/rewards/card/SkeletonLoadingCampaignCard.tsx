/*
 * Stands in for a campaign card while campaigns load, with a block for the picture and lines for
 * the texts.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';
import { memo } from 'react';

/**
 * Takes no props, so memo spares it a redraw whenever its parent renders.
 */
export const SkeletonLoadingCampaignCard = memo(function SkeletonLoadingCampaignCard() {
  return (
    <Box borderWidth={1} borderColor="canvasSecondary" borderRadius="s" mb="xl" overflow="hidden">
      <Placeholder>
        <Box height={150} bg="canvasSecondary" />
        <Box p="m" pb="xxxs">
          <PlaceholderLine height={24} width={32} />
          <PlaceholderLine />
          <PlaceholderLine width={30} />
          <PlaceholderLine width={20} />
        </Box>
      </Placeholder>
    </Box>
  );
});
