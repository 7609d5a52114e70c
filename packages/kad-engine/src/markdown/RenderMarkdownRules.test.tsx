/*
 * Draws single links with the help text rules and a test store, then checks whether pressing them
 * opens a content screen or leaves the app, and who gets to see them. The platform's links are
 * mocked, so nothing is really opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { openLink } from 'kad-platform/links';
import { createTestStore } from '../testing';
import { MarkdownView } from './MarkdownView';
import { RenderMarkdownRules } from './RenderMarkdownRules';

jest.mock('kad-platform/links', () => ({ canOpenLink: async () => true, openLink: jest.fn(async () => {}) }));

/**
 * Without a status the profile still holds one subscription, only with its status undefined. The
 * returned mock shows where a press led.
 */
function drawLink(text: string, href: string, subscriptionStatus?: string) {
  const store = createTestStore();
  store.getActions().auth.updateUserProfile({ kudoSavingsPlus: { subscriptions: [{ subscriptionStatus }] } });
  const navigate = jest.fn();
  render(
    <StoreProvider store={store}>
      <MarkdownView content={`[${text}](${href})`} rules={RenderMarkdownRules(navigate, 'content')} />
    </StoreProvider>,
  );
  return navigate;
}

const category = { categoryPath: 'category-delivery', categoryName: 'Delivery', screenType: 'category' };

// The last case has brackets that are no icon mark, and all three expect the whole link text in
// `content`.
test.each([
  ['(icon: truck) Delivery', 'faq//category-delivery', category],
  ['Delivery', 'category-delivery', category],
  ['Fees (in rand)', 'legal//details-fees', { categoryPath: 'details-fees', screenType: 'details' }],
])('%s (%s) opens another text', (text, href, params) => {
  const navigate = drawLink(text, href);
  fireEvent.press(screen.getByRole('link'));
  expect(navigate).toHaveBeenCalledWith('content', expect.objectContaining({ ...params, content: text }));
});

test.each(['https://shop.example/terms', 'mailto:help@shop.example', 'tel:0800123456'])(
  '%s leaves the app',
  async (href) => {
    const navigate = drawLink('Our shop', href);
    fireEvent.press(screen.getByText('Our shop'));
    // The mocked link functions are async, so promise callbacks get a turn before the mock is
    // checked.
    await Promise.resolve();
    expect(openLink).toHaveBeenCalledWith(href);
    expect(navigate).not.toHaveBeenCalled();
  },
);

// A subscription that will not renew still counts as a membership, while a cancelled one does not.
test.each([
  [undefined, false],
  ['cancelled', false],
  ['active', true],
  ['non_renewing', true],
])('with a subscription that is %s, the paid membership is linked: %s', (status, isShown) => {
  drawLink('Kudo Savings Plus', 'legal//category-plus', status);
  expect(screen.queryByRole('link') !== null).toBe(isShown);
});
