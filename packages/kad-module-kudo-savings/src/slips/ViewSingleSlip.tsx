import { Image } from 'expo-image';
import { Button, Fonts, ModalPresentationStyles, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Download } from '../icons/benefits';
import { KadModalCustom } from '../ui/KadModalCustom';

const { colors } = theme;

interface ViewSingleSlipProps {
  /** A data address. */
  slipImage: string;
  date: string;
  onModalClose: () => void;
  onSlipDownload: () => void;
}

export function ViewSingleSlip({ slipImage, date, onModalClose, onSlipDownload }: ViewSingleSlipProps) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <KadModalCustom
      isModalVisible
      title={date}
      modalPresentationStyle={ModalPresentationStyles.PageSheet}
      handleCloseButton={onModalClose}
      customRightComponent={
        <Button
          title="Download"
          width={113}
          height={32}
          borderRadius={10}
          buttonColor={colors.brindleDark}
          titleColor={colors.white}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          Icon={<Download width={13} height={12} fillColor={colors.white} />}
          onPress={onSlipDownload}
        />
      }
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <Image
          source={{ uri: slipImage }}
          accessible
          accessibilityLabel={`Till slip of ${date}`}
          contentFit="contain"
          // A customer's purchases must not outlive the sign-in in a cache.
          cachePolicy="none"
          onLoad={({ source }) => setAspectRatio(source.width / source.height)}
          style={[styles.picture, { aspectRatio }]}
        />
      </ScrollView>
    </KadModalCustom>
  );
}

const styles = StyleSheet.create({
  // The service prints at the left of a picture as wide as a phone: the margin brings the print to the middle.
  picture: { width: '100%', marginLeft: 70 },
});
