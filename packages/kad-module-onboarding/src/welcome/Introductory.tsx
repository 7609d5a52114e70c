import { generateTestId } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RightArrow } from '../icons/arrows';
import { IntroductoryInfo } from './IntroductoryInfo';
import { firstScene, introData, loadLaterScenes } from './introData';
import { Scene, type Sprite } from './Scene';

/** What the app is for, in a few pages. */
export function Introductory({ handleMoveNext }: { handleMoveNext: () => void }) {
  const [index, setIndex] = useState(0);
  const [laterScenes, setLaterScenes] = useState<readonly (readonly Sprite[])[]>([]);
  const { top, bottom } = useSafeAreaInsets();

  // The later pictures load after the first page has rendered. If they fail, the pages show their texts alone.
  useEffect(() => {
    const drawn = setTimeout(() => loadLaterScenes().then(setLaterScenes, () => {}));
    return () => clearTimeout(drawn);
  }, []);

  const page = introData[index];
  if (!page) return null;

  const moveOn = () => (index < introData.length - 1 ? setIndex(index + 1) : handleMoveNext());
  return (
    <View style={[styles.page, { backgroundColor: page.color, paddingTop: top, paddingBottom: bottom }]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.picture}>
        <Scene key={page.testId} sprites={[firstScene, ...laterScenes][index] ?? []} />
      </View>
      <View style={styles.card}>
        <IntroductoryInfo {...page} />
        <View style={styles.controls}>
          <ProgressBars current={index} />
          <Button
            title="Next"
            onPress={moveOn}
            testID={generateTestId('onboard-next-btn')}
            width={110}
            height={48}
            borderRadius={15}
            titleColor={theme.colors.white}
            fontSize={14}
            fontFamily={Fonts.OpenSansExtraBold800}
            Icon={<RightArrow color={theme.colors.white} />}
          />
        </View>
      </View>
    </View>
  );
}

function ProgressBars({ current }: { current: number }) {
  return (
    <View
      style={styles.bars}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Page ${current + 1} of ${introData.length}`}
    >
      {introData.map(({ testId }, index) => (
        <View key={testId} style={[styles.bar, index === current && styles.currentBar]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { flex: 1 },
  card: {
    gap: 24,
    margin: 15,
    padding: 16,
    paddingTop: 24,
    borderRadius: 15,
    backgroundColor: 'rgba(229, 238, 237, 0.9)',
  },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 24 },
  bars: { flexDirection: 'row', gap: 8 },
  bar: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colors.skyDark },
  currentBar: { width: 24, backgroundColor: theme.colors.brindleTeal },
});
