/*
 * Feeds the text checker a small page of faulty and faultless samples and expects exactly the
 * faulty ones back, in order. It needs neither the app nor the sandbox, so it uses Playwright's
 * plain test.
 */
import { expect, test } from '@playwright/test';
import { findTextFaults } from '../scripts/text_faults.mjs';

const CUT = 'width: 60px; overflow: hidden; text-overflow: ellipsis; white-space: nowrap';
const AT = 'position: absolute; left: 0';

test('the tour sees a text that is cut, a word that breaks and texts that overlap', async ({
  page,
}) => {
  await page.setContent(`
    <div dir="auto" style="${CUT}">Minneapolis</div>
    <div dir="auto" data-may-end="true" style="${CUT}">gretalindqvist</div>
    <div dir="auto" style="width: 60px; overflow-wrap: break-word">The Commissioner</div>
    <div dir="auto" style="width: 60px">Two whole words</div>
    <div dir="auto" style="${AT}; top: 300px">Wallet</div>
    <div dir="auto" style="${AT}; top: 304px">$12.50</div>
    <div dir="auto" style="${AT}; top: 400px">Scrolled away</div>
    <div dir="auto" style="${AT}; top: 404px; background: white">A header</div>`);
  // Three of the samples are near misses: a cut text marked as allowed to end, words that wrap
  // whole, and a text covered by a header with a background.
  expect(await findTextFaults(page)).toEqual([
    '"Minneapolis" is cut',
    '"Commissioner" breaks in "The Commissioner"',
    '"Wallet" and "$12.50" overlap',
  ]);
});
