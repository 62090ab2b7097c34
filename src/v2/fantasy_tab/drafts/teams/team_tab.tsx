/*
 * Shows one team of the draft at a time: a strip of chips picks the team, and below it come its
 * trades and its roster. The teams and their picks come from `useTeams`, and the only state kept
 * here is the chosen slot. Roster pairs each pick with its player, lets the draft rules spread
 * these entries over the roster positions of the draft's settings, and draws a row for each
 * resulting spot.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBasketball } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { type CapturableView, ViewCapture } from '@/platform/view_capture';
import {
  convertDraftSettingsToLeagueRosterPositions,
  getRosterCompletionList,
} from '@/rules/draft';
import { selectDraft } from '@/state/draft';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { useScreenshot } from '@/ui/hooks';
import { Chip } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { usePanel } from '../panel';
import { getDraftedPlayer } from '../panel/drafted_player';
import { useRoom } from '../room';
import { RosterSlotRow } from './roster_slot_row';
import { TeamTrades } from './team_trades';
import { type DraftTeam, useTeams } from './use_teams';

/** What each team has drafted, and what is still open. */
export function TeamTab() {
  const styles = themed.useThemedStyles();
  const { sport } = useRoom();
  const { place, paddingBottom } = usePanel();
  const { bottom } = useSafeAreaInsets();
  const teams = useTeams();
  const [slot, setSlot] = useState<number>();
  // The choice is kept as a slot number because `useTeams` builds new team objects whenever it
  // runs, so a stored object would soon match none of them. Before any choice, or if the slot is
  // gone, the first team shows, which is the user's own if he has a slot.
  const team = teams.find((each) => each.slot === slot) ?? teams[0];
  const roster = useRef<CapturableView>(null);
  useScreenshot(roster, 'draft_roster', undefined, sport);
  // With no teams there is nothing to fall back on. The return has to stay below the hooks.
  if (!team) return null;
  // The key on the lower scroll view remounts it when the team changes, so a new team starts at
  // the top instead of at the old offset. The capture ref is attached only while the panel is
  // expanded; in any other place `roster` holds no view for the screenshot hook.
  return (
    <View style={styles.tab}>
      <ScrollView
        contentContainerStyle={styles.teams}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {teams.map((each) => (
          <Chip
            key={each.slot}
            onPress={() => setSlot(each.slot)}
            selected={each === team}
            style={styles.team}
          >
            <Avatar avatar={each.avatar} displayName={each.name} noBorder width={24} />
            <AppText style={styles.name}>{each.name}</AppText>
          </Chip>
        ))}
      </ScrollView>
      <DragScrollView
        contentContainerStyle={{ paddingBottom: paddingBottom + 70 + bottom }}
        key={team.slot}
        tabIndex={0}
      >
        <TeamTrades userId={team.userId} />
        <ViewCapture ref={place === 'expanded' ? roster : null} style={styles.roster}>
          <Roster picks={team.picks} />
        </ViewCapture>
      </DragScrollView>
    </View>
  );
}

function Roster({ picks }: Pick<DraftTeam, 'picks'>) {
  const { draftId, sport } = useRoom();
  const settings = useAppSelector((state) => selectDraft(state, draftId)?.settings);
  const known = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  // Picks that have no player yet are left out, so their spots stay open. The store may not know a
  // drafted player, which is why `getDraftedPlayer` gets the pick as well as the lookup's result.
  const entries = picks.flatMap((pick) => {
    const { player_id: playerId } = pick;
    if (!playerId) return [];
    const player = getDraftedPlayer(pick, sport, known?.[playerId]);
    // A football player fills the spots of the position that he was drafted at.
    const fantasy_positions = isBasketball(sport)
      ? player.fantasy_positions
      : [player.position ?? ''];
    // The positions sit on the entry beside the player, so the football rule narrows them without
    // changing the player object. One who could play RB and WR but has RB as his position is
    // entered as RB alone.
    return { player, pick, fantasy_positions };
  });
  const slots = getRosterCompletionList(
    convertDraftSettingsToLeagueRosterPositions(sport, settings),
    entries,
  );
  // The same position can occur more than once, so the index is the key. `filled` is the entry
  // made above, which is how player and pick reach the row together.
  return slots.map(([slotPosition, filled], index) => (
    <RosterSlotRow filled={filled} key={index} slotPosition={slotPosition} />
  ));
}

const themed = createThemedStyleSheet((theme) => ({
  tab: { flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  teams: { alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16 },
  team: { gap: 6, paddingLeft: 4 },
  name: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  roster: { backgroundColor: theme.backgroundDark },
}));
