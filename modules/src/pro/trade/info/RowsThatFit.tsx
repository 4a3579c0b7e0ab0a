import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { ChevronUp } from 'packages/icons/ChevronUp';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Makes the tab taller, for more of its rows, and small again. */
export type More = {
  isOpen: boolean;
  toggle: () => void;
  /** Keys of the texts for both. */
  labels: readonly [more: string, less: string];
};

type Props<Row> = {
  rows: Row[];
  /** How many there is room for. */
  places: number;
  more: More;
  children: (row: Row, index: number) => ReactNode;
};

/** The first rows of a list that doesn't scroll, and the way to more of them. */
export function RowsThatFit<Row>({ rows, places, more: { isOpen, toggle, labels }, children }: Props<Row>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <>
      {rows.slice(0, Math.max(0, places)).map(children)}
      {(rows.length > places || isOpen) && (
        <TouchableOpacity
          flexDirection="row"
          alignSelf="center"
          alignItems="center"
          gap="xxxs"
          height={20}
          hitSlop={12}
          onPress={toggle}
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
            {t(labels[isOpen ? 1 : 0])}
          </Text>
          <Chevron width={12} height={12} color={colors.productPrimary} />
        </TouchableOpacity>
      )}
    </>
  );
}
