import { Fonts } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

/** Draws what stands between single stars in bold; goes inside a text, whose style the rest keeps. */
export function boldMarkdownStyledText(text: string): ReactNode[] {
  let position = 0;
  return text.split(/(\*.*?\*)/).map((piece) => {
    position += piece.length;
    if (!/^\*[\s\S]*\*$/.test(piece)) return piece;
    return (
      <Text key={position} style={styles.bold}>
        {piece.slice(1, -1)}
      </Text>
    );
  });
}

/** What stands first between double stars: the slot in a warning of the cart service. */
export function extractBoldText(text?: string | null): string | null {
  return text?.match(/\*\*(.*?)\*\*/)?.[1] ?? null;
}

const styles = StyleSheet.create({ bold: { fontFamily: Fonts.OpenSansBold700 } });
