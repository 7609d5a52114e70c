/*
 * Shows the medical aid part of a patient form, either for reading or for editing. Reading prefers
 * submitted documents, then the details on file, then a dimmed banner. Editing shows the details
 * with a delete button or, without details, a way to pick and review proofs. The section stores
 * neither the details nor the files: removal goes to a callback, and the files live in the picker
 * that the caller passes in.
 */
import type { MedicalAid } from 'kad-contracts/pharmacy';
import { BannerCard, CuravoShieldShaded, CustomText, Fonts, InformationCard, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MAX_MEDICAL_AID_DOCUMENTS } from '../../constants';
import { PickedFilesTiles } from '../../documents/PickedFilesTiles';
import { SubmittedDocumentsViewer } from '../../documents/SubmittedDocumentsViewer';
import type { ViewableDocument } from '../../documents/submittedDocuments';
import { UploadSheet } from '../../documents/UploadSheet';
import type { MediaPicker } from '../../documents/usePharmacyMediaPicker';
import { DeleteIcon } from '../../icons/DeleteIcon';
import { FormSectionTitle } from '../../ui/FormSectionTitle';
import { sectionStyles } from '../../ui/sectionStyles';
import { getMedicalAidSections } from '../identity';

/**
 * The caller owns the removal: onDeleteMedicalAid has to lead to medicalAidDetails becoming empty,
 * or the card stays and no proofs can be picked.
 */
interface MedicalAidSectionProps {
  medicalAidDetails?: MedicalAid | null;
  onDeleteMedicalAid: () => void;
  fileUploadProps: MediaPicker;
  readOnly?: boolean;
  /** Shown only while `readOnly`, as is `belowHeaderSlot`. */
  submittedDocuments?: ViewableDocument[];
  belowHeaderSlot?: ReactNode;
}

/**
 * Only the slot and the readOnly flag are used here; everything else is passed on unchanged to
 * whichever content is chosen.
 */
export function MedicalAidSection({ readOnly = false, belowHeaderSlot, ...content }: MedicalAidSectionProps) {
  return (
    <View style={sectionStyles.section}>
      <FormSectionTitle title="Medical Aid" subTitle="These details will be used to process medical aid claims." />
      {readOnly && belowHeaderSlot}
      <View style={styles.content}>
        {readOnly ? <ReadOnlyContent {...content} /> : <EditableContent {...content} />}
      </View>
    </View>
  );
}

function ReadOnlyContent({ medicalAidDetails, submittedDocuments }: MedicalAidSectionProps) {
  // An empty list has length 0 and falls through like a missing one, so the details are shown
  // instead of an empty viewer.
  if (submittedDocuments?.length) return <SubmittedDocumentsViewer documents={submittedDocuments} />;
  // No delete callback is passed, which leaves the card without its button.
  if (medicalAidDetails) return <MedicalAidDetailsCard medicalAidDetails={medicalAidDetails} />;
  // The banner gets no press handler here, so it opens nothing; the dimming shows that.
  return (
    <View style={styles.dimmed}>
      <AddMedicalAidBanner />
    </View>
  );
}

/** Proofs can be picked only once a medical aid on file has been removed. */
function EditableContent({ medicalAidDetails, onDeleteMedicalAid, fileUploadProps: picker }: MedicalAidSectionProps) {
  // Whether the sheet is open is kept here, since both the empty banner and the tiles open the
  // same sheet.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const openSheet = () => setIsSheetOpen(true);

  if (medicalAidDetails) {
    return <MedicalAidDetailsCard medicalAidDetails={medicalAidDetails} onDeleteMedicalAid={onDeleteMedicalAid} />;
  }
  // The sheet stays outside the choice above it, so it remains mounted when the first picked file
  // swaps the banner for the panel. Once the last file is discarded, the banner returns.
  return (
    <>
      {picker.pickedFilesAndPhotos.length > 0 ? (
        <MedicalAidUploadPanel>
          <PickedFilesTiles
            pickedFilesAndPhotos={picker.pickedFilesAndPhotos}
            maximumUploads={MAX_MEDICAL_AID_DOCUMENTS}
            onAddMore={openSheet}
            onRemoveFile={picker.discardFile}
          />
        </MedicalAidUploadPanel>
      ) : (
        <AddMedicalAidBanner onShowUploadFileModal={openSheet} />
      )}
      <UploadSheet
        isVisible={isSheetOpen}
        title="Add new medical aid"
        subTitle="Upload your medical aid proof for the pharmacist to process. Ensure the membership number is clearly visible."
        picker={picker}
        onClose={() => setIsSheetOpen(false)}
      />
    </>
  );
}

/**
 * The handler is optional because the read-only view shows the same banner without an action.
 */
function AddMedicalAidBanner({ onShowUploadFileModal }: { onShowUploadFileModal?: () => void }) {
  return (
    <BannerCard
      testID="medical-aid-create"
      leftSlot={<CuravoShieldShaded />}
      primaryText="Add medical aid"
      paddingVertical={16}
      showChevron
      onPress={onShowUploadFileModal}
    />
  );
}

/**
 * Frames the picked files with a heading and a tip; the tiles come in as children, so the panel
 * knows nothing of the picker.
 */
function MedicalAidUploadPanel({ children }: { children: ReactNode }) {
  return (
    <View testID="medical-aid-update" style={sectionStyles.panel}>
      <View style={styles.panelTexts}>
        <CustomText value="Upload medical aid documents" style={sectionStyles.heading} />
        <Text allowFontScaling={false} style={styles.tip}>
          <Text style={styles.bold}>Tip:</Text> Check that the membership number is clearly identifiable
        </Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Leaving out onDeleteMedicalAid is what makes the card read-only.
 */
interface MedicalAidDetailsCardProps {
  medicalAidDetails: MedicalAid;
  onDeleteMedicalAid?: () => void;
}

/**
 * Without a callback the && passes undefined as the button config. The title uses || so that an
 * empty name also becomes 'N/A', whereas the subtitle turns only null into undefined and leaves an
 * empty number as it is.
 */
function MedicalAidDetailsCard({ medicalAidDetails, onDeleteMedicalAid }: MedicalAidDetailsCardProps) {
  return (
    <View testID="medical-aid-view-delete">
      <InformationCard
        hasBorder
        profileAvatar={{ fullName: 'Medical Aid' }}
        title={medicalAidDetails.name || 'N/A'}
        subtitle={medicalAidDetails.number ?? undefined}
        buttonConfig={
          onDeleteMedicalAid && {
            accessibilityLabel: 'Remove medical aid details',
            icon: <DeleteIcon />,
            onPress: onDeleteMedicalAid,
          }
        }
        sections={getMedicalAidSections(medicalAidDetails)}
      />
    </View>
  );
}

/**
 * The dimmed style fades the whole banner, icon included, as opacity on a parent view applies to
 * its children too.
 */
const styles = StyleSheet.create({
  content: { marginTop: 4 },
  dimmed: { opacity: 0.5 },
  panelTexts: { gap: 4 },
  tip: { fontFamily: Fonts.OpenSansRegular400, fontSize: 11, color: theme.colors.greyLighter },
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
