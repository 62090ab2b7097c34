/*
 * Draws one narrow, tappable player card: position, name, holder, the caller's own lines, points
 * and footnote on a tinted box, with a round photo overlapping its top edge. It keeps no state;
 * the data comes through props, and a tap goes back through onPress. Holder, children and footnote
 * each take up a line only when given. The sizes in the styles all hang on DISC, which sets how
 * far the photo stands out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getShortName } from '@/rules/players';
import type { ReportPlayer } from '@/rules/reports';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AutoShrinkText } from '@/ui/text';
import { Fonts, toLegible } from '@/ui/theme';
import { ReportAvatar, ReportText, useReportTheme } from '../report_parts';
import { formatScore, type ReportTeam } from '../report_record';

interface ReportPlayerCardProps {
  sport: string;
  position: string;
  /**
   * Must be a six-digit hex color, because the gradient appends two alpha digits to it: "#FD5F87"
   * becomes "#FD5F8774" at the top, about 45% opaque, and "#FD5F8700" from the middle down.
   */
  color: string;
  player: ReportPlayer;
  /** The team that holds him. */
  holder?: ReportTeam;
  points?: number;
  /** The lines between his name and his points, and the one below those. */
  children?: ReactNode;
  footnote?: string;
  onPress: () => void;
}

/** The best of a position: a narrow card that his photo stands out of. */
export function ReportPlayerCard(props: ReportPlayerCardProps) {
  const { sport, position, color, player, holder, footnote } = props;
  const { theme, grounds } = useReportTheme();
  // A defense is a team and not a person: it shows the team logo on a neutral disc, where a player
  // gets his photo on a disc of the position's color.
  const isDefense = position === 'DEF';
  // A defense gets a name even without a first name; any other player without one gets an empty
  // line. The card's position replaces the player's own before the name is made.
  const name = isDefense || player.first_name ? getShortName({ ...player, position }) : '';
  // The disc comes after the box so that it is painted over the box's top edge. The holder's small
  // avatar sits inside the disc and hangs slightly over its lower right corner.
  return (
    <Touchable onPress={props.onPress} style={styles.place}>
      <GradientBox
        end={{ x: 0.5, y: 1 }}
        locations={[0, 0.5]}
        gradient={[`${color}74`, `${color}00`]}
        start={{ x: 0.5, y: 0 }}
        style={[styles.card, { backgroundColor: grounds.card }]}
      >
        <ReportText color={toLegible(color, grounds.track)} look="label">
          {position}
        </ReportText>
        <AutoShrinkText
          key={name}
          style={[styles.name, { color: theme.primaryTextColor }]}
          text={name}
        />
        {!!holder?.displayName && (
          <Row style={styles.holder}>
            <Icon color="#2196F3" name="arrow-forward" size={10} />
            <ReportText isQuiet look="small" style={styles.holderName}>
              {holder.displayName}
            </ReportText>
          </Row>
        )}
        {props.children}
        <ReportText look="name" style={styles.points}>
          {formatScore(props.points)}
        </ReportText>
        {!!footnote && (
          <ReportText isQuiet look="small">
            {footnote}
          </ReportText>
        )}
      </GradientBox>
      <View
        style={[
          styles.disc,
          { backgroundColor: isDefense ? theme.secondaryBackgroundColor : color },
        ]}
      >
        <PlayerImage
          backgroundColor="transparent"
          hideTeamLogo={!isDefense}
          playerId={player.player_id}
          sport={sport}
          team={player.team ?? undefined}
          usePhoto
          width={40}
        />
        {!!holder?.teamAvatar && (
          <View style={styles.avatar}>
            <ReportAvatar team={holder} width={16} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The place is padded by half of this, 21, so the box starts at the disc's middle. The box then
 * pads its content by 27, which keeps the position label 6 below the disc.
 */
const DISC = 42;

/**
 * With flexGrow the box can fill its place when a neighbouring card is taller, and the automatic
 * top margin on the points pushes them, with the footnote, to the bottom, whatever lines stand
 * above.
 */
const styles = StyleSheet.create({
  place: { width: 70, paddingTop: DISC / 2 },
  card: {
    flexGrow: 1,
    minHeight: 128,
    alignItems: 'center',
    gap: 2,
    paddingTop: DISC / 2 + 6,
    paddingBottom: 10,
    paddingHorizontal: 2,
    borderRadius: 12,
  },
  name: { ...Fonts.Styles.Caption1Bold, lineHeight: 12 },
  holder: { maxWidth: '100%', gap: 1 },
  holderName: { flexShrink: 1 },
  points: { marginTop: 'auto' },
  disc: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
  },
  avatar: { position: 'absolute', right: -4, bottom: -2 },
});
