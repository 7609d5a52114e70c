import type { Driver } from 'kad-contracts/orders';
import { useLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MINIMUM_TIP_AMOUNT } from '../../../constants';
import { getDriverRatingReasons } from '../../../customer/orders/api';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { StyledText } from '../../../ui/text/StyledText';
import { DriverPhoto } from '../DriverDetailsContent';
import { DriverRating } from './DriverRating';
import { DriverTipField, type DriverTipFieldProps } from './DriverTipField';
import type { DriverTipAndRatingSubmission } from './submitTip';

interface DriverTipAndRatingModalProps extends DriverTipFieldProps {
  visible: boolean;
  driver?: Driver;
  editableDriverRating: number | null;
  onDriverRatingUpdate: (rating: number) => void;
  onCloseButtonPress: () => void;
  onSubmitDriverTipAndRating: (submission: DriverTipAndRatingSubmission) => void;
}

/** Its owner holds tip and rating; the chosen reasons are kept here, also while the sheet is closed. */
export function DriverTipAndRatingModal({
  visible,
  driver,
  editableDriverRating: rating,
  onDriverRatingUpdate,
  onCloseButtonPress,
  onSubmitDriverTipAndRating,
  ...tip
}: DriverTipAndRatingModalProps) {
  const { data } = useLoad(['driver rating reasons'], getDriverRatingReasons, { enabled: visible });
  const [codes, setCodes] = useState<string[]>([]);
  const reasons = data?.driver?.filter(({ ratings }) => ratings?.[0] === rating) ?? [];
  const tipAmount = tip.editableTipAmount;

  function submit() {
    const reasonCodes = codes.filter((code) => reasons.some((reason) => reason.code === code));
    onSubmitDriverTipAndRating({ driverRating: rating, reasonCodes, tipAmount });
  }

  return (
    <GenericModal
      label="Your Driver"
      visible={visible}
      onCloseButtonPress={onCloseButtonPress}
      primaryButtonText="Done!"
      primaryButtonDisabled={tipAmount !== 0 && tipAmount < MINIMUM_TIP_AMOUNT}
      primaryButtonOnSelected={submit}
    >
      <View style={styles.header}>
        <DriverPhoto uri={driver?.imageURL} size={48} />
        <StyledText
          accessibilityRole="header"
          fontSize={28}
          fontWeight="800"
          fontColor={theme.colors.charcoalDark}
          style={styles.title}
        >
          Your Driver
        </StyledText>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="Close" onPress={onCloseButtonPress}>
          <CloseButtonIcon />
        </TouchableOpacity>
      </View>
      <StyledDivider />
      <ScrollView keyboardShouldPersistTaps="handled">
        <DriverRating
          driverName={driver?.name ?? ''}
          rating={rating}
          onRate={onDriverRatingUpdate}
          reasons={reasons}
          selectedCodes={codes}
          onToggleReason={(code) =>
            setCodes(codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code])
          }
        />
        <DriverTipField {...tip} />
      </ScrollView>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingRight: 8, paddingBottom: 12 },
  title: { flex: 1 },
});
