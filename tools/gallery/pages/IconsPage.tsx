/// <reference types="expo/types/metro-require" />
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { type ComponentType, useDeferredValue, useState } from 'react';
import { TextInput, View } from 'react-native';
import { Group } from '../Group';

/**
 * Metro works this call out while bundling, so its arguments must stay constant. The pattern takes
 * files directly in a package's src/icons and skips names that start with drawing, svg, Svg or
 * CheckBox. Since \w matches no dot, a name such as close.test.tsx is left out as well.
 */
const files = require.context(
  '../../../packages',
  true,
  /^\.\/[^/]+\/src\/icons\/(?!drawing|svg|Svg|CheckBox)\w+\.tsx$/,
);

/**
 * Gives each package folder its heading, and the order of the keys is the order of the groups on
 * the page. A package with icons needs an entry here, because both the title and the sorting look
 * it up.
 */
const packages: Record<string, string> = {
  'kad-ui-library': 'Everywhere',
  'kad-engine': 'Messages and menus',
  'kad-module-onboarding': 'Signing in',
  'kad-module-rushko': 'Shopping and delivery',
  'kad-module-kudo-savings': 'Loyalty',
  'kad-module-smart-cart': 'Assistant',
  'kad-module-curavo': 'Pharmacy',
  'kad-module-profile': 'Account, help and stores',
};

/** One group for each file of icons: "Loyalty: bank cards" for its bankCards.tsx. */
const groups = files
  .keys()
  .map((file) => {
    // The path "./kad-module-kudo-savings/src/icons/bankCards" splits into five parts, of which
    // the first is the dot. The gaps in the pattern skip that dot, "src" and "icons".
    const [, folder = '', , , name = ''] = file.replace('.tsx', '').split('/');
    // Puts a space before each capital that is not at the start, then drops a final "icon" or
    // "icons": creditPageIcons becomes "credit page icons" and then "credit page".
    const topic = name
      .replace(/\B[A-Z]/g, (letter) => ` ${letter}`)
      .toLowerCase()
      .replace(/ icons?$/, '');
    // Each export of the file becomes a sample named after it, so a matching file should export
    // nothing but components that can be drawn without required props.
    return {
      folder,
      title: `${packages[folder]}: ${topic}`,
      icons: Object.entries<ComponentType<object>>(files(file)).map(([icon, Icon]) => ({ name: icon, Icon })),
    };
  })
  .sort((a, b) => order(a.folder) - order(b.folder));

/**
 * As a function declaration it can be called by the sort above it, but `packages` must be defined
 * before `groups` is built. Groups of the same package compare as 0 and keep the order of their
 * files.
 */
function order(folder: string) {
  return Object.keys(packages).indexOf(folder);
}

/** Every icon of every package. What is typed is looked for in the names of icons and groups. */
export function IconsPage() {
  // An address with ?find=wallet opens the page already filtered. The address is read once, for
  // the first render, and typing does not change it.
  const [text, setText] = useState(new URLSearchParams(location.search).get('find') ?? '');
  // The field follows `text` at once, while the costly list may lag behind a fast typist. Spaces
  // and capitals are dropped on both sides of the comparison, so "Credit Page" finds creditPage as
  // well as "credit page". An empty search is part of every name and so shows everything.
  const wanted = useDeferredValue(text).toLowerCase().replaceAll(' ', '');
  const isWanted = (name: string) => name.toLowerCase().replaceAll(' ', '').includes(wanted);
  // A match in the title keeps the whole group; otherwise the group is copied with just its
  // matching icons, which leaves the shared `groups` as it was. Groups left without icons are
  // dropped.
  const found = groups
    .map((group) =>
      isWanted(group.title) ? group : { ...group, icons: group.icons.filter((icon) => isWanted(icon.name)) },
    )
    .filter((group) => group.icons.length > 0);
  return (
    <>
      <TextInput
        accessibilityLabel="Find an icon"
        placeholder="Find an icon: close, wallet, loyalty…"
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      {found.length === 0 && <CustomText value="No icon has that name." />}
      <View style={styles.groups}>
        {found.map(({ title, icons }) => (
          <View key={title} style={styles.group}>
            <Group title={title}>
              <View style={styles.icons}>
                {icons.map(({ name, Icon }) => (
                  <Sample key={name} name={name} Icon={Icon} />
                ))}
              </View>
            </Group>
          </View>
        ))}
      </View>
    </>
  );
}

/** Some icons have no colour of their own. */
const looks = new Map<string, object>([
  ['Tick', { color: '#3DA960', fillColor: '#3DA960', pathProps: { fill: '#3DA960' } }],
  ...['Close', 'CloseIcon', 'AddIcon', 'SubtractIcon', 'RightArrow', 'ExpandedClosedIcon', 'Download'].map(
    (name) => [name, { color: '#38A8AE', fillColor: '#38A8AE' }] as const,
  ),
]);

/** As it is drawn, on white and on dark; small ones also up to four times as large, where a wrong curve shows. */
function Sample({ name, Icon }: { name: string; Icon: ComponentType<object> }) {
  // Stays 0 until the copy on white has been laid out, so the enlarged tile appears after the
  // first layout. That copy is never zoomed, so enlarging cannot feed back into the measure. A
  // side of 24 is drawn at 4 times, as 96; a side of 40 at 2.6 times, as 104, which stays within
  // the tile's 112.
  const [side, setSide] = useState(0);
  // An icon without an entry in `looks` gets undefined here, and spreading that adds no props. The
  // same element is placed up to three times.
  const icon = <Icon {...looks.get(name)} />;
  return (
    <View style={styles.sample}>
      {side > 0 && side <= 50 && (
        <View style={[styles.ground, styles.tile]}>
          <View style={enlarged(Math.min(4, 104 / side))}>{icon}</View>
        </View>
      )}
      <View style={styles.grounds}>
        <View style={[styles.ground, styles.white]}>
          <View onLayout={({ nativeEvent: { layout } }) => setSide(Math.max(layout.width, layout.height))}>{icon}</View>
        </View>
        <View style={[styles.ground, styles.dark]}>{icon}</View>
      </View>
      <CustomText value={name} fontSize={12} fontFamily={Fonts.OpenSansSemiBold600} />
    </View>
  );
}

// Only browsers know it, and it enlarges the drawing with its box.
const enlarged = (zoom: number): object => ({ zoom });

/**
 * In the style arrays the later entry wins, so `ground` holds what the three backgrounds share and
 * comes first. "as const" keeps values such as 'row' literal, as the style types require.
 */
const styles = {
  field: { padding: 12, borderWidth: 1, borderColor: theme.colors.skyDark, borderRadius: 12, fontSize: 16 },
  groups: { flexDirection: 'row', flexWrap: 'wrap', gap: 32 },
  group: { maxWidth: '100%' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  sample: { alignItems: 'center', gap: 4 },
  grounds: { flexDirection: 'row', alignSelf: 'stretch', gap: 4 },
  ground: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 8, borderRadius: 8 },
  white: { borderWidth: 1, borderColor: theme.colors.skyLight },
  dark: { backgroundColor: theme.colors.charcoalbase },
  // White and dark icons both show on it.
  tile: { alignSelf: 'stretch', minWidth: 112, height: 112, backgroundColor: theme.colors.skyDark },
} as const;
