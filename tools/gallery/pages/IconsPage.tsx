import { CustomText } from 'kad-ui-library';
import { Component, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const files = require.context('../../../packages', true, /^\.\/[^/]+\/src\/icons\/[^.]+\.tsx$/);

/** Every icon of every package, by file. What a file exports besides needs props and draws nothing. */
const sets = files.keys().map((file) => {
  const views = Object.entries<ComponentType<object>>(files(file));
  return { file, icons: views.filter(([name, view]) => /^[A-Z]/.test(name) && typeof view === 'function') };
});

/** Some icons take their colour from whoever draws them. */
const look = { Tick: { pathProps: { fill: '#3DA960' } }, colourless: { color: '#38A8AE' } };
const looks = new Map<string, object>([
  ['Tick', look.Tick],
  ['AddIcon', look.colourless],
  ['SubtractIcon', look.colourless],
  ['RightArrow', look.colourless],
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
