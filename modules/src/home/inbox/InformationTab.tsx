/*
 * Lists the content cards of the messaging service, with pills for the products that have some.
 * Cards not yet viewed are reported as viewed when the list arrives, and the list is then fetched
 * again to learn their new state. A press on a card opens its link, reports the click and asks for
 * the list once more. The chosen pill only filters the cards at hand and asks the service for
 * nothing.
 */
import { ContentCardProductType, productOf, useQueryContentCards } from 'modules/announcements/cards/public';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { useNavigateByLink } from 'packages/navigation/links';
import { hasNoAnswer } from 'packages/network';
import { type ContentCard, messaging } from 'packages/platform/messaging';
import { Box, Image, Text, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useEffect, useState } from 'react';
import { K_TRACKING_DOVRA_PAGE_INBOX_CLICK_INBOX_ITEM } from './events';
import { labelOf, products, timeOf } from './labels';
import { ProductPills } from './ProductPills';

const { GLOBAL } = ContentCardProductType;

/** Messages of the messaging service. Whoever sees the list has seen them. */
export function InformationTab() {
  const { t } = useTranslation();
  const query = useQueryContentCards();
  // The effect below depends on these three, so a new list of cards is what sets it off again.
  const { data: cards, hasUnread, refetch } = query;
  const [selected, setSelected] = useState<string>(GLOBAL);
  useEffect(() => {
    // When the fetched list comes back with all cards viewed, it stops here, which ends the round
    // of report and fetch.
    if (!cards || !hasUnread) return;
    // Once for each list: a service that doesn't take the reports would be asked for ever.
    void Promise.all(
      cards.filter(({ viewed }) => !viewed).map(({ id }) => messaging.logContentCardImpression(id)),
    ).then(
      () => refetch({ cancelRefetch: false }),
      () => {},
    );
  }, [cards, hasUnread, refetch]);
  // Paging, refreshing and the empty view come from the whole query, while the data is replaced
  // below by the filtered cards.
  const list = useListOf(query, {
    empty: <EmptyState title={t('home.inbox.empty.title')} text={t('home.inbox.empty.desc')} />,
  });
  if (hasNoAnswer(query)) return <BasicErrorView retry={refetch} />;

  // The general pill is called "all" among the labels but GLOBAL among the cards, so its key is
  // swapped first. It stays if there is any card, the others only if a card belongs to them.
  // Without cards no option is left and the header goes too.
  const options = products
    .map(({ key, label }) => ({ key: key === 'all' ? GLOBAL : key, label }))
    .filter(({ key }) => (key === GLOBAL ? cards?.length : cards?.some((card) => productOf(card) === key)));
  // GLOBAL means no filter: it shows cards of every product, not just those that carry GLOBAL
  // themselves.
  const shown = selected === GLOBAL ? cards : cards?.filter((card) => productOf(card) === selected);
  return (
    <StyledFlatList
      {...list}
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <InformationInboxItem card={item} onRead={() => void refetch()} />}
      ListHeaderComponent={
        options.length ? <ProductPills options={options} selected={selected} onSelect={setSelected} /> : undefined
      }
    />
  );
}

function InformationInboxItem({ card, onRead }: { card: ContentCard; onRead: () => void }) {
  const { logEvent } = useTracking();
  const navigateByLink = useNavigateByLink();
  // The picture's height follows from this width: a column of 375 gives a picture 343 wide and
  // about 161 high.
  const width = useColumnWidth() - 32;
  // The time of creation is in seconds, hence the factor of 1000 before it becomes a Date.
  const { id, image, viewed, clicked, created, url } = card;
  // A card that is only an image has neither title nor description, so both stay undefined and
  // just the image, the dot and the last line are drawn.
  const [title, text] = card.type === 'ImageOnly' ? [] : [card.title, card.cardDescription];
  // Undefined for a card of no known product, in which case the last line shows the time alone.
  const product = labelOf(productOf(card));
  // The link is followed before the reports are sent, so a slow or failing service doesn't hold
  // the customer back.
  const open = async () => {
    logEvent(K_TRACKING_DOVRA_PAGE_INBOX_CLICK_INBOX_ITEM);
    if (url) navigateByLink(url);
    // A card that was viewed but not clicked still goes on, as the click has yet to be reported.
    if (viewed && clicked) return;
    // The list is read again only when both reports have gone through. If one fails, the press
    // handler swallows the error and the card keeps its look.
    await Promise.all([messaging.logContentCardClicked(id), messaging.logContentCardImpression(id)]);
    onRead();
  };
  return (
    <TouchableHighlight
      px="m"
      py="m"
      gap="xxs"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={() => void open().catch(() => {})}
    >
      {image ? (
        <Box borderRadius="xxs" overflow="hidden" mb="xs">
          <Image source={image} width={width} height={width * 0.46825} contentFit="cover" />
        </Box>
      ) : null}
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text flex={1} variant="label14" fontFamily={clicked ? 'Inter-Regular' : 'Inter-SemiBold'}>
          {title}
        </Text>
        {!viewed && <Box width={10} height={10} borderRadius="full" bg="alertDanger" />}
      </Box>
      {text ? (
        <Text variant="label14" color="inkSecondary">
          {text}
        </Text>
      ) : null}
      <Text variant="label12" color="inkTertiary">
        {[product, timeOf(new Date(created * 1000))].filter(Boolean).join(' • ')}
      </Text>
    </TouchableHighlight>
  );
}
