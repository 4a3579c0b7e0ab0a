import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** Choices side by side, which move sideways where they need more room. */
export const PillRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 8 }}>
    {children}
  </ScrollView>
);
