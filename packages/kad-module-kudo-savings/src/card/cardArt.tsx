import { Fonts, theme } from 'kad-ui-library';
import { brindleWord, Drawing, kudoMark, kudoSavingsWord, Masked, Shape, Strips } from 'kad-ui-library/artwork';
import type { ComponentType } from 'react';
import { G, Path, Rect, Text } from 'react-native-svg';
import { barsOf } from './bars';

const { colors } = theme;

export const CARD_SIZE = { width: 350, height: 270 };

const RewardsCard = { Tollmark: 'tollmark', Brindle: 'brindle' } as const;

interface FaceProps {
  color: string;
  strips?: string[];
  Brand: ComponentType;
}

const brindleCard: FaceProps = {
  color: colors.kudoSavings,
  Brand: () => <Shape d={brindleWord} fill="white" transform="translate(242 70)" />,
};

const tollmarkCard: FaceProps = {
  color: '#1F2A5A',
  strips: ['#FFDC82', '#F9B01B', '#E51F34', '#A31224'],
  Brand: () => (
    <Text x={326} y={82} textAnchor="end" fill="#FFDC82" fontSize={15} fontFamily={Fonts.OpenSansExtraBold800}>
      TOLLMARK
    </Text>
  ),
};

/** The white field is the barcode's quiet zone: a till needs ten blank modules at each end of the bars. */
function CardFace({ color, strips, Brand }: FaceProps) {
  return (
    <>
      <Masked by={<Rect {...CARD_SIZE} rx={18} fill="white" />}>
        <Rect {...CARD_SIZE} fill={color} />
        <G transform="translate(-72 0) scale(1 1.23)">
          <Strips colors={strips} />
        </G>
      </Masked>
      <Shape d={kudoMark} fill="white" transform="translate(114 30) scale(.95)" />
      <Shape d={kudoSavingsWord} fill="white" transform="translate(178 38)" />
      <Brand />
      <Rect x={10} y={108} width={330} height={124} rx={12} fill="white" />
    </>
  );
}

/** Fills its parent; the number and the bars are drawn over it. */
export function CardPicture({ cardTheme }: { cardTheme?: string | null }) {
  const face = cardTheme?.toLowerCase() === RewardsCard.Tollmark ? tollmarkCard : brindleCard;
  return (
    <Drawing width="100%" height="100%" viewBox="0 0 350 270" preserveAspectRatio="none">
      <CardFace {...face} />
    </Drawing>
  );
}

const SAMPLE_BARS = barsOf(
  '110100111001011001110010001011000111000101101100001010010001111010110001110101',
  3.5,
  80,
).path;

/** Both cards side by side. */
export function InfoKSCards() {
  return (
    <Drawing width="100%" height={160} viewBox="0 0 320 160" style={{ backgroundColor: colors.kudoSavingsLighter }}>
      {[brindleCard, tollmarkCard].map((face, index) => (
        <G
          key={face.color}
          transform={`${index ? 'translate(171 20) rotate(6)' : 'translate(12 34) rotate(-6)'} scale(.39)`}
        >
          <CardFace {...face} />
          <Path d={SAMPLE_BARS} fill={colors.charcoalDark} transform="translate(38 130)" />
        </G>
      ))}
    </Drawing>
  );
}
