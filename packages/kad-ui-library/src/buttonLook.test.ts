import { buttonLook } from './buttonLook';
import { theme } from './theme';

const { colors } = theme;

test.each([
  [{ variant: 'primary' }, colors.brindleTeal, colors.white, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', disabled: true }, colors.skyBase, colors.greyLightest, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', outlined: true }, 'transparent', colors.raDerizuBlackPearl, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', negative: true }, 'transparent', colors.charcoalbase, 56, 'OpenSans-Bold'],
  [{ variant: 'primary', negative: true, disabled: true }, 'transparent', colors.greyLightest, 56, 'OpenSans-Bold'],
  [{ variant: 'secondary' }, colors.brindleTeal, colors.white, 40, 'OpenSans-Bold'],
  [{ variant: 'secondary', outlined: true }, 'transparent', colors.greyLighter, 40, 'OpenSans-Bold'],
  [{ variant: 'ecommerce' }, colors.raDerizuFauxSalmon, colors.white, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'ecommerceSecondary' }, colors.raDerizuFauxSalmon, colors.white, 40, 'OpenSans-ExtraBold'],
  [{ variant: 'link' }, 'transparent', colors.brindleTeal, undefined, 'OpenSans-ExtraBold'],
  [{ variant: 'link', disabled: true }, 'transparent', colors.skyDark, undefined, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', height: 80, buttonColor: 'red' }, colors.brindleTeal, colors.white, 56, 'OpenSans-ExtraBold'],
  [{ buttonColor: 'red', disabled: true }, colors.skyLight, colors.greyLightest, 48, 'OpenSans-Regular'],
  [{ buttonColor: 'red', titleColor: 'white' }, 'red', 'white', 48, 'OpenSans-Regular'],
] as const)('%j', (button, backgroundColor, titleColor, height, fontFamily) => {
  expect(buttonLook(button)).toMatchObject({ backgroundColor, titleColor, height, fontFamily });
});

test('only an outlined button that can be pressed has a border', () => {
  expect(buttonLook({ variant: 'primary', outlined: true }).borderColor).toBe(colors.skyDark);
  expect(buttonLook({ variant: 'primary', outlined: true, disabled: true }).borderWidth).toBeUndefined();
});
