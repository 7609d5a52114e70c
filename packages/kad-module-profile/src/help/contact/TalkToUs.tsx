import { useCallHelpCenter, useStoreState } from 'kad-engine';
import { CustomText, Fonts, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FeatureFlagKey, selectFeatureFlag } from '../../flags';
import { SvgIcon } from '../../icons/SvgIcon';
import { openContact } from '../openContact';
import { CONTACT_US, pharmacyCentre, type SupportCentre, withWholeTimes } from './contacts';

export function TalkToUs() {
  const hasPharmacy = useStoreState(selectFeatureFlag(FeatureFlagKey.EnableCuravo));
  const { curavoPhoneNumber } = useCallHelpCenter();
  const centres = hasPharmacy ? [...CONTACT_US, pharmacyCentre(curavoPhoneNumber)] : CONTACT_US;
  return (
    <ScreenWrapper>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ScreenBodyTitle title="Talk to us" />
        {centres.map((centre) => (
          <ContactUs key={centre.id} {...centre} />
        ))}
      </ScrollView>
    </ScreenWrapper>
  );
}

function ContactUs({ title, weekdays, holiday, telephone, email, imageRef }: SupportCentre) {
  const { image: Picture, containerWidth = 48, containerHeight = 48 } = imageRef;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Picture width={containerWidth} height={containerHeight} />
        <CustomText
          value={title}
          accessibilityRole="header"
          {...line}
          fontFamily={Fonts.OpenSansBold700}
          style={styles.fill}
        />
      </View>
      <CustomText value="Operating Hours:" {...line} />
      <CustomText value={withWholeTimes(weekdays)} {...line} />
      <CustomText value={withWholeTimes(holiday)} {...line} />
      <ContactRow kind="phone" icon="Phone" value={telephone} />
      {email ? <ContactRow kind="email" icon="Message" value={email} /> : null}
    </View>
  );
}

function ContactRow({ kind, icon, value }: { kind: string; icon: string; value: string }) {
  return (
    <TouchableOpacity accessibilityRole="link" onPress={() => openContact(kind, value)} style={styles.contact}>
      <SvgIcon icon={icon} />
      <CustomText value={value} {...line} style={styles.fill} />
      <SvgIcon icon="ChevronRight" />
    </TouchableOpacity>
  );
}

const line = { fontSize: 16, lineHeight: 20, fontFamily: Fonts.OpenSansRegular400, fontColor: theme.colors.black };

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.skyBase,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 8, marginBottom: 16 },
  contact: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 5 },
  fill: { flex: 1 },
});
