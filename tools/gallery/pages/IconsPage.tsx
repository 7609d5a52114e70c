import { CustomText } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import * as icons from '../../../packages/kad-ui-library/src/icons';
import { Group } from '../Group';

/** Every icon as large as it is drawn, and four times as large, where a wrong curve shows. */
export function IconsPage() {
  return (
    <>
      <Icons background="white" />
      <Icons background="#212B36" />
    </>
  );
}

function Icons({ background }: { background: string }) {
  return (
    <Group title={`On ${background}`}>
      <View style={[styles.icons, { backgroundColor: background }]}>
        {Object.entries<ComponentType>(icons).map(([name, Icon]) => (
          <View key={name} style={styles.icon}>
            <Icon />
            <View style={styles.large}>
              <Icon />
            </View>
            <CustomText value={name} fontSize="10px" fontColor="#919EAB" />
          </View>
        ))}
      </View>
    </Group>
  );
}

const styles = {
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 16 },
  icon: { maxWidth: '100%', alignItems: 'center', gap: 8, overflow: 'scroll' },
  // Only browsers know it, and it enlarges the drawing with its box.
  large: { zoom: 4 } as object,
} as const;
