/*
 * Lays out one row with an icon, a header, a body line and a trailing chevron, plus optional
 * content around them. The same content and style go into a touchable when there is an `onPress`,
 * and into a plain view otherwise, so both kinds look alike. The section body and the tooltip are
 * rendered after the row and do not react to its press. The body line has one special case: the
 * text of a cancelled tip is drawn as a pill.
 */
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TipText } from '../../../customer/orders/constants';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { StyledText } from '../../../ui/text/StyledText';

interface OrderInfoSectionProps {
  headerText?: string;
  bodyText?: string;
  leftIcon?: ReactNode;
  /** In place of the chevron. */
  rightIcon?: ReactNode;
  hideRightIcon?: boolean;
  /** Beside the body line. */
  appliedPillComponent?: ReactNode;
  /** Under the body line. */
  hintBodyComponent?: ReactNode;
  /** Between the texts and the chevron. */
  rightActionComponent?: ReactNode;
  /** Under the row, outside its touch area. */
  sectionBodyComponent?: ReactNode;
  tooltipComponent?: ReactNode;
  /**
   * The tooltip shows by default; this has to be set to keep it away.
   */
  hideTooltip?: boolean;
  showButtonBackground?: boolean;
  /**
   * Takes effect only with `showButtonBackground`; without that the row is white whatever is given
   * here.
   */
  buttonBackgroundColor?: string;
  hasVerticalPadding?: boolean;
  contentContainerMarginLeft?: number;
  StyledOrderInfoSectionMarginTop?: number;
  /** Without it the row only informs. */
  onPress?: () => void;
  /**
   * Matters only together with `onPress`, as a plain row has nothing to disable.
   */
  shouldDisableCTA?: boolean;
  testID?: string;
}

/** One fact of an order, with the action that changes it. */
export function OrderInfoSection(props: OrderInfoSectionProps) {
  const { headerText, bodyText, onPress, rightActionComponent, shouldDisableCTA, testID } = props;
  const fill = props.buttonBackgroundColor ?? theme.colors.skyLighter;
  // A margin of 0 from the caller is kept, because `??` replaces only a missing value with 16.
  const rowStyle = [
    styles.row,
    {
      marginLeft: props.contentContainerMarginLeft ?? 16,
      paddingVertical: props.hasVerticalPadding ? 8 : 0,
      backgroundColor: props.showButtonBackground ? fill : theme.colors.white,
    },
  ];

  // The `!!` turns an empty text into false, since React Native does not accept a bare string
  // inside a View. The texts keep 16 of space on their right, or 8 when an action component
  // follows them.
  const content = (
    <>
      <View style={styles.iconSlot}>{props.leftIcon}</View>
      <View style={[styles.texts, { paddingRight: rightActionComponent ? 8 : 16 }]}>
        {!!headerText && (
          <StyledText fontWeight="400" fontColor={theme.colors.greyLight}>
            {headerText}
          </StyledText>
        )}
        {!!bodyText && <BodyLine text={bodyText} pill={props.appliedPillComponent} />}
        {props.hintBodyComponent}
      </View>
      {rightActionComponent}
      {!props.hideRightIcon && (
        <View style={styles.chevron}>
          {props.rightIcon ?? <ChevronRightIcon size={19} color={theme.colors.charcoalbase} />}
        </View>
      )}
    </>
  );

  // `onPress` is called without arguments, so the press event never reaches the caller's function.
  return (
    <View style={{ marginTop: props.StyledOrderInfoSectionMarginTop ?? theme.margin }}>
      {onPress ? (
        <TouchableOpacity
          testID={testID}
          accessibilityRole="button"
          disabled={shouldDisableCTA}
          onPress={() => onPress()}
          style={rowStyle}
        >
          {content}
        </TouchableOpacity>
      ) : (
        <View testID={testID} style={rowStyle}>
          {content}
        </View>
      )}
      {props.sectionBodyComponent}
      {!props.hideTooltip && props.tooltipComponent}
    </View>
  );
}

/**
 * The text itself picks the layout, so it must equal `TIP_CANCELLED` exactly to become a pill. In
 * that case the `pill` passed in is not shown.
 */
function BodyLine({ text, pill }: { text: string; pill?: ReactNode }) {
  if (text === TipText.TIP_CANCELLED) {
    return (
      <View style={styles.cancelledPill}>
        <StyledText fontWeight="700" fontColor={theme.colors.greyLight}>
          {text}
        </StyledText>
      </View>
    );
  }
  return (
    <View style={styles.bodyLine}>
      <StyledText fontSize={16} fontWeight="700" fontColor={theme.colors.charcoalDark} style={styles.bodyText}>
        {text}
      </StyledText>
      {pill}
    </View>
  );
}

/**
 * The icon slot and the chevron are both 50 high, so the row is at least that tall, or 66 with the
 * vertical padding of 8 on both sides. `bodyText` may shrink and `bodyLine` may wrap, which lets a
 * long text and its pill share a narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 16, paddingLeft: 8, borderRadius: 20 },
  iconSlot: { width: 30, height: 50, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, paddingLeft: 12 },
  bodyLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  bodyText: { flexShrink: 1 },
  cancelledPill: {
    alignSelf: 'flex-start',
    marginTop: 4,
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: theme.colors.skyLight,
  },
  chevron: { width: 18, height: 50, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
});
