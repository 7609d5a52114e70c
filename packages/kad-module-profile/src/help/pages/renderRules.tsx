import type { MarkdownNode, MarkdownRule, MarkdownRules, safePush } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { StyledDivider } from '../../ui/StyledDivider';
import { FAQSearch } from '../search/FAQSearch';
import { getIcon, HelpLink } from './HelpLink';
import { ImageAutoScale } from './ImageAutoScale';
import { isCategoryTarget } from './linkRules';
import { WelcomeBanner } from './WelcomeBanner';

/** How help documents are drawn. Their authors steer the page with the words that are looked for here. */
export const renderRules = (
  navigate: typeof safePush,
  isCategoryPage = false,
  openingLinkText = '',
): MarkdownRules => ({
  softbreak: () => null,
  hardbreak: () => null,
  fence: ({ key, content }) => {
    if (content.includes('Help and Support')) return null;
    if (content.includes('background')) return <WelcomeBanner key={key} />;
    if (content.includes('type: search'))
      return <FAQSearch key={key} navigate={navigate} bottom={isCategoryPage ? 0 : 20} />;
    return null;
  },
  heading1: (node, children) => {
    const text = headingOf(node);
    if (!text || text.includes('HELP & SUPPORT')) return null;
    return (
      <View key={node.key}>
        <View style={styles.title}>
          <View accessible accessibilityRole="header" style={styles.titleText}>
            {children}
          </View>
          {getIcon(openingLinkText)}
        </View>
        {isCategoryPage && <StyledDivider marginVertical={16} />}
      </View>
    );
  },
  heading2: (node, children) => {
    const text = headingOf(node);
    if (!text) return null;
    return (
      <View key={node.key} style={[styles.block, !text.includes('Popular Categories') && styles.section]}>
        <Text
          role="heading"
          aria-level={2}
          allowFontScaling={false}
          style={text.includes('Popular Categories') && styles.popular}
        >
          {children}
        </Text>
      </View>
    );
  },
  heading3: () => null,
  link: ({ key, attributes, children }) => (
    <HelpLink key={key} target={attributes.href ?? ''} text={children[0]?.content ?? ''} navigate={navigate} />
  ),
  textgroup: (node, children) =>
    node.children.some(isView) ? (
      <View key={node.key}>{children}</View>
    ) : (
      <Text key={node.key} allowFontScaling={false} style={styles.text}>
        {children}
      </Text>
    ),
  paragraph: (node, children) => (
    <View key={node.key} style={styles.block}>
      {children}
    </View>
  ),
  bullet_list: list,
  ordered_list: list,
  image: ({ key, attributes: { src, alt } }) =>
    src?.trim() ? <ImageAutoScale key={key} source={src.trim()} alt={alt} /> : null,
});

const list: MarkdownRule = (node, children) => (
  <View key={node.key} style={styles.list}>
    {children}
  </View>
);

const headingOf = (node: MarkdownNode) => node.children[0]?.children.find(({ type }) => type === 'text')?.content;

/** Rows and pictures cannot stand inside a text. */
const isView = ({ type, attributes }: MarkdownNode) =>
  type === 'image' || (type === 'link' && isCategoryTarget(attributes.href ?? ''));

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  titleText: { flex: 1 },
  block: { marginHorizontal: 16, marginVertical: 5 },
  section: { marginTop: 16 },
  popular: { marginTop: 8, marginLeft: 16 },
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: theme.colors.charcoalbase },
  list: { margin: 10, paddingHorizontal: 10 },
});
