import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { type ButtonProps, Fonts, Tracker, theme } from 'kad-ui-library';
import { getPatientFullName } from '../patients/displayName';
import { useAvatarImage } from '../patients/PatientAvatar';

const { colors } = theme;

interface ScriptTrackerProps {
  testID?: string;
  title?: string;
  patient: PharmacyPatient;
  onTrackerPress?: () => void;
  onGoToScriptDetails?: () => void;
  primaryButton?: { variant: keyof typeof primaryButtons; onPress: () => void; title?: string; isDisabled?: boolean };
  /** Takes the place of the button. */
  eta?: string;
  backgroundColor?: string;
  padding?: number;
}

/** One line about a script: whose it is, its state, and what comes next. */
export function ScriptTracker({ patient, primaryButton, onGoToScriptDetails, eta, ...tracker }: ScriptTrackerProps) {
  const image = useAvatarImage(patient);
  return (
    <Tracker
      testID={tracker.testID}
      title={tracker.title}
      onPress={tracker.onTrackerPress}
      trackerBackgroundColor={tracker.backgroundColor}
      padding={tracker.padding}
      userAvatarDetails={{ fullName: getPatientFullName(patient), image }}
      eta={eta ? { message: eta, color: colors.curavoDarkTeal } : undefined}
      primaryButtonDetails={primaryButton && { ...primaryButtons[primaryButton.variant], ...primaryButton }}
      secondaryButtonDetails={
        onGoToScriptDetails && {
          title: 'View script',
          onPress: onGoToScriptDetails,
          buttonStyles: secondaryButtonStyles,
        }
      }
    />
  );
}

const pill = { fontFamily: Fonts.OpenSansBold700, borderRadius: 29 };

const primaryButtons = {
  'add-to-basket': {
    title: 'Add to Basket',
    buttonStyles: {
      ...pill,
      buttonColor: colors.raDerizuFauxSalmon,
      titleColor: colors.white,
      fontSize: 14,
      paddingVertical: 12,
      paddingHorizontal: 16,
    },
  },
  'view-order-details': {
    title: 'View order details',
    buttonStyles: {
      ...pill,
      buttonColor: colors.curavoTealTint,
      titleColor: colors.curavoTeal,
      fontSize: 12.8,
      paddingVertical: 9.6,
      paddingHorizontal: 12.8,
    },
  },
};

const secondaryButtonStyles: Partial<ButtonProps> = {
  buttonColor: 'transparent',
  titleColor: colors.curavoTeal,
  fontFamily: Fonts.OpenSansSemiBold600,
  fontSize: 12,
  lineHeight: 16,
  width: 'auto',
  height: 'auto',
};
