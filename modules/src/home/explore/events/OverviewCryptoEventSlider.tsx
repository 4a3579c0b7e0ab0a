/*
 * Previews the market calendar on the overview page as a row of cards. The events come from the
 * shared calendar query, and the section wrapper chooses between placeholders, an error card with
 * a retry, and the cards. Pressing a card reports the click and opens the event by its id. The
 * see-all press is reported here too, but where it leads is up to the parent.
 */
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_CALENDAR_DETAILS,
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_CALENDAR,
} from 'packages/tracking/events';
import { getMonthName } from 'packages/utils/dates';
import { SectionHead } from '../SectionHead';
import type { CryptoEvent } from './api';
import { EventHead } from './EventHead';
import { EventsFailed } from './EventsFailed';
import { useQueryCryptoEvents } from './queries';

/**
 * The query's pages hold up to 10 events; the rest of what is loaded is simply not drawn here.
 */
const SHOWN = 4;
/**
 * Shared by the cards and their placeholders, so the row keeps its measure when the events arrive.
 */
const WIDTH = 175;

/** What comes next in the market's calendar. */
export function OverviewCryptoEventSlider({ onPressSeeAll }: { onPressSeeAll: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const events = useQueryCryptoEvents();
  return (
    <Box mt="xl" gap="xs">
      <SectionHead
        title={t('discover.title.events')}
        onPressSeeAll={() => {
          logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_CALENDAR);
          onPressSeeAll();
        }}
      />
      <Section
        of={events}
        loading={<Shapes />}
        failed={(retry) => <EventsFailed error={events.error} retry={retry} style={{ marginHorizontal: 16 }} />}
      >
        {(known) => (
          <CardRow
            data={known.slice(0, SHOWN)}
            keyExtractor={({ id }) => String(id)}
            renderItem={(event, index) => <CryptoEventSliderItem data={event} index={index} />}
            cardWidth={WIDTH}
          />
        )}
      </Section>
    </Box>
  );
}

function CryptoEventSliderItem({ data, index }: { data: CryptoEvent; index: number }) {
  const language = useTranslation().i18n.language;
  const { logEvent } = useTracking();
  // The day and month below are read in the device's time zone. The day is padded to two digits,
  // so the 5th reads as 05.
  const start = new Date(data.start_date);
  const name = data.name[language];
  const open = () => {
    const { id, sentiment, related_tokens } = data;
    // The name is reported in the language the customer sees, and the asset is the first related
    // coin, not the call-to-action coin that the event's page reports.
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_CALENDAR_DETAILS, {
      assetName: related_tokens[0],
      id,
      name,
      sentiment,
    });
    void navigationService.navigate('CryptoEventDetailScreen', { eventId: id });
  };
  return (
    <TouchableHighlight
      p="s"
      gap="xxs"
      borderWidth={1}
      borderColor="canvasOutline"
      borderRadius="s"
      onPress={open}
      testID={`list-crypto-event-${index}`}
    >
      <EventHead of={data} />
      <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={2} minHeight={44}>
        {name}
      </Text>
      <Text variant="label12" color="inkTertiary">
        {`${String(start.getDate()).padStart(2, '0')} ${getMonthName(start.getMonth(), language)}`}
      </Text>
    </TouchableHighlight>
  );
}

/**
 * Three cards of 175 make 525 plus the gaps, wider than a usual phone held upright. The overflow
 * is cut off, so the row looks like one that goes on.
 */
const Shapes = () => (
  <DarkmodeSupportFade>
    <Box flexDirection="row" gap="s" px="m" overflow="hidden">
      {[0, 1, 2].map((card) => (
        <PlaceholderLine key={card} height={108} noMargin style={{ width: WIDTH, borderRadius: 12 }} />
      ))}
    </Box>
  </DarkmodeSupportFade>
);
