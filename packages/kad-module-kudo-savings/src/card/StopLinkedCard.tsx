import { CouldNotLoad, loadIdentityProfile, useSendOnce, useStoreState } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { InformationIcon } from '../icons/marks';
import { ScreenBodyTitle } from '../ui/ScreenBodyTitle';
import { useLoadUnderLoader } from '../ui/useLoadUnderLoader';
import { ManageCard } from './ManageCard';
import { StopCardConfirmationModal } from './StopCardConfirmationModal';
import { stopCard } from './stopCard';

/** A card that the app knows needs no call, so that it works at the till while the services are down. */
export function StopLinkedCard() {
  const cards = useStoreState(({ auth }) => auth.userProfile.loyaltyCards?.cards)?.filter(({ active }) => active) ?? [];
  const { failure, reload } = useLoadUnderLoader('loyalty-cards', loadIdentityProfile.join, !cards.length);
  const [numberToStop, setNumberToStop] = useState('');
  const { send: confirmStop } = useSendOnce(() => {
    setNumberToStop('');
    return stopCard(numberToStop);
  });

  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="Manage My Cards" icon={<InformationIcon />} testID="manage-cards-txt" />
      <ScrollView>
        <ManageCard cards={cards} onStopMyCard={setNumberToStop} />
        {!cards.length && failure && <CouldNotLoad message="We couldn’t load your card." onRetry={reload} />}
      </ScrollView>
      <StopCardConfirmationModal
        isModalVisible={numberToStop !== ''}
        onStopMyCardFinalConfirmation={() => confirmStop()}
        onStopMyCardCancellation={() => setNumberToStop('')}
      />
    </ScreenWrapper>
  );
}
