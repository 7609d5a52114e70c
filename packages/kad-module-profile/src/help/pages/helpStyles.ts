import type { MarkdownStyles } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';

const color = theme.colors.charcoalbase;
const heading = { color, fontFamily: Fonts.OpenSansExtraBold800, textTransform: 'uppercase' } as const;

export const helpStyles: MarkdownStyles = {
  paragraph: { color, fontSize: 14, fontFamily: Fonts.OpenSansRegular400 },
  heading1: { ...heading, fontSize: 28 },
  heading2: { ...heading, fontSize: 18, lineHeight: 22 },
};
