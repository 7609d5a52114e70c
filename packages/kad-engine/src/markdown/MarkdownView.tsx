/*
 * Draws markdown as React Native elements. The text is parsed into a tree, and the tree is walked
 * from the body down. A node adds its text style to the one it inherited, has its children
 * rendered, and is then drawn by the caller's rule for its type or, without one, by the default
 * drawing. Text styles travel down the walk and end on spans, while box styles belong to views and
 * are not inherited.
 */
import { Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Image, Text, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { openExternalUrl } from '../links/externalLinks';
import { type MarkdownNode, type MarkdownNodeType, markdownTree } from './markdownTree';

/** Renders a node around its rendered children; the element carries the node's key. */
export type MarkdownRule = (node: MarkdownNode, children: ReactNode[]) => ReactNode;
export type MarkdownRules = Partial<Record<MarkdownNodeType, MarkdownRule>>;
export type MarkdownStyles = Partial<Record<MarkdownNodeType, TextStyle>>;

interface MarkdownViewProps {
  content: string;
  /** Replace the rendering of some kinds of node. */
  rules?: MarkdownRules;
  /** How texts look inside a kind of node. */
  styles?: MarkdownStyles;
}

export function MarkdownView({ content, rules = {}, styles = {} }: MarkdownViewProps) {
  const renderNode = (node: MarkdownNode, inheritedStyle: TextStyle): ReactNode => {
    // Later spreads win: the caller's style for a type beats the default for that type, and both
    // beat what came from above. Italic text in a first-level heading changes its font but keeps
    // size 28. A caller's size for `body` does not reach that heading, which sets its own.
    const textStyle = { ...inheritedStyle, ...textStyles[node.type], ...styles[node.type] };
    const children = node.children.map((child) => renderNode(child, textStyle));
    const rule = rules[node.type];
    // Children are rendered before the rule is asked, so a rule may wrap or drop them. It is not
    // given the text style; that reaches the screen only through children drawn by default.
    return rule ? rule(node, children) : renderDefault(node, children, textStyle);
  };
  return renderNode(markdownTree(content), {});
}

function renderDefault(node: MarkdownNode, children: ReactNode[], textStyle: TextStyle) {
  const { type, key, content, attributes } = node;
  switch (type) {
    case 'text':
    case 'code_inline':
    case 'code_block':
    case 'fence':
      return <Span key={key} style={textStyle} children={content} />;
    case 'softbreak':
      return <Span key={key} children=" " />;
    case 'hardbreak':
      return <Span key={key} children={'\n'} />;
    case 'textgroup':
    case 'strong':
    case 'em':
    case 's':
      return <Span key={key} style={textStyle} children={children} />;
    case 'link':
      return (
        <Span
          key={key}
          style={textStyle}
          role="link"
          onPress={() => openExternalUrl(attributes.href)}
          children={children}
        />
      );
    case 'image':
      return (
        <Image
          key={key}
          source={{ uri: attributes.src }}
          accessibilityLabel={attributes.alt}
          resizeMode="contain"
          style={{ width: '100%', height: 200 }}
        />
      );
    case 'list_item':
      // The mark, such as `3.` or a bullet, stands in its own column, and the children take the
      // rest of the width, so wrapped lines do not run under the mark.
      return (
        <View key={key} style={blockStyles.list_item}>
          <Span style={textStyle} children={content} />
          <View style={{ flex: 1 }}>{children}</View>
        </View>
      );
    default:
      // Types without a box style get a plain view. A rule line has no children and shows only
      // through its height and background.
      return <View key={key} style={blockStyles[type]} children={children} />;
  }
}

const Span = (props: TextProps) => <Text allowFontScaling={false} {...props} />;

const bold: TextStyle = { fontFamily: Fonts.OpenSansBold700 };
const code: TextStyle = { fontFamily: 'monospace' };

/**
 * Headings 4 to 6 set just the font, so they keep the size and line height they inherit.
 */
const textStyles: MarkdownStyles = {
  body: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, lineHeight: 22, color: theme.colors.charcoalbase },
  heading1: { ...bold, fontSize: 28, lineHeight: 35 },
  heading2: { ...bold, fontSize: 22, lineHeight: 28 },
  heading3: { ...bold, fontSize: 18, lineHeight: 24 },
  heading4: bold,
  heading5: bold,
  heading6: bold,
  strong: bold,
  em: { fontFamily: Fonts.OpenSansItalic400 },
  s: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
  code_inline: code,
  code_block: code,
  fence: code,
  th: bold,
};

/**
 * Cells share a row in equal parts, which lines up the columns of rows with equally many cells.
 */
const blockStyles: Partial<Record<MarkdownNodeType, ViewStyle & Pick<TextStyle, 'userSelect'>>> = {
  body: { userSelect: 'text' },
  paragraph: { marginVertical: 8 },
  blockquote: { paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: theme.colors.skyDark },
  list_item: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: theme.colors.skyDark },
  th: { flex: 1, padding: 8 },
  td: { flex: 1, padding: 8 },
  hr: { height: 1, marginVertical: 16, backgroundColor: theme.colors.skyDark },
};
