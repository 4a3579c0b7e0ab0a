import { Box } from 'packages/tessel-ui';

const HEIGHT = 62;
const KNOB = 8;

/** Fills from the top, in per cent; the knob at its end is there at 0 too. */
export const VerticalProgressBar = ({ progress }: { progress: number }) => (
  <Box width={KNOB} height={HEIGHT} bg="subduedProduct" borderRadius="xxs" overflow="hidden">
    <Box
      height={Math.max(KNOB, (HEIGHT * Math.min(progress, 100)) / 100)}
      justifyContent="flex-end"
      bg="productPrimary"
      borderRadius="xxs"
    >
      <Box
        width={KNOB}
        height={KNOB}
        bg="subduedProduct"
        borderWidth={1}
        borderColor="productPrimary"
        borderRadius="full"
      />
    </Box>
  </Box>
);
