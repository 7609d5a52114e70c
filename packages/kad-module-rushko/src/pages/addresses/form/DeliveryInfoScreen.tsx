import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { DeliveryInfoModel } from './DeliveryInfoModel';

export function DeliveryInfoScreen() {
  const [isSheetVisible, setIsSheetVisible] = useState(true);
  return (
    <ScreenContainer
      showDragToCloseIndicator
      backgroundColour={theme.colors.white}
      renderHeaderComponent={() => <ModalHeading heading="Changing your delivery address?" />}
    >
      <DeliveryInfoModel visible={isSheetVisible} onCloseButtonPressed={() => setIsSheetVisible(false)} />
    </ScreenContainer>
  );
}
