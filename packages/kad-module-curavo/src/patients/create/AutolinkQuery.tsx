import { Button, type ButtonProps, CustomText, Fonts, selectedState, TextInput, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { PharmacyDivider } from '../../ui/PharmacyDivider';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { sectionStyles } from '../../ui/sectionStyles';
import { getIdentityDisplayDetails } from '../identity';
import { CustomerAvatar } from '../PatientAvatar';
import { PatientDetailsSection } from '../sections/PatientDetailsSection';
import { useAutolinkQuery } from './useAutolinkQuery';

const { colors } = theme;

/** Before the customer's own profile is typed, looks whether a store already holds them as a patient. */
export function AutolinkQuery() {
  const { customer, identity, hasMedicalAid, answer, medicalAidNumber, setMedicalAidNumber, goOn } = useAutolinkQuery();
  const scrollView = useRef<ScrollView>(null);
  const mainButton = {
    ...getMainCtaDynamicProps(hasMedicalAid, medicalAidNumber),
    testID: 'autolink-query-main-cta',
    onPress: () => goOn(),
  };
  return (
    <PharmacyScreenContainer
      screenHeaderTitle="My curavo profiles"
      curvedHeaderTitle="Create Profile"
      curvedHeaderRightSlot={<CustomerAvatar />}
      scrollViewRef={scrollView}
      footerComponent={<PharmacyFooterButtons addShadow primaryButton={mainButton} />}
    >
      <PatientDetailsSection
        firstName={customer.firstName}
        lastName={customer.lastName}
        {...getIdentityDisplayDetails(identity)}
      />
      <PharmacyDivider height={8} />
      <View style={sectionStyles.section}>
        <View style={styles.question}>
          <CustomText value="Do you have a medical aid?" style={[sectionStyles.title, styles.questionText]} />
          <Answer
            title="Yes"
            testID="auto-link-query-has-medical-aid-cta"
            isSelected={hasMedicalAid === true}
            onPress={() => answer(true)}
          />
          <Answer
            title="No"
            testID="auto-link-query-no-medical-aid-cta"
            isSelected={hasMedicalAid === false}
            onPress={() => answer(false)}
          />
        </View>
        {hasMedicalAid && (
          // On a small phone the field appears below the fold.
          <View onLayout={() => scrollView.current?.scrollToEnd()}>
            <NumberField value={medicalAidNumber} onChange={setMedicalAidNumber} />
          </View>
        )}
      </View>
    </PharmacyScreenContainer>
  );
}

function getMainCtaDynamicProps(hasMedicalAid: boolean | undefined, medicalAidNumber: string): ButtonProps {
  if (hasMedicalAid === false || medicalAidNumber !== '') return { title: 'Next' };
  return {
    title: hasMedicalAid ? 'Enter Medical Aid Number' : 'Do You Have A Medical Aid?',
    disabled: true,
    style: styles.waiting,
  };
}

function Answer({ isSelected, ...button }: ButtonProps & { isSelected: boolean }) {
  return (
    <Button
      {...button}
      {...selectedState(isSelected)}
      width={56}
      height={36}
      borderRadius={18}
      fontSize={14}
      fontFamily={Fonts.OpenSansBold700}
      buttonColor={isSelected ? colors.curavoTeal : colors.skyLight}
      titleColor={isSelected ? colors.white : colors.greyLight}
    />
  );
}

function NumberField({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextInput
      testID="autlink-query-medical-aid-number"
      label={isFocused ? 'Medical Aid Number' : 'Enter medical aid number'}
      placeholder="Enter medical aid number"
      useFloatingPlaceholder
      keyboardType="name-phone-pad"
      autoCorrect={false}
      textInputValue={value}
      handleOnChange={onChange}
      handleIsTextInputFocused={() => setIsFocused(true)}
      handleOnBlur={() => setIsFocused(false)}
      width="100%"
      marginBottom={0}
      paddingLeft={16}
      textAlign="left"
    />
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  questionText: { flex: 1 },
  waiting: { backgroundColor: colors.skyBase },
});
