/*
 * Chooses a picture for an athlete or a team and draws it. A request for a photo goes to
 * PlayerPhoto, which picks a photo, a jersey or a silhouette and may pin a team badge on it;
 * otherwise the team's logo is shown, or the free agent box when there is no team. The jersey
 * reads the team's colours and the player's number from the store and has the teams loaded when
 * they are missing.
 */
import type { ComponentProps, ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { isCollege } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelectorShallowEqual } from '@/core/store';
import { BareView } from '@/platform/bare_view';
import { getTeamColors } from '@/rules/teams/team_colors';
import { getTeams } from '@/state/team';
import { useLoadWhenMissing } from '../hooks';
import { getImageUrl, Jersey, PersonPortrait, Picture, Silhouette } from '../images';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';
import { TeamLogo } from './team_logo';

export interface PlayerImageProps {
  sport: string;
  playerId?: string;
  team?: string;
  /** The player's photo in place of the team's logo. */
  usePhoto?: boolean;
  /** The full size in place of the thumbnail. */
  highRes?: boolean;
  /** On the jersey. */
  number?: number;
  width?: number;
  height?: number;
  noBorderRadius?: boolean;
  backgroundColor?: string;
  /**
   * Goes to the photo or to a logo that stands alone; the jersey of a college player doesn't get
   * it.
   */
  imgStyle?: StyleProp<ImageStyle>;
  /** No badge on the photo; a logo that stands alone shows the team's letters. */
  hideTeamLogo?: boolean;
  /**
   * Twice the side of the badge, and the photo's own width unless given: at 40 the badge is 20
   * wide.
   */
  teamLogoWidth?: number;
  teamLogoBackgroundColor?: string;
  teamLogoBorderColor?: string;
  teamLogoRounded?: boolean;
  /**
   * For the badge alone; a logo without a photo goes by hideTeamLogo.
   */
  teamLogoInitials?: boolean;
  /** In place of a team logo that can't be had. */
  fallback?: ReactElement;
}

const SPORTS_WITHOUT_BADGE = ['lec', 'lck'];

function TeamBadge(props: PlayerImageProps & { width: number }) {
  const { sport, team, width, teamLogoWidth = width, teamLogoBorderColor } = props;
  const size = { width: teamLogoWidth / 2, height: teamLogoWidth / 2 };
  const logo = { sport, team, useInitials: props.teamLogoInitials ?? false };
  // Lists are full of these, and few have a ground or a border.
  if (!props.teamLogoBackgroundColor && !teamLogoBorderColor)
    return <TeamLogo {...logo} style={[styles.badge, size]} />;
  // The rounding is a quarter of teamLogoWidth and thus half the logo's side: 40 gives a side of
  // 20 and a radius of 10.
  return (
    <BareView
      style={[
        styles.badge,
        {
          backgroundColor: props.teamLogoBackgroundColor,
          borderColor: teamLogoBorderColor,
          borderWidth: teamLogoBorderColor ? 2 : 0,
          borderRadius: props.teamLogoRounded ? teamLogoWidth / 4 : 0,
        },
      ]}
    >
      <TeamLogo {...logo} style={size} />
    </BareView>
  );
}

interface TeamJerseyProps extends Omit<ComponentProps<typeof Jersey>, 'color' | 'outline'> {
  team?: string;
  playerId?: string;
}

/** Only the few players in a jersey follow the store: lists draw hundreds of photos. */
function TeamJersey({ team, playerId = '', ...jersey }: TeamJerseyProps) {
  const { sport } = jersey;
  // The selector builds a new object on every run, so the comparison has to go by its fields;
  // otherwise each change of the store would draw the jersey again.
  const { teamColor1, teamColor2, hasTeams, listedNumber } = useAppSelectorShallowEqual(
    (state) => ({
      ...getTeamColors(state, sport, team),
      hasTeams: Object.keys(state.team?.teamsMap[sport] ?? {}).length > 0,
      listedNumber: state.player?.playerInfoMap[sport]?.[playerId]?.number ?? undefined,
    }),
  );
  // An empty map of teams counts as missing too. The colours follow through the selector once the
  // teams are stored.
  useLoadWhenMissing(`teams ${sport}`, (dispatch) => dispatch(getTeams(sport)), !hasTeams);
  // A number from the owner wins over the listed one, 0 included.
  const number = jersey.number ?? listedNumber;
  return <Jersey {...jersey} color={teamColor1} number={number} outline={teamColor2} />;
}

function PlayerPhoto(props: PlayerImageProps & { width: number; height: number }) {
  const { sport, playerId, width, height, number } = props;
  const theme = useGetTheme();
  const rounded = { borderRadius: props.noBorderRadius ? 0 : width / 2 };
  const backgroundColor = props.backgroundColor ?? theme.avatarBackgroundColor;
  const size = { width, height };
  // Only an element so far: TeamJersey runs its hooks, and so follows the store, only where this
  // is really rendered.
  const jersey = (
    <BareView aria-hidden>
      <TeamJersey sport={sport} number={number} playerId={playerId} team={props.team} {...size} />
    </BareView>
  );
  // The clipping is done here and not on the outer box, where it would cut off the badge that
  // hangs over the edge.
  const silhouette = (
    <BareView style={[styles.clip, rounded]}>
      <Silhouette sport={sport} {...size} />
    </BareView>
  );
  const hasBadge = props.team && !props.hideTeamLogo && !SPORTS_WITHOUT_BADGE.includes(sport);

  // College sports go straight to the jersey without trying a photo. Elsewhere the photo comes
  // first, with the jersey behind it in hockey and the silhouette in other sports.
  return (
    <BareView style={[styles.box, size, rounded, { backgroundColor }]}>
      {isCollege(sport) ? (
        jersey
      ) : (
        <Picture
          source={getImageUrl('player', { sport, playerId, highRes: props.highRes })}
          fallback={sport === 'nhl' ? jersey : silhouette}
          style={[size, rounded, props.imgStyle]}
        />
      )}
      {hasBadge && <TeamBadge {...props} />}
    </BareView>
  );
}

function FreeAgentBox({ width, height }: { width: number; height: number }) {
  const color = useGetTheme().primaryTextColor;
  return (
    <BareView style={[styles.freeAgent, { width, height, borderColor: color }]}>
      <AppText style={[styles.freeAgentText, { fontSize: width / 3, color }]}>
        {localize(KEYS.common.FA)}
      </AppText>
    </BareView>
  );
}

/** An athlete or a team, with something to see in every case. */
export function PlayerImage(props: PlayerImageProps) {
  const { sport, playerId, team, width = 40, height = width, hideTeamLogo = false } = props;

  // A team's defence is listed as a player under the team's code.
  if (playerId && props.usePhoto && playerId !== team) {
    // Width and height come after the spread, so that the defaults replace values left undefined.
    return <PlayerPhoto {...props} width={width} height={height} />;
  }
  if (team) {
    return (
      <TeamLogo
        sport={sport}
        team={team}
        useInitials={hideTeamLogo}
        fallback={props.fallback ?? <PersonPortrait name={team} size={width} />}
        style={[{ width, height }, props.imgStyle]}
      />
    );
  }
  // Half as high as asked: 40 by 40 becomes a box of 40 by 20.
  return <FreeAgentBox width={width} height={height / 2} />;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  clip: { overflow: 'hidden' },
  badge: { position: 'absolute', bottom: -5, right: -3 },
  freeAgent: {
    borderRadius: 5,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  freeAgentText: { fontFamily: Fonts.INTER_BLACK, textAlign: 'center' },
});
