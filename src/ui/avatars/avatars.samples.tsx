/*
 * Collects examples of the avatars and related pictures, keyed by a title, with each value a
 * component that can be rendered on its own. Most are built by `row`, which lays out whatever its
 * function draws. The example of the latest winner reads a league from the store, while the others
 * are given fixed names, ids and sports, some of them missing on purpose to bring out the
 * fallbacks.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import * as builtIn from '@/assets/catalogues/built_in_avatars';
import { useAppSelector } from '@/core/store';
import { getSortedActiveLeagues } from '@/state/league';
import { GradientImageTile } from '../images';
import { PlayerImage } from '../player_image';
import type { Samples } from '../samples';
import {
  Avatar,
  AvatarChampion,
  AvatarChannel,
  AvatarDraftType,
  AvatarGroup,
  AvatarInitial,
  AvatarLeague,
  AvatarLeagueType,
  AvatarPair,
  AvatarStack,
  LeagueMemberRow,
  RosterOwnersAvatar,
} from '.';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});

/**
 * Turns a function into a component. The function runs at each render and not when the table of
 * samples is built.
 */
const row =
  (draw: () => ReactNode): ComponentType =>
  () => <View style={styles.row}>{draw()}</View>;

/**
 * The ids double as keys, so a list must not hold the same one twice.
 */
const avatarsOf = (ids: readonly string[]) =>
  row(() => ids.map((id) => <Avatar key={id} avatar={id} width={56} />));

/**
 * Takes entries 2, 6, 10, 14 and 18 of the default list, so that neighbours in a group or stack
 * get different pictures. A list with fewer than 19 entries would leave the last users without
 * one.
 */
const users = ['Ann', 'Bo', 'Cy', 'Di', 'Ed'].map((display_name, index) => ({
  display_name,
  avatar: builtIn.getDefaultAvatarList()[index * 4 + 2],
}));

/**
 * Shows the owners of a winning team at three sizes, to compare how the crown sits on each.
 */
function Owners() {
  // The first active league that records a winner will do.
  const league = useAppSelector(getSortedActiveLeagues).find(
    ({ metadata }) => metadata?.latest_league_winner_roster_id,
  );
  // Nothing is drawn until the store holds such a league.
  if (!league) return null;
  // The metadata may hold the id as text, whereas the avatar expects a number.
  const winner = Number(league.metadata?.latest_league_winner_roster_id);
  return (
    <View style={styles.row}>
      {[22, 40, 56].map((size) => (
        <RosterOwnersAvatar
          key={size}
          leagueId={league.league_id}
          rosterId={winner}
          avatarSize={size}
          showLatestWinnerIndicator
        />
      ))}
    </View>
  );
}

/**
 * The cases are picked to reach the different branches. Groups of 0, 1, 2, 3 and 5 show the empty
 * circle, a whole picture, halves, quarters and a badge with +2. A pair cut down to one user
 * leaves the rear place empty. "Team Ada" has no avatar and so gets the team picture, while
 * "missing" stands for an id that should fail to load. The channel "[closed]" gets the black
 * square, and "Dusk" is the one champion with square corners.
 */
export const samples: Samples = {
  'With a picture, a ring, a name, none, a missing one': row(() => (
    <>
      <Avatar avatar="Ada Byron" width={48} />
      <Avatar avatar={users[0].avatar} width={48} useGradient isActive />
      <Avatar avatar={users[1].avatar} width={48} useGradient showName displayName="Bartholomew" />
      <Avatar displayName="Ada" width={48} />
      <Avatar displayName="Team Ada" width={48} />
      <Avatar avatar="missing" displayName="Ada Byron" width={48} />
    </>
  )),
  'The latest winner': Owners,
  Groups: row(() =>
    [0, 1, 2, 3, 5].map((count) => (
      <AvatarGroup key={count} users={users.slice(0, count)} width={48} />
    )),
  ),
  // Keeps the default limit of three, so the five users end in +2 and "and 2 more".
  Stack: () => <AvatarStack users={users} showExtraCount showNames />,
  'Pairs, an initial and the tile': row(() => (
    <>
      <AvatarPair users={users} width={48} />
      <AvatarPair users={users} width={48} backgroundBorderColor="#030616" />
      <AvatarPair users={users.slice(0, 1)} width={48} />
      <AvatarInitial name="waivers" />
      <GradientImageTile width={45} />
    </>
  )),
  Members: row(() => (
    <>
      <LeagueMemberRow user={{ user_display_name: 'ada' }} />
      <LeagueMemberRow
        user={{ user_display_name: 'ben', user_avatar: users[2].avatar }}
        team={{ team_display_name: 'The Unstoppable Monday Night Miracle Crew of Old' }}
      />
    </>
  )),
  Leagues: row(() => (
    <>
      {['nfl', 'nba', 'lcs', 'cbb', 'lounge'].map((sport) => (
        <AvatarLeague key={sport} name={`The ${sport} club`} sport={sport} />
      ))}
      <AvatarLeague />
      <AvatarLeague avatar="missing" name="Lost" />
    </>
  )),
  Channels: row(() => (
    <>
      {['nfl', 'nba', 'mlb', 'nhl'].map((sport) => (
        <AvatarChannel key={sport} name={`${sport} talk`} sport={sport} />
      ))}
      <AvatarChannel name="[closed]" />
      <AvatarChannel name="News" avatar="News" />
      <AvatarChannel name="News" avatar="missing" />
    </>
  )),
  Champions: row(() =>
    ['Aria', 'Borin', 'Cyra', 'Dusk', 'missing'].map((id) => (
      <AvatarChampion
        key={id}
        championId={id}
        sport="lcs"
        width={48}
        noBorderRadius={id === 'Dusk'}
      />
    )),
  ),
  'Types of draft and of league': row(() => (
    <>
      {['snake', 'linear', 'auction'].map((type) => (
        <AvatarDraftType
          key={type}
          sport="nfl"
          draftType={type}
          isActive={type === 'snake'}
          width={44}
        />
      ))}
      {[0, 1, 2].map((type) => (
        <AvatarLeagueType
          key={type}
          sport="nba"
          leagueType={type}
          isActive={type === 2}
          width={44}
        />
      ))}
    </>
  )),
  'Players: missing photos, college, logos, free agent': row(() => (
    <>
      {['nfl', 'nhl', 'lcs', 'cfb', 'cbb'].map((sport) => (
        <PlayerImage
          key={sport}
          sport={sport}
          playerId="missing"
          team="KC"
          number={23}
          usePhoto
          width={48}
        />
      ))}
      <PlayerImage sport="nfl" team="KC" />
      <PlayerImage sport="nfl" team="KC" hideTeamLogo />
      <PlayerImage sport="nfl" team="missing" />
      <PlayerImage sport="nfl" />
    </>
  )),
  Mascots: avatarsOf(builtIn.MASCOT_AVATARS),
  Creatures: avatarsOf(builtIn.getDefaultAvatarList()),
  Helmets: avatarsOf(builtIn.getHelmetAvatarList()),
  Basketball: avatarsOf(builtIn.getNBALogosList()),
  Football: avatarsOf(builtIn.getNFLLogosList()),
};
