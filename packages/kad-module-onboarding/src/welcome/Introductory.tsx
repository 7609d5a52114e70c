import { generateTestId } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { RightArrow } from '../icons/arrows';
import { IntroductoryInfo } from './IntroductoryInfo';
import { firstScene, introData, loadLaterScenes } from './introData';
import { Scene, type Sprite } from './Scene';

/** What the app is for, in a few pages. */
export function Introductory({ handleMoveNext }: { handleMoveNext: () => void }) {
  const [index, setIndex] = useState(0);
  const [laterScenes, setLaterScenes] = useState<readonly (readonly Sprite[])[]>([]);
  const { top, bottom } = useSafeAreaInsets();

  // After the first page has been drawn. Without the pictures the texts still say it all.
  useEffect(() => {
    const drawn = setTimeout(() => loadLaterScenes().then(setLaterScenes, () => {}));
    return () => clearTimeout(drawn);
  }, []);

  const page = introData[index];
  if (!page) return null;

  const moveOn = () => (index < introData.length - 1 ? setIndex(index + 1) : handleMoveNext());
  return (
    <StyledPage style={{ backgroundColor: page.color, paddingTop: top, paddingBottom: bottom }}>
      <StatusBar barStyle="light-content" />
      <StyledPicture>
        <Scene key={page.testId} sprites={[firstScene, ...laterScenes][index] ?? []} />
      </StyledPicture>
      <StyledFoot>
        <IntroductoryInfo {...page} />
        <StyledControls>
          <ProgressBars current={index} />
          <Button
            title="Next"
            onPress={moveOn}
            testID={generateTestId('onboard-next-btn')}
            width="110px"
            height="48px"
            borderRadius="15px"
            titleColor={theme.colors.coreWhite}
            fontSize="14px"
            fontFamily={Fonts.OpenSansExtraBold800}
            Icon={<RightArrow color={theme.colors.coreWhite} />}
          />
        </StyledControls>
      </StyledFoot>
    </StyledPage>
  );
}

function ProgressBars({ current }: { current: number }) {
  return (
    <StyledBars accessible accessibilityRole="image" accessibilityLabel={`Page ${current + 1} of ${introData.length}`}>
      {introData.map(({ testId }, index) => (
        <StyledBar key={testId} $isCurrent={index === current} />
      ))}
    </StyledBars>
  );
}

const StyledPage = styled.View`
  flex: 1;
`;

const StyledPicture = styled.View`
  flex: 1;
`;

const StyledFoot = styled.View`
  gap: 24px;
  margin: 15px;
  padding: 24px 16px 16px;
  border-radius: 15px;
  background-color: rgba(229, 238, 237, 0.9);
`;

const StyledControls = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  gap: 24px;
`;

const StyledBars = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const StyledBar = styled.View<{ $isCurrent: boolean }>`
  width: ${({ $isCurrent }) => ($isCurrent ? 24 : 8)}px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ $isCurrent }) => ($isCurrent ? theme.colors.main : theme.colors.secondary)};
`;
