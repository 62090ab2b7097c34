/*
 * Lays out two line-ups as rows in sections, over a backdrop in both clubs' colours that fades
 * into the card. GameLineupRows pairs guests and hosts by their index and leaves the drawing of a
 * player to renderPlayer. Section titles come in as ready nodes, for which LineupTitle gives the
 * common look. The backdrop is positioned absolutely and comes first, so that the sections are
 * painted over it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSideTeam, type InGameLineupEntry } from '@/rules/games';
import { formatPoints } from '@/rules/scoring';
import type { Game } from '@/state/score';
import { DashedRule, SidewaysGradient, TeamColorsBackdrop } from '@/ui/decoration';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { GameTeams, useGameTeam } from '../../items/game_teams';

export interface LineupSection {
  key: string;
  title?: ReactNode;
  away: readonly InGameLineupEntry[];
  home: readonly InGameLineupEntry[];
}

interface GameLineupRowsProps {
  game: Game;
  sections: readonly LineupSection[];
  /** The hosts stand at the right, mirrored. */
  renderPlayer: (entry: InGameLineupEntry, isRight: boolean) => ReactNode;
}

/** The players of both clubs side by side: the guests at the left, the hosts at the right. */
export function GameLineupRows({ game, sections, renderPlayer }: GameLineupRowsProps) {
  const styles = themed.useThemedStyles();
  // A title of false counts as none. With titles the content begins at 32, on the backdrop of
  // height 74; without them it begins at 84, which is 10 below the backdrop's edge.
  const hasTitles = sections.some(({ title }) => title);
  return (
    <View>
      <ClubsBackdrop game={game} />
      <View style={hasTitles ? styles.groups : styles.untitled}>
        {sections.map(({ key, title, away, home }) => (
          <View key={key} style={styles.group}>
            {title}
            {Array.from({ length: Math.max(away.length, home.length) }, (_, index) => {
              // The longer side sets the number of rows: 3 guests and 5 hosts make 5, and in the
              // last two guest is undefined. The empty half is still drawn, so that the middle
              // line and the hosts stay in place.
              const [guest, host] = [away.at(index), home.at(index)];
              // At least one of the two exists in a row, so the key is distinct as long as a
              // player occurs once in the section.
              return (
                <View
                  key={`${guest?.playerId} ${host?.playerId}`}
                  style={[styles.row, game.status === 'pre_game' && styles.roomy]}
                >
                  <View style={styles.half}>{guest && renderPlayer(guest, false)}</View>
                  <View style={styles.middle} />
                  <View style={styles.half}>{host && renderPlayer(host, true)}</View>
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

interface LineupTitleProps {
  text: string;
  color?: string;
  /** Of all in the section; 0 isn't shown. */
  points?: number;
}

/**
 * A sum below zero is shown as well; just 0, which is also the default, is left out.
 */
export function LineupTitle({ text, color, points = 0 }: LineupTitleProps) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  return (
    <View style={styles.title}>
      <DashedRule color={gray300} style={styles.rule} />
      <View style={[styles.pill, { borderColor: color }]}>
        <AppText accessibilityRole="header" color={color} style={styles.pillText}>
          {text}
        </AppText>
        {points !== 0 && <AppText style={styles.sum}>{formatPoints(points)}</AppText>}
      </View>
      <DashedRule color={gray300} style={styles.rule} />
    </View>
  );
}

/** The colours and letters of both clubs, which fade into a card below. */
export const ClubsBackdrop = ({ game }: { game: Game }) => (
  <GameTeams sport={game.sport}>
    <ClubColors game={game} />
  </GameTeams>
);

/**
 * Separate from ClubsBackdrop because useGameTeam has to be called beneath GameTeams.
 */
function ClubColors({ game }: { game: Game }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const [away, home] = [getSideTeam(game, 'away'), getSideTeam(game, 'home')];
  // The 59 is a hex alpha, 89 of 255 or about 35%, so the colours have to be six-digit hex values.
  // A club without a colour takes that of the card.
  const colors = [useGameTeam(away).color, useGameTeam(home).color].map(
    (color = backgroundCard) => `${color}59`,
  );
  // Later layers cover earlier ones: first the letters, then the club colours, then a fade that
  // ends in the opaque card colour and so hides the lower edge.
  return (
    <View aria-hidden style={styles.backdrop}>
      <TeamColorsBackdrop
        fontOpacity={0.35}
        isDark
        isHorizontal
        showGradient={false}
        sport={game.sport}
        team1={away}
        team2={home}
      />
      <SidewaysGradient colors={[colors[0], colors[1]]} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[`${backgroundCard}00`, backgroundCard]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 74, overflow: 'hidden' },
  groups: { paddingTop: 32 },
  group: { marginBottom: 12 },
  untitled: { paddingTop: 84, paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'center', marginBottom: 12, paddingHorizontal: 16 },
  rule: { flex: 1 },
  pill: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  pillText: Fonts.Styles.ButtonSmall,
  sum: { ...Fonts.Styles.Body2Bold, fontVariant: ['tabular-nums'], color: theme.white },
  row: { flexDirection: 'row', paddingHorizontal: 16, marginBottom: 12 },
  roomy: { marginBottom: 30 },
  half: { flex: 1, minWidth: 0 },
  middle: { width: 1, marginHorizontal: 8, backgroundColor: theme.gray600 },
}));
