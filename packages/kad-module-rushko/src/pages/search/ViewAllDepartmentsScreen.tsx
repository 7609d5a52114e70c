/*
 * Shows a department list under a fixed heading on a white screen. The departments arrive with the
 * route params, and if they are missing the list gets an empty array.
 */
import type { ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { ModalHeading } from '../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { DepartmentList } from './DepartmentList';

export function ViewAllDepartmentsScreen({ route }: ScreenProps<'kad-module-rushko-ViewAllDepartmentsScreen'>) {
  return (
    <ScreenContainer backgroundColour={theme.colors.white}>
      <ModalHeading heading="SHOP BY DEPARTMENT" />
      <DepartmentList components={route.params?.departments ?? []} />
    </ScreenContainer>
  );
}
