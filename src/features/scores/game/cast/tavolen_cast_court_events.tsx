/*
 * Draws the latest basketball plays on a court: marks where they happened and, while the game
 * runs, a badge for the newest one. Court lets listMarkedPlays choose the plays, then turns each
 * into a basket side, a spot and finally x and y for the given width. The badge's content comes
 * from describeBadge, and EventBadge decides between the plain form and the one for turnovers.
 * GameTeams has to wrap Court, since useClubs looks the clubs up beneath it.
 */
import { sports } from '@/assets/catalogues/general/sports';
import { findCourtSpot } from '@/rules/games';
import { Icon } from '@/ui/icons';
import { getImageUrl, Picture } from '@/ui/images';
import { toLegible } from '@/ui/theme';
import { GameTeams } from '../../items/game_teams';
import { BasketballCourt, FLOOR_COLOR, placeOnCourt } from './basketball_court';
import { type CourtBadge, describeBadge, listMarkedPlays } from './court_events';
import { CourtEventBadge, CourtMark, type CourtMarker, TimedCourtMarker } from './court_markers';
import { useIsMoving } from './sight';
import { Stage } from './stage';
import type { CastViewProps } from './tavolen_cast_field_plays';
import { useClubs } from './use_clubs';

/** The basketball court with what happened last; the guests attack to the right. */
export function TavolenCastCourtEvents(props: CastViewProps) {
  return (
    <GameTeams sport="nba">
      <Court {...props} />
    </GameTeams>
  );
}

const BADGE_TOP = 4;
/**
 * Handed on as the animationDuration of turnover badges; the others leave the duration to
 * TimedCourtMarker.
 */
const BADGE_STAYS = 1500;

function Court({ width, plays, gameMetadata: board, gameStatus }: CastViewProps) {
  const clubs = useClubs(board);
  const [away, home] = [clubs.away.team, clubs.home.team];
  const badge = gameStatus === 'in_game' ? describeBadge(plays, [away, home]) : undefined;

  const marks = listMarkedPlays(plays).map(({ play, type, team }, index) => {
    // Whoever isn't the guests counts as the hosts, who attack to the left.
    const side = team === away ? 'right' : 'left';
    // A ball is won under the other team's basket, unless it was one's own miss.
    const isOwnBasket = type !== 'steal' && !(type === 'rebound' && isDefensive(play));
    // Flips the side for steals and defensive rebounds: the guests attack to the right, so their
    // steal lies at the left basket, while their offensive rebound stays at the right.
    const basket = isOwnBasket ? side : side === 'right' ? 'left' : 'right';
    // A play without a spot draws nothing but still uses up its index, so the places of the marks
    // after it don't close up.
    const spot = findCourtSpot(play, type, basket);
    if (!spot) return null;
    const { x, y } = placeOnCourt(width, spot);
    const marker: CourtMarker = {
      type,
      startX: x,
      startY: y,
      color: toLegible(team === away ? clubs.away.color : clubs.home.color, FLOOR_COLOR),
      team_basket_side: side,
    };
    return <CourtMark key={play.play_id} marker={marker} place={index + 1} />;
  });

  return (
    <Stage above={0} width={width}>
      <BasketballCourt width={width} />
      {marks}
      {badge && (
        <EventBadge
          badge={badge}
          key={plays[0].play_id}
          other={badge.team === away ? home : away}
          otherAttacks={badge.team === away ? 'left' : 'right'}
          x={width / 2}
        />
      )}
    </Stage>
  );
}

/**
 * Without play_stats there is no oreb to find, and the rebound counts as defensive.
 */
const isDefensive = ({ metadata }: CastViewProps['plays'][number]) =>
  !metadata?.play_stats?.some(({ stats }) => stats.oreb);

interface EventBadgeProps {
  badge: CourtBadge;
  other?: string;
  otherAttacks: 'left' | 'right';
  x: number;
}

const photoOf = (playerId: string) => getImageUrl('player', { sport: 'nba', playerId });
const logoOf = (team?: string) =>
  getImageUrl('team', { sport: 'nba', team, teamLogoInitials: true });

/**
 * Court keys it by the newest play's id, so a new play mounts a fresh badge instead of changing
 * the old one.
 */
function EventBadge({ badge, other, otherAttacks, x }: EventBadgeProps) {
  const isMoving = useIsMoving();
  const { playerId, team, playerIds } = badge;
  const who = playerId ? photoOf(playerId) : logoOf(team);
  const place = { x, y: BADGE_TOP };
  if (!badge.isTurnover) {
    return (
      <TimedCourtMarker
        {...place}
        element={
          <CourtEventBadge
            images={playerIds?.map(photoOf)}
            primaryImageUrl={who}
            text={badge.text}
          />
        }
      />
    );
  }
  const ball = (
    <Picture key="ball" size={14} source={sports.basketball_filled} tintColor="#ff5c00" />
  );
  // The arrow points the way the other team attacks. When badge.team is the guests, otherAttacks
  // is 'left' and the row reads: hosts' logo, arrow back, ball, guest.
  const images =
    otherAttacks === 'left'
      ? [
          logoOf(other),
          <Icon color={FLOOR_COLOR} key="way" name="arrow-back" size={14} />,
          ball,
          who,
        ]
      : [
          who,
          ball,
          <Icon color={FLOOR_COLOR} key="way" name="arrow-forward" size={14} />,
          logoOf(other),
        ];
  return (
    isMoving && (
      <TimedCourtMarker
        {...place}
        animationDuration={BADGE_STAYS}
        element={<CourtEventBadge images={images} />}
      />
    )
  );
}
