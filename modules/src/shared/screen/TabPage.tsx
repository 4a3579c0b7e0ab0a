import { useNavigation, useRoute } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import type { TabViewContainerProps } from 'packages/tessel-ui/tabs/types';
import { useState } from 'react';

type Props = Omit<TabViewContainerProps, 'currentIndex' | 'onIndexChange'> & {
  title: string;
  /** The key of the tab that the page's parameters ask for. Each navigation chooses once; from there on the customer does. */
  first?: string;
  /** Runs when the customer has chosen. */
  onChange?: (key: string) => void;
  safeAreaBottom?: boolean;
};

/** A page of nothing but tabs. */
export function TabPage({ title, first, onChange, safeAreaBottom = false, routes, ...tabs }: Props) {
  const { params } = useRoute();
  const [openedWith, setOpenedWith] = useState(params);
  const [chosen, choose] = useState(first);
  if (openedWith !== params) {
    setOpenedWith(params);
    if (first !== undefined) choose(first);
  }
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
