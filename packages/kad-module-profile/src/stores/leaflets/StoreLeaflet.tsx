import { Image } from 'expo-image';
import { generateTestId, safeNavigate, shareText, useSendOnce } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { LEAFLET_URL } from '../../services';
import { downloadLeaflet } from './downloadLeaflet';
import { coverUrlOf } from './leafletAddresses';

const { colors } = theme;

interface StoreLeafletProps {
  leafletImage: string;
  leafletName: string;
  leafletUrl: string;
}

export function StoreLeaflet({ leafletImage, leafletName, leafletUrl }: StoreLeafletProps) {
  const { send: download } = useSendOnce(() => downloadLeaflet(leafletName, leafletUrl));
  return (
    <View style={styles.cell}>
      <View style={styles.card}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`View ${leafletName}`}
          testID={generateTestId('viewButton')}
          activeOpacity={0.7}
          onPress={() => safeNavigate('module-profile-ViewStoreLeaflet', { leafletName, leafletUrl })}
          style={styles.cover}
        >
          <Image source={coverUrlOf(LEAFLET_URL, leafletImage)} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          <View style={styles.view}>
            <SvgIcon icon="View" />
          </View>
        </TouchableOpacity>
        <View style={styles.body}>
          <CustomText
            value={leafletName}
            numberOfLines={3}
            fontFamily={Fonts.OpenSansSemiBold600}
            style={styles.name}
          />
          <Button
            {...smallButton}
            title="Download"
            buttonColor={colors.brindleTeal}
            titleColor={colors.white}
            Icon={<SvgIcon icon="Download" />}
            testID={generateTestId('downloadButton')}
            onPress={() => download()}
          />
          <Button
            {...smallButton}
            title="Share"
            buttonColor={colors.white}
            borderColor={colors.skyDark}
            borderWidth={1}
            titleColor={colors.greyLight}
            Icon={<SvgIcon icon="Share" />}
            testID={generateTestId('shareButton')}
            onPress={() => shareText({ message: leafletUrl, title: `${leafletName}.pdf` })}
          />
        </View>
      </View>
    </View>
  );
}

const smallButton = {
  width: '100%',
  height: 32,
  borderRadius: 9,
  fontSize: 14,
  fontFamily: Fonts.OpenSansSemiBold600,
} as const;

const styles = StyleSheet.create({
  cell: { width: '50%', padding: 6 },
  card: { flexGrow: 1, overflow: 'hidden', borderRadius: 15, backgroundColor: colors.skyLighter },
  cover: { aspectRatio: 0.8, alignItems: 'center', justifyContent: 'center' },
  view: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.greyLightest,
  },
  body: { flexGrow: 1, gap: 10, padding: 10 },
  name: { flexGrow: 1 },
});
