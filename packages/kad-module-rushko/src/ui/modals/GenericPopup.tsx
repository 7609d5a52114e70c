import { CustomText, Fonts, ModalLayer, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BoldMarkdownStyledText } from '../text/BoldMarkdownStyledText';
import { ModalButtons, type ModalButtonsProps } from './ModalButtons';

const { colors } = theme;

export interface GenericPopupProps extends Omit<ModalButtonsProps, 'hidePrimaryButton' | 'secondaryButtonDisabled'> {
  visible?: boolean;
  /** The phone's "back", or Escape; without it, they do nothing. */
  onRequestClose?: () => void;
  topComponent?: ReactNode;
  heading?: string;
  headingStyle?: { fontSize?: number; lineHeight?: number; fontFamily?: string };
  /** What stands between asterisks is bold. */
  body?: string;
  /** In place of `body`. */
  popupBodyComponent?: ReactNode;
}

/** A card in the middle of the dimmed screen. Only its buttons close it. */
export function GenericPopup({
  visible = false,
  onRequestClose,
  topComponent,
  heading,
  headingStyle,
  body,
  popupBodyComponent,
  ...buttons
}: GenericPopupProps) {
  return (
    <ModalLayer transparent fades visible={visible} onRequestClose={onRequestClose} aria-label={heading}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
            {!!topComponent && <View style={styles.top}>{topComponent}</View>}
            {!!heading && (
              <CustomText
                value={heading}
                accessibilityRole="header"
                fontFamily={headingStyle?.fontFamily || Fonts.OpenSansBold700}
                fontSize={headingStyle?.fontSize || 20}
                lineHeight={headingStyle?.lineHeight || 24}
                fontColor={colors.black80}
                textAlign="center"
                style={styles.heading}
              />
            )}
            {!!(popupBodyComponent || body) && (
              <View style={styles.body}>
                {popupBodyComponent || (
                  <BoldMarkdownStyledText text={body ?? ''} size={16} lineHeight={18} fontColor={colors.charcoalbase} />
                )}
              </View>
            )}
          </ScrollView>
          <ModalButtons {...buttons} />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: theme.padding, backgroundColor: colors.black80 },
  card: {
    flexShrink: 1,
    paddingVertical: 24,
    paddingHorizontal: theme.padding,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  content: { alignItems: 'center' },
  top: { alignSelf: 'stretch', alignItems: 'center', marginBottom: theme.margin },
  heading: { marginBottom: theme.margin, marginHorizontal: theme.margin / 2 },
  body: { alignSelf: 'stretch', paddingBottom: theme.padding, marginHorizontal: theme.margin * 2 },
});
