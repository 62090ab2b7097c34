// The app's whole store without any screen, worked step by step by `heavy_user.bench.mjs`.
import '@/app/reducers';
import { appStore } from '@/core/store';
import { initializePlayerInfoBySport } from '@/state/player';
import { makeAnswers, makeGame, makeLine, SEASON, type UserSize, WEEK } from './answers';

/** So many players are on the field, and each update tells of one of them. */
const PLAYING = 300;

let text = '';
let answers: ReturnType<typeof makeAnswers> | undefined;

function timed(task: () => void): number {
  const start = performance.now();
  task();
  return performance.now() - start;
}

function takeIn({ leagues, players, games, ...lines }: NonNullable<typeof answers>): void {
  const { dispatch } = appStore;
  dispatch({ type: 'bootstrap/SYNC_MY_LEAGUES_COMPLETED', leagues });
  dispatch(initializePlayerInfoBySport(SEASON.sport, players));
  for (const category of ['stat', 'proj'] as const) {
    const place = { ...SEASON, seasonType: SEASON.season_type, week: WEEK, category };
    dispatch({ type: 'player/GET_WEEKLY_STATS_BY_POSITIONS', ...place, data: lines[category] });
  }
  dispatch({ type: 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED', scores: games });
}

/** Of five updates, one tells a game's score and four a player's statistics. */
function makeUpdate(moment: number): () => void {
  if (moment % 5 === 0) {
    const scores = [{ score: makeGame(WEEK, (moment / 5) % 16, moment) }];
    return () => appStore.dispatch({ type: 'score/ON_SCORES_UPDATED', scores });
  }
  const stats = [{ stat: makeLine((7 * moment) % PLAYING, 'stat', moment) }];
  return () => appStore.dispatch({ type: 'score/ON_STAT_UPDATED_RECEIVED', stats });
}

const steps = {
  prepare(size: UserSize) {
    // Through bytes, as off the network: a text just written is in pieces, and slower to parse.
    text = new TextDecoder().decode(new TextEncoder().encode(JSON.stringify(makeAnswers(size))));
  },
  parse: () =>
    timed(() => {
      answers = JSON.parse(text);
    }),
  takeIn() {
    const time = timed(() => answers && takeIn(answers));
    answers = undefined;
    return time;
  },
  update(times: number) {
    const updates = Array.from({ length: times }, (_, index) => makeUpdate(index + 1));
    return timed(() => {
      for (const update of updates) update();
    });
  },
};

// Slices and their reducers are set up before anything is measured.
appStore.dispatch({ type: 'score/ON_STAT_UPDATED_RECEIVED', stats: [] });
Object.assign(globalThis, { steps });
