/*
 * Draws a horizontal row of square document tiles, each a picture or a PDF face under a magnifier
 * badge. The caller supplies the tiles with their press handlers and may add a footer after the
 * last one. The strip keeps no state of its own, so opening a document is the caller's work.
 */
import { AuthenticatedImage } from 'kad-engine';
import { CustomText, Fonts, MagnifyingGlassWithPlusIcon, PdfDocumentIcon, Touchable, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

const { colors } = theme;

const TILE_SIZE = 113;

/**
 * The part of a document that both a tile and the full-size modal need; headers are present only
 * when the file must be fetched with the customer's credentials.
 */
export interface ShownDocument {
  /** A file on the phone has no headers. */
  source: { uri: string; headers?: Record<string, string> };
  isPdf: boolean;
  /** The file's name; a tile shows it for a PDF only. */
  label?: string | null;
}

interface Tile extends ShownDocument {
  key: string;
  testID: string;
  accessibilityLabel: string;
  onPress: () => void;
}

interface DocumentTileStripProps {
  tiles: Tile[];
  variant?: 'default' | 'submitted';
  footer?: ReactNode;
  testID?: string;
}

/**
 * The fields left in control, namely testID, accessibilityLabel and onPress, go to the Touchable.
 * The picture has an empty label because the Touchable around it already carries one. In the style
 * list the submitted style comes second, so its background replaces the white of the base tile.
 */
export function DocumentTileStrip({ tiles, variant = 'default', footer, testID }: DocumentTileStripProps) {
  return (
    <ScrollView horizontal persistentScrollbar testID={testID} contentContainerStyle={styles.strip}>
      {tiles.map(({ key, source, isPdf, label, ...control }) => (
        <Touchable key={key} {...control} style={[tileStyle, variant === 'submitted' && styles.submitted]}>
          {isPdf ? (
            <PdfFace label={label} />
          ) : (
            <AuthenticatedImage source={source} contentFit="cover" accessibilityLabel="" style={styles.picture} />
          )}
          <View style={styles.badge}>
            <MagnifyingGlassWithPlusIcon size={24} color={colors.curavoTeal} />
          </View>
        </Touchable>
      ))}
      {footer}
    </ScrollView>
  );
}

/**
 * The icon area takes the free height and pushes the name band to the bottom. The explicit null
 * matters: with a plain && an empty label would itself be rendered, and React Native does not
 * accept a string outside a text element.
 */
function PdfFace({ label }: Pick<ShownDocument, 'label'>) {
  return (
    <View style={styles.pdf}>
      <View style={styles.pdfIcon}>
        <PdfDocumentIcon size={40} color={colors.skyDark} />
      </View>
      {label ? (
        <View style={styles.band}>
          <CustomText
            value={label}
            numberOfLines={2}
            fontSize={10}
            fontFamily={Fonts.OpenSansSemiBold600}
            fontColor={colors.greyLight}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8 },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.skyBase,
    borderRadius: 5.5,
    backgroundColor: colors.white,
  },
  submitted: { backgroundColor: colors.skyLighter },
  picture: { flex: 1 },
  pdf: { flex: 1, backgroundColor: colors.white },
  pdfIcon: { flex: 1, alignItems: 'center', paddingTop: 32 },
  band: { paddingHorizontal: 6, paddingVertical: 4, backgroundColor: colors.curavoTealTint },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.curavoTealTint,
  },
});

/**
 * Exported so that a footer tile can have the same size and frame as the document tiles.
 */
export const tileStyle = styles.tile;
