/*
 * Shows the injured players of a game, one club at a time, split into those who may play and those
 * who are out. InjuryReportSection checks that the game is ahead or running and that at least one
 * club has injuries, and keeps the chosen side in its state. InjuryReport asks for that club's
 * squad and injuries, and groupInjured joins the two by player id and feeds the two coloured
 * groups.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type Player, PlayerService } from '@/core/services';
import { getSideTeam, type Side } from '@/rules/games';
import type { Game } from '@/state/score';
import { useReportLoading } from '@/ui/hooks';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { PlayerAvatarWithDetails, Section, TeamToggleSelector } from '../kit';

const { usePlayerInjuriesBySportAndTeam, usePlayersBySportAndTeam } = PlayerService.Hooks;

/**
 * One shared empty record, so that missing data keeps the same reference from render to render.
 */
const NOBODY: ById<Player> = {};
const hasAny = (players: ById<Player> = NOBODY) => Object.keys(players).length > 0;

/**
 * Without a team the request stays off and the result is empty. InjuryReportSection passes
 * undefined to switch it off for other statuses, as the hook itself must run on every render.
 */
function useInjuries(sport: string, team?: string) {
  const { data = NOBODY, isLoading } = usePlayerInjuriesBySportAndTeam(sport, team, {
    enabled: !!sport && !!team,
  });
  useReportLoading(isLoading);
  return data;
}

/** Who is missing, or may be, as long as that matters. */
export function InjuryReportSection({ score }: { score: Game }) {
  const { sport, status } = score;
  const [side, setSide] = useState<Side>('away');
  const teams = { away: getSideTeam(score, 'away'), home: getSideTeam(score, 'home') };
  const isOpen = status === 'pre_game' || status === 'in_game';
  const away = useInjuries(sport, isOpen ? teams.away : undefined);
  const home = useInjuries(sport, isOpen ? teams.home : undefined);
  // Injuries at one club are enough for the section, so the side shown may still say "No
  // injuries".
  if (!isOpen || !(hasAny(away) || hasAny(home))) return null;
  return (
    <Section title="Injury Report">
      <TeamToggleSelector
        awayTeam={teams.away ?? ''}
        homeTeam={teams.home ?? ''}
        onChangeValue={setSide}
        sport={sport}
        value={side}
      />
      <InjuryReport sport={sport} team={teams[side]} />
    </Section>
  );
}

const QUESTIONABLE = ['PROB', 'PROBABLE', 'DTD', 'GTD', 'QUES', 'QUESTIONABLE'];

/**
 * Equal texts give 0, which lets the sort below go on from the status to the last name. Capitals
 * come before small letters.
 */
const byText = (one = '', other = '') => (one < other ? -1 : one > other ? 1 : 0);

/** The injured players of a squad: those who may play, and those who won't. */
function groupInjured(squad: ById<Player>, injuries: ById<Player>) {
  // The filter drops players outside the squad and must come before the sort, which reads
  // last_name from squad without a check. Both work on new arrays, so the loaded data keeps its
  // order.
  const injured = Object.values(injuries)
    .filter(({ player_id: id }) => squad[id])
    .sort(
      (one, other) =>
        byText(one.injury_status ?? '', other.injury_status ?? '') ||
        byText(squad[one.player_id].last_name ?? '', squad[other.player_id].last_name ?? ''),
    );
  // Case doesn't matter: "Questionable" may play. Whatever isn't in the list counts as out, such
  // as "Doubtful" or a missing status.
  const mayPlay = ({ injury_status: status }: Player) =>
    QUESTIONABLE.includes(status?.toUpperCase() ?? '');
  return {
    questionable: injured.filter(mayPlay),
    out: injured.filter((player) => !mayPlay(player)),
  };
}

/**
 * Needs just a sport and a team and asks for the rest itself, so it can stand outside the section
 * too.
 */
export function InjuryReport({ sport, team }: { sport: string; team?: string }) {
  const styles = themed.useThemedStyles();
  const { yellow, red } = useAppTheme();
  const { data: squad = NOBODY, isLoading } = usePlayersBySportAndTeam(sport, team, {
    enabled: !!team,
  });
  useReportLoading(isLoading);
  const injuries = useInjuries(sport, team);
  const { questionable, out } = groupInjured(squad, injuries);
  if (questionable.length + out.length === 0) {
    return (
      <View style={styles.none}>
        <AppText style={styles.noneText}>No injuries</AppText>
      </View>
    );
  }
  return (
    <>
      <Group
        color={yellow}
        icon="help-circle"
        players={questionable}
        sport={sport}
        title="QUESTIONABLE"
      />
      <Group color={red} icon="close-circle" players={out} sport={sport} title="OUT" />
    </>
  );
}

interface GroupProps {
  title: string;
  icon: IconName;
  color: string;
  sport: string;
  players: readonly Player[];
}

function Group({ title, icon, color, sport, players }: GroupProps) {
  const styles = themed.useThemedStyles();
  if (players.length === 0) return null;
  // The 26 is a hex alpha, 38 of 255 or about 15%, so color has to be a six-digit hex value.
  return (
    <View style={styles.group}>
      <View style={[styles.band, { backgroundColor: `${color}26` }]}>
        <Icon color={color} name={icon} size={18} />
        <AppText style={[styles.title, { color }]}>{title}</AppText>
      </View>
      {players.map(({ player_id: id, injury_body_part: part }) => (
        <View key={id} style={styles.line}>
          <PlayerAvatarWithDetails playerId={id} sport={sport} style={styles.player} />
          {!!part && <AppText style={styles.part}>{part}</AppText>}
        </View>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  group: { marginBottom: 8, paddingBottom: 16 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 10,
  },
  title: Fonts.Styles.ButtonSmall,
  line: { flexDirection: 'row', alignItems: 'center', paddingTop: 16, paddingHorizontal: 16 },
  player: { flex: 1, marginRight: 8 },
  part: { ...Fonts.Styles.Body3, color: theme.primaryText },
  none: { alignItems: 'center', padding: 16 },
  noneText: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
}));
