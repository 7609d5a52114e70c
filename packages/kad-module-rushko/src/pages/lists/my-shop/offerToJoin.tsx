import { ask, showToast, ToastyType } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getMyListByListId } from '../../../customer/lists/api';
import { addCollaboratorToMyListFunction, offerRetry } from '../../../customer/lists/listActions';
import { ownerNumberOf } from '../../../customer/lists/rules';
import { ListTile } from './ListTile';

/** For an invitation's link. */
export async function offerToJoin(listId: string, onJoined: () => void) {
  const response = await getMyListByListId(listId);
  if (!response.ok && response.error?.status !== 404) return offerRetry(response, () => offerToJoin(listId, onJoined));
  const list = response.result?.success && response.result.list;
  if (!list) return showToast({ message: 'List not found.', type: ToastyType.Info });

  const ownerNumber = ownerNumberOf(list);
  if (ownerNumber === undefined) return;
  ask({
    header: (
      <View style={styles.header}>
        <ListTile myList={list} />
      </View>
    ),
    title: `Want to join ${list.Name} list shared by ${ownerNumber}?`,
    message: 'This will allow you to add products to this shopping list.',
    primary: ['Add Me', () => addCollaboratorToMyListFunction(list.id, onJoined)],
    primaryButtonColor: theme.colors.brindleTeal,
    secondary: ['No, Thanks'],
  });
}

const styles = StyleSheet.create({ header: { width: '100%', alignItems: 'center', marginTop: 20 } });
