/*
 * Renders a Markdown text as a row of memoized blocks. The text is normalized, cut by
 * `markdownBlocks` and mapped in order; while it grows at its end, the blocks before the last keep
 * their content and are not parsed again. `looks` gives the styles for an answer or a greeting,
 * and `rules` replaces the drawing of paragraphs, soft breaks and pictures.
 */
import { Image } from 'expo-image';
import { isConfiguredOrigin, Markdown, type MarkdownRules, type MarkdownStyles } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { markdownBlocks, normalizeMarkdownText } from './markdownBlocks';

const NIMBI_CHAT_TEXT_FONT_SIZE = 16;
const NIMBI_CHAT_TEXT_LINE_HEIGHT = 22;

const answer: MarkdownStyles = {
  body: { color: theme.colors.white, fontSize: NIMBI_CHAT_TEXT_FONT_SIZE, lineHeight: NIMBI_CHAT_TEXT_LINE_HEIGHT },
  strong: { fontFamily: Fonts.OpenSansSemiBold600 },
};

/**
 * `satisfies` checks the styles and still keeps the exact key names, from which the type of `look`
 * is made.
 */
const looks = {
  answer,
  greeting: { ...answer, paragraph: { fontSize: 20, lineHeight: 26, textAlign: 'center' } },
} satisfies Record<string, MarkdownStyles>;

/**
 * Built once, outside the component: a new object at each render would make every memoized block
 * render again.
 */
const rules: MarkdownRules = {
  paragraph: ({ key }, children) => <View key={key}>{children}</View>,
  softbreak: ({ key }) => <Text key={key}>{'\n'}</Text>,
  // A model wrote this from outside texts: the address of a picture could carry the conversation to any host.
  image: ({ key, attributes: { src = '', alt } }) =>
    isConfiguredOrigin(src) ? (
      <Image key={key} source={{ uri: src }} accessibilityLabel={alt} contentFit="contain" style={styles.picture} />
    ) : null,
};

export function NimbiMarkdownText({ text, look = 'answer' }: { text: string; look?: keyof typeof looks }) {
  // The index can serve as the key because a growing text changes its last block or adds blocks
  // after it, and does not reorder them.
  return markdownBlocks(normalizeMarkdownText(text)).map((content, index) => (
    <Block key={index} content={content} rules={rules} styles={looks[look]} />
  ));
}

/**
 * Strings are compared by value here, so a block cut anew with the same content counts as
 * unchanged.
 */
const Block = memo(Markdown);

const styles = StyleSheet.create({ picture: { width: 200, height: 200 } });
