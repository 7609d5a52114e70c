import { BannerCard, Button, CustomText, FileUploadModal, KadModal, PermissionsBlockedOverlay } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Group } from '../Group';

const look = {
  isModalTransparent: true,
  borderTopLeftRadius: 30,
  borderTopRightRadius: 30,
  fontSize: 28,
};
const times = Array.from({ length: 20 }, (_, hour) => `${hour + 1}:00 to ${hour + 2}:00`);

export function SheetsPage() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const nothing = () => {};
  return (
    <Group title="One opens when the other has closed">
      {['Sort by', 'Choose a time', 'Add a photo', 'Camera blocked'].map((name) => (
        <Button key={name} variant="primary" outlined title={name} onPress={() => setOpen(name)} />
      ))}
      <KadModal {...look} title="Sort by" isModalVisible={open === 'Sort by'} setIsModalShown={close}>
        <View style={{ padding: 16, gap: 16 }}>
          <CustomText value="This sheet closes by a swipe." fontSize={14} />
          <Button variant="primary" title="Choose a time instead" onPress={() => setOpen('Choose a time')} />
        </View>
      </KadModal>
      <KadModal
        {...look}
        title="Choose a time for your delivery"
        isModalVisible={open === 'Choose a time'}
        setIsModalShown={close}
        handleCloseButton={close}
      >
        <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
          {times.map((time) => (
            <BannerCard key={time} primaryText={time} secondaryText="R 35.00" showChevron onPress={close} />
          ))}
        </ScrollView>
      </KadModal>
      <FileUploadModal
        isVisible={open === 'Add a photo'}
        title="Add a photo"
        subTitle="Your photo is shown to your driver."
        onClose={close}
        onTakePhoto={() => setOpen('Camera blocked')}
        onChoosePhoto={nothing}
        onChooseFile={nothing}
        onRemovePhoto={nothing}
      />
      <PermissionsBlockedOverlay
        isVisible={open === 'Camera blocked'}
        closeOverlay={close}
        title="Camera access is blocked"
        body="To take a photo, allow this app to use the camera in your phone's settings."
      />
    </Group>
  );
}
