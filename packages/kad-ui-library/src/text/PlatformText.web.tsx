import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

type PlatformTextProps = ComponentProps<typeof Text>;

/** Phones shrink a text that has to fit on its line; in the browser it is measured and shrunk here. */
export function PlatformText({ adjustsFontSizeToFit, minimumFontScale, ...text }: PlatformTextProps) {
  return adjustsFontSizeToFit ? <FittedText {...text} minimumFontScale={minimumFontScale} /> : <Text {...text} />;
}

function FittedText({ minimumFontScale = 0.5, ...text }: PlatformTextProps) {
  const line = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(text.style);

  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    const fit = () => {
      element.style.fontSize = `${fontSize}px`;
      const scale = Math.max(minimumFontScale, element.clientWidth / element.scrollWidth);
      if (scale < 1) element.style.fontSize = `${Math.floor(fontSize * scale)}px`;
    };
    fit();
    // The text has another width once its face has been loaded.
    void document.fonts.ready.then(fit);
  });
  return <Text {...text} ref={line} />;
}
