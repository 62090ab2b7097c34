import { findTextFaults } from '../scripts/text_faults.mjs';
import { furnish, Guide } from '../scripts/tour.mjs';
import { findViolations } from './accessibility';
import { expect, test } from './fixtures';

/** The stops are dealt out to so many journeys, which run side by side. */
const PARTS = 4;
const TIME_FOR_A_STOP = 60_000;

/** TOUR=roster TEXT=130 npm run journey -- tour: only the stops whose names match, in large text. */
const wanted = new RegExp(process.env.TOUR ?? '', 'i');
const textSize = Number(process.env.TEXT ?? 100);

// A recording of hundreds of screens would take longer than they do; `npm run shot` shows any one.
test.use({ trace: 'off', viewport: { width: 390, height: 844 } });

for (let part = 0; part < PARTS; part += 1) {
  test(`every screen and sheet opens and can be used, part ${part + 1}`, async ({
    browser,
    baseURL,
    platform,
    viewport,
  }) => {
    await furnish(platform);
    const guide = new Guide(browser, { address: baseURL!, viewport: viewport!, textSize });
    const stops = (await guide.listStops())
      .filter(({ title }) => wanted.test(title))
      .filter((_, position) => position % PARTS === part);
    test.setTimeout(TIME_FOR_A_STOP * (stops.length + 1));

    const failures: string[] = [];
    for (const stop of stops) {
      // What jumps depends on how busy the machine is: `npm run shot -- --all --check` looks for that.
      const problems = [
        ...(await guide.visit(stop)),
        ...(await findTextFaults(guide.page)),
        ...(await findViolations(guide.page)),
      ];
      failures.push(...problems.map((problem) => `${stop.title}: ${problem}`));
    }
    await guide.close();
    expect(failures).toEqual([]);
  });
}
