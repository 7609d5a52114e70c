import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { ScreenHeader } from 'kad-ui-library';
import type { ComponentProps } from 'react';
import { FocusAwareStatusBar } from '../ui/FocusAwareStatusBar';

/** The design system's header, for a row's `header` option; every arrow stands at the same place. With `back: null` it shows the screen's own title. */
export const screenHeader =
  (overrides?: Partial<ComponentProps<typeof ScreenHeader>>) => (props: NativeStackHeaderProps) => (
    <>
      <FocusAwareStatusBar barStyle={overrides?.variant === 'light' ? 'dark-content' : 'light-content'} />
      <ScreenHeader {...props} marginLeft={16} {...overrides} />
    </>
  );
