import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ScreenProps, useSendOnce } from 'kad-engine';
import { useEffect } from 'react';
import { deliveryActions, useDelivery } from '../../../store';
import { createList } from './createList';
import { ListForm } from './ListForm';

export function CreateNewList({ route }: ScreenProps<'kad-module-rushko-CreateNewList'>) {
  const journey = route.params?.journey;
  useEffect(() => {
    if (journey) deliveryActions().myList.setJourney(journey);
  }, [journey]);

  useFocusEffect(() => {
    deliveryActions().myList.startNewList();
  });

  const isFocused = useIsFocused();
  const isListEdited = useDelivery(({ myList }) => {
    const { myListName, myListImage_base64 } = myList.myListDetailsEditCreateMode;
    return !!(myListName || myListImage_base64 || myList.myListItems.length);
  });
  useEffect(() => {
    if (isFocused) deliveryActions().myList.updateIsUnsavedChangedForListAction(isListEdited);
  }, [isFocused, isListEdited]);

  const { send } = useSendOnce(({ retry }) => createList(retry));
  return <ListForm title="Create New List" onSave={send} />;
}
