import type { Driver } from 'kad-contracts/orders';
import { ButtonVariant, showToast, ToastyType } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoteIcon } from '../../../icons/checkoutIcons';
import { DriverDetailsContent } from '../../orders/DriverDetailsContent';

const { colors } = theme;

interface DriverSectionProps {
  driver: Driver;
  noteTitle: string;
  onOpenNote: () => void;
  /** The map. */
  children?: ReactNode;
}

/** A map over the driver's details and the button for leaving a note. */
export function DriverSection({ driver, noteTitle, onOpenNote, children }: DriverSectionProps) {
  return (
    <View style={styles.section}>
      {children}
      <View style={styles.row}>
        <DriverDetailsContent
          driverName={driver.name}
          driverLicensePlate={driver.registrationNumber}
          driverImage={driver.imageURL}
        />
        <Button
          title={noteTitle}
          width="auto"
          height={36}
          paddingHorizontal={12}
          borderRadius={18}
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          titleColor={colors.white}
          buttonColor={colors.brindleTeal}
          LeadingIcon={<NoteIcon size={16} color={colors.white} />}
          onPress={onOpenNote}
          style={styles.note}
        />
      </View>
    </View>
  );
}

export function confirmNote(message: string, openNote: () => void) {
  showToast({
    message,
    type: ToastyType.None,
    primaryAction: openNote,
    primaryActionTitle: 'View Changes',
    primaryActionButtonVariant: ButtonVariant.PrimaryAction,
  });
}

const styles = StyleSheet.create({
  section: { flex: 1, gap: 8, paddingHorizontal: theme.margin },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  note: { marginLeft: 'auto' },
});
