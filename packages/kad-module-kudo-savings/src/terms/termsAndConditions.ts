/**
 * Holds the wording of the plan's terms as data and turns each clause into two strings that a page
 * can print as they are. `clause` takes a heading and its points, letters the points by position
 * and joins them into one body. The numbers in the headings are typed by hand, while the letters
 * follow from the order of the arguments. All of it is built once, when the module loads, and
 * nothing is fetched, so a change of wording is a change of this source.
 */
interface Clause {
  /**
   * Ends in a line break, which `clause` adds. `Consents` also uses it as the React key, so two
   * clauses must not share a heading.
   */
  heading: string;
  /**
   * The lettered points, one to a line, with no break after the last. It is undefined for a clause
   * without points, and the page then leaves out the text element.
   */
  body?: string;
}

/**
 * Ordinary spaces alternate with narrow no-break ones (U+202F). No two ordinary spaces touch, so
 * the gap keeps its width even where a run of them would collapse into one.
 */
const INDENT = ' \u202F \u202F';
/**
 * Counts on from the character code of 'a', which is 97: index 0 gives 'a' and index 3 gives 100,
 * 'd'. This holds up to index 25, 'z'; index 26 would give '{'. The longest clause below has five
 * points and so ends at 'e'.
 */
const letterOf = (index: number) => String.fromCharCode('a'.charCodeAt(0) + index);

/**
 * `clause('8. X', 'One', 'Two')` gives the heading '8. X' with a line break, and a body of two
 * lines, 'a.' and 'One', then 'b.' and 'Two', each with the indent between. Without points the
 * join gives an empty string, which `||` turns into undefined. Inserting or moving a point
 * reletters the ones after it, so a text that cites a letter would have to follow.
 */
const clause = (heading: string, ...items: string[]): Clause => ({
  heading: `${heading}\n`,
  body: items.map((item, index) => `${letterOf(index)}.${INDENT}${item}`).join('\n') || undefined,
});

/**
 * Does not go through `clause`, so it has no letter and carries its closing line break itself.
 */
export const introduction =
  'These terms apply to the paid Kudo Savings Plus subscription, beside the terms of the Kudo Savings programme and of the Rushko delivery service.\n';

/**
 * The page shows the clauses in this order. Clauses 4.1 to 4.6 are entries on the same level as 4,
 * which is a heading only; the nesting exists just in their numbers. The first clause refers to
 * "clause 4.6" for the benefits, so renumbering has to keep that reference in step. Amounts and
 * periods are plain text and are not computed: the limit of 30 days after joining, for one, stands
 * in both 4.3 and 4.4, and the two must change together.
 */
export const clauses = [
  clause(
    '1. THE SERVICE',
    'Kudo Savings Plus ("the plan") is a monthly subscription that the Tollmark group ("we") offers to members of the Kudo Savings programme ("you").',
    'The plan adds the benefits of clause 4.6 to your Kudo Savings card. They apply to Rushko deliveries from Brindle and at the tills of our Brindle and Brindle Hyper stores.',
    'By using the plan you are bound by these terms and by our privacy policy, which tells what we do with your personal information.',
  ),
  clause(
    '2. AGREEMENT AND CHANGES',
    'You agree to these terms when you tick the box on the payment page and pay. If you do not agree to them, please do not join.',
    'We may change these terms, the fee or the benefits. We tell you at least 30 days before a change that is to your disadvantage, so that you can stop the plan before it applies.',
    'Where these terms differ from those of Kudo Savings or of Rushko, these terms hold for the plan and the others for everything else.',
  ),
  clause(
    '3. ACCOUNT AND REGISTRATION',
    'You must be 18 or older, live in South Africa and have an active Kudo Savings card.',
    'You may hold one plan. It is for your household’s own shopping: you may not sell it, pass it on or use it to buy for a business.',
    'Keep your mobile number and e-mail address up to date, and keep your one-time PINs to yourself. Tell us at once if someone else may be using your account.',
  ),
  clause('4. THE PLAN'),
  clause(
    '4.1 SUBSCRIPTION',
    'The plan begins when your first payment has gone through. It runs for a month at a time ("a term") and renews until it is stopped.',
    'The fee is R149 a month, including VAT. While the launch offer lasts you pay R99 a month.',
    'A promo code lowers the fee for the number of payments that it names. Each code can be used once, before it expires, and has no cash value.',
  ),
  clause(
    '4.2 BILLING',
    'You authorise us to charge the fee to your chosen bank card on the day that you join, and on that day of each following month. In a month without that day we charge on its last day.',
    'The card must be yours, or its holder must agree. You can link another card in the app at any time; it pays from the next fee on.',
    'After your first month you can move your billing date, once in 90 days. Days that this adds to your term are charged pro rata.',
    'When a fee cannot be charged, the plan ends with the term that was paid for. You can then reactivate it with another card.',
  ),
  clause(
    '4.3 CANCELLATION',
    'You can stop the plan in the app at any time, without a penalty and without giving a reason.',
    'Within the first 30 days the plan and its benefits end at once.',
    'After the first 30 days the benefits last until the end of the current term, and nothing more is charged. You can reactivate the plan when that term has ended.',
    'Your free Kudo Savings card goes on working.',
  ),
  clause(
    '4.4 REFUNDS AND CREDITS',
    'If you stop within the first 30 days, we refund what you have paid for the plan to your Rushko wallet.',
    'After that we do not refund a term or a part of one, whether or not you have used the benefits, unless the law says that we must.',
    'An amount that we have charged by mistake is refunded in full.',
  ),
  clause(
    '4.5 TERMINATION',
    'We may suspend or end your plan if you break these terms or use the benefits dishonestly. We tell you why.',
    'We may withdraw the plan for everyone with 30 days’ notice. We then refund the days that you have paid for and cannot use.',
    'The plan ends when your Kudo Savings membership ends or your account is deleted.',
  ),
  clause(
    '4.6 SCHEDULE OF BENEFITS',
    'Unlimited free deliveries: Rushko charges no delivery fee for a delivery of R350 or more after discounts. Deliveries depend on your address being in a delivery area and on a free time slot.',
    '10% off one shop in a store each month, up to R200. Swipe your card and show your voucher at the till. A discount that is not used lapses at the end of the term.',
    'Twice as many personalised offers, in the app and in our stores.',
    'The 10% discount does not apply to tobacco, prescription medicine, airtime, vouchers or bill payments, or at Tollmark and Vintry stores. During the Brindle Birthday Sale it may be limited to goods that are not on promotion.',
    'The saving of up to R450 a month is an example of full use of these benefits. What you save depends on how you shop.',
  ),
  clause(
    '5. GOVERNING LAW AND JURISDICTION',
    'The law of South Africa governs these terms, and its courts decide disputes about them.',
    'Please bring a complaint to us first, under Help & Support in the app. You may always turn to a consumer ombud or regulator.',
  ),
  clause(
    '6. DISCLAIMER OF WARRANTIES AND LIMITATION OF LIABILITY',
    'We provide the plan with reasonable care. We do not promise that the app, a delivery slot or a product is always available.',
    'As far as the law allows, we are not liable for indirect loss, and our liability for the plan is limited to the fees that you paid in the twelve months before the claim.',
    'Nothing in these terms limits our liability for gross negligence or intent, or takes away a right that consumer law gives you.',
  ),
  clause(
    '7. INDEMNIFICATION',
    'As far as the law allows, you make good the loss that we suffer, including others’ claims against us, because you have used the plan unlawfully or against these terms.',
    'This does not apply as far as we have caused the loss ourselves.',
  ),
];
