import type { MyList } from 'kad-contracts/lists';
import { Touchable, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '../../../icons/kitIcons';
import { ListPicture, photoAddressOf } from '../ui/ListPicture';
import { NameLabels } from '../ui/NameLabels';
import { CreateListPicture } from '../ui/pictures';

export const LIST_TILE = { width: 140, height: 220 };

interface ListTileProps {
  /** Without a list, the tile offers to create one. */
  myList?: MyList;
  OnPress?: () => void;
  testID?: string;
}

export function ListTile({ myList, OnPress, testID }: ListTileProps) {
  const name = myList ? myList.Name : 'Create New List';
  return (
    <Touchable
      accessible
      accessibilityRole={OnPress ? 'button' : 'image'}
      accessibilityLabel={name}
      testID={testID}
      activeOpacity={0.8}
      onPress={OnPress}
      style={styles.tile}
    >
      {myList ? (
        <ListPicture uri={photoAddressOf(myList)} listId={myList.id} />
      ) : (
        <>
          <CreateListPicture />
          <View style={styles.plus}>
            <PlusIcon size={80} color={theme.colors.white} />
          </View>
        </>
      )}
      <NameLabels name={name} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    ...LIST_TILE,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingBottom: 12,
    paddingHorizontal: 8,
    borderRadius: theme.borderRadius,
    backgroundColor: theme.colors.brindleTeal,
  },
  plus: { position: 'absolute', top: -12, right: -12 },
});
