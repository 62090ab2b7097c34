/*
 * Draws the band at the top of a game's card: a gradient of two school colours, faint emblems with
 * VS between them, a dark veil, and over it the game's title and the two sides. A side is in one
 * of three states: a known team shows its names and record, a slot shows the two schools of which
 * one will play, and a side with neither reads TBD. The emblem distinguishes just two, a logo for
 * a team and bracket lines otherwise.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  type BracketSide,
  type CollegeBracketGame,
  countGamesOfRound,
  getNumberInRound,
} from '@/rules/brackets';
import { getCollegeTournament } from '@/state/score';
import { GradientBox } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { SchoolLogo } from '../drawing/school_logo';
import { getSchoolColor, useSchools } from '../use_bracket';

/**
 * Indexed by round minus one, so round 3 reads SWEET 16. A round must lie between 1 and 6.
 */
const ROUNDS = ['ROUND 1', 'ROUND 2', 'SWEET 16', 'ELITE 8', 'FINAL 4', 'CHAMPIONSHIP'];
const UNKNOWN_COLOR = '#dde9ff';

interface BracketSelectCardHeaderProps {
  game: CollegeBracketGame;
  season: string;
  sides: readonly [BracketSide, BracketSide];
}

/** Which game it is, over the colours and logos of its two teams. */
export function BracketSelectCardHeader({ game, season, sides }: BracketSelectCardHeaderProps) {
  const styles = themed.useThemedStyles();
  const schools = useSchools();
  const regionMap = useAppSelector((state) => getCollegeTournament(state, season).regionMap);
  // The order of the sides is kept, so the gradient's first colour belongs to the team written on
  // the left. UNKNOWN_COLOR is handed over as the fallback for a side without a team.
  const [first, second] = sides.map(({ team }) =>
    getSchoolColor(schools[team ?? ''], UNKNOWN_COLOR),
  );
  const { bracket, round } = game;
  // For RD1_EAST_1 this gives 1 OF 32, which makes the title EAST - ROUND 1 - 1 OF 32.
  const place = `${getNumberInRound(game, regionMap)} OF ${countGamesOfRound(round)}`;

  // The order matters: later siblings are painted over earlier ones, so the veil darkens the
  // gradient and the emblems but not the title and the names, which follow it.
  return (
    <GradientBox gradient={[first, second]} style={styles.header}>
      <View aria-hidden style={styles.backdrop}>
        <Emblem team={sides[0].team} />
        <AppText allowFontScaling={false} style={styles.versus}>
          VS
        </AppText>
        <Emblem isOnRight team={sides[1].team} />
      </View>
      <View style={styles.veil} />
      <AppText numberOfLines={1} role="heading" style={styles.game}>
        {`${bracket} - ${ROUNDS[round - 1]} - ${place}`}
      </AppText>
      <View style={styles.place}>
        <Row style={styles.sides}>
          <BracketSelectCardHeaderItem season={season} side={sides[0]} />
          <BracketSelectCardHeaderItem flip season={season} side={sides[1]} />
        </Row>
      </View>
    </GradientBox>
  );
}

/** The team's logo, or the lines of a bracket where the team is still to come. */
function Emblem({ team, isOnRight }: { team: string | undefined; isOnRight?: boolean }) {
  const styles = themed.useThemedStyles();
  if (team) {
    return (
      <View style={styles.faint}>
        <SchoolLogo size={80} team={team} />
      </View>
    );
  }
  // The lines run from left to right: two pairs, the box that joins them and a last stroke. On the
  // right they are flipped, so that both drawings lead towards the VS. The centres of the pairs
  // lie 72 - 28 = 44 apart, and the joining box is 46 high because its lines are 2 thick; changing
  // one height calls for changing the others.
  return (
    <Row style={[styles.faint, styles.lines, isOnRight && styles.mirrored]}>
      <View style={styles.pairs}>
        <View style={styles.pair} />
        <View style={styles.pair} />
      </View>
      <View style={styles.next} />
      <View style={styles.last} />
    </Row>
  );
}

interface BracketSelectCardHeaderItemProps {
  season: string;
  side: BracketSide;
  /** Aligned right. */
  flip?: boolean;
}

