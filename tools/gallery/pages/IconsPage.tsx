/// <reference types="expo/types/metro-require" />
import { CustomText } from 'kad-ui-library';
import { Component, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const files = require.context('../../../packages', true, /^\.\/[^/]+\/src\/icons\/(?!root|SvgIcon)[^.]+\.tsx$/);

/** Every icon of every package, by file. */
const sets = files.keys().map((file) => {
  const views = Object.entries<ComponentType<object>>(files(file));
  return { file, icons: views.filter(([name, view]) => /^[A-Z]/.test(name) && typeof view === 'function') };
});

/** Some icons have no colour of their own. */
const looks = new Map<string, object>([
  ['Tick', { color: '#3DA960', pathProps: { fill: '#3DA960' } }],
  ['Close', { color: '#38A8AE' }],
  ['AddIcon', { color: '#38A8AE' }],
  ['SubtractIcon', { color: '#38A8AE' }],
  ['RightArrow', { color: '#38A8AE' }],
]);

/** As large as they are drawn, and four times as large, where a wrong curve shows. */
export function IconsPage() {
  return ['white', '#212B36'].map((background) => (
    <View key={background} style={{ gap: 24, backgroundColor: background }}>
      {sets.map(({ file, icons }) => (
        <Group key={file} title={file}>
          <View style={styles.icons}>
            {icons.map(([name, Icon]) => (
              <Drawable key={name}>
                <View style={styles.icon}>
                  <Icon {...looks.get(name)} />
                  <View style={styles.large}>
                    <Icon {...looks.get(name)} />
                  </View>
                  <CustomText value={name} fontSize="10px" fontColor="#919EAB" />
                </View>
              </Drawable>
            ))}
          </View>
        </Group>
      ))}
    </View>
  ));
}

/** A view that can't be drawn without its props is left out. */
class Drawable extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = {
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 16 },
  icon: { maxWidth: '100%', alignItems: 'center', gap: 8, overflow: 'scroll' },
  // Only browsers know it, and it enlarges the drawing with its box.
  large: { zoom: 4 } as object,
} as const;
