import { ProfileIcon, type ScreenProps } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { openBasket } from '../../../customer/cart/messages/toasts';
import { InfoRingIcon } from '../../../icons/basketIcons';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { HeaderWithHeading } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { FloatingLabelInput } from './FloatingLabelInput';
import { LicenceRefusalPopup } from './LicenceRefusalPopup';
import { identifierOf, TvLicenceType } from './licence';
import { useTvLicenceCheck } from './useTvLicenceCheck';

const { colors } = theme;

export function ValidateTvLicenceScreen({
  route,
  navigation,
}: ScreenProps<'kad-module-rushko-ValidateTvLicenceScreen'>) {
  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={colors.white}
    >
      <HeaderWithHeading heading="Review my Backups" customGoBack={() => navigation.goBack()} />
      <CurvedPageContentContainer backgroundColour={colors.white}>
        <TvLicenceForm cartId={route.params.cartId} onNavigateToBasket={openBasket} />
      </CurvedPageContentContainer>
    </ScreenContainer>
  );
}

function TvLicenceForm({ cartId, onNavigateToBasket }: { cartId: string; onNavigateToBasket: () => void }) {
  const { form, change, canVerify, verify, refusal, dismissRefusal } = useTvLicenceCheck(cartId);
  const hasAccountNumber = !!form.type?.hasAccountNumber;

  return (
    <View style={styles.form}>
      <CustomText value="TV LICENCE" accessibilityRole="header" headingLevel={1} style={styles.title} />
      <HorizontalLineDivider />
      <View style={styles.information}>
        <InfoRingIcon />
        <CustomText
          value="To complete your purchase, the SABC requires a valid TV licence."
          style={styles.informationText}
        />
      </View>
      <FloatingLabelInput
        testID="input-field"
        label={hasAccountNumber ? 'Account Number' : 'ID/Passport Number'}
        icon={<ProfileIcon />}
        autoCorrect={false}
        value={identifierOf(form) ?? ''}
        onChangeText={(text) => change(hasAccountNumber ? { accountNumber: text } : { idNumber: text })}
      />
      <View role="radiogroup" aria-label="Licence type" style={styles.types}>
        <CustomText value="Select Your TV Licence Type" style={styles.typesLabel} />
        {Object.values(TvLicenceType).map((type) => (
          <Pressable
            key={type.code}
            role="radio"
            aria-checked={type === form.type}
            aria-label={type.label}
            onPress={() => change({ type })}
            style={styles.type}
          >
            <RadioButton size={24} isChecked={type === form.type} />
            <CustomText value={type.label} fontSize={16} fontColor={colors.charcoalbase} />
          </Pressable>
        ))}
      </View>
      <Button
        variant="primary"
        title="Verify Licence"
        testID="verify-button"
        width="100%"
        buttonColor={canVerify ? '#008080' : '#A9A9A9'}
        disabled={!canVerify}
        onPress={verify}
      />
      {refusal && (
        <LicenceRefusalPopup
          refusal={refusal}
          identifier={identifierOf(form)}
          onTryAgain={verify}
          onReturnToBasket={() => {
            dismissRefusal();
            onNavigateToBasket();
          }}
          onClose={dismissRefusal}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, gap: 16, padding: theme.padding, paddingTop: 24 },
  title: { fontSize: 28, fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalbase },
  information: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 15,
    backgroundColor: colors.brindleLight,
  },
  informationText: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.greyLight },
  types: { flexGrow: 1 },
  typesLabel: { marginBottom: 4, fontSize: 16, fontFamily: Fonts.OpenSansBold700, color: colors.charcoalbase },
  type: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
