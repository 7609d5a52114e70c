import { theme } from 'kad-ui-library';
import { Drawing, Line, Shape } from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';

const { colors } = theme;

function VoucherPicture({ testID }: { testID?: string }) {
  return (
    <Drawing viewBox="0 0 48 48" testID={testID}>
      <Rect x={7} y={8} width={36} height={24} rx={4} fill={colors.alertMedium} transform="rotate(-8 25 20)" />
      <Rect x={4} y={16} width={38} height={25} rx={4} fill={colors.brindleTeal} />
      <Shape d="M14 16h4v25h-4zM4 26.5h38v4H4z" fill={colors.white} />
      <Line d="M16 28c-8 0-7-8-3-6 2 1 3 4 3 6 0-2 1-5 3-6 4-2 5 6-3 6" stroke={colors.raDerizuFauxSalmon} />
    </Drawing>
  );
}

function ContactsPicture({ testID }: { testID?: string }) {
  return (
    <Drawing viewBox="0 0 48 48" testID={testID}>
      <Rect x={34} y={10} width={8} height={8} rx={2} fill={colors.alertMedium} />
      <Rect x={34} y={20} width={8} height={8} rx={2} fill={colors.raDerizuFauxSalmon} />
      <Rect x={8} y={5} width={30} height={38} rx={4} fill={colors.brindleTeal} />
      <Circle cx={24} cy={19} r={5} fill={colors.white} />
      <Shape d="M15 34a9 8 0 0 1 18 0z" fill={colors.white} />
      <Line d="M6 14h5M6 24h5M6 34h5" stroke={colors.brindleDarker} />
    </Drawing>
  );
}

function BillsPicture({ testID }: { testID?: string }) {
  return (
    <Drawing viewBox="0 0 48 48" testID={testID}>
      <Shape
        d="M12 5h20a4 4 0 0 1 4 4v34l-4.7-3-4.6 3-4.7-3-4.7 3-4.6-3L8 43V9a4 4 0 0 1 4-4z"
        fill={colors.brindleTeal}
      />
      <Line d="M14 14h16M14 21h16M14 28h8" stroke={colors.white} />
      <Circle cx={36} cy={34} r={9} fill={colors.alertMedium} />
      <Line d="M32 34.2l2.8 2.8 5.2-5.6" stroke={colors.alertDark} />
    </Drawing>
  );
}

const PETALS = [0, 30, 60];

function SuccessBadge() {
  return (
    <Drawing viewBox="0 0 120 120">
      <G fill={colors.brindleTeal}>
        {PETALS.map((degrees) => (
          <Rect key={degrees} x={23} y={23} width={74} height={74} rx={13} transform={`rotate(${degrees} 60 60)`} />
        ))}
      </G>
      <Circle cx={60} cy={60} r={31} fill={colors.brindleDark} />
      <Line d="M46 61l10 10 19-21" stroke={colors.white} strokeWidth={7} />
      <Shape d="M106 6l2.5 6.5L115 15l-6.5 2.5L106 24l-2.5-6.5L97 15l6.5-2.5z" fill={colors.alertMedium} />
      <Circle cx={10} cy={24} r={3.5} fill={colors.raDerizuFauxSalmon} />
      <Circle cx={13} cy={103} r={4.5} fill={colors.alertMedium} />
      <Circle cx={109} cy={100} r={3} fill={colors.raDerizuFauxSalmon} />
    </Drawing>
  );
}

export const digitalDeliveryImages = {
  voucher: VoucherPicture,
  contacts: ContactsPicture,
  bills: BillsPicture,
  success_badge: SuccessBadge,
};
