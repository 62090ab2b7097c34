/** Red where a player will have it hard, green where easy: a bright one, as the rows are dark. */
const COLORS = ['#ec5556', '#EB7200', '#67c314', '#2fe37a'];

const colorOfQuarter = (rank: number | undefined, placesAQuarter: number, colors = COLORS) =>
  rank && rank > 0 ? colors[Math.min(3, Math.floor((rank - 1) / placesAQuarter))] : undefined;

/** Rank 1 is the defence that allows the fewest points. */
export const getNflDefenseRankingColor = (rank?: number) => colorOfQuarter(rank, 8);

/** The same among 30 teams; the fastest pace, though, is the best to play against. */
export const getNbaDefenseRankingColor = (rank?: number, isPace = false) =>
  colorOfQuarter(rank, 7.5, isPace ? COLORS.toReversed() : COLORS);
