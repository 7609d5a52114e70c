import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { GetInTouchPicture } from '../../icons/supportPictures';
import { NavItem } from '../../ui/NavItem';
import { GETINTOUCH, withWholeTimes } from './contacts';

const { colors } = theme;

/** The banner under an answer. */
export function FAQTalkToUs() {
  return (
    <View style={styles.banner}>
      <View style={StyleSheet.absoluteFill}>
        <GetInTouchPicture />
      </View>
      <View style={styles.words}>
        <CustomText
          value="Need more help?"
          fontSize={14}
          lineHeight={18}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.brindleTeal}
          textTransform="capitalize"
        />
        <CustomText
          value="Get in touch "
          accessibilityRole="header"
          fontSize={28}
          lineHeight={30}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalbase}
          textTransform="uppercase"
          style={styles.title}
        />
        <CustomText value="Operating Hours:" {...hours} fontFamily={Fonts.OpenSansExtraBold800} />
        <CustomText value={withWholeTimes('Monday to Sunday 08:00 - 20:00')} {...hours} />
        <CustomText value={withWholeTimes('Sundays & Public Holidays 08:00 - 20:00')} {...hours} />
      </View>
      {GETINTOUCH.map(({ title, icon, handleCall }) => (
        <NavItem
          key={title}
          title={title}
          icon={<SvgIcon icon={icon} />}
          variant="filled"
          height={50}
          onPress={handleCall}
        />
      ))}
    </View>
  );
}

const hours = { fontSize: 16, lineHeight: 24, fontFamily: Fonts.OpenSansRegular400, fontColor: colors.black };

const styles = StyleSheet.create({
  banner: { marginTop: 54, paddingVertical: 32, paddingHorizontal: 16 },
  words: { marginLeft: 16, marginBottom: 25 },
  title: { marginTop: 10, marginBottom: 44 },
});
