/**
 * Turns tagged templates into functions that build record keys. Tagging fixes the literal pieces
 * and the names of the places; the resulting function takes values by name and joins each, in the
 * template's order, to the piece that follows it. `SportAndTeamKey` with sport "nfl" and team
 * "SEA" gives "nfl::SEA", and without a team "nfl::", so 0, null and an omitted value all lead to
 * the same key.
 */
type KeyValue = string | number | null | undefined | false;

/** A key with named places; a missing or zero value leaves its place empty. */
const template =
  <Name extends string>(pieces: TemplateStringsArray, ...names: Name[]) =>
  (values: Partial<Record<Name, KeyValue>>): string =>
    names.reduce((key, name, place) => key + (values[name] || '') + pieces[place + 1], pieces[0]);

/**
 * One builder serves both the store and the query cache, so their keys for the same values are
 * identical.
 */
const pickPercentagesByWeek = template`${'sport'}__${'season'}__${'seasonType'}__${'week'}__${'subjectType'}__${'subjectId'}`;

/** The keys under which the store and the query cache file their records. */
export const StringBuilder = {
  Store: {
    Player: {
      StatKey: template`player__${'playerId'}__${'sport'}__${'seasonType'}__${'season'}__${'roundOrWeekOrGameId'}__${'statType'}`,
    },
    Dfs: {
      PickPercentagesByWeekKey: pickPercentagesByWeek,
      PromoLineGroupId: template`${'gameId'}_${'wagerType'}_over_under_${'subjectType'}_${'subjectId'}`,
    },
    DismissedMap: {
      OverUnderDailyDraftCrossPromoKey: template`overUnderDailyDraftCrossPromo${'nflSeason'}`,
      BracketRallyDepositMatchPromoKey: template`bracketRallyDepositMatchPromo${'cbbSeason'}`,
    },
    Score: {
      ScoreStatusMapKey: template`${'season'}_${'seasonType'}_${'date'}`,
      TeamScoreMapKey: template`${'season'}_${'seasonType'}_${'round'}_${'team'}`,
    },
  },
  Team: { SportAndTeamKey: template`${'sport'}::${'team'}` },
  QueryCache: {
    Dfs: {
      PickPercentagesByWeekKey: pickPercentagesByWeek,
      PickPercentagesByGameIdKey: template`${'sport'}__${'season'}__${'seasonType'}__${'gameId'}__${'subjectType'}__${'subjectId'}`,
    },
  },
};
