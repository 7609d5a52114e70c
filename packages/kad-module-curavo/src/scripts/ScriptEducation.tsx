import { FocusAwareStatusBar, type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, ScreenHeaderBar, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  ChoosePatientPicture,
  DeliveryPicture,
  OrderMedicinePicture,
  PharmacistPicture,
  SubmitScriptPicture,
} from '../icons/pictures';
import { PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';

const { colors } = theme;

export function ScriptEducation({ navigation }: ScreenProps<'module-curavo-Script Education'>) {
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScreenHeaderBar
        navigation={navigation}
        title="Add New Script"
        isBreadcrumb
        variant="light"
        useSafeAreaInset
        noBottomMargin
        colorOverrides={{ backButtonColor: colors.curavoDarkTeal, headerTitleColor: colors.curavoDarkTeal }}
      />
      <CustomText value="HOW DOES IT WORK?" accessibilityRole="header" headingLevel={1} style={styles.heading} />
      <ScrollView contentContainerStyle={styles.steps}>
        <Step
          picture={<ChoosePatientPicture />}
          title="Choose a patient"
          description="Select the Curavo profile this script is for — yourself or someone else."
        />
        <Step
          picture={<SubmitScriptPicture />}
          title="Submit a script"
          description="Upload a clear photo or digital copy of the script."
        />
        <Step picture={<PharmacistPicture />} title="Pharmacist to process" infoBox={<ProcessingTime />} />
        <Step
          picture={<OrderMedicinePicture />}
          title="Order your medicine"
          description="From My Scripts, add medicine to your basket and proceed to checkout."
        />
        <Step
          picture={<DeliveryPicture />}
          title="Delivered in 60 minutes!"
          description="Have your physical script ready to handover to the Rushko driver upon delivery."
        />
      </ScrollView>
      <PharmacyFooterButtons
        addShadow
        primaryButton={{
          title: 'Add New Script',
          testID: 'script-education-cta',
          onPress: () => safeNavigate('module-curavo-Add New Script'),
        }}
      />
    </View>
  );
}

interface StepProps {
  picture: ReactNode;
  title: string;
  description?: string;
  infoBox?: ReactNode;
}

function Step({ picture, title, description, infoBox }: StepProps) {
  return (
    <View style={[styles.step, !!infoBox && styles.fromTop]}>
      {picture}
      <View style={styles.texts}>
        <CustomText value={title} style={styles.title} />
        {description ? <CustomText value={description} style={styles.description} /> : null}
        {infoBox}
      </View>
    </View>
  );
}

function ProcessingTime() {
  return (
    <View style={styles.infoBox}>
      <Text allowFontScaling={false} style={styles.info}>
        Processing takes about <Text style={styles.emphasis}>30 minutes. </Text>
        You'll be notified once it's ready to order.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  heading: {
    marginLeft: 48,
    marginBottom: 8,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 28,
    color: colors.curavoDarkTeal,
  },
  steps: { gap: 42, paddingVertical: 20, paddingHorizontal: 48 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  fromTop: { alignItems: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
  description: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLighter },
  infoBox: {
    marginTop: 4,
    paddingHorizontal: 8,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: colors.curavoHighlight,
  },
  info: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, lineHeight: 18, color: colors.curavoDarkTeal },
  emphasis: { fontFamily: Fonts.OpenSansSemiBold600 },
});
