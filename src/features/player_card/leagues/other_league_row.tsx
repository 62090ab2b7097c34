import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { closeGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { PlayerRosterActionButton } from '@/features/waivers/roster_action/player_roster_action_button';
import { openLeague } from '@/navigation';
import { generateLeagueDescription } from '@/rules/league';
import {
  getIsOwnerOfPlayer,
  getLeagueDetail,
  getLeagueOwnedPlayers,
  type League,
} from '@/state/league';
import type { Player } from '@/state/player';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { SkeletonRows } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { openPlayerCard } from '../open_player_card';

export interface OtherLeagueProps {
  sport: string;
  playerId: string;
  /** The league whose card this is, and to whose card a trade comes back. */
  originalLeagueId?: string;
}

/** Who has him in one league, and what the user can do about it there. */
export function OtherLeagueRow({ league, ...props }: OtherLeagueProps & { league: League }) {
  const { sport, playerId, originalLeagueId } = props;
  const { league_id: leagueId, avatar, name } = league;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `league detail ${leagueId}`,
    (dispatch) => dispatch(getLeagueDetail(leagueId, [], false, league.sport)),
  );
  const rival = useAppSelector((state) =>
    getIsOwnerOfPlayer(state, leagueId, playerId, state.auth.user?.user_id)
      ? undefined
      : getLeagueOwnedPlayers(state, leagueId)[playerId],
  );
  if (loading) {
    const lines = [[24, ['50%', 16], 'space', [96, 32, 16]]] as const;
    return (
      <SkeletonRows color={theme.gray500} count={1} lines={lines} rowStyle={styles.placeholder} />
    );
  }

  const open = () => {
    closeGlobalModal();
    openLeague(leagueId);
  };
  const comeBack = ({ team }: Player) =>
    openPlayerCard({ playerId, team, sport, leagueId: originalLeagueId });

  return (
    <Row style={styles.row}>
      <Touchable onPress={open} style={styles.league}>
        <AvatarLeague avatar={avatar} name={name} sport="nfl" width={24} />
        <View style={styles.texts}>
          <AppText numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          <Row style={styles.line}>
            <AppText numberOfLines={1} style={styles.description}>
              {generateLeagueDescription(league)}
            </AppText>
            {rival && (
              <>
                <Icon color={theme.mint} name="arrow-forward" size={10} />
                <AppText numberOfLines={1} style={styles.owner}>
                  {rival.display_name}
                </AppText>
              </>
            )}
          </Row>
        </View>
      </Touchable>
      {/* Without the league's rosters, everybody would look free. */}
      {hasFailed ? (
        <Touchable hitSlop={12} onPress={retry}>
          <AppText style={styles.retry}>{localize(KEYS.feedback.tryAgain)}</AppText>
        </Touchable>
      ) : (
        <PlayerRosterActionButton
          leagueId={leagueId}
          onCloseTradeCenter={comeBack}
          playerId={playerId}
        />
      )}
    </Row>
  );
}

const HEIGHT = 52;

const themed = createThemedStyleSheet((theme) => ({
  placeholder: { height: HEIGHT, paddingHorizontal: 0 },
  row: { gap: 8 },
  league: { flex: 1, minHeight: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  line: { gap: 3 },
  description: { ...Fonts.Styles.Caption1, flexShrink: 1, color: theme.secondaryText },
  owner: { ...Fonts.Styles.Caption1Bold, maxWidth: '50%', color: theme.primaryText },
  retry: { ...Fonts.Styles.TextCtaSmall, color: theme.mint },
}));
