/*
 * Turns the fixed `channels` table into a list with a header per section and a card per channel.
 * Section titles are translation keys and pass through `t`; a channel's title and subtitle are
 * shown as they stand. The title is also the list key, so no two channels may share one. Pressing
 * a card logs its event and then hands its address to `openChannel`.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { SectionList } from 'packages/components/screen/SectionList';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { type Channel, channels, openChannel } from './channels';

/** Where customers meet us and each other. */
export function CommunityView() {
  const { t } = useTranslation();
  return (
    <SectionList
      sections={channels}
      keyExtractor={({ title }) => title}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { title, subtitle } }) => (
        <Box px="m" pt="xl" pb="s">
          <Text variant="h3" accessibilityRole="header">
            {t(title)}
          </Text>
          <Text variant="label14" color="inkSecondary" mt="xxxs">
            {t(subtitle)}
          </Text>
        </Box>
      )}
      renderItem={({ item }) => <CommunityItem {...item} />}
      ListFooterComponent={<Box height={50} />}
    />
  );
}

function CommunityItem({ title, subtitle, Icon, trackingEvent, url }: Channel) {
  const { logEvent } = useTracking();
  const open = () => {
    // Logged first, since opening the address may take the customer out of the app. The promise
    // can be dropped because `openChannel` catches its own failures.
    logEvent(trackingEvent);
    void openChannel(url);
  };
  return (
    <TouchableCard onPress={open} accessibilityRole="link" mx="m" mb="xs" shadowVariant="shadowXs" minHeight={64}>
      <Icon width={32} height={32} aria-hidden />
      <Box flex={1} ml="m">
        <Text variant="label16" fontFamily="Inter-SemiBold">
          {title}
        </Text>
        {subtitle ? (
          <Text variant="label12" color="inkTertiary">
            {subtitle}
          </Text>
        ) : null}
      </Box>
    </TouchableCard>
  );
}
