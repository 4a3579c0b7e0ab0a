/*
 * Lists the market's events by day, each leading to its detail screen. One query feeds it all:
 * useListOf turns its state into props for the list, and the rows come from its data. The heading
 * stands outside the list, so it stays in place while the rows scroll and while they load or fail.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_VIEW_PAGE } from 'packages/tracking/events';
import { getMonthName } from 'packages/utils/dates';
import { useTabViewEvent } from '../useTabViewEvent';
import type { CryptoEvent } from './api';
import { EventHead } from './EventHead';
import { EventsFailed } from './EventsFailed';
import { useQueryCryptoEvents } from './queries';
import { getFirstSentence } from './sentiment';

/** The market's calendar. */
export function CalendarTab({ isTabActive = true }: { isTabActive?: boolean }) {
  const { t } = useTranslation();
  const events = useQueryCryptoEvents();
  // These are props for the list, not an element. They are spread first, so the data, keyExtractor
  // and renderItem written after them take precedence.
  const list = useListOf(events, {
    loading: (
      <Box p="xl" alignItems="center">
        <LoadingCircle />
      </Box>
    ),
    failed: (retry) => <EventsFailed error={events.error} retry={retry} style={{ margin: 16 }} />,
  });
  // Needs the flag because a tab can be mounted without being the one in view.
  useTabViewEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_VIEW_PAGE, isTabActive);
  return (
    <Box flex={1}>
      <Box px="m" pt="m" pb="xs" gap="xxxs">
        <Text variant="h3" accessibilityRole="header">
          {t('discover.title.events')}
        </Text>
        <Text variant="label14" color="inkSecondary">
          {t('discover.desc.events')}
        </Text>
      </Box>
      <StyledFlatList
        {...list}
        data={events.data}
        keyExtractor={idOf}
        renderItem={renderEvent}
        contentContainerStyle={{ paddingBottom: 64 }}
      />
    </Box>
  );
}

/**
 * This and renderEvent live outside the component, so the list gets the same functions on each
 * render and has no cause from them to draw its rows again. The id is turned into text because
 * list keys are strings.
 */
const idOf = ({ id }: CryptoEvent) => String(id);
const renderEvent = ({ item, index }: { item: CryptoEvent; index: number }) => (
  <CryptoEventCalendarItem data={item} index={index} />
);

function CryptoEventCalendarItem({ data, index }: { data: CryptoEvent; index: number }) {
  // Picks the name and description, which each event carries by language. The description is cut
  // to its first sentence and then to two lines.
  const language = useTranslation().i18n.language;
  // Day and month are read in the device's time zone, so an event close to midnight can stand
  // under different days in different places. getDate counts from 1 and is padded, 5 becoming
  // '05'; getMonth counts from 0, so getMonthName receives 0 for January.
  const start = new Date(data.start_date);
  // Only the id travels to the detail screen, not the event itself.
  return (
    <TouchableHighlight
      flexDirection="row"
      gap="m"
      px="m"
      py="s"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={() => void navigationService.navigate('CryptoEventDetailScreen', { eventId: data.id })}
      testID={`list-crypto-calendar-${index}`}
    >
      <Box width={40} alignItems="center">
        <Text variant="h3">{String(start.getDate()).padStart(2, '0')}</Text>
        <Text variant="label12" color="inkTertiary">
          {getMonthName(start.getMonth(), language)}
        </Text>
      </Box>
      <Box flex={1} gap="xxxs">
        <EventHead of={data} />
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={2}>
          {data.name[language]}
        </Text>
        <Text variant="label12" color="inkSecondary" numberOfLines={2}>
          {getFirstSentence(data.description[language])}
        </Text>
      </Box>
    </TouchableHighlight>
  );
}
