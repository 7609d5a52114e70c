import { ask, safeNavigate, useServiceTicket } from 'kad-engine';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { MODULE_ID } from '../constants';
import { dropUnfinishedSignIn } from '../pin/unfinishedSignIn';

interface Notice {
  /** The dialog's body. */
  text: (referenceNumber: string) => ReactNode;
  buttonTitle: string;
}

type ServiceTicket = ReturnType<typeof useServiceTicket>;
type Ticket = Parameters<ServiceTicket['generateServiceTicket']>[1];
type FailureActions = Parameters<ServiceTicket['generateServiceTicket']>[2];

/** Hands a customer who cannot sign in over to a consultant, tells them so and goes back to the start. */
export function useHelpTicket({ text, buttonTitle }: Notice) {
  const { serviceTicket, generateServiceTicket } = useServiceTicket();

  const leave = useEffectEvent((referenceNumber: string) => {
    // Now, because the welcome screen's own sign-out would close the dialog.
    dropUnfinishedSignIn();
    safeNavigate('module-onboarding-WelcomeScreen');
    ask({
      title: 'Help is on the way!',
      bodyContent: <View style={{ gap: 12, marginHorizontal: 16 }}>{text(referenceNumber)}</View>,
      primary: [buttonTitle],
      dismissable: false,
    });
  });
  useEffect(() => {
    if (serviceTicket) leave(serviceTicket.referenceNumber);
  }, [serviceTicket]);

  return (ticket: Ticket, failureActions?: FailureActions) => generateServiceTicket(MODULE_ID, ticket, failureActions);
}
