import { useSendOnce, useStoreState } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { InformationIcon } from '../icons/marks';
import { ScreenBodyTitle } from '../ui/ScreenBodyTitle';
import { ManageCard } from './ManageCard';
import { StopCardConfirmationModal } from './StopCardConfirmationModal';
import { stopCard } from './stopCard';

/** Makes no call, so that the card works at the till while the services are down. */
export function StopLinkedCard() {
  const cards = useStoreState(({ auth }) => auth.userProfile.loyaltyCards?.cards) ?? [];
  const [numberToStop, setNumberToStop] = useState('');
  const { send: confirmStop } = useSendOnce(() => {
    setNumberToStop('');
    return stopCard(numberToStop);
  });

  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="Manage My Cards" icon={<InformationIcon />} testID="manage-cards-txt" />
      <ScrollView>
        <ManageCard cards={cards.filter(({ active }) => active)} onStopMyCard={setNumberToStop} />
      </ScrollView>
      <StopCardConfirmationModal
        isModalVisible={numberToStop !== ''}
        onStopMyCardFinalConfirmation={() => confirmStop()}
        onStopMyCardCancellation={() => setNumberToStop('')}
      />
    </ScreenWrapper>
  );
}
