/*
 * Shows contacts in sections by first letter, each in a row that can be swiped to delete.
 * `groupByLetter` sorts and groups them, `useIsSwipeNew` decides whether one row demonstrates the
 * swipe, and pulling down refetches through `useGroupQuery`. Deleting is left to `onDelete`, which
 * gets the contact's name and a way to put the row back.
 */
import { SwipeableRow } from 'modules/shared/controls/SwipeableRow';
import { RefreshControl } from 'packages/components';
import { SectionList } from 'packages/components/screen/SectionList';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Separator, Text } from 'packages/tessel-ui';
import { type ReactElement, useMemo } from 'react';
import { groupByLetter } from './groupByLetter';
import { useIsSwipeNew } from './useIsSwipeNew';

type Props<Contact> = {
  contacts: Contact[];
  /** No two contacts share one. */
  nameOf: (contact: Contact) => string;
  renderContact: (contact: Contact) => ReactElement;
  /** Behind the end of each row; `close` puts the row back. */
  onDelete: (name: string, close: () => void) => void;
  /** Above all letters. */
  head?: ReactElement;
  /** Where there is nobody yet, and nothing above. */
  empty: ReactElement;
};

/** An address book by first letters. */
export function ContactList<Contact>({ contacts, nameOf, renderContact, onDelete, head, empty }: Props<Contact>) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const isSwipeNew = useIsSwipeNew();
  // Sorting runs again whenever `contacts` or `nameOf` is a new reference, so a `nameOf` written
  // inline by the caller would defeat the memo on each render.
  const sections = useMemo(() => groupByLetter(contacts, nameOf), [contacts, nameOf]);
  // The topmost row, the only one to demonstrate the swipe. With "adam" and "2nd phone" it is "2nd
  // phone", since digits come first. It is undefined for an empty book, where no row is rendered
  // to compare with it.
  const first = sections[0]?.data[0];
  return (
    <SectionList
      style={{ flex: 1 }}
      contentContainerStyle={{ flexGrow: 1 }}
      sections={sections}
      keyExtractor={(contact) => nameOf(contact as Contact)}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      ListHeaderComponent={head}
      renderSectionHeader={({ section }) => <ContactListHeading>{section.title}</ContactListHeading>}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: contact }) => (
        <SwipeableRow
          label={t('addressbook.popup.delete.button_delete')}
          isShown={isSwipeNew && contact === first}
          onPress={(close) => onDelete(nameOf(contact), close)}
        >
          {renderContact(contact)}
        </SwipeableRow>
      )}
      ListEmptyComponent={head ? undefined : empty}
    />
  );
}

/**
 * Has a background of its own, so that rows don't show through where a heading stays in place
 * above them.
 */
export const ContactListHeading = ({ children }: { children: string }) => (
  <Text variant="label12" color="inkTertiary" bg="canvasSecondary" px="m" py="xxs" accessibilityRole="header">
    {children}
  </Text>
);
