/*
 * Lists the user's rosters for the sport and season of the chat and lets the picker post the link
 * of the one pressed. The hook fetches them through a callback and hands back the rosters, which
 * are first narrowed to those with at least one nameable player. The same grouping then fills each
 * row, so a listed roster has at least one line of names. Rosters in a league and those outside
 * one differ in both their avatar and their link.
 */
import { StyleSheet, View } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { getSiteAddress } from '@/rules/sharing';
import { getRostersByUser, type Roster } from '@/state/league';
import { AvatarInitial, AvatarLeague } from '@/ui/avatars';
import { useRostersByUser } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { type LinkModalProps, LinkPicker, rowTexts, useChatSeason } from './link_picker';

const AVATAR_WIDTH = 35;

/** The starters and the bench by name; a group in which nobody is known is left out. */
function listGroups({ starters, players, player_map: known }: Roster) {
  // The set removes repeated starters and also serves to keep starters off the bench. Missing
  // starters give an empty set, so everyone in `players` counts as bench.
  const starting = new Set(starters);
  const groups = {
    'Starters:': [...starting],
    'Bench:': players?.filter((id) => !starting.has(id)) ?? [],
  };
  // The entries come in the order they are written above, so starters precede the bench.
  return Object.entries(groups).flatMap(([label, ids]) => {
    // An id that the map doesn't know vanishes here. With starters 7 and 0, players 7 and 9, and a
    // map that holds 7 and 9, the starters line names only 7 and the bench line names 9.
    const found = ids.flatMap((id) => known?.[id] ?? []);
    const names = found.map(getPlayerName).join(', ');
    return names ? [{ label, names }] : [];
  });
}

function RosterRow({ roster, sport }: { roster: Roster; sport: string }) {
  const texts = rowTexts.useThemedStyles();
  const { league_name, roster_name, league_avatar, league_description } = roster.metadata ?? {};
  // Uses `||` rather than `??`, so an empty league name gives way to the roster's name as well.
  const name = league_name || roster_name || '';
  return (
    <>
      <View aria-hidden>
        {roster.league_id ? (
          <AvatarLeague avatar={league_avatar} name={name} sport={sport} width={AVATAR_WIDTH} />
        ) : (
          <AvatarInitial name={name} width={AVATAR_WIDTH} />
        )}
      </View>
      <View style={styles.texts}>
        <View>
          <AppText numberOfLines={1} style={texts.name}>
            {name}
          </AppText>
          {!!league_description && <AppText style={texts.note}>{league_description}</AppText>}
        </View>
        {listGroups(roster).map(({ label, names }) => (
          <AppText key={label} style={texts.note}>
            <AppText style={texts.label}>{label}</AppText> {names}
          </AppText>
        ))}
      </View>
    </>
  );
}

/**
 * A roster's id is put under its league when it has one; otherwise the id alone makes the address.
 */
const getLink = ({ league_id: leagueId, roster_id: rosterId }: Roster) =>
  leagueId
    ? getSiteAddress('leagues', leagueId, 'roster', rosterId)
    : getSiteAddress('roster', rosterId);

/** Posts the link of one of the user's teams into a chat. */
export function ShareRosterModal(props: LinkModalProps) {
  const dispatch = useAppDispatch();
  const { sport, season } = useChatSeason(props);
  const userId = useAppSelector((state) => state.auth.user?.user_id ?? '');
  const { loading, rosters } = useRostersByUser<Roster>(
    async (...of) => {
      // The outcome is needed twice: for the toast when the request failed, and for the rosters
      // that the hook waits for.
      const outcome = await dispatch(getRostersByUser(...of));
      showNetworkActionFailureToastIfNeeded(outcome);
      return { rostersByUser: outcome.rostersByUser };
    },
    season,
    'regular',
    sport,
    userId,
  );
  // Filtering by the groups hides a roster whose players are all unknown, so the empty view can
  // appear although rosters were returned.
  const choices = rosters
    .filter((roster) => listGroups(roster).length > 0)
    .map((roster) => ({ link: getLink(roster), row: <RosterRow roster={roster} sport={sport} /> }));
  return (
    <LinkPicker
      {...props}
      choices={choices}
      empty={{ title: 'No rosters to share', icon: 'people' }}
      isLoading={loading}
      title="Share Roster"
    />
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 8 } });
