/*
 * Shows a modal with up to four actions for adding or removing a photo or document. The owner
 * holds all the state: it decides on visibility, and both closing and choosing are merely reported
 * back through callbacks. Each row is an `Action`, which is left out if its callback is missing,
 * so the owner shapes the menu by what it passes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerCard } from '../card/BannerCard';
import { AddPhotoCameraIcon, ImageLibraryIcon, PdfDocumentIcon, TrashIcon } from '../icons/upload';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { KadModal } from './KadModal';

const { colors } = theme;

export interface FileUploadModalProps {
  /**
   * Choosing an action does not change this; an owner that wants the modal gone afterwards has to
   * set it to false.
   */
  isVisible: boolean;
  title?: string;
  subTitle?: string;
  onClose: () => void;
  /**
   * Like the three callbacks below, its presence alone makes the row appear, so don't pass an
   * empty function for something unsupported.
   */
  onTakePhoto?: () => void;
  onChoosePhoto?: () => void;
  onChooseFile?: () => void;
  onRemovePhoto?: () => void;
  testID?: string;
}

/** Offers each way to add a photo or document that its owner has an action for. */
export function FileUploadModal({
  isVisible,
  title,
  subTitle,
  onClose,
  onTakePhoto,
  onChoosePhoto,
  onChooseFile,
  onRemovePhoto,
  testID,
}: FileUploadModalProps) {
  // Builds the test ids of the subtitle and the rows from one pattern, so that `testID` sets them
  // all apart together.
  const partId = (part: string) => addPrefix(`file-upload-modal-${part}`, testID);
  const look = { size: 24, color: colors.charcoalbase };
  // The modal reports its wished visibility as a boolean. Only false is passed on, as `onClose`;
  // true is ignored, because opening is up to the owner.
  return (
    <KadModal
      isModalVisible={isVisible}
      setIsModalShown={(isShown) => !isShown && onClose()}
      handleCloseButton={onClose}
      title={title}
      fontSize={28}
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
    >
      <View style={styles.content}>
        {subTitle ? (
          <CustomText value={subTitle} testID={partId('subtitle')} fontSize={14} fontColor={colors.greyLighter} />
        ) : null}
        <View style={styles.actions}>
          <Action
            text="Take a photo"
            icon={<AddPhotoCameraIcon {...look} />}
            onPress={onTakePhoto}
            testID={partId('take-photo')}
          />
          <Action
            text="Choose from library"
            icon={<ImageLibraryIcon {...look} />}
            onPress={onChoosePhoto}
            testID={partId('choose-library')}
          />
          <Action
            text="Upload a PDF"
            icon={<PdfDocumentIcon {...look} />}
            onPress={onChooseFile}
            testID={partId('upload-pdf')}
          />
          <Action
            text="Remove photo"
            icon={<TrashIcon {...look} />}
            onPress={onRemovePhoto}
            testID={partId('remove-photo')}
          />
        </View>
      </View>
    </KadModal>
  );
}

function Action({
  text,
  icon,
  onPress,
  testID,
}: {
  text: string;
  icon: ReactNode;
  onPress?: () => void;
  testID: string;
}) {
  // Deciding here spares the modal a condition around each row.
  if (!onPress) return null;
  // The press is wrapped so that the owner's callback runs without arguments, whatever the card
  // passes.
  return (
    <BannerCard
      primaryText={text}
      primaryTextStyle={{ color: colors.charcoalbase }}
      leftSlot={icon}
      showChevron
      onPress={() => onPress()}
      testID={testID}
    />
  );
}

/**
 * The specific `paddingBottom` wins over the general padding.
 */
const styles = StyleSheet.create({
  content: { gap: theme.margin, padding: theme.padding, paddingBottom: 16 },
  actions: { gap: 9 },
});
