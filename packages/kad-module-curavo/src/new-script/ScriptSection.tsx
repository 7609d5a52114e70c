import { BannerCard, CloseIcon, CustomText, SectionTitleWithSwitch, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { MAX_NEW_SCRIPT_DOCUMENTS } from '../constants';
import { PickedFilesTiles } from '../documents/PickedFilesTiles';
import { UploadSheet } from '../documents/UploadSheet';
import type { MediaPicker } from '../documents/usePharmacyMediaPicker';
import { EScriptIcon } from '../icons/EScriptIcon';
import { UploadIcon } from '../icons/UploadIcon';
import { FormSectionTitle } from '../ui/FormSectionTitle';
import { sectionStyles } from '../ui/sectionStyles';
import { SingleInputModal } from './SingleInputModal';

interface GenericsProps {
  allowGenerics: boolean;
  setAllowGenerics: (isAllowed: boolean) => void;
}

interface ScriptSectionProps {
  eScriptProps: { eScript: string; setEscript: (text: string) => void };
  allowGenericsProps: GenericsProps;
  filePickerProps: MediaPicker;
}

export function ScriptSection({ eScriptProps, allowGenericsProps, filePickerProps: picker }: ScriptSectionProps) {
  const { eScript, setEscript } = eScriptProps;
  const [openSheet, setOpenSheet] = useState<'upload' | 'eScript'>();
  const openUpload = () => setOpenSheet('upload');
  const openEScript = () => setOpenSheet('eScript');
  const closeSheet = () => setOpenSheet(undefined);
  const hasFiles = picker.pickedFilesAndPhotos.length > 0;

  return (
    <View testID="script-section" style={sectionStyles.section}>
      <FormSectionTitle title="Script" />
      {hasFiles && <PickedScript picker={picker} onAddMore={openUpload} />}
      {eScript !== '' && <EScriptCard reference={eScript} onPress={openEScript} onRemove={() => setEscript('')} />}
      {hasFiles || eScript !== '' ? (
        <AllowGenerics {...allowGenericsProps} />
      ) : (
        <ScriptUploadOptions openUploadScriptModal={openUpload} openEScriptModal={openEScript} />
      )}
      <UploadSheet
        isVisible={openSheet === 'upload'}
        testID="script-section"
        title="Upload Script"
        picker={picker}
        onClose={closeSheet}
      />
      <SingleInputModal
        isVisible={openSheet === 'eScript'}
        title="ADD E-SCRIPT"
        inputLabel="E-script Reference Number"
        inputPlaceholder="Enter E-script Reference Number"
        inputValue={eScript}
        onValueChange={setEscript}
        onClose={closeSheet}
      />
    </View>
  );
}

function ScriptUploadOptions(open: { openUploadScriptModal: () => void; openEScriptModal: () => void }) {
  return (
    <>
      <BannerCard
        testID="script-section-upload-script"
        leftSlot={<UploadIcon />}
        primaryText="Upload script"
        paddingVertical={16}
        showChevron
        onPress={open.openUploadScriptModal}
      />
      <BannerCard
        testID="script-section-enter-e-script"
        leftSlot={
          <View style={styles.asWideAsUpload}>
            <EScriptIcon />
          </View>
        }
        primaryText="Enter e-script"
        paddingVertical={16}
        showChevron
        onPress={open.openEScriptModal}
      />
    </>
  );
}

function PickedScript({ picker, onAddMore }: { picker: MediaPicker; onAddMore: () => void }) {
  return (
    <View testID="script-section-view-picked-files" style={sectionStyles.panel}>
      <View style={sectionStyles.row}>
        <CustomText value="Upload script" style={sectionStyles.heading} />
        <RemoveCross
          testID="script-section-remove-all-files"
          accessibilityLabel="Remove uploaded script"
          onPress={picker.discardAllFiles}
        />
      </View>
      <PickedFilesTiles
        pickedFilesAndPhotos={picker.pickedFilesAndPhotos}
        maximumUploads={MAX_NEW_SCRIPT_DOCUMENTS}
        onAddMore={onAddMore}
        onRemoveFile={picker.discardFile}
      />
    </View>
  );
}

/** The cross lies over the card, not in it: a screen reader cannot reach a button inside a button. */
function EScriptCard({
  reference,
  onPress,
  onRemove,
}: {
  reference: string;
  onPress: () => void;
  onRemove: () => void;
}) {
  return (
    <View style={styles.eScript}>
      <BannerCard
        testID="script-section-e-script"
        leftSlot={<EScriptIcon />}
        primaryText="E-script reference number"
        primaryTextStyle={sectionStyles.referenceLabel}
        secondaryText={reference}
        secondaryTextStyle={sectionStyles.reference}
        style={styles.eScriptCard}
        onPress={onPress}
      />
      <RemoveCross
        testID="script-section-remove-e-script"
        accessibilityLabel="Remove e-script"
        style={styles.eScriptCross}
        onPress={onRemove}
      />
    </View>
  );
}

function RemoveCross(button: TouchableOpacityProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...button}>
      <TouchRoom />
      <CloseIcon size={14} color={theme.colors.greyLight} />
    </TouchableOpacity>
  );
}

function AllowGenerics({ allowGenerics, setAllowGenerics }: GenericsProps) {
  return (
    <SectionTitleWithSwitch
      title="Allow generics"
      titleSize="small"
      subtitle="Allow our pharmacist to choose the best available alternative, prioritising price, benefits and patient needs."
      switchConfig={{
        isOn: allowGenerics,
        onSwitchChange: setAllowGenerics,
        trackActiveColor: theme.colors.curavoTeal,
        accessibilityLabel: `I ${allowGenerics ? 'accept' : 'do not accept'} generic or alternative medications.`,
      }}
    />
  );
}

const styles = StyleSheet.create({
  asWideAsUpload: { width: 24, alignItems: 'center' },
  eScript: { justifyContent: 'center' },
  eScriptCard: { paddingRight: 44 },
  eScriptCross: { position: 'absolute', right: 16 },
});
