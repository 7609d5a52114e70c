import { ask, ButtonVariant } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { deliveryActions, useDelivery } from '../../../store';
import { Footer } from '../../../ui/Footer';

export function CreateListButtons({ onSave }: { onSave: () => void }) {
  const hasName = useDelivery(({ myList }) => myList.myListDetailsEditCreateMode.myListName.trim() !== '');
  const hasProducts = useDelivery(({ myList }) => myList.myListItems.length > 0);
  const saveTitle = useDelivery(({ myList }) => (myList.isUnsavedChangedForList ? 'Save Changes' : 'Done'));
  return (
    <Footer>
      <Button
        title={hasName ? saveTitle : 'Name Your List'}
        variant={ButtonVariant.PrimaryAction}
        width="100%"
        disabled={!hasName}
        onPress={() => onSave()}
      />
      {hasProducts && (
        <Button title="Clear All Products" variant={ButtonVariant.SecondaryAction} negative onPress={askToClear} />
      )}
    </Footer>
  );
}

const askToClear = () =>
  ask({
    title: 'Are you sure you want to clear all products in this list?',
    primary: ['Clear All Products', () => deliveryActions().myList.clearMyListItems()],
    secondary: ['Cancel'],
  });
