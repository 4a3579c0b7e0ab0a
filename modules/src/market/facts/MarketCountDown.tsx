/*
 * Tells when trading of an upcoming coin opens, as a sentence and, if the listing date can be
 * parsed, as a running clock. Once the time has come the clock has the coin catalogue fetched
 * again, and a coin that is no longer upcoming there gets its trading blocks instead.
 */
import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { useAskUntil } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { timeUntil } from 'packages/utils/timeUntil';
import { Fragment, useEffect, useState } from 'react';
import { useListingText } from '../list/useListingText';

/** When trading of an announced coin opens, and how long that is from now. The page takes its place once it has. */
export function MarketCountDown({ wallet: { listingDate } }: { wallet: SupportedCurrency }) {
  const opening = useListingText(listingDate);
  return (
    <Box alignItems="center" gap="m" p="m" pt="xl">
      <Text textAlign="center">{opening}</Text>
      {listingDate !== undefined && !Number.isNaN(Date.parse(listingDate)) && <Clock until={listingDate} />}
    </Box>
  );
}

function Clock({ until }: { until: string }) {
  const [now, setNow] = useState(Date.now);
  const catalogue = useQueryWallets(true);
  useAskUntil(now >= Date.parse(until), () => catalogue.refetch());
  useEffect(() => {
    // The time is read anew on each tick and not counted down, so ticks that come late or are
    // skipped do not add up to a wrong clock.
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" accessibilityRole="timer">
      {timeUntil(Date.parse(until), now).map((part, index) => (
        <Fragment key={index}>
          {index > 0 && <Text variant="h3">:</Text>}
          <Box
            minWidth={48}
            minHeight={48}
            px="xs"
            alignItems="center"
            justifyContent="center"
            borderWidth={1}
            borderColor="canvasOutline"
            borderRadius="s"
          >
            <Text variant="h3">{part}</Text>
          </Box>
        </Fragment>
      ))}
    </Box>
  );
}
