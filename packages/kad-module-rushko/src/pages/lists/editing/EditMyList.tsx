import { useFocusEffect } from '@react-navigation/native';
import { useSendOnce } from 'kad-engine';
import { useEffect } from 'react';
import { deliveryActions, useDelivery } from '../../../store';
import { InviteFriendsComponent } from '../invite/InviteFriendsComponent';
import { beginEdit, selectProductChanges, updateList } from './editList';
import { ListForm } from './ListForm';

/** Works on the current list. Nothing reaches the service before the save. */
export function EditMyList() {
  useFocusEffect(beginEdit);

  const hasProductChanges = useDelivery(({ myList }) => {
    const { addedIds, removedIds } = selectProductChanges(myList);
    return addedIds.length + removedIds.length > 0;
  });
  useEffect(() => {
    if (hasProductChanges) deliveryActions().myList.updateIsUnsavedChangedForListAction(true);
  }, [hasProductChanges]);

  const { send } = useSendOnce(({ retry }) => updateList(retry));
  return (
    <ListForm title="Edit My List" isEditMyList onSave={send}>
      <InviteFriendsComponent />
    </ListForm>
  );
}
