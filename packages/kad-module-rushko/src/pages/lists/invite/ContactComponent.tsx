import type { LinkedUser } from 'kad-contracts/lists';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { isNameless } from './memberNames';
import { Portrait } from './Portrait';

const { colors } = theme;

interface ContactComponentProps {
  linkedUser: LinkedUser;
  isListCreator?: boolean;
  /** A narrow column in place of a row. */
  simpleView?: boolean;
  /** On the "Invited" of someone who has not answered yet. */
  onPress?: () => void;
}

export function ContactComponent({ linkedUser, isListCreator, simpleView, onPress }: ContactComponentProps) {
  const { firstName = '', lastName = '', mobile, inviteAccepted } = linkedUser;
  const number = isNameless(linkedUser) ? undefined : mobile;
  const detail = isListCreator ? '(Creator)' : number;
  const textAlign = simpleView ? 'center' : undefined;
  return (
    <View style={styles.row}>
      <View accessible style={[simpleView ? styles.column : styles.person, !inviteAccepted && styles.pending]}>
        <Portrait person={linkedUser} />
        <View style={styles.texts}>
          <CustomText
            value={simpleView ? firstName : `${firstName} ${lastName}`.trim()}
            numberOfLines={2}
            textAlign={textAlign}
            style={styles.name}
          />
          {!!detail && <CustomText value={detail} numberOfLines={2} textAlign={textAlign} style={styles.detail} />}
        </View>
      </View>
      {!simpleView && !inviteAccepted && (
        <Button
          title="Invited"
          width={110}
          height={44}
          fontSize={14}
          buttonColor={colors.white}
          titleColor={colors.greyLight}
          borderColor={colors.skyDark}
          borderWidth={1}
          borderRadius={theme.borderRadius}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 15 },
  column: { alignItems: 'center', gap: 5 },
  pending: { opacity: 0.5 },
  texts: { flexShrink: 1 },
  name: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalDark },
  detail: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLight },
});
