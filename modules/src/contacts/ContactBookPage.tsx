/*
 * Frames a list of contacts that the caller loads and draws. Section chooses between placeholder
 * rows, an error with a retry, and the list, while the button stands outside it and so can be
 * pressed in each of these states.
 */
import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactElement } from 'react';

/**
 * The contacts can be of any type, since the page never looks into one. `children` is called with
 * an empty list at every render, even while loading, so it must cope with that.
 */
type Props<Contact> = {
  title: string;
  of: QueryState<Contact[]>;
  addText: string;
  onAdd: () => void;
  /** Draws the list, also one without anybody. */
  children: (contacts: Contact[]) => ReactElement;
};

/** An address book, with a button that adds to it. */
export function ContactBookPage<Contact>({ title, of: contacts, addText, onAdd, children }: Props<Contact>) {
  useNavigationHeader({ navigation: useNavigation(), title });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={contacts}
        loading={
          <Box flex={1} p="m">
            <RowShapes length={6} />
          </Box>
        }
        failed={(retry) => <BasicErrorView retry={retry} />}
        empty={children([])}
      >
        {children}
      </Section>
      <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
        <Button onPress={onAdd} testID="btn-add-new-address">
          {addText}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
