/*
 * Supplies the rules that turn help and legal texts into app pages, with styled headings, spaced
 * blocks and links drawn as rows. MarkdownView calls a rule with the node and its rendered
 * children; types without a rule here keep their default drawing. Links are sorted by address:
 * those that leave the app open outside, and the others call `navigate` with parameters read from
 * the address and the link text.
 */
import { openLink } from 'kad-platform/links';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronArrow } from '../icons/storeIcons';
import { isExternalLink, openExternalUrl } from '../links/externalLinks';
import { isSubscriptionActive } from '../loyalty/isSubscriptionActive';
import { useStoreState } from '../store/hooks';
import { categoryOf, type HelpCategoryParams } from './helpCategory';
import type { MarkdownRule, MarkdownRules } from './MarkdownView';
import type { MarkdownNode } from './markdownTree';

/** How help and legal texts are rendered. A link to another document opens it in the caller's content screen. */
export function RenderMarkdownRules<Name extends string>(
  navigate: (route: NoInfer<Name>, params: HelpCategoryParams) => void,
  contentRoute: Name,
): MarkdownRules {
  return {
    // Text groups are views in these rules, so their parts stack as blocks, and a break between
    // them has nothing to separate.
    softbreak: () => null,
    hardbreak: () => null,
    // Fenced blocks are notes for the app, not text.
    fence: () => null,
    heading1: (node) => <Heading key={node.key} text={headingOf(node)} level={1} size={28} />,
    heading2: (node) => <Heading key={node.key} text={headingOf(node)} level={2} size={22} />,
    heading3: (node) => <Heading key={node.key} text={headingOf(node)} level={3} size={18} />,
    // The text inside still carries the text style for `s`, since styles are merged before rules
    // run. DocumentPage removes the strike line through its own default styles.
    s: (node, children) => <View key={node.key}>{children}</View>,
    textgroup: (node, children) => <View key={node.key}>{children}</View>,
    paragraph: (node, children) => (
      <View key={node.key} style={styles.block}>
        {children}
      </View>
    ),
    bullet_list: list,
    ordered_list: list,
    // The children of a link node are its inline parts themselves, with no textgroup between, so
    // the first child holds the label. A missing address becomes an empty string and is treated as
    // a link to another document.
    link: (node, children) => {
      const text = node.children[0]?.content ?? '';
      const href = node.attributes.href?.trim() ?? '';
      const link = leavesTheApp(href) ? (
        <OutsideLink key={node.key} text={text} href={href} />
      ) : (
        <CategoryLink key={node.key} text={text} onPress={() => navigate(contentRoute, categoryOf(href, text))}>
          {children}
        </CategoryLink>
      );
      // The wrapper repeats the key because it, and not the link inside, is then the sibling that
      // React compares.
      return text.includes('Kudo Savings Plus') ? <ForMembers key={node.key}>{link}</ForMembers> : link;
    },
  };
}

/**
 * Bulleted and numbered lists can share this, as the mark is drawn with each item and not by the
 * list.
 */
const list: MarkdownRule = (node, children) => (
  <View key={node.key} style={styles.list}>
    {children}
  </View>
);

/**
 * A heading holds one textgroup, and the first plain text directly in it becomes the title.
 * Without such a text the result is undefined.
 */
const headingOf = (node: MarkdownNode) => node.children[0]?.children.find(({ type }) => type === 'text')?.content;

/**
 * The line height is a quarter more than the size, rounded: 28 gives 35, 22 gives 28 (from 27.5)
 * and 18 gives 23 (from 22.5).
 */
function Heading({ text, level, size }: { text?: string; level: number; size: number }) {
  const isTitle = level === 1;
  return (
    <View style={styles.block}>
      <CustomText
        value={text}
        accessibilityRole="header"
        headingLevel={level}
        fontSize={size}
        lineHeight={Math.round(size * 1.25)}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={theme.colors.charcoalbase}
        textTransform={isTitle ? 'uppercase' : undefined}
      />
      {isTitle && <View style={styles.divider} />}
    </View>
  );
}

/**
 * Mail and phone addresses count too, in upper or lower case. What fails both tests is taken for a
 * document path.
 */
const leavesTheApp = (href: string) => isExternalLink(href) || /^(mailto|tel):/i.test(href);

function OutsideLink({ text, href }: { text: string; href: string }) {
  // A rejected `openLink` is swallowed, so a device that cannot open the address causes no
  // unhandled rejection.
  const open = () => (isExternalLink(href) ? openExternalUrl(href) : openLink(href).catch(() => {}));
  return (
    <CustomText
      value={text}
      accessibilityRole="link"
      onPress={open}
      fontSize={14}
      lineHeight={24}
      fontFamily={Fonts.OpenSansExtraBold800}
      fontColor={theme.colors.brindleTeal}
    />
  );
}

function CategoryLink({ text, onPress, children }: { text: string; onPress: () => void; children: ReactNode }) {
  return (
    <Pressable accessibilityRole="link" accessibilityLabel={text} onPress={onPress} style={styles.row}>
      <View style={styles.rowText}>{children}</View>
      <ChevronArrow />
    </Pressable>
  );
}

/** The paid membership is shown to its members only. */
function ForMembers({ children }: { children: ReactNode }) {
  // Only the first subscription is looked at. A profile without any yields undefined there, and
  // the optional chaining keeps that from throwing.
  const isMember = useStoreState(
    ({ auth }) => isSubscriptionActive(auth.userProfile.kudoSavingsPlus?.subscriptions?.[0]) === 'active',
  );
  return isMember ? children : null;
}

const styles = StyleSheet.create({
  block: { marginTop: 16, paddingHorizontal: 36 },
  // A border: a view of this height would vanish where its edges round to the same pixel.
  divider: { borderTopWidth: 0.6, marginTop: 16, borderTopColor: theme.colors.skyDark },
  list: { margin: 10 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 10,
    padding: 5,
    borderBottomWidth: 1,
    borderBottomColor: '#dfe3e8',
  },
  rowText: { flex: 1 },
});
