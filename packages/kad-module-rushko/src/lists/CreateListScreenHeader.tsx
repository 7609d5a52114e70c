import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { unbuilt } from 'kad-engine';

export interface ListHeaderOptions {
  title?: string;
  /** Asked before a list with unsaved changes is left. */
  modalWaitHeader?: string;
  modalWaitMessage?: string;
  /** Offers to delete the list. */
  isEditMyList?: boolean;
}

interface CreateListScreenHeaderProps {
  navigation: NativeStackHeaderProps['navigation'];
  options: ListHeaderOptions;
}

export function CreateListScreenHeader(_props: CreateListScreenHeaderProps) {
  unbuilt('CreateListScreenHeader');
  return null;
}

/** For a row's `header` option. */
export const listHeader =
  (more?: ListHeaderOptions) =>
  ({ navigation, options }: NativeStackHeaderProps) => (
    <CreateListScreenHeader navigation={navigation} options={{ ...options, ...more }} />
  );
