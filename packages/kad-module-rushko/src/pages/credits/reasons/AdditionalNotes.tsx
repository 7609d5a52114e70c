/*
 * Draws a titled, multi-line box for remarks. The text lives with the caller: comment goes in, and
 * edits come back through onCommentChange, so the caller must store them for typing to show.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { HorizontalLineDivider } from '../../../ui/dividers';

interface AdditionalNotesProps {
  comment: string;
  onCommentChange: (comment: string) => void;
  label?: string;
  placeholder?: string;
  onFocus?: () => void;
  /** Scrolled to its end by the return key. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

/**
 * Two texts are easily mixed up here: label is the heading above the box, while placeholder is
 * handed to the input as its own label. Both have defaults, so a caller can leave them out.
 * onFocus lets the caller react when the input gains focus, for instance by scrolling it into
 * view.
 */
export function AdditionalNotes({
  comment,
  onCommentChange,
  label = 'Leave us a note',
  placeholder = 'Additional comments',
  onFocus,
  scrollViewRef,
}: AdditionalNotesProps) {
  return (
    <View style={styles.block}>
      <HorizontalLineDivider marginBottom={4} />
      <CustomText value={label} accessibilityRole="header" style={styles.label} />
      <CustomTextInput
        multiline
        width="100%"
        height={100}
        textAlign="left"
        fontFamily={Fonts.OpenSansRegular400}
        paddingLeft={16}
        paddingBottom={16}
        keyboardType="default"
        label={placeholder}
        textInputValue={comment}
        handleOnChange={onCommentChange}
        handleIsTextInputFocused={onFocus}
        scrollViewRef={scrollViewRef}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  label: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: theme.colors.charcoalbase },
});
