import { useNavigation } from '@react-navigation/native';
import { FAQList } from 'modules/home/faq/FAQList';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';

/** The home's questions and answers alone; whoever has put them away there finds nothing here either. */
export default function DebugFAQScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'FAQ' });
  return (
    <ScreenContainer safeAreaTop={false} pt="m">
      <FAQList />
    </ScreenContainer>
  );
}
