/*
 * Lets the customer attach up to three photos to a claim. The caller owns the list: adding and
 * removing each build a new array and pass it to onImagesChange, and the result returns through
 * images. With no photos a large upload box is shown, otherwise a strip of thumbnails with a tile
 * for adding more. Both ways of adding open the same sheet, whose choice of camera or library goes
 * to usePhotoPicker.
 */
import { Image } from 'expo-image';
import type { ProductPhoto } from 'kad-contracts/claims';
import { generateTestId } from 'kad-engine';
import { Button, CustomText, FileUploadModal, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { RemoveIcon } from '../../../icons/basketIcons';
import { PlusIcon } from '../../../icons/kitIcons';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { usePhotoPicker } from './usePhotoPicker';

const MAXIMUM_IMAGES = 3;

const { colors } = theme;

const SIZE_NOTE = 'Please ensure the file size is limited to 5 MB.';
/**
 * A single shared array, so a missing images prop gives the same reference on each render. It must
 * not be changed in place, as all uploaders would share the change.
 */
const NO_PHOTOS: ProductPhoto[] = [];

interface ProductMediaUploaderProps {
  images?: ProductPhoto[];
  onImagesChange: (images: ProductPhoto[]) => void;
  /** Called whenever the empty upload box appears. */
  scrollToUploadImage: () => void;
}

export function ProductMediaUploader({
  images = NO_PHOTOS,
  onImagesChange,
  scrollToUploadImage,
}: ProductMediaUploaderProps) {
  const [isChoosingSource, setIsChoosingSource] = useState(false);
  // Two photos leave room for one more, and the third hides the add tile.
  const hasRoom = images.length < MAXIMUM_IMAGES;
  const isEmpty = images.length === 0;
  // Room is tested here as well as on the tile, so a photo that arrives when the list is full is
  // dropped. Otherwise it goes to the end of a copy, and the caller's array is left untouched.
  const openSource = usePhotoPicker((photo) => hasRoom && onImagesChange([...images, photo]));

  // Gives the effect the latest callback without making it a dependency. As a dependency, a
  // function created anew on each render would make the page scroll again after each one.
  const reveal = useEffectEvent(scrollToUploadImage);
  // Runs when the uploader first appears without photos and again when the last one is removed, as
  // isEmpty then turns true. Going from two photos to one leaves isEmpty as it was and doesn't
  // scroll.
  useEffect(() => {
    if (isEmpty) reveal();
  }, [isEmpty]);

  const openSheet = () => setIsChoosingSource(true);
  // The sheet is closed first, so it isn't left open behind the camera or the library.
  const choose = (source: 'camera' | 'library') => {
    setIsChoosingSource(false);
    openSource(source);
  };

  // Photos have no id, so their position serves as the key and as the target for removal. Taking
  // the first out of [a, b, c] leaves [b, c], renumbered as photos 1 and 2, and the add tile comes
  // back. Position keys work because Thumbnail keeps no state that could stick to the wrong photo.
  return (
    <View style={styles.block}>
      {isEmpty ? (
        <UploadBox onAdd={openSheet} />
      ) : (
        <>
          <HorizontalLineDivider marginBottom={12} />
          <CustomText value="Add a photo" accessibilityRole="header" style={styles.title} />
          <CustomText value={SIZE_NOTE} style={styles.note} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {images.map((photo, position) => (
              <Thumbnail
                key={position}
                photo={photo}
                number={position + 1}
                onRemove={() => onImagesChange(images.filter((_, index) => index !== position))}
              />
            ))}
            {hasRoom && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="Add another photo"
                testID="image-placeholder"
                onPress={openSheet}
                style={[styles.tile, styles.centred]}
              >
                <PlusIcon />
              </TouchableOpacity>
            )}
          </ScrollView>
        </>
      )}
      <FileUploadModal
        isVisible={isChoosingSource}
        title="Upload a Photo"
        subTitle={SIZE_NOTE}
        testID="product-media-uploader-file-upload-modal"
        onClose={() => setIsChoosingSource(false)}
        onTakePhoto={() => choose('camera')}
        onChoosePhoto={() => choose('library')}
      />
    </View>
  );
}

/**
 * Shown in place of the strip while there are no photos; its button opens the sheet that the add
 * tile also uses.
 */
function UploadBox({ onAdd }: { onAdd: () => void }) {
  return (
    <View style={styles.box}>
      <View style={styles.boxHeading}>
        <CustomText value="Add a photo" accessibilityRole="header" style={styles.title} />
        <Button
          title="Add"
          height={40}
          borderRadius={15}
          buttonColor={colors.brindleLight}
          titleColor={colors.brindleDarker}
          fontFamily={Fonts.OpenSansBold700}
          LeadingIcon={<PlusIcon size={18} viewBox="14 14 20 20" color={colors.brindleDarker} />}
          onPress={onAdd}
        />
      </View>
      <CustomText
        value={`The information you provide us helps to process your request. ${SIZE_NOTE}`}
        style={styles.note}
      />
    </View>
  );
}

/**
 * The picture is drawn from memory through a data URI, so photo.image must be bare base64 without
 * a prefix, and fileType a MIME type such as image/jpeg. The number starts at 1 and sets the
 * spoken labels of the photo and its remove button apart from the others.
 */
function Thumbnail({ photo, number, onRemove }: { photo: ProductPhoto; number: number; onRemove: () => void }) {
  return (
    <View>
      <Image
        accessibilityLabel={`Photo ${number}`}
        source={{ uri: `data:${photo.fileType};base64,${photo.image}` }}
        style={styles.tile}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Remove photo ${number}`}
        testID={generateTestId('remove-image-button')}
        onPress={onRemove}
        style={[styles.remove, styles.centred]}
      >
        <TouchRoom />
        <RemoveIcon size={18} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * tile is used for the photos and for the add tile, which keeps them the same size in the strip.
 * remove is positioned against the View around each photo, so it sits in that photo's top right
 * corner.
 */
const styles = StyleSheet.create({
  block: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  box: { gap: 8, padding: 16, borderWidth: 1, borderStyle: 'dashed', borderRadius: 15, borderColor: colors.skyDark },
  boxHeading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
  note: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
  strip: { gap: 12, paddingTop: 8 },
  tile: {
    width: 100,
    height: 100,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.skyBase,
    backgroundColor: colors.skyLight,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0px 1px 4px rgba(22, 28, 35, 0.3)',
  },
});
