/*
 * Lists names with their values, short ones beside the name and long ones folded under it. A row
 * starts out on one line, measures its value once laid out, and turns itself into a folding row if
 * the value is too tall. The list holds the key of the open row and hands each row its state and a
 * toggle, so opening one closes another. A nutrition table skips the measuring and is shown in a
 * web view.
 */
import { HtmlText } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronDownIcon, ChevronUpIcon } from '../../../icons/arrows';
import { SectionHeading } from '../SectionHeading';
import { HtmlTableWebView } from './HtmlTableWebView';
import { containsHtmlTable } from './htmlTable';

const { colors } = theme;
/**
 * Inline values have a line height of 19, so one line stays within this limit and two, at about
 * 38, exceed it.
 */
const ONE_LINE = 20;

interface Attribute {
  name?: string | null;
  value?: string | null;
}

/** Names and values. A long value folds away, and one row is open at a time. */
export function ProductSpecificationSection({ attributes }: { attributes: Attribute[] }) {
  // Undefined while every row is closed.
  const [openKey, setOpenKey] = useState<string>();
  return (
    <View>
      <SectionHeading value="Specification" style={styles.heading} />
      <View style={styles.list}>
        {attributes.map(({ name, value }, position) => {
          // The position keeps two attributes of the same name apart; by name alone they would
          // open together and share a React key.
          const key = `${name}-${position}`;
          return (
            <View key={key} style={position > 0 && styles.separated}>
              <Row
                name={name ?? ''}
                value={value ?? ''}
                isOpen={key === openKey}
                onPress={() => setOpenKey(key === openKey ? undefined : key)}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

function Row({ name, value, isOpen, onPress }: { name: string; value: string; isOpen: boolean; onPress: () => void }) {
  // Goes only from false to true: the measured view is gone after the switch, so a folded row
  // stays folding while it is mounted, even if the screen grows wider.
  const [isMultiLine, setIsMultiLine] = useState(false);
  const isNutritionTable = name.toLowerCase().includes('nutrition') && containsHtmlTable(value);
  const title = <CustomText value={name} style={styles.name} />;

  // A press on a one-line row unfolds nothing, but it still takes over the open key and so closes
  // the row that was open.
  if (!isNutritionTable && !isMultiLine) {
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.titleLine}>
        {title}
        <View
          style={styles.half}
          onLayout={({ nativeEvent }) => nativeEvent.layout.height > ONE_LINE && setIsMultiLine(true)}
        >
          <HtmlText html={value} baseStyle={styles.inlineValue} />
        </View>
      </Pressable>
    );
  }
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        aria-expanded={isOpen}
        onPress={onPress}
        style={styles.titleLine}
      >
        {title}
        {isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}
      </Pressable>
      {isOpen && (
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.unfolded}>
          {isNutritionTable ? <HtmlTableWebView html={value} title={name} /> : <HtmlText html={value} />}
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: theme.margin },
  list: { marginBottom: 5, overflow: 'hidden', borderRadius: theme.borderRadius, backgroundColor: colors.skyLighter },
  separated: { borderTopWidth: 1, borderTopColor: colors.skyDark },
  titleLine: { flexDirection: 'row', alignItems: 'center', padding: theme.padding },
  name: { flex: 1, fontSize: 14, fontFamily: Fonts.OpenSansSemiBold600, color: colors.charcoalDark },
  half: { flex: 1 },
  inlineValue: { lineHeight: 19, textAlign: 'right' },
  unfolded: { paddingHorizontal: theme.padding, paddingBottom: theme.padding },
});
