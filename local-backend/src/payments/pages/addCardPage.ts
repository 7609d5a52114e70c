/*
 * Renders the card form and the two pages that can follow it, each as a complete HTML reply made
 * by `page`. Given typed values and errors, the form is built again with the values filled in and
 * each error tied to its input by id. The inline script depends on those same ids to group digits,
 * clear an error on input and focus the first invalid field. The closing pages hand `page` a
 * message, which tells the app how the form ended.
 */
import { demonstrationCards } from '../cards';
import { escapeHtml, icons, outcome, page } from './page';

export interface CardForm {
  number: string;
  name: string;
  expiry: string;
  cvv: string;
}

interface FormState {
  action: string;
  /** What was typed before. The CVV never comes back. */
  typed?: CardForm;
  /**
   * A field without an entry counts as valid. The text goes into the page as HTML, so typed input
   * has no place in it.
   */
  errors?: Partial<CardForm>;
  /** The paid plan's screen has a link to its own terms. */
  withoutTerms?: boolean;
}

const HEADER = `<header>
<span class="wordmark">${icons.card}Rushko Pay</span><span>${icons.lock}Secure form</span>
</header>`;

const TERMS =
  '<small>Our <a id="terms" href="/content/api/v1/legal-terms-and-conditions">terms and conditions</a> apply.</small>';

/** Groups the digits while they are typed, and takes an error away once its field is changed. */
const SCRIPT = `<script>{
  const group = (id, pattern, mark) => document.getElementById(id).addEventListener('input', ({ target }) => {
    if (target.selectionStart < target.value.length || /^\\d\\/|\\/\\d{4}$/.test(target.value)) return;
    target.value = target.value.replace(/\\D/g, '').replace(pattern, '$1' + mark);
  });
  group('number', /(\\d{4})(?=\\d)/g, ' ');
  group('expiry', /^(\\d{2})(?=\\d)/, '/');
  document.querySelector('form').addEventListener('input', ({ target }) => {
    target.removeAttribute('aria-invalid');
    document.getElementById(target.id + '-error')?.remove();
  });
  // A browser's frame cannot be told where to go, so the app follows the link.
  document.getElementById('terms')?.addEventListener('click', (event) => {
    if (parent === window) return;
    event.preventDefault();
    tellApp({ link: event.target.href });
  });
  document.querySelector('[aria-invalid]')?.focus();
}</script>`;

export function addCardPage({ action, typed, errors = {}, withoutTerms }: FormState) {
  const field = (name: keyof CardForm, label: string, attributes: string) => {
    // The value sits inside a quoted attribute, so a typed quote must be escaped or it would end
    // the attribute early.
    const value = name === 'cvv' ? '' : escapeHtml(typed?.[name] ?? '');
    const error = errors[name];
    // The script removes the error by the input's id plus "-error", so this reference and the
    // paragraph's id must keep that form.
    const invalid = error ? ` aria-invalid="true" aria-describedby="${name}-error"` : '';
    return `<div>
<label for="${name}">${label}</label>
<input id="${name}" name="${name}" value="${value}" autocomplete="off" ${attributes}${invalid}>
${error ? `<p id="${name}-error" class="error">${error}</p>` : ''}
</div>`;
  };

  // The lengths leave room for separators: 23 is 19 digits with 4 spaces, and 7 fits MM/YYYY as
  // well as the shorter form in the placeholder. The script leaves 3/2099 alone, because
  // regrouping its digits would give 32/099.
  return page({
    title: 'Add a bank card',
    body: `${HEADER}<main>
<form method="post" action="${action}">
${field('number', 'Card number', 'inputmode="numeric" maxlength="23"')}
${field('name', 'Name on card', 'autocapitalize="words" maxlength="40"')}
<div class="pair">
${field('expiry', 'Expiry', 'inputmode="numeric" maxlength="7" placeholder="MM/YY"')}
${field('cvv', 'CVV', 'inputmode="numeric" maxlength="4"')}
</div>
<button>Add card</button>
${withoutTerms ? '' : TERMS}
</form>
<dl class="numbers" aria-label="Demonstration numbers">
<div><dt>${demonstrationCards.paying}</dt><dd>pays at once</dd></div>
<div><dt>${demonstrationCards.challenged}</dt><dd>asks the bank</dd></div>
<div><dt>${demonstrationCards.declined}</dt><dd>is declined</dd></div>
</dl>
<small>A demonstration: please use no real card.</small>
</main>${SCRIPT}`,
  });
}

export const cardAddedPage = () =>
  page({
    title: 'Card added',
    body: HEADER + outcome(true, 'Card saved', 'You can pay with it right away.'),
    message: 'wallet/addcard/success',
  });

export const formEndedPage = () =>
  page({
    title: 'Card not added',
    body: HEADER + outcome(false, 'This form has ended', 'Please open it again.'),
    message: 'wallet/addcard/failure',
  });
