/*
 * Draws one semi-bold line such as "Return No. 12 • 3 May", with the number and the date text put
 * in as given.
 */
import { CustomText } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { text } from './textStyles';

export function ReturnHeading({ returnNumber, returnDate }: { returnNumber: string | number; returnDate: string }) {
  return <CustomText value={`Return No. ${returnNumber} • ${returnDate}`} style={[text.semiBold, styles.line]} />;
}

const styles = StyleSheet.create({
  line: { marginLeft: 24 },
});
