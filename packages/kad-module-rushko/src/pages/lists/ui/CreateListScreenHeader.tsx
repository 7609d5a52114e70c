/*
 * Shows a page title with a back arrow and, on request, a button that deletes the list. Leaving
 * goes through one of two functions: `leave` navigates at once, `askFirst` opens a dialog whose
 * first button calls `leave`. The store's unsaved-changes flag and the caller's wish to warn
 * decide together which one is used.
 */
import { useNavigation } from '@react-navigation/native';
import { ask, useHoldBack } from 'kad-engine';
import { CustomText, Fonts, HeaderBar, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { deleteMyList } from '../../../customer/lists/listActions';
import { DeleteIcon } from '../../../icons/basketIcons';
import { goBackOrHome } from '../../../navigation/resets';
import { useDelivery } from '../../../store';

const { colors } = theme;

interface CreateListScreenHeaderProps {
  title: string;
  /** Leaving the page loses the working copy's changes. */
  warnsOfUnsavedChanges?: boolean;
  /** Offers to delete the list. */
  isEditMyList?: boolean;
}

export function CreateListScreenHeader({ title, warnsOfUnsavedChanges, isEditMyList }: CreateListScreenHeaderProps) {
  const navigation = useNavigation();
  // Both conditions must hold. A page that does not set `warnsOfUnsavedChanges` gets false
  // whatever the store says, so it is left without a question.
  const mustAsk = useDelivery(({ myList }) => !!warnsOfUnsavedChanges && myList.isUnsavedChangedForList);
  const leave = () => goBackOrHome(navigation);
  // "Cancel" has no callback, so `leave` runs from this dialog by way of "Close Anyway" alone.
  const askFirst = () =>
    ask({
      title: 'Are you sure you want to close this screen?',
      message: 'Closing this screen means you’ll lose all unsaved information about this list.',
      primary: ['Close Anyway', leave],
      secondary: ['Cancel'],
    });
  // Takes the same function and condition as the header's arrow below; keep the two in step, or
  // one way back would skip the question.
  useHoldBack(askFirst, mustAsk);

  return (
    <HeaderBar onBack={mustAsk ? askFirst : leave} arrowColor={colors.charcoalbase} style={styles.header}>
      <CustomText value={title} accessibilityRole="header" headingLevel={1} style={styles.title} />
      {isEditMyList && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Delete list"
          onPress={deleteMyList}
          style={styles.button}
        >
          <DeleteIcon size={25} />
        </TouchableOpacity>
      )}
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  header: { paddingRight: 4, backgroundColor: colors.white },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 26,
    color: colors.charcoalDark,
    textTransform: 'uppercase',
  },
});
