/*
 * Shows one sheet with one of two contents, picked by the variant: a field for typing a barcode,
 * or the message that a search found nothing. The typed text is the only state held here;
 * visibility and the outcome of a search belong to the caller. Both contents hand control back
 * through onClose, and a typed code follows through onFindProduct after that.
 */
import { useNavigation } from '@react-navigation/native';
import {
  Button,
  CustomText,
  Fonts,
  Spacer,
  TextInput,
  type TextInputHandle,
  theme,
  useFocusOnOpening,
} from 'kad-ui-library';
import { type ComponentProps, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { BarcodeModalStatus } from '../constants';
import { KadModal } from '../dialogs/KadModal';

interface BarcodeModalProps {
  isVisible: boolean;
  /**
   * Runs on every way out, a submitted code included, so it does not mean that the customer gave
   * up.
   */
  onClose: () => void;
  variant?: BarcodeModalStatus;
  onFindProduct?: (code: string) => void;
}

/** Takes a typed barcode, or tells that nothing was found. */
export function BarcodeModal({
  isVisible,
  onClose,
  variant = BarcodeModalStatus.MANUAL_BARCODE,
  onFindProduct,
}: BarcodeModalProps) {
  // Any variant but the manual one gets the message.
  const isManual = variant === BarcodeModalStatus.MANUAL_BARCODE;
  return (
    <KadModal
      isModalVisible={isVisible}
      isModalTransparent
      title={isManual ? 'Enter Barcode' : 'No Results'}
      fontSize={28}
      displayDivider
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      handleCloseButton={onClose}
      setIsModalShown={onClose}
    >
      <View style={styles.content}>
        {isManual ? <ManualEntry onClose={onClose} onFindProduct={onFindProduct} /> : <NoResults onClose={onClose} />}
      </View>
    </KadModal>
  );
}

const SHORTEST_CODE = 5;

/** Starts empty each time, because the sheet mounts it anew. */
function ManualEntry({ onClose, onFindProduct }: Pick<BarcodeModalProps, 'onClose' | 'onFindProduct'>) {
  const field = useFocusOnOpening<TextInputHandle>();
  // Kept as text, so that leading zeros survive and count: '01234' has five characters.
  const [code, setCode] = useState('');
  const find = () => {
    // The button works from the first character on, and the keyboard's submit key comes here too.
    // A code such as '1234' therefore ends here, with the sheet still open.
    if (code.length < SHORTEST_CODE) return;
    Keyboard.dismiss();
    // Must come before onFindProduct: the scanner's onClose forgets the last code and its result,
    // and would wipe out the new report if it ran second.
    onClose();
    onFindProduct?.(code);
  };
  return (
    <>
      <View style={styles.body}>
        <TextInput
          ref={field}
          label="Barcode Number"
          textInputValue={code}
          handleOnChange={setCode}
          keyboardType="numeric"
          onSubmitEditing={find}
          width="100%"
          textAlign="left"
          paddingLeft={15}
          marginBottom={0}
          hideValidation
        />
      </View>
      <WideButton title="Find Product" disabled={!code} titleColor={theme.colors.white} onPress={find} />
      <Spacer marginTop={5} />
    </>
  );
}

function NoResults({ onClose }: Pick<BarcodeModalProps, 'onClose'>) {
  const { goBack } = useNavigation();
  // Resets the caller first, then leaves the screen. The other button only resets, which lets the
  // camera run again.
  const leave = () => {
    onClose();
    goBack();
  };
  return (
    <>
      <View style={styles.body}>
        <CustomText
          value="That product is either out of stock or unavailable."
          fontFamily={Fonts.OpenSansRegular400}
          fontColor={theme.colors.greyLight}
        />
      </View>
      <WideButton title="Scan Another Barcode" titleColor={theme.colors.white} onPress={onClose} />
      <Spacer marginTop={5} />
      <WideButton title="Close" buttonColor={theme.colors.white} onPress={leave} />
    </>
  );
}

/**
 * The passed props are spread last, so a caller can override each of these defaults.
 */
const WideButton = (props: ComponentProps<typeof Button>) => (
  <Button width="100%" height={56} borderRadius={15} fontSize={16} fontFamily={Fonts.OpenSansBold700} {...props} />
);

const styles = StyleSheet.create({
  content: { marginHorizontal: 16, marginBottom: 16 },
  body: { paddingVertical: 15 },
});
