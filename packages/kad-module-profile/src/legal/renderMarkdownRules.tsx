/*
 * Adapts the engine's markdown rules to the legal pages. The caller supplies the navigation
 * function, which the engine's rules receive together with the name of the sub page; three rules
 * are then replaced, so the spread must come first.
 */
import {
  type HelpCategoryParams,
  isExternalLink,
  type MarkdownNode,
  type MarkdownRules,
  type MarkdownStyles,
  RenderMarkdownRules,
} from 'kad-engine';
import { Fonts } from 'kad-ui-library';
import { Text, View } from 'react-native';

const SUB_PAGE = 'module-profile-MarkdownCategories';

/** The engine's rules, but with running text: only a paragraph that holds a row is a view. */
export const renderMarkdownRules = (
  navigate: (route: typeof SUB_PAGE, params: HelpCategoryParams) => void,
): MarkdownRules => ({
  ...RenderMarkdownRules(navigate, SUB_PAGE),
  // Text lets its children flow and wrap as one paragraph, and here ignores the device's font
  // scaling. A paragraph with an internal link gets a View instead; one with only external links
  // stays text.
  textgroup: (node, children) =>
    isBlockLevelContent(node) ? (
      <View key={node.key}>{children}</View>
    ) : (
      <Text key={node.key} allowFontScaling={false} style={markdownStyles.body}>
        {children}
      </Text>
    ),
  strong: (node, children) => (
    <Text key={node.key} style={markdownStyles.strong}>
      {children}
    </Text>
  ),
  // A line break within a markdown paragraph becomes a no-break space, so "Terms" and "apply" on
  // two source lines read on as one.
  softbreak: (node) => <Text key={node.key}>{'\u00a0'}</Text>,
});

/**
 * Looks at direct children only: a link nested in bold text does not count, and an empty paragraph
 * gives false.
 */
const isBlockLevelContent = ({ children }: MarkdownNode) =>
  children.some(({ type, attributes }) => type === 'link' && !isExternalLink(attributes.href));

export const markdownStyles: MarkdownStyles = {
  body: { fontFamily: Fonts.OpenSansRegular400 },
  link: { fontFamily: Fonts.OpenSansExtraBold800, textDecorationLine: 'none', textAlign: 'left' },
  paragraph: { fontFamily: Fonts.OpenSansRegular400, textAlign: 'left', color: 'black' },
  strong: { fontFamily: Fonts.OpenSansBold700 },
  text: { color: 'black' },
};
