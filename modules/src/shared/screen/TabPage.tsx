import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import type { TabViewContainerProps } from 'packages/tessel-ui/tabs/types';
import { useEffect, useState } from 'react';

type Props = Omit<TabViewContainerProps, 'currentIndex' | 'onIndexChange'> & {
  title: string;
  /** The key of the tab to begin with. A link to another one opens that on the same page. */
  first?: string;
  /** Runs when the customer has chosen. */
  onChange?: (key: string) => void;
  safeAreaBottom?: boolean;
};

/** A page of nothing but tabs. */
export function TabPage({ title, first, onChange, safeAreaBottom = false, routes, ...tabs }: Props) {
  const [chosen, choose] = useState(first);
  useEffect(() => {
    if (first !== undefined) choose(first);
  }, [first]);
  useNavigationHeader({ navigation: useNavigation(), title });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={safeAreaBottom}>
      <TabViewContainer
        {...tabs}
        routes={routes}
        currentIndex={Math.max(
          0,
          routes.findIndex(({ key }) => key === chosen),
        )}
        onIndexChange={(index) => {
          const { key } = routes[index]!;
          choose(key);
          onChange?.(key);
        }}
      />
    </ScreenContainer>
  );
}
