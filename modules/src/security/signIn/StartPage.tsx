import { useNavigation } from '@react-navigation/native';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { type ReactNode, useLayoutEffect } from 'react';
import { PatternPage } from '../PatternPage';

type Props = { title: string; titleTestID: string; testID: string; children: ReactNode };

/** Where a log-in or an account starts. The ways on lie at its foot, under the thumb. */
export function StartPage({ children, ...page }: Props) {
  const navigation = useNavigation();
  useNavigationHeader({ navigation, backgroundColor: 'transparent' });
  // The page also stands in for others that need an account: their header is their own again once they show.
  useLayoutEffect(() => {
    navigation.setOptions({ headerTransparent: true });
    return () => navigation.setOptions({ headerTransparent: false });
  }, [navigation]);
  return (
    <PatternPage {...page}>
      <Box flex={1} minHeight={32} />
      <Box px="m" pb="m">
        {children}
      </Box>
    </PatternPage>
  );
}
