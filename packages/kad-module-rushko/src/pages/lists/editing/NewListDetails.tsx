import { isPermissionError, showToast, ToastyType, useCamera, useSettings } from 'kad-engine';
import { CustomText, FileUploadModal, Fonts, TextInput, theme } from 'kad-ui-library';
import { cameraAddLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { MyListDetails } from '../../../customer/lists/slice';
import { LineIcon } from '../../../icons/LineIcon';
import { selectUserIdentifier } from '../../../session/selectors';
import { deliveryActions, useDelivery } from '../../../store';
import { getPermissionBlockedContent } from '../getPermissionBlockedContent';
import { ListPhotoEditIcon } from '../icons';
import { ListPicture } from '../ui/ListPicture';

const { colors } = theme;
const MAX_NAME_LENGTH = 20;

const PHOTO_LIMITS = {
  includeBase64: true,
  compressImageMaxWidth: 800,
  compressImageMaxHeight: 800,
  compressImageQuality: 0.4,
  maxFileSizeMB: 5,
  cropping: false,
};

function change(details: Partial<MyListDetails>) {
  const { updateMyListDetailsAction, updateIsUnsavedChangedForListAction } = deliveryActions().myList;
  updateMyListDetailsAction(details);
  updateIsUnsavedChangedForListAction(true);
}

/** The working copy's name and photo. */
export function NewListDetails({ isEditMyList }: { isEditMyList?: boolean }) {
  const isOwner = useDelivery((state) => state.myList.myListInfo?.Owner === selectUserIdentifier(state));
  return (
    <View style={styles.row}>
      <NameField isEditable={!isEditMyList || isOwner} />
      <PhotoTile />
    </View>
  );
}

function NameField({ isEditable }: { isEditable: boolean }) {
  const name = useDelivery(({ myList }) => myList.myListDetailsEditCreateMode.myListName);
  const [isTouched, setIsTouched] = useState(false);
  const isValid = name.trim() !== '';
  return (
    <View style={styles.name}>
      <TextInput
        label={name ? 'List Name' : 'Name your list'}
        textInputValue={name}
        width="100%"
        textAlign="left"
        paddingLeft={16}
        maxLength={MAX_NAME_LENGTH}
        isEditable={isEditable}
        isTouched={isTouched}
        isValidated={isValid}
        handleOnChange={(myListName) => change({ myListName })}
        handleOnBlur={() => setIsTouched(true)}
      />
      <CustomText
        value={
          isValid ? `${MAX_NAME_LENGTH - name.length} characters remaining` : `${MAX_NAME_LENGTH} characters maximum`
        }
        fontFamily={Fonts.OpenSansRegular400}
        fontSize={14}
        fontColor={colors.greyLighter}
      />
    </View>
  );
}

function PhotoTile() {
  const photo = useDelivery(({ myList }) => myList.myListDetailsEditCreateMode.myListImage_base64);
  const { takePhoto, selectFromLibrary } = useCamera(PHOTO_LIMITS);
  const { openAppSettings } = useSettings();
  const [isChoosing, setIsChoosing] = useState(false);

  async function pick(source: typeof takePhoto) {
    const outcome = await source();
    setIsChoosing(false);
    if (outcome.ok) {
      const base64 = outcome.value[0]?.base64;
      if (base64) change({ myListImage_base64: base64 });
    } else if (outcome.error.code === 'FILE_TOO_LARGE') {
      showToast({ message: "Image can't be larger than 5 MB.", type: ToastyType.Info });
    } else if (isPermissionError(outcome.error)) {
      const texts = getPermissionBlockedContent(outcome.error);
      openAppSettings({ ...texts, primaryActionText: 'Open Settings', secondaryActionText: 'Cancel' });
    }
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={photo ? 'Change the photo' : 'Add a photo'}
        onPress={() => setIsChoosing(true)}
        style={styles.photo}
      >
        {photo ? (
          <>
            <ListPicture
              isSquare
              uri={/^(https?|file|data):/.test(photo) ? photo : `data:image/jpeg;base64,${photo}`}
            />
            <View style={styles.badge}>
              <ListPhotoEditIcon size={20} color={colors.white} />
            </View>
          </>
        ) : (
          <>
            <LineIcon line={cameraAddLine} size={40} color={colors.white} strokeWidth={1.6} />
            <CustomText value="Add a photo" fontFamily={Fonts.OpenSansBold700} fontSize={16} fontColor={colors.white} />
          </>
        )}
      </TouchableOpacity>
      <FileUploadModal
        isVisible={isChoosing}
        title="Select A Photo"
        onClose={() => setIsChoosing(false)}
        onTakePhoto={() => pick(takePhoto)}
        onChoosePhoto={() => pick(selectFromLibrary)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    paddingTop: 4,
    backgroundColor: colors.white,
  },
  name: { flex: 1, gap: 6 },
  photo: {
    width: 127,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.brindleDark,
  },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.brindleTeal,
  },
});
