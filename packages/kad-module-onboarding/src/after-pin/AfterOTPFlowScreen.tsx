import { LoadingDrawing, type ScreenProps } from 'kad-engine';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledScreenWrapper } from '../ui/StyledScreenWrapper';
import { AcceptTerms } from './AcceptTerms';
import { DobCheckerModal } from './DobCheckerModal';
import { IdPassportCheckerModal } from './IdPassportCheckerModal';
import { useGate } from './useGate';

/** What a customer has to answer between the PIN and the shop; for most, nothing. */
export function AfterOTPFlowScreen({ navigation }: ScreenProps<'module-onboarding-AfterOTPFlowScreen'>) {
  const { gate, acceptTerms } = useGate();
  const hasHeader = gate === 'terms';
  useLayoutEffect(() => navigation.setOptions({ headerShown: hasHeader }), [navigation, hasHeader]);

  if (gate === 'terms') return <AcceptTerms onAccepted={acceptTerms} />;
  return (
    <StyledScreenWrapper>
      {gate === 'identity' && <IdPassportCheckerModal />}
      {gate === 'birthDate' && <DobCheckerModal />}
      {(gate === 'waiting' || gate === 'loyaltyCard' || gate === 'open') && <Waiting />}
    </StyledScreenWrapper>
  );
}

const Waiting = () => (
  <View style={styles.loader} role="progressbar" aria-label="Loading" testID="styled-loader">
    <LoadingDrawing look="standard" />
  </View>
);

const styles = StyleSheet.create({
  // In the place of the loader that covered the PIN check, so that the drawing does not jump.
  loader: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '105%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
