import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { Refresh } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import type { ReactNode } from 'react';

type FigureProps<Data> = Omit<TextProps, 'children'> & {
  /** A query, or several joined by `combineQueries`. */
  of: QueryState<Data>;
  children: (data: Data) => ReactNode;
  /** In place of "We couldn't load this". */
  failedText?: string;
};

/**
 * A text with something that the server tells:
 * `<Figure of={balance} variant="h3">{(amount) => formatRupiah(amount)}</Figure>`.
 * Nothing stands in its place that could be taken for a figure.
 */
export function Figure<Data>({ of: state, children, failedText, ...props }: FigureProps<Data>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { hasFailed, retry } = useRetry(state);
  if (state.data !== undefined) return <Text {...props}>{children(state.data)}</Text>;
  if (!hasFailed) {
    return (
      <Text opacity={0.8} aria-busy {...props}>
        {t('loading.general')}
      </Text>
    );
  }
  const text = failedText ?? t('section_failed_to_load.title');
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      hitSlop={12}
      onPress={() => void retry()}
      accessibilityLabel={`${text}. ${t('section_failed_to_load.cta')}`}
    >
      {/* Words in the size of a headline figure would not fit its place. */}
      <Text flexShrink={1} {...props} variant={props.variant === 'label12' ? 'label12' : 'label14'}>
        {text}
      </Text>
      <Refresh width={16} height={16} color={colors.productPrimary} aria-hidden />
    </TouchableOpacity>
  );
}
