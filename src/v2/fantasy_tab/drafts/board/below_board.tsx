import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getDraftSize } from '@/rules/draft';
import { checkIsDynastyLeague, checkIsKeeperLeague } from '@/rules/league';
import { getShortName } from '@/rules/players';
import {
  getDraftKeepersDataForDraftboard,
  getRosterListByDraftOrder,
  selectDraft,
} from '@/state/draft';
import type { Roster } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { useRoom } from '../room';
import { LockBadge } from './board_cell';
import { getCellWidth } from './board_sizes';

type Held = NonNullable<Roster['player_map']>[string];

function HeldPlayer({
  player,
  isOwn,
  isKeeper,
}: {
  player: Held;
  isOwn: boolean;
  isKeeper: boolean;
}) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { sport, leagueId } = useRoom();
  const { player_id: playerId, position = '', team } = player;
  const color =
    getColorForPosition(position ?? '', theme.secondaryText, sport) ?? theme.secondaryText;
  const place = isKeeper ? position : getTextForPosition(position ?? '');
  return (
    <Touchable
      onPress={() => openPlayerCard({ playerId, team, sport, leagueId })}
      style={[styles.card, isOwn && { borderColor: color }]}
    >
      <View style={[styles.tint, { backgroundColor: color, opacity: isOwn ? 0.25 : 0.1 }]} />
      <AppText numberOfLines={1} style={styles.name}>
        {getShortName(player)}
      </AppText>
      <AppText color={toLegible(color, theme.backgroundDark)} numberOfLines={1} style={styles.role}>
        {team ? `${place} - ${team}` : place}
      </AppText>
      {isKeeper && <LockBadge />}
    </Touchable>
  );
}

const NOBODY: ReturnType<typeof getDraftKeepersDataForDraftboard>['allKeepersWaitingMap'] = {};

/** Under the board: whom a lasting league's teams have already, or the keepers still to be placed. */
export function BelowBoard() {
  const styles = themed.useThemedStyles();
  const { draftId, leagueId, isLeagueMock, type, slot } = useRoom();
  const draft = useAppSelector((state) => selectDraft(state, draftId));
  const league = useAppSelector((state) => state.league.leaguesMap[draft?.league_id ?? '']);
  const rosters = useAppSelector((state) =>
    getRosterListByDraftOrder(state, draftId, leagueId, isLeagueMock),
  );
  const isKeeper = !!league && checkIsKeeperLeague(league);
  // Each pick makes these anew.
  const waiting = useAppSelector((state) =>
    isKeeper
      ? getDraftKeepersDataForDraftboard(state, draftId, leagueId).allKeepersWaitingMap
      : NOBODY,
  );
  if (!league || !draft) return null;
  const showsTeams =
    checkIsDynastyLeague(league) &&
    !!league.previous_league_id &&
    rosters.length === getDraftSize(draft).teams;
  const count = Object.keys(waiting).length;
  if (!showsTeams && !(isKeeper && count > 0)) return null;

  const listOf = ({ players, keepers }: Roster) =>
    isKeeper ? (keepers ?? []).filter((id) => waiting[id]) : (players ?? []);
  return (
    <View style={styles.section}>
      {isKeeper && (
        <AppText style={styles.title}>
          {localize(KEYS.draftboard.screen.keepers.header, { totalRemaining: count })}
        </AppText>
      )}
      <Row style={styles.columns}>
        {rosters.map((roster, index) => (
          <View key={roster.roster_id} style={{ width: getCellWidth(type) }}>
            {listOf(roster).flatMap((id) => {
              const player = roster.player_map?.[id];
              return player ? (
                <HeldPlayer
                  isKeeper={isKeeper}
                  isOwn={index === slot - 1}
                  key={id}
                  player={player}
                />
              ) : (
                []
              );
            })}
          </View>
        ))}
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  section: { paddingTop: 50 },
  title: {
    ...Fonts.Styles.Subhead,
    paddingHorizontal: 8,
    paddingBottom: 8,
    color: theme.primaryText,
  },
  columns: { alignItems: 'flex-start' },
  card: {
    margin: 1,
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    overflow: 'hidden',
  },
  tint: { position: 'absolute', inset: 0 },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, lineHeight: 14, color: theme.primaryText },
  role: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 9, lineHeight: 12 },
}));
