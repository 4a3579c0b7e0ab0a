import { useNavigation } from '@react-navigation/native';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  title: string;
  /** For a form without an edge of its own. */
  isPadded?: boolean;
  children: ReactNode;
};

/** A form that fills the page, and scrolls with the keyboard. */
export function FormPage({ title, isPadded = false, children }: Props) {
  useNavigationHeader({ navigation: useNavigation(), title });
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={120}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, padding: isPadded ? 16 : 0 }}
      >
        {children}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
