/*
 * Draws a list of corrected statistics: a header of column labels, and for each player a row with
 * his picture, his owner and his corrections. The header and the rows are separate components that
 * line up because they share the widths, gap and side padding of one stylesheet. Text is kept at a
 * fixed size, since those widths wouldn't grow with it.
 */
import { View } from 'react-native';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { type CorrectionLine, formatCorrection } from './corrections';

interface CorrectionRowProps {
  sport: string;
  player: Player;
  /**
   * Without a name, the line with the arrow is left out.
   */
  ownerName?: string;
  /**
   * Tints the row and changes nothing else.
   */
  isOwn: boolean;
  /**
   * Makes the picture 24 wide instead of 32, which leaves the name more room.
   */
  isSmallScreen: boolean;
  /**
   * Drawn in the order given, and keyed by their key, which has to be unique within a player.
   */
  lines: readonly CorrectionLine[];
}

/**
 * Pushed to the right end, where the rows have their figures too. It has to be laid out at the
 * same width as the rows for the labels to stand over their columns.
 */
export function CorrectionLabels() {
  const styles = themed.useThemedStyles();
  return (
    <Row style={[styles.columns, styles.labels]}>
      <FixedTextSize>
        <AppText style={[styles.stat, styles.label]}>STAT</AppText>
        <AppText style={[styles.change, styles.label]}>CHG</AppText>
        <AppText style={[styles.points, styles.label]}>PTS</AppText>
      </FixedTextSize>
    </Row>
  );
}

/** A player, whose he is, and what has been corrected in his statistics. */
export function CorrectionRow({ sport, player, lines, ...props }: CorrectionRowProps) {
  const styles = themed.useThemedStyles();
  const { primaryText, secondaryText, green, salmon } = useAppTheme();
  const { player_id: playerId, position, team } = player;
  // The direction of the statistic decides, not the sign of the points: 3 → 5 is green and 5 → 3
  // is salmon. A correction worth no points stays in the plain text colour.
  const colorOf = ({ points, before, after }: CorrectionLine) => {
    if (points === 0) return primaryText;
    return after > before ? green : salmon;
  };
  // A statistic of 0 is written as a dash, so a change from 0 to 1 reads "- → 1". Position and
  // team are filtered before joining, so a player without a team reads "QB" and not "QB - ".
  return (
    <FixedTextSize>
      <Row style={[styles.row, props.isOwn && styles.own]}>
        <PlayerImage
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={props.isSmallScreen ? 24 : 32}
        />
        <View style={styles.player}>
          <AppText mayEnd numberOfLines={1} style={styles.name}>
            {getShortName(player)}
          </AppText>
          <AppText style={styles.detail}>{[position, team].filter(Boolean).join(' - ')}</AppText>
          {!!props.ownerName && (
            <Row style={styles.owner}>
              <Icon color={secondaryText} name="arrow-forward" size={10} />
              <AppText mayEnd numberOfLines={1} style={styles.detail}>
                {props.ownerName}
              </AppText>
            </Row>
          )}
        </View>
        <View style={styles.lines}>
          {lines.map((line) => (
            <Row key={line.key} style={styles.columns}>
              <AppText numberOfLines={2} style={[styles.stat, styles.detail]}>
                {line.label}
              </AppText>
              <AppText style={[styles.change, styles.figure]}>
                {`${line.before || '-'} → ${line.after || '-'}`}
              </AppText>
              <AppText color={colorOf(line)} style={[styles.points, styles.figure]}>
                {formatCorrection(line.points)}
              </AppText>
            </Row>
          ))}
        </View>
      </Row>
    </FixedTextSize>
  );
}

/**
 * The three columns with their two gaps take 84 + 64 + 40 + 16 = 204, and the player gets what is
 * left. His minWidth of 0 lets a long name be cut short there and not push the figures out. The
 * own row's "26" is a hexadecimal alpha, 38 of 255 or about 15%, so mint has to be a six-digit hex
 * colour.
 */
const themed = createThemedStyleSheet((theme) => ({
  columns: { gap: 8 },
  labels: {
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  label: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  row: {
    gap: 8,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  own: { backgroundColor: `${theme.mint}26` },
  player: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
  owner: { gap: 4 },
  lines: { gap: 4 },
  // As wide as the longest word, "Interceptions".
  stat: { width: 84 },
  change: { width: 64, textAlign: 'right' },
  points: { width: 40, textAlign: 'right' },
  figure: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'], color: theme.primaryText },
}));
