/*
 * Gives the gallery pages their common frame: a choice between two sample texts by current
 * language, a padded column, and titled groups to place in it.
 */
import i18n from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Sample texts come in both languages, since Indonesian ones run longer. */
export const say = (english: string, indonesian: string) => (i18n.language === 'id' ? indonesian : english);

export function Page({ children }: { children: ReactNode }) {
  return (
    <Box px="m" pt="xxl" pb="xxxl" gap="xxxl">
      {children}
    </Box>
  );
}

/**
 * Title and children share one column, so the gap also separates the children.
 */
export function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Box gap="s">
      <Text variant="h3">{title}</Text>
      {children}
    </Box>
  );
}
