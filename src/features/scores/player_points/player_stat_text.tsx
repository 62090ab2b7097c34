/*
 * Turns the statistics of one player into a single run of text made of chips, each a value and its
 * label. The statistics come from the caller or, failing that, from the store, and an override is
 * laid over them before the chips are made. Raw chips may stand in where the sport's own list is
 * empty, and only then is the highlighted statistic moved to the front. Where this leaves nothing
 * to draw, the caller's fallback is returned.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import type { StatMap } from '@/rules/scoring';
import { formatStat, getRawStatsList, getStatsList, type StatChip } from '@/rules/stats';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { findLine } from './player_lines';

interface PlayerStatTextProps {
  playerId: string;
  sport: string;
  season?: string;
  seasonType?: string;
  week?: number;
  gameId?: string;
  /** Its scoring decides about some of the chips. */
  leagueId?: string;
  /** In place of the line that the store holds. */
  playerStats?: StatMap;
  /** Where the sport has no chip for the line, all of its statistics. */
  showRawStats?: boolean;
  /** One statistic that the caller knows better. */
  overrideStatKey?: string;
  statOverride?: number;
  /** The statistic that stands first and in bold, and what it is called there. */
  highlightStatType?: string;
  highlightStatLabel?: string;
  flip?: boolean;
  /** Of the values; labels are 2 smaller. */
  fontSize?: number;
  numberOfLines?: number;
  textColor?: string;
  textStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /** Where there is nothing to tell. */
  fallback?: ReactNode;
}

/**
 * Chips holding `key` come first and the others follow, both in their former order. If no chip
 * holds it, one is made from the bare key, so `blk` missing from the line reads "0 BLK". The list
 * passed in is left as it was.
 */
function putFirst(chips: readonly StatChip[], stats: StatMap, key: string): StatChip[] {
  const holding = chips.filter(({ keys }) => keys.includes(key));
  const own = { keys: [key], type: key.toUpperCase(), stat: formatStat(stats, key) };
  return [
    ...(holding.length > 0 ? holding : [own]),
    ...chips.filter((chip) => !holding.includes(chip)),
  ];
}

/** What a player did, as a line that wraps: "24 PTS, 8 REB, 5 AST". */
export function PlayerStatText(props: PlayerStatTextProps) {
  const { playerId, sport, season = '', seasonType, week, gameId, leagueId = '' } = props;
  const { overrideStatKey, statOverride, highlightStatType: highlighted, fontSize = 11 } = props;
  const { secondaryText } = useAppTheme();
  // Outside the NFL a game id picks the line of that one game, with the week standing in when
  // there is none. For the NFL the week is used even if a game id is given.
  const place = {
    playerId,
    sport,
    season,
    seasonType,
    roundOrWeekOrGameId: (sport !== 'nfl' && gameId) || week,
  };
  // The selector builds a new object on every run, so only the shallow comparison of its three
  // fields keeps unrelated store changes from drawing the text again.
  const { held, position, scoring } = useAppSelectorShallowEqual((state) => ({
    held: props.playerStats ?? findLine(state, place, 'stat')?.stats,
    position: state.player.playerInfoMap[sport]?.[playerId]?.position,
    scoring: state.league.leaguesMap[leagueId]?.scoring_settings,
  }));
  if (!held) return props.fallback;

  // A copy, since `held` may be the store's own object. The test is for undefined, so an override
  // of 0 still counts.
  const stats =
    overrideStatKey && statOverride !== undefined
      ? { ...held, [overrideStatKey]: statOverride }
      : held;
  const known = getStatsList(stats, position, scoring, sport) ?? [];
  const listed = known.length === 0 && props.showRawStats ? getRawStatsList(stats) : known;
  // With a highlighted key the list is never empty after this step, so the fallback below is
  // reached only without one.
  const chips = highlighted ? putFirst(listed, stats, highlighted) : listed;
  if (chips.length === 0) return props.fallback;
  const labelStyle = { fontSize: fontSize - 2 };

  return (
    <View style={props.containerStyles}>
      <AppText
        color={props.textColor ?? secondaryText}
        numberOfLines={props.numberOfLines || undefined}
        style={[{ fontSize }, props.flip && styles.flipped, props.textStyles]}
      >
        {chips.map(({ keys, type, stat }, index) => {
          const isHighlighted = !!highlighted && keys.includes(highlighted);
          const label = (isHighlighted && props.highlightStatLabel?.toUpperCase()) || type;
          // The no-break space keeps a value and its label from being parted at the end of a line.
          const chip = (
            <>
              {stat}
              <AppText inheritStyles style={labelStyle}>{`\u00a0${label}`}</AppText>
            </>
          );
          return (
            <Fragment key={keys.join()}>
              {index > 0 && ', '}
              {isHighlighted ? (
                <AppText inheritStyles style={styles.bold}>
                  {chip}
                </AppText>
              ) : (
                chip
              )}
            </Fragment>
          );
        })}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  flipped: { textAlign: 'right' },
  bold: { fontFamily: Fonts.INTER_BOLD },
});
