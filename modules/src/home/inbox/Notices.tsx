/*
 * Draws the exchange's notices of one type as a list, with an optional head above them such as the
 * pills. The notices come from useQueryInbox page by page, and useListOf turns the state of that
 * query into the props of the list. Each notice is a row that logs the press and follows its path
 * in the app. Nothing here records that a notice was read.
 */
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { APP_SCHEME, useNavigateByLink } from 'packages/navigation/links';
import { hasNoAnswer } from 'packages/network';
import { Text, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { ReactElement } from 'react';
import type { InboxItem } from './api';
import { K_TRACKING_DOVRA_PAGE_INBOX_CLICK_INBOX_ITEM } from './events';
import { labelOf, ProductTypeTab, timeOf } from './labels';
import { useQueryInbox } from './useQueryInbox';

type Props = {
  /** Which notices, by the server's name. */
  type: string;
  /** Whether each says which area of the app it is about. */
  hasProducts?: boolean;
  /**
   * Stands above the list and scrolls with it. It isn't drawn when the error view takes the list's
   * place.
   */
  head?: ReactElement;
};

/** What the exchange has told the customer, newest first. */
export function Notices({ type, hasProducts = false, head }: Props) {
  const { t } = useTranslation();
  const query = useQueryInbox({ product_type: type });
  const list = useListOf(query, {
    empty: <EmptyState title={t('home.inbox.empty.title')} text={t('home.inbox.empty.desc')} />,
  });
  if (hasNoAnswer(query)) return <BasicErrorView retry={query.refetch} />;
  // Notices carry no id, so the key joins the place in the list with the time. Two of the same
  // moment thus stay apart.
  return (
    <StyledFlatList
      {...list}
      data={query.data}
      keyExtractor={({ created_at }, index) => `${index} ${created_at}`}
      renderItem={({ item }) => <Notice of={item} hasProduct={hasProducts} />}
      ListHeaderComponent={head}
    />
  );
}

function Notice({
  of: { title, body, created_at, deeplink, product_type },
  hasProduct,
}: {
  /**
   * Called "of" in the props and taken apart at once, so the row works with the single fields.
   */
  of: InboxItem;
  hasProduct: boolean;
}) {
  const { logEvent } = useTracking();
  const navigateByLink = useNavigateByLink();
  // False when the list doesn't want products, and then dropped from the last line. Otherwise a
  // missing or unknown product, or "all", reads as "All".
  const product = hasProduct && (labelOf(product_type) ?? ProductTypeTab.ALL);
  const open = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_INBOX_CLICK_INBOX_ITEM);
    // The scheme is put before the path without its leading slashes: "/wallet" and "//wallet" both
    // end in the scheme followed by "wallet". A notice without a path is logged but leads nowhere.
    if (deeplink) navigateByLink(`${APP_SCHEME}${deeplink.replace(/^\/+/, '')}`);
  };
  return (
    <TouchableHighlight
      px="m"
      py="m"
      gap="xxs"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={open}
      testID={testIDOf(title)}
    >
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {title}
      </Text>
      <Text variant="label14" color="inkSecondary">
        {body}
      </Text>
      <Text variant="label12" color="inkTertiary">
        {[product, timeOf(new Date(created_at))].filter(Boolean).join(' • ')}
      </Text>
    </TouchableHighlight>
  );
}

/** By these names tests find a log-in and a purchase. */
function testIDOf(title: string): string | undefined {
  // The log-in notice is known by its exact title in English or Indonesian, and both give the same
  // id.
  if (['Login from New Device', 'Login dari Perangkat Baru'].includes(title)) return 'lbl-login-dari-perangkat-baru';
  // "BTC Successfully Bought" is cut before the phrase and gives "BTC". For "Berhasil Membeli BTC"
  // the first cut leaves the title whole, so the second takes what follows the phrase, again
  // "BTC". Any other title has no second part and gets no id.
  const asset =
    title.split(' Successfully Bought')[0] !== title
      ? title.split(' Successfully Bought')[0]
      : title.split('Berhasil Membeli ')[1];
  return asset ? `lbl-${asset}-successfully-bought` : undefined;
}
