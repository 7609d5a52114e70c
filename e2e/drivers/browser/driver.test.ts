/*
 * Runs the customer's steps against a small static page in a real browser, to show that they pick
 * the right one of several equal controls, scroll a list until a text appears, and reach controls
 * inside a sandboxed iframe.
 */
import assert from 'node:assert/strict';
import { journey } from '../../journey';

const PAGE = `
  <div><p>Milk</p><button onclick="last.append('Added milk. ')">Add</button></div>
  <div><p>Eggs</p><button onclick="last.append('Added eggs. ')">Add</button><button disabled>Remove</button></div>
  <div style="height: 100px; overflow-y: auto" onscroll="this.scrollTop > 300 && (last.textContent = 'Far down')">
    <div style="height: 900px"></div>
  </div>
  <iframe sandbox="allow-scripts" srcdoc="<input aria-label='Code'><button onclick='this.after(&quot;Approved&quot;)'>Approve</button>"></iframe>
  <p id="last"></p>`;

journey.inBrowser('the steps choose among equal controls, scroll, and reach into a frame', async (people) => {
  const { customer, page } = people;
  await page.setContent(PAGE);
  // Both cards have an "Add" button: `near` must choose the second, pressed twice, and `nth: 0`
  // the first, so the log reads eggs, eggs, milk.
  await customer.pressesTwice('Add', { near: 'Eggs' });
  await customer.presses('Add', { nth: 0 });
  assert.equal(await customer.reads('Added milk'), 'Added eggs. Added eggs. Added milk. ');
  await customer.sees('Remove', { disabled: true });
  await customer.scrollsTo('Far down');

  await customer.types('Code', '123');
  await customer.sees('Code', { value: '123' });
  await customer.presses('Approve');
  await customer.reads('Approved');
});
