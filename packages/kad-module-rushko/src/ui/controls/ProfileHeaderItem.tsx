// No screen uses this yet.

import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../screenSize';

interface ProfileHeaderItemProps {
  Icon?: ComponentType;
  title: string;
  handleOnPress?: () => void;
}

/** A tile in a strip of shortcuts. The first word of its title has a line of its own. */
export function ProfileHeaderItem({ Icon, title, handleOnPress }: ProfileHeaderItemProps) {
  const firstBlank = Math.max(title.indexOf(' '), 0);
  const line = { allowFontScaling: true, fontFamily: Fonts.OpenSansBold700, fontSize: 12 };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => handleOnPress?.()}
      style={styles.tile}
    >
      {Icon && <Icon />}
      <CustomText {...line} value={title.slice(0, firstBlank)} style={styles.firstLine} />
      <CustomText {...line} value={title.slice(firstBlank)} />
    </TouchableOpacity>
  );
}

const widthScale = SCREEN_WIDTH / 390;
const heightScale = SCREEN_HEIGHT / 844;

const styles = StyleSheet.create({
  tile: {
    width: 87 * widthScale,
    height: 90 * heightScale,
    marginRight: 12 * widthScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.colors.white,
  },
  firstLine: { marginTop: 10 * heightScale },
});
