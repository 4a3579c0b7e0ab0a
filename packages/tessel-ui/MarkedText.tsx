import { Trans } from 'packages/i18n';
import { Text, type TextProps } from './Text';
import type { ColorToken } from './theme/theme';

/** What stands out: words in bold, in a colour too, or a link that does something. */
type Mark = 'plain' | 'strong' | { color: ColorToken } | (() => void);

type Props = Omit<TextProps, 'children'> & {
  /** The key of a text like `I accept the <0>terms</0>`. Each language puts the marked words where they belong. */
  i18nKey?: string;
  /** The text itself, where the exchange sends it. */
  defaults?: string;
  values?: Record<string, unknown>;
  /** How `<0>`, `<1>` and so on are drawn. */
  marks: Mark[];
};

const drawn = (mark: Mark, index: number) => {
  if (mark === 'plain') return <Text key={index} />;
  if (mark === 'strong') return <Text key={index} fontFamily="Inter-SemiBold" color="inkPrimary" />;
  if (typeof mark === 'object') return <Text key={index} fontFamily="Inter-SemiBold" {...mark} />;
  return <Text key={index} fontFamily="Inter-SemiBold" color="productPrimary" onPress={mark} />;
};

/** A text with words that stand out. */
export const MarkedText = ({ i18nKey, defaults, values, marks, ...props }: Props) => (
  <Text {...props}>
    <Trans i18nKey={i18nKey} defaults={defaults} values={values} components={marks.map(drawn)} />
  </Text>
);
