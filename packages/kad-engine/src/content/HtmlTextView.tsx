// biome-ignore-all lint/suspicious/noArrayIndexKey: the pieces of a fragment have nothing but their place.
import { Image } from 'expo-image';
import { captureException } from 'kad-platform/crash-reporting';
import { openLink } from 'kad-platform/links';
import { opensInBrowser } from 'kad-platform/links/schemes';
import { Fonts, getOpenSansFontFamilyForWeight, getOpenSansFontWeightForFamily, theme } from 'kad-ui-library';
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View } from 'react-native';
import { type Block, htmlBlocks, type Span } from './htmlBlocks';

interface HtmlTextProps {
  html?: string | null;
  baseStyle?: StyleProp<TextStyle>;
  /** The greatest width; without it the text takes the width of its holder. */
  contentWidth?: number;
  /** Given to every block of text, such as a line limit. */
  defaultTextProps?: TextProps;
  withoutPictures?: boolean;
  /** Other links are shown as plain text. */
  httpsLinksOnly?: boolean;
}

type Options = Omit<HtmlTextProps, 'html' | 'baseStyle' | 'contentWidth'> & { base: TextStyle };

/** Draws a fragment of HTML with our own text nodes, so nothing in it can run. */
export function HtmlTextView({ html, baseStyle, contentWidth, ...options }: HtmlTextProps) {
  const blocks = htmlBlocks(html ?? '');
  const base = StyleSheet.flatten([styles.text, baseStyle]);
  if (blocks.length === 0) return null;
  return (
    <View style={[styles.blocks, { maxWidth: contentWidth }]}>
      <Blocks blocks={blocks} options={{ ...options, base }} />
    </View>
  );
}

function Blocks({ blocks, options }: { blocks: Block[]; options: Options }) {
  return blocks.map((block, index) => <BlockView key={index} block={block} options={options} />);
}

function BlockView({ block, options }: { block: Block; options: Options }) {
  switch (block.kind) {
    case 'text':
      return (
        <Text
          allowFontScaling={false}
          {...options.defaultTextProps}
          role={block.headingLevel ? 'heading' : undefined}
          aria-level={block.headingLevel && Math.max(block.headingLevel, 2)}
          style={[options.base, !!block.headingLevel && block.headingLevel <= 3 && styles.heading]}
        >
          {block.spans.map((span, index) => (
            <SpanView key={index} span={span} options={options} />
          ))}
        </Text>
      );
    case 'list':
      return (
        <View role="list" style={styles.list}>
          {block.items.map(({ marker, blocks }, index) => (
            <View key={index} role="listitem" style={styles.row}>
              <Text allowFontScaling={false} style={[options.base, styles.marker]}>
                {marker}
              </Text>
              <View style={styles.cell}>
                <Blocks blocks={blocks} options={options} />
              </View>
            </View>
          ))}
        </View>
      );
    case 'row':
      return (
        <View style={styles.row}>
          {block.cells.map((blocks, index) => (
            <View key={index} style={styles.cell}>
              <Blocks blocks={blocks} options={options} />
            </View>
          ))}
        </View>
      );
    case 'picture':
      return options.withoutPictures || !/^https?:\/\//i.test(block.uri) ? null : <Picture {...block} />;
    case 'rule':
      return <View style={styles.rule} />;
  }
}

function SpanView({
  span: { text, marks, href = '' },
  options: { base, httpsLinksOnly },
}: {
  span: Span;
  options: Options;
}) {
  const weight = marks.includes('bold') ? '700' : getOpenSansFontWeightForFamily(base.fontFamily);
  const isLink = httpsLinksOnly ? /^https:\/\//i.test(href) : opensInBrowser(href);
  if (marks.length === 0 && !isLink) return text;
  return (
    <Text
      role={isLink ? 'link' : undefined}
      onPress={isLink ? () => openLink(href).catch(captureException) : undefined}
      style={[
        {
          fontFamily: getOpenSansFontFamilyForWeight(weight, undefined, marks.includes('italic') ? 'italic' : 'normal'),
        },
        marks.includes('underline') && styles.underline,
        marks.includes('strike') && styles.strike,
        marks.includes('small') && styles.small,
        isLink && styles.link,
      ]}
    >
      {text}
    </Text>
  );
}

function Picture({ uri, alt }: { uri: string; alt: string }) {
  const [size, setSize] = useState({ width: 320, height: 180 });
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <Image
      source={{ uri }}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => source.height > 0 && setSize(source)}
      onError={() => setHasFailed(true)}
      style={{ width: size.width, maxWidth: '100%', aspectRatio: size.width / size.height }}
    />
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8, flexShrink: 1, userSelect: 'text' },
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: theme.colors.charcoalDark },
  heading: { fontSize: 16 },
  list: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: 16, textAlign: 'right' },
  cell: { flex: 1, gap: 4 },
  rule: { height: 1, backgroundColor: theme.colors.skyBase },
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through' },
  small: { fontSize: 10 },
  link: { color: theme.colors.brindleDark, textDecorationLine: 'underline' },
});