function BracketSelectCardHeaderItem({ season, side, flip }: BracketSelectCardHeaderItemProps) {
  const styles = themed.useThemedStyles();
  const schools = useSchools();
  const standings = useAppSelector(({ score }) => score.cbbTeamStandings[season]);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const aligned = flip && styles.right;
  const schoolOf = (team: string) => schools[team]?.metadata?.school ?? team;
  const schoolStyle = [styles.school, isSmallScreen && styles.smallSchool, aligned];

  // Compares with undefined instead of testing for truth, so a team at 0-0 keeps its record, while
  // one without standings gets no line.
  const drawRecord = (team: string) => {
    const { w, l } = standings?.[team] ?? {};
    if (w === undefined || l === undefined) return null;
    return <AppText style={[styles.record, aligned]}>{`${w}-${l}`}</AppText>;
  };
  const drawOneOfTwo = (team: string) => (
    <>
      <AutoShrinkText style={schoolStyle} text={schoolOf(team).toUpperCase()} />
      {drawRecord(team)}
    </>
  );

  const { team, slot } = side;
  // The team is checked too: once it is known, a slot that is still present no longer counts.
  if (slot && !team) {
    return (
      <View style={styles.side}>
        {drawOneOfTwo(slot.homeTeam)}
        <AppText style={[styles.conference, aligned]}>OR</AppText>
        {drawOneOfTwo(slot.awayTeam)}
      </View>
    );
  }
  if (!team) {
    return (
      <View style={[styles.side, styles.open]}>
        <AppText style={[styles.name, styles.toCome]}>TBD</AppText>
      </View>
    );
  }
  // A team that isn't among the schools goes by its key, and schoolOf gives the same key, so both
  // lines show it. Otherwise State Tigers of the school State becomes Tigers; a name that lacks
  // the school followed by a space stays whole.
  const { name = team, metadata } = schools[team] ?? {};
  return (
    <View style={styles.side}>
      {!!metadata?.conference && (
        <AppText
          numberOfLines={1}
          style={[styles.conference, isSmallScreen && styles.smallConference, aligned]}
        >
          {metadata.conference.toUpperCase()}
        </AppText>
      )}
      <AppText numberOfLines={2} style={schoolStyle}>
        {schoolOf(team).toUpperCase()}
      </AppText>
      <AppText numberOfLines={1} style={[styles.name, isSmallScreen && styles.smallName, aligned]}>
        {/* The line above names the school. */}
        {name.replace(`${schoolOf(team)} `, '')}
      </AppText>
      {drawRecord(team)}
    </View>
  );
}

/** Words stay legible where a team's colour, or that of an open place, is light. */
const ON_COLORS = {
  color: '#ffffff',
  textShadowColor: '#000000',
  textShadowRadius: 4,
} as const;

/**
 * Without its left edge a box becomes a bracket that is open to the left.
 */
const LINE = { borderColor: '#ffffff', borderWidth: 2, borderLeftWidth: 0 } as const;

/**
 * With minWidth 0 a side can become narrower than its text, so a long name is wrapped or cut
 * within its half and doesn't push the other aside.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { minHeight: 96, paddingTop: 5, paddingBottom: 4, borderRadius: 0 },
  backdrop: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    overflow: 'hidden',
  },
  versus: {
    fontFamily: Fonts.DRUK_SUPERITALIC,
    fontSize: 56,
    lineHeight: 64,
    opacity: 0.25,
    color: theme.white,
  },
  faint: { opacity: 0.35 },
  lines: { width: 110, height: 88 },
  mirrored: { transform: [{ scaleX: -1 }] },
  pairs: { justifyContent: 'space-between', height: 72 },
  pair: { ...LINE, width: 36, height: 28 },
  next: { ...LINE, width: 36, height: 46 },
  last: { width: 30, height: 2, backgroundColor: theme.white },
  veil: { position: 'absolute', inset: 0, backgroundColor: '#00000070' },
  game: {
    ...Fonts.Styles.Overline,
    lineHeight: 14,
    textAlign: 'center',
    letterSpacing: 0.5,
    ...ON_COLORS,
  },
  place: { flexGrow: 1, justifyContent: 'center' },
  // Both names stand at one height, also where one school's takes two lines.
  sides: { alignItems: 'flex-end', gap: 12, paddingHorizontal: 12 },
  side: { flex: 1, minWidth: 0 },
  open: { alignSelf: 'center' },
  right: { textAlign: 'right' },
  conference: { ...Fonts.Styles.FootnoteBold, lineHeight: 12, ...ON_COLORS },
  smallConference: { fontSize: 8 },
  school: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 11,
    lineHeight: 14,
    ...ON_COLORS,
  },
  smallSchool: { fontSize: 9 },
  name: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 19, lineHeight: 24, ...ON_COLORS },
  smallName: { fontSize: 15 },
  toCome: { textAlign: 'center' },
  record: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 14, ...ON_COLORS },
}));
