/*
 * Draws one row of a depth chart: the player with his injury status, his most played champions,
 * his number of games and his average points. The list that renders it passes only ids and a
 * position in the list, so each row reads its own player from the store and requests what is
 * missing there. The present season is the one that is loaded; the earlier one serves only as a
 * fallback for the champions. Rows after the first are smaller and carry a link that ties them to
 * the row above.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { lolImages } from '@/assets/catalogues/lol';
import { useAppSelector } from '@/core/store';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayer, getPlayerSeasonKey, getPlayerStats } from '@/state/player';
import { getChampionsPlayerMapFromScore } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { PlayerAverageStatsRow } from '../summary/player_average_stats_row';
import { MostPlayedChampions } from './most_played_champions';
import { useLolGames } from './use_lol_player';

interface LOLPlayerDepthChartItemProps {
  playerId: string;
  /** From 0 on. */
  index: number;
  /**
   * Counts the first player too. With 3 players the row at index 1 gets the line that runs on
   * downwards, since 1 < 2, while index 2 is the last and gets the link picture alone.
   */
  subCount: number;
  sport: string;
  leagueId?: string;
  season: string;
  previousSeason?: string;
}

/** One of those who share a role in a club, and what he plays. The others hang from the first. */
export function LOLPlayerDepthChartItem(props: LOLPlayerDepthChartItemProps) {
  const { playerId, index, subCount, sport, leagueId, season, previousSeason = '' } = props;
  const styles = themed.useThemedStyles();
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  // Tests for the entry itself and not for what is in it. An empty list or object still counts as
  // held, so a player without games isn't requested over and over.
  const lacksGames = useAppSelector(
    (state) => !state.player.playerStats[getPlayerSeasonKey(playerId, season)],
  );
  const { length: gamesPlayed } = useLolGames({ sport, playerId, leagueId, season });
  // Falls back to the earlier season only if the present one has no entry for him at all. An entry
  // that is there but empty is kept, because ?? passes over null and undefined alone.
  const champions = useAppSelector((state) => {
    const championsOf = (one: string) =>
      getChampionsPlayerMapFromScore(state, { sport, season: one }).seasonPlayerChampionMap[
        playerId
      ];
    return championsOf(season) ?? championsOf(previousSeason);
  });
  // Those who share the role with the card's player may not be in the store yet. Until this one
  // arrives his name stays blank, and no rookie picture shows, as that needs years_exp to be
  // exactly 0 and not just absent.
  useLoadWhenMissing(
    `player ${sport} ${playerId}`,
    (dispatch) => dispatch(getPlayer(sport, playerId)),
    !player,
  );
  useLoadWhenMissing(
    `split ${sport} ${playerId} ${season}`,
    (dispatch) => dispatch(getPlayerStats(playerId, sport, season, 'stat', 'regular')),
    lacksGames,
  );

  return (
    <Row style={[styles.row, index > 0 && styles.later]}>
      <Row style={styles.who}>
        {index > 0 && (
          <View style={[styles.link, index < subCount - 1 && styles.through]}>
            <Picture size={19} source={lolImages.substitute_link_dark} />
          </View>
        )}
        <PlayerImage playerId={playerId} sport={sport} usePhoto width={index > 0 ? 24 : 32} />
        <View style={styles.nameBox}>
          <TightText style={styles.name}>{player?.metadata?.username ?? ''}</TightText>
          <InjuryStatusBadge injuryStatus={player?.injury_status} playerStatus={player?.status} />
        </View>
        {player?.years_exp === 0 && <Picture size={16} source={AppImages.rookie} />}
      </Row>
      <MostPlayedChampions
        champions={champions}
        sport={sport}
        style={styles.champions}
        width={24}
      />
      <FixedTextSize>
        <View accessible style={styles.column}>
          <AppText style={styles.label}>GP</AppText>
          <AppText style={styles.value}>{gamesPlayed}</AppText>
        </View>
        <View style={styles.column}>
          <PlayerAverageStatsRow
            sport={sport}
            playerId={playerId}
            season={season}
            labelStyle={styles.label}
            ptsOnly
            valueStyle={styles.value}
          />
        </View>
      </FixedTextSize>
    </Row>
  );
}

/**
 * The link box is as wide as the smaller player image, 24, and its padding of 5 and the picture of
 * 19 fill it exactly. The zero minWidth on the name's boxes lets a long name shrink instead of
 * pushing the champions and numbers out of the row.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 32, paddingHorizontal: CARD_INSET },
  later: { marginTop: 15 },
  who: { flex: 1, minWidth: 0, gap: 6 },
  link: { width: 24, height: 24, justifyContent: 'center', paddingLeft: 5 },
  through: { borderLeftWidth: 1, borderColor: theme.gray500 },
  nameBox: { flexShrink: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  champions: { gap: 2, marginHorizontal: 8 },
  column: { minWidth: 48, alignItems: 'center' },
  label: { ...Fonts.Styles.Footnote, textAlign: 'center', color: theme.secondaryText },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
