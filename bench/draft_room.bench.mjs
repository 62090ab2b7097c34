// A full board of twelve teams and fifteen rounds, with the player list open, while picks come fast.
import { countFeltFrames, meterWork, openContext, signIn, slowDown } from './pages.mjs';

const LEAGUE = 'Back Porch Bowl';
const TEAMS = 12;
const ROUNDS = 15;
/** Four a second. */
const APART = 250;
/**
 * Three rounds of twelve: 36 picks, which take at least 9 seconds at this pace.
 */
const SPAN = 3 * TEAMS;

const openRoom = async (stage, page) => {
  const { draft_id: draftId } = await stage.platform.control('draft', {
    league: LEAGUE,
    status: 'drafting',
  });
  await page.evaluate(
    `openScreen('DraftboardScreen', ${JSON.stringify({ draftId, sport: 'nfl' })})`,
  );
  await page.getByRole('tab', { name: 'PLAYERS' }).click();
  await page
    .getByRole('checkbox', { name: /^Queue / })
    .first()
    .waitFor();
  await page.waitForTimeout(3000);
};

/** Plays from one pick to another, one at a time. */
async function playPicks({ platform }, from, to) {
  // The pick at `from` is taken as made already: from 1 to 37 plays 2 up to 37.
  for (let pick = from + 1; pick <= to; pick++) {
    // The clock starts before the request, so the time of the answer is part of the 250 ms and not
    // added to it. A slower answer delays the next pick.
    const next = new Promise((resolve) => setTimeout(resolve, APART));
    await platform.control('draft', { league: LEAGUE, to: pick });
    await next;
  }
}

export async function measure(stage) {
  const context = await openContext(stage);
  const page = await signIn(context, stage.address);
  await openRoom(stage, page);
  await slowDown(page);

  const readWork = await meterWork(page);
  const measureWork = async (from) => {
    const before = await readWork();
    await playPicks(stage, from, from + SPAN);
    return (await readWork()) - before;
  };
  const early = await measureWork(1);
  const middle = 1 + SPAN;
  // Both start together, and the frames are watched for the 9 seconds that picks 38 to 73 need at
  // least.
  const [frames] = await Promise.all([
    countFeltFrames(page, SPAN * APART),
    playPicks(stage, middle, middle + SPAN),
  ]);
  // 180 picks less 36: the late span runs from 144 to the very last pick.
  const lastRounds = TEAMS * ROUNDS - SPAN;
  await stage.platform.control('draft', { league: LEAGUE, to: lastRounds });
  // The jump over the picks between must be drawn before the meter is read, or its work would
  // count as that of the last rounds.
  await page.waitForTimeout(2000);
  const late = await measureWork(lastRounds);
  return [
    {
      name: 'Frames felt while four picks a second reach a full board',
      value: frames.count,
      unit: 'frames',
      aim: 0,
      detail: `the longest ${frames.longest} ms`,
    },
    { name: 'Work of a pick in the last rounds, against the first', ratio: late / early, aim: 1.5 },
  ];
}
