/*
 * Draws one label and value of a purchase sheet, with a copy button when the row allows it. The
 * button keeps the time of the last successful copy; that time swaps its icon and label, and
 * starts the timer that swaps them back.
 */
import { announceMessage, captureException, HtmlText } from 'kad-engine';
import { copyText } from 'kad-platform/clipboard';
import { CustomText, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CopiedIcon, CopyIcon } from '../icons';
import { text } from '../textStyles';
import type { DetailRow } from './sections';

const COPY_FEEDBACK_DURATION = 1500;

export function DetailRowView({ label, value, copyEnabled, isHtml }: DetailRow) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText value={label} style={[text.semiBold, text.small, text.quiet]} />
        {isHtml ? (
          <HtmlText html={value} baseStyle={[text.regular, styles.value]} withoutPictures httpsLinksOnly />
        ) : (
          <CustomText value={value} selectable style={[text.regular, styles.value]} />
        )}
      </View>
      {copyEnabled && <CopyButton label={label} value={value} />}
    </View>
  );
}

function CopyButton({ label, value }: DetailRow) {
  // A time and not a flag, so that a second copy within the 1500 ms still changes the state,
  // announces "Copied" again and restarts the timer.
  const [copiedAt, setCopiedAt] = useState<number>();
  useEffect(() => {
    if (!copiedAt) return;
    announceMessage('Copied');
    const timer = setTimeout(() => setCopiedAt(undefined), COPY_FEEDBACK_DURATION);
    // Runs before the next effect and on unmount, so an old timer can't cut newer feedback short.
    return () => clearTimeout(timer);
  }, [copiedAt]);

  // Feedback needs a truthy result from copyText. A rejection goes to captureException and leaves
  // the button as it was.
  const copy = () => copyText(value).then((isCopied) => isCopied && setCopiedAt(Date.now()), captureException);
  const Icon = copiedAt ? CopiedIcon : CopyIcon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${copiedAt ? 'Copied' : 'Copy'} ${label}`}
      testID="copy-button"
      onPress={copy}
      style={styles.copy}
    >
      <Icon size={16} color={theme.colors.brindleTeal} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1, gap: 2 },
  value: { lineHeight: 18, minHeight: 18 },
  copy: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
});
