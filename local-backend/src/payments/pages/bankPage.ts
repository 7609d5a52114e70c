/*
 * Renders the bank's side of a challenge: a question with two buttons while the payment is
 * challenged, otherwise a result. The page only reads the payment; the buttons post back to the
 * same bank address, where the route records the answer and renders this page again.
 */
import { formatRands } from '../../core/rands';
import type { Charge } from '../charges';
import { BANK_PAGE, type Payment } from '../payments';
import { escapeHtml, icons, outcome, page } from './page';

/**
 * Keyed by the charge's own purposes, so a new purpose does not compile until it has a label here.
 */
const purposes: Record<Charge['for'], string> = {
  order: 'Your order',
  change: 'Changes to your order',
  tip: 'Driver tip',
  digital: 'Digital purchase',
  plan: 'Kudo Savings Plus',
};

const HEADER = `<header>
<span class="wordmark">${icons.bank}Lantern Bank</span><span>${icons.lock}Secure payment</span>
</header>`;

/** The question while the payment is challenged, and afterwards what became of it. */
export function bankPage(payment?: Payment) {
  // A missing payment is not asking either, so it gets the "ended" answer and still posts
  // `challenge-completed`. Only an open question or an `authorisation` payment posts nothing.
  const isAsking = payment?.status === 'challenged';
  return page({
    title: 'Lantern Bank',
    body: `<div class="bank">${HEADER}${isAsking ? question(payment) : answer(payment)}</div>`,
    message: isAsking || payment?.flow === 'authorisation' ? undefined : 'challenge-completed',
  });
}

const question = ({ id, amount, payer, for: purpose }: Payment) => `<main>
<div>
<h1>Is this your payment?</h1>
<p>Nothing is charged without your answer.</p>
</div>
<dl>
<div><dt>Shop</dt><dd>Brindle Rushko</dd></div>
<div><dt>For</dt><dd>${purposes[purpose]}</dd></div>
<div><dt>${payer?.type === 'ecentric-card' ? 'Card' : 'Account'}</dt><dd>${escapeHtml(payer?.displayIdentifier ?? '')}</dd></div>
<div><dt>Amount</dt><dd class="amount">${formatRands(amount)}</dd></div>
</dl>
<form method="post" action="${BANK_PAGE}/${id}">
<button name="answer" value="approve">Approve</button>
<button name="answer" value="decline" class="plain">Decline</button>
</form>
<small>A demonstration bank. No real money moves.</small>
</main>`;

function answer(payment?: Payment) {
  if (!payment) return outcome(false, 'This request has ended', 'Nothing was charged.');
  // An `authorisation` payment stays `declined` until it is processed, so that counts as not made,
  // just like `failed`.
  return payment.status === 'declined' || payment.status === 'failed'
    ? outcome(false, 'Payment not made', 'Nothing was charged. Taking you back to the shop…')
    : outcome(true, 'Thank you', 'Taking you back to the shop…');
}
