/*
 * Draws one row of placeholder squares for the time the favourites load, and holds the column
 * count.
 */
import { DarkmodeSupportFade } from 'packages/components/loaders';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/**
 * The grid and the place of its tip use this number too, so all change together.
 */
export const COLUMNS = 4;

/** A row of favourites that are on their way. */
export const GridShapes = () => (
  <Placeholder Animation={DarkmodeSupportFade}>
    <Box flexDirection="row">
      {Array.from({ length: COLUMNS }, (_, place) => (
        <Box key={place} flex={1} alignItems="center">
          <PlaceholderLine noMargin height={48} style={{ width: 48, borderRadius: 8 }} />
        </Box>
      ))}
    </Box>
  </Placeholder>
);
