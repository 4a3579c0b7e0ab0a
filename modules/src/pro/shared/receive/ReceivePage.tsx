/*
 * Frames a page for receiving: a cell with the current way on top, the content below it, both in
 * one scroll view. Pulling down refetches the queries that `useGroupQuery` covers, and its flag
 * drives the spinner.
 */
import { useNavigation } from '@react-navigation/native';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Cell, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

type Props = {
  /**
   * Goes to the navigation header; the cell shows the title inside `way`.
   */
  title: string;
  /** The way of receiving that the page is about; a press leads to the others. */
  way: { icon: ReactNode; title: string };
  onChangeWay: () => void;
  wayTestID?: string;
  testID?: string;
  children: ReactNode;
};

/** Receives on one network, or by username. */
export function ReceivePage({ title, way, onChangeWay, wayTestID = 'btn-choose-network', testID, children }: Props) {
  const { isRefresh, refetchAll } = useGroupQuery();
  // `useNavigation` throws outside a navigator, so the page has to be rendered within a screen.
  useNavigationHeader({ navigation: useNavigation(), title });
  // `way` is spread first, so the cell's own props after it win.
  return (
    <ScreenContainer safeAreaTop={false} testID={testID}>
      <ScrollView
        contentContainerStyle={{ paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={() => void refetchAll()} />}
      >
        <Cell
          {...way}
          variant="cell-24"
          decoration={{ variant: 'icon-button' }}
          onPress={onChangeWay}
          testIDProps={{ cell: wayTestID }}
        />
        {children}
      </ScrollView>
    </ScreenContainer>
  );
}
