import Markdown, { createMarkdownIt, type RenderRules } from '@ronradtke/react-native-markdown-display';
import { Fonts } from 'kad-ui-library';
import { StyleSheet } from 'react-native';

export interface MarkdownViewProps {
  content: string;
  /** Keep them between drawings: new ones draw the whole text afresh. */
  rules: RenderRules;
}

/** The one renderer of markdown. It is large: load it when a text is opened. */
export function MarkdownView({ content, rules }: MarkdownViewProps) {
  return (
    <Markdown markdownit={parser} rules={rules} style={styles} onLinkPress={openNothing}>
      {content}
    </Markdown>
  );
}

// HTML inside the text stays text.
const parser = createMarkdownIt();

// The rules open links; what they don't draw, such as a linked picture, leads nowhere.
const openNothing = () => false;

const styles = StyleSheet.create({
  body: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, lineHeight: 22, color: '#000000' },
  paragraph: { textAlign: 'justify', color: '#000000' },
  strong: { fontFamily: Fonts.OpenSansBold700, fontWeight: 'normal' },
  em: { fontFamily: Fonts.OpenSansItalic400, fontStyle: 'normal' },
  link: {
    textAlign: 'left',
    textDecorationLine: 'none',
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 14,
    lineHeight: 16,
  },
  text: { color: '#000000' },
});
