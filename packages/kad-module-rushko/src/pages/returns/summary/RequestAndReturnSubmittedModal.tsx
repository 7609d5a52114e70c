/*
 * Shows the sheet that confirms a credit request and a return sent together: first the credit with
 * its amount, then the return with how to prepare it. It keeps no state, so the parent decides
 * when it is visible, and both the button and the sheet's own close end in the same callback.
 */
import { generateTestId } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EncircledArrow, ReturnBox } from '../../../icons/returnPictures';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ReturnPreparation } from '../ui/ReturnPreparation';
import { ReturnSheet } from '../ui/ReturnSheet';
import { text } from '../ui/textStyles';

interface RequestAndReturnSubmittedModalProps {
  isVisible: boolean;
  /** As it is shown: "R45.50". */
  creditAmount?: string;
  /**
   * Has to make isVisible false, as nothing in here hides the sheet.
   */
  onDismissModal: () => void;
}

export function RequestAndReturnSubmittedModal(props: RequestAndReturnSubmittedModalProps) {
  // The amount is placed in the heading unchanged, so it must arrive formatted: "R45.50" reads
  // "R45.50 TO BE CREDITED SHORTLY".
  const { isVisible, creditAmount = '', onDismissModal } = props;
  return (
    <ReturnSheet
      title="REQUEST & RETURN SUBMITTED"
      isVisible={isVisible}
      onClose={onDismissModal}
      buttons={
        <Button
          variant="primary"
          title="Got It, Thanks"
          testID={generateTestId('got-it-button')}
          onPress={onDismissModal}
        />
      }
    >
      <Outcome value={`${creditAmount} TO BE CREDITED SHORTLY`} arrowStyle={styles.above} />
      <CustomText
        value="Please note it may take a few moments for the credit to reflect in your Rushko wallet."
        style={text.regular}
      />
      <HorizontalLineDivider height={6} color={theme.colors.skyLight} marginLeft={-16} marginRight={-16} />
      <Outcome value="RETURN PLACED" arrowStyle={styles.atCorner} />
      <ReturnPreparation />
    </ReturnSheet>
  );
}

/**
 * The inner View wraps only the box, which makes the arrow's absolute offsets count from the box
 * and not from the whole row.
 */
function Outcome({ value, arrowStyle }: { value: string; arrowStyle: StyleProp<ViewStyle> }) {
  return (
    <View style={styles.outcome}>
      <View>
        <ReturnBox size={32} />
        <View style={arrowStyle}>
          <EncircledArrow size={20} />
        </View>
      </View>
      <CustomText value={value} accessibilityRole="header" style={[text.heading, styles.fill]} />
    </View>
  );
}

/**
 * The offsets belong to a box of 32 and an arrow of 20: left 6 is (32 - 20) / 2, which centres the
 * arrow over the box. A change of either size needs new offsets. The flexible heading takes the
 * remaining width, so long text wraps.
 */
const styles = StyleSheet.create({
  outcome: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 4 },
  above: { position: 'absolute', top: -8, left: 6, transform: [{ rotate: '270deg' }] },
  atCorner: { position: 'absolute', right: -6, bottom: -6 },
  fill: { flex: 1 },
});
