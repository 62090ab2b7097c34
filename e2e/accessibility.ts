import type { Page } from '@playwright/test';
import axe from 'axe-core';

declare const window: { axe: typeof axe };

const OPTIONS: axe.RunOptions = {
  resultTypes: ['violations'],
  // People who speak to their device say the text that they see.
  rules: { 'label-content-name-mismatch': { enabled: true } },
};

/** The serious and critical violations on the page as it is now, a line each. */
export async function findViolations(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  return page.evaluate(async (options) => {
    const { violations } = await window.axe.run(options);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes: [first, ...others] }) => {
        const element = first.html.replace(/ (class|style|dir)="[^"]*"/g, '').slice(0, 200);
        const reason = [...first.any, ...first.all, ...first.none][0]?.message;
        return `${id}: ${element} and ${others.length} more. ${reason}`;
      });
  }, OPTIONS);
}
