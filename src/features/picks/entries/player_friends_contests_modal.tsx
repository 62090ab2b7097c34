import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  getLegPlayerId,
  getShortLabelFromWagerType,
  type Parlay,
  type ParlayLeg,
  type PickOutcome,
  type WagerType,
} from '@/rules/picks';
import { getShortName } from '@/rules/players';
import { getParlayUsersInLeagueByPlayerIdAndType } from '@/state/dfs';
import type { Player } from '@/state/player';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OutcomeTriangle } from '../outcome_triangle';
import { ParlayLegLineRow } from './parlay_leg_line_row';

interface PlayerFriendsContestsModalProps {
  leagueId: string;
  gameId: string;
  player: Player;
  statType: WagerType;
  overOrUnder: PickOutcome;
  overUnderValue: number;
  leg: ParlayLeg;
  onClose: () => void;
}

const NOBODY = {};

/** Each entry of a league's other members that holds a line. */
export function PlayerFriendsContestsModal(props: PlayerFriendsContestsModalProps) {
  const { leagueId, gameId, player, statType, overOrUnder, overUnderValue, leg, onClose } = props;
  const { player_id: playerId } = player;
  const styles = themed.useThemedStyles();
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const parlays = useAppSelector(({ dfs }) => dfs.parlaysMap);
  const friends = useAppSelector(
    (state) =>
      getParlayUsersInLeagueByPlayerIdAndType(state, { leagueId, gameId })[
        [gameId, playerId, statType, overOrUnder].join('__')
      ] ?? NOBODY,
  );
  const entries = Object.entries(friends).flatMap(([userId, { user, parlays: ids }]) =>
    userId === ownId
      ? []
      : [...ids].flatMap((id) => (parlays[id] ? { user, parlay: parlays[id] } : [])),
  );

  const heading = (
    <ParlayLegLineRow
      firstName={player.first_name ?? undefined}
      lastName={player.last_name ?? undefined}
      leg={leg}
      line={overUnderValue}
      lineStatName={statType}
      overOrUnder={overOrUnder}
      positions={player.fantasy_positions ?? undefined}
    />
  );
  return (
    <SheetCard heading={heading} onClose={onClose} style={styles.sheet}>
      {entries.length === 0 ? (
        <AppText style={styles.nothing}>
          This player is not in any of your friends' contests
        </AppText>
      ) : (
        <DragScrollView style={styles.list}>
          {entries.map(({ user, parlay }) => (
            <Row key={parlay.parlay_id} style={styles.entry}>
              <Avatar avatar={user.avatar} displayName={user.display_name} width={38} />
              <View style={styles.texts}>
                <AppText numberOfLines={1} style={styles.name}>
                  {user.display_name}
                </AppText>
                <Picks parlay={parlay} playerId={playerId} />
              </View>
            </Row>
          ))}
        </DragScrollView>
      )}
    </SheetCard>
  );
}

/** All picks of an entry in small, with this player's standing out. */
function Picks({ parlay, playerId }: { parlay: Parlay; playerId: string }) {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  return (
    <View style={styles.picks}>
      {(parlay.legs ?? []).map((leg) => {
        const { line } = leg;
        if (!line) return null;
        const label = getShortLabelFromWagerType(line.sport, line.wager_type);
        const isHis = getLegPlayerId(leg) === playerId;
        return (
          <Row key={leg.line_id} style={styles.pick}>
            <OutcomeTriangle color={lilac} height={6} outcome={line.outcome} width={10} />
            <AppText style={[styles.pickText, isHis && styles.his]}>
              {`${getShortName(line.subject ?? {})} (${line.outcome_value ?? '-'} ${label})`}
            </AppText>
          </Row>
        );
      })}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  sheet: { minHeight: 140, maxHeight: 280 },
  list: { flexShrink: 1, maxHeight: 180 },
  nothing: {
    ...Fonts.Styles.Body2,
    paddingHorizontal: 24,
    paddingVertical: 16,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  entry: { alignItems: 'flex-start', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  picks: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 4 },
  pick: { gap: 4 },
  pickText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  his: { fontFamily: Fonts.INTER_BLACK, color: theme.primaryText },
}));
