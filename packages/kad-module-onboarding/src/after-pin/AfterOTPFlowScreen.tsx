import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { LoadingDrawing } from 'kad-engine';
import { useLayoutEffect } from 'react';
import styled from 'styled-components/native';
import { StyledScreenWrapper } from '../ui/StyledScreenWrapper';
import { AcceptTerms } from './AcceptTerms';
import { DobCheckerModal } from './DobCheckerModal';
import { IdPassportCheckerModal } from './IdPassportCheckerModal';
import { useGate } from './useGate';

/** What a customer has to answer between the PIN and the shop; for most, nothing. */
export function AfterOTPFlowScreen({ navigation }: { navigation: NativeStackNavigationProp<ParamListBase> }) {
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
  <StyledLoaderContainer role="progressbar" aria-label="Loading" testID="styled-loader">
    <LoadingDrawing look="standard" />
  </StyledLoaderContainer>
);

/** Lies where the loader lay that covered the check of the PIN, so that nothing seems to change. */
const StyledLoaderContainer = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  height: 105%;
  align-items: center;
  justify-content: center;
`;
