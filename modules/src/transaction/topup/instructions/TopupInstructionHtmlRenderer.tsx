/*
 * Fetches a web page of instructions and draws it with native text instead of a web view. Tag and
 * id styles come from the app's theme, while the page's own colours are ignored. Accordion items
 * in the markup are caught by the renderer for div tags and become collapsible cards. While the
 * page loads, placeholder lines stand in, and if it can't be fetched the `failed` element is
 * drawn.
 */
import {
  type CustomBlockRenderer,
  type Element,
  isDomElement,
  isDomText,
  type MixedStyleDeclaration,
  type Node,
  RenderHTML,
  TNodeRenderer,
} from '@native-html/render';
import { CollapsibleCard } from 'modules/shared/cards/CollapsibleCard';
import { commonStyles } from 'modules/shared/screen/commonStyles';
import { openWebViewScreen } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box, useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { type ReactElement, useMemo } from 'react';
import { StyleSheet } from 'react-native';

/**
 * Families that the renderer may take as present on the device; those used in the styles below
 * have to be among them.
 */
const fonts = ['Neue Haas Grotesk Display Pro', 'Inter', 'Inter-Regular', 'Inter-SemiBold'];
/**
 * The family is already the semibold cut, so the weight goes back to normal; otherwise the bold
 * that headings have by default would come on top.
 */
const strong = { fontFamily: 'Inter-SemiBold', fontWeight: 'normal' } as const;

/**
 * Compares whole class names, so a longer name that merely begins the same doesn't match. Gives
 * undefined for an element without a class.
 */
const hasClass = (node: Element, name: string) => node.attribs.class?.split(/\s+/).includes(name);

/**
 * The descendants in reading order, without the node itself, so a `find` on them gives the first
 * match from the top.
 */
const elementsIn = (node: Element): Element[] =>
  node.children.filter(isDomElement).flatMap((child) => [child, ...elementsIn(child)]);

/**
 * Joins the text at any depth: "Step " followed by a bold "1" gives "Step 1". Nodes that are
 * neither text nor element add nothing.
 */
const textOf = (node: Node): string =>
  isDomText(node) ? node.data : isDomElement(node) ? node.children.map(textOf).join('') : '';

/** Our site folds its steps up; a section of that kind becomes one of the app's own. */
const CustomDiv: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { tnode } = props;
  // The content must be a direct child of the item, whereas the heading may sit deeper.
  const content = tnode.children.find((child) => child.hasClass('elementor-tab-content'));
  // Other div tags, and items without content, are drawn the usual way.
  if (!tnode.hasClass('elementor-accordion-item') || !tnode.domNode || !content) return <TDefaultRenderer {...props} />;
  const heading = elementsIn(tnode.domNode).find((element) => hasClass(element, 'elementor-accordion-title'));
  const title = heading ? textOf(heading).trim() : '';
  // The content alone is drawn inside the card; drawing the whole item would repeat the heading.
  return (
    <Box borderTopWidth={1} borderColor="outline" px="m" testID={`lbl-${title}`}>
      <CollapsibleCard
        title={title}
        collapse
        renderContent={() => (
          <Box bg="canvasSecondary" borderRadius="s" p="s" mb="s" testID={`lbl-${title}-step`}>
            <TNodeRenderer tnode={content} renderIndex={0} renderLength={1} />
          </Box>
        )}
      />
    </Box>
  );
};

type Props = {
  uri: string;
  /** Stands in for a page that can't be read: a browser keeps those of other sites to itself. */
  failed: ReactElement;
};

/** Draws a page of our site with the app's own text and colours. */
export default function TopupInstructionHtmlRenderer({ uri, failed }: Props) {
  const { colors } = useTheme();
  const width = useColumnWidth();
  // Kept until the colours change, because the renderer does costly work again when it gets new
  // style objects.
  const look = useMemo(() => {
    // Later names win over earlier ones, and `strong`, spread last below, wins over the font of a
    // label style.
    const styled = (...names: (keyof typeof commonStyles)[]) =>
      StyleSheet.flatten(names.map((name) => commonStyles[name])) as MixedStyleDeclaration;
    return {
      baseStyle: { color: colors.inkPrimary, fontFamily: 'Inter-Regular' },
      tagsStyles: {
        h3: { ...styled('label16', 'mam'), ...strong },
        h4: { ...styled('label14', 'mvxxs', 'mhm'), ...strong },
        p: styled('label14'),
        li: styled('label14'),
        ol: styled('man'),
        ul: styled('man'),
        b: strong,
        strong,
        a: { color: colors.productPrimary },
      },
      idsStyles: {
        'dovra-deposit-how-to': { borderBottomWidth: 1, borderColor: colors.canvasSecondary },
        'dovra-warning-block': {
          ...styled('ptxs', 'pbs', 'prs', 'mbs', 'mhm', 'bram', 'bwam'),
          backgroundColor: colors.canvasSecondary,
          borderColor: colors.canvasSecondary,
        },
      },
    };
  }, [colors]);
  return (
    <RenderHTML
      source={{ uri }}
      contentWidth={width}
      systemFonts={fonts}
      {...look}
      // Ink of the page would vanish in the dark theme.
      ignoredStyles={colorStyles}
      ignoredDomTags={ignoredTags}
      ignoreDomNode={isReadingTime}
      renderers={renderers}
      renderersProps={rendererProps}
      remoteLoadingView={LoadingSteps}
      remoteErrorView={() => failed}
    />
  );
}

/**
 * This and the values below stand outside the component so that they stay the same objects from
 * one render to the next.
 */
const colorStyles: ('color' | 'backgroundColor')[] = ['color', 'backgroundColor'];
const ignoredTags = ['link', 'noscript'];
const renderers = { div: CustomDiv };
/**
 * A link opens in the app's web view screen, so the customer can come back to the steps.
 */
const rendererProps = {
  a: { onPress: (_event: unknown, address: string) => void openWebViewScreen(address) },
  ol: { markerTextStyle: commonStyles.label14 },
  ul: { markerTextStyle: commonStyles.label14 },
};

/**
 * Takes the reading time out of the page before it is drawn.
 */
const isReadingTime = (node: Node) =>
  isDomElement(node) && node.name === 'span' && Boolean(hasClass(node, 'rt-reading-time'));

const LoadingSteps = () => (
  <Placeholder style={{ margin: 16 }}>
    <PlaceholderLine height={20} />
    <PlaceholderLine height={20} />
  </Placeholder>
);
