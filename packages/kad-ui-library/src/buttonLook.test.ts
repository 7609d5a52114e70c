import { buttonLook } from './buttonLook';
import { theme } from './theme';

const { colors } = theme;

test.each([
  [{ variant: 'primary' }, colors.main, colors.coreWhite, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', disabled: true }, colors.skyBaseGrey, colors.greyLightest, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', outlined: true }, 'transparent', colors.raDerizuBlackPearl, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', negative: true }, 'transparent', colors.raDerizuMidnight, 56, 'OpenSans-Bold'],
  [{ variant: 'primary', negative: true, disabled: true }, 'transparent', colors.greyLightest, 56, 'OpenSans-Bold'],
  [{ variant: 'secondary' }, colors.main, colors.coreWhite, 40, 'OpenSans-Bold'],
  [{ variant: 'secondary', outlined: true }, 'transparent', colors.greyLighter, 40, 'OpenSans-Bold'],
  [{ variant: 'ecommerce' }, colors.raDerizuFauxSalmon, colors.coreWhite, 56, 'OpenSans-ExtraBold'],
  [{ variant: 'ecommerceSecondary' }, colors.raDerizuFauxSalmon, colors.coreWhite, 40, 'OpenSans-ExtraBold'],
  [{ variant: 'link' }, 'transparent', colors.brindleTeal, undefined, 'OpenSans-ExtraBold'],
  [{ variant: 'link', disabled: true }, 'transparent', colors.skyDark, undefined, 'OpenSans-ExtraBold'],
  [{ variant: 'primary', height: 80, buttonColor: 'red' }, colors.main, colors.coreWhite, 56, 'OpenSans-ExtraBold'],
  [{ buttonColor: 'red', disabled: true }, colors.skyLightGray, colors.greyLightest, 48, 'OpenSans-Regular'],
  [{ buttonColor: 'red', titleColor: 'white' }, 'red', 'white', 48, 'OpenSans-Regular'],
] as const)('%j', (button, backgroundColor, titleColor, height, fontFamily) => {
  expect(buttonLook(button)).toMatchObject({ backgroundColor, titleColor, height, fontFamily });
});

test('only an outlined button that can be pressed has a border', () => {
  expect(buttonLook({ variant: 'primary', outlined: true }).borderColor).toBe(colors.skyDark);
  expect(buttonLook({ variant: 'primary', outlined: true, disabled: true }).borderWidth).toBeUndefined();
});
