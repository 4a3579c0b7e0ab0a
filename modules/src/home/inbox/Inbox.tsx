/*
 * Lays the inbox out as three tabs and keeps the index of the open one. Only the tab for messages
 * can carry a count, which comes from the same content cards that its list shows. Leaving the
 * inbox marks those cards as stale in the query cache, so whoever else reads them gets fresh ones.
 */
import { useQueryClient } from '@tanstack/react-query';
import { INBOX_CONTENT_CARD_QUERY_KEY, useQueryContentCards } from 'modules/announcements/cards/public';
import { Box, Text } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useEffect, useState } from 'react';
import { ActivityTab } from './ActivityTab';
import { InformationTab } from './InformationTab';
import { Notices } from './Notices';

const tabs = [
  { key: 'information', title: 'inbox.tab.app_notifications', testID: 'information-tab' },
  { key: 'account', title: 'home.navigation.settings', testID: 'account-tab' },
  { key: 'activity', title: 'inbox.tab.system', testID: 'activity-tab' },
];

/**
 * Stands outside the component, so it is the same function at each drawing. A key that is neither
 * of the two named here ends at the activity tab.
 */
const renderScene = ({ route }: { route: { key: string } }) => {
  if (route.key === 'information') return <InformationTab />;
  return route.key === 'account' ? <Notices type="global" /> : <ActivityTab />;
};

/** All that the customer has been told. */
export function Inbox() {
  const client = useQueryClient();
  const { unreadCount } = useQueryContentCards();
  const [index, setIndex] = useState(0);
  // Reads the messages anew on leaving, so that the dot on the home goes once they are read.
  useEffect(() => () => void client.invalidateQueries({ queryKey: [INBOX_CONTENT_CARD_QUERY_KEY] }), [client]);

  // Drawn only when the count is above zero. It is at least 20 wide, a circle for one digit, and
  // grows sideways for longer numbers.
  const badge = (
    <Box
      minWidth={20}
      height={20}
      px="xxxs"
      borderRadius="full"
      bg="alertDanger"
      alignItems="center"
      justifyContent="center"
    >
      <Text variant="label10" fontFamily="Inter-SemiBold" color="staticLight">
        {unreadCount}
      </Text>
    </Box>
  );
  return (
    <TabViewContainer
      routes={tabs.map((tab) => (tab.key === 'information' && unreadCount > 0 ? { ...tab, badge } : tab))}
      currentIndex={index}
      onIndexChange={setIndex}
      renderScene={renderScene}
      lazy
    />
  );
}
