import { Image } from 'expo-image';
import { FAQ_BASE_URL } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

export function WelcomeBanner() {
  return (
    <View style={styles.banner}>
      <Image
        source={`${FAQ_BASE_URL}/images/lifebuoyBackground.png`}
        accessibilityLabel=""
        contentFit="contain"
        style={styles.background}
      />
      <View style={styles.words}>
        <CustomText
          value="Welcome to"
          fontSize={14}
          lineHeight={18}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.brindleTeal}
        />
        <CustomText
          value="Help & Support"
          accessibilityRole="header"
          headingLevel={1}
          fontSize={28}
          lineHeight={32}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalbase}
          textTransform="uppercase"
        />
      </View>
      <Image source={`${FAQ_BASE_URL}/images/lifebuoy_v2.png`} accessibilityLabel="" style={styles.lifebuoy} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { height: 120, flexDirection: 'row', marginTop: 30, overflow: 'hidden' },
  background: { position: 'absolute', left: 170, width: 250, height: 120 },
  words: { flex: 1, paddingLeft: 24 },
  lifebuoy: { width: 80, height: 80, marginTop: 5, marginRight: 25 },
});
