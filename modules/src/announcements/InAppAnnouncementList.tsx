import { FeaturesSwitcherMode } from 'packages/config/constants';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { Box } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, useState } from 'react';
import { InAppAnnouncementCard } from './InAppAnnouncementCard';
import { isPlacedAt, type Place } from './placements';
import { useQueryInAppAnnouncements } from './useQueryInAppAnnouncements';

/** What the exchange has to say on this page; nothing, and no room for it, most of the time. */
export const InAppAnnouncementList = memo(function InAppAnnouncementList({
  width,
  ...place
}: Omit<Place, 'isWeb3'> & {
  /** The column's width, where that is narrower than usual. */
  width?: number;
}) {
  // An area says that it is the open one only after its home was drawn.
  const isWeb3 = retailAppStore((state) => state.appMode.currAppMode === FeaturesSwitcherMode.W3W);
  const { data = [] } = useQueryInAppAnnouncements(isWeb3);
  const column = useColumnWidth();
  // All of them at once: cards of one height lie in a row.
  const [isOpen, setIsOpen] = useState(false);
  const announcements = data.filter((announcement) => isPlacedAt(announcement, { ...place, isWeb3 }));
  if (announcements.length === 0) return null;
  return (
    <CardRow
      data={announcements}
      keyExtractor={({ id }) => id}
      cardWidth={(width ?? column) - 32}
      gap={8}
      renderItem={({ title = '', content = '', url, type }) => (
        <Box py="xs">
          <InAppAnnouncementCard
            {...{ title, content, url, isOpen }}
            type={type?.name}
            onToggle={() => setIsOpen(!isOpen)}
          />
        </Box>
      )}
    />
  );
});
