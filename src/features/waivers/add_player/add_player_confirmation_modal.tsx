/*
 * Shows the player to be added and the one to be dropped side by side, with the bid or the waiver
 * position where there is one. The wording follows from the status and the bid alone. Nothing is
 * sent from here: the only action is going back, and confirming is left to the button of the
 * surrounding sheet.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { Player } from '@/state/player';
import { IconButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerBrief, PositionAndTeam } from '../player_brief';

interface AddPlayerConfirmationModalProps {
  /**
   * Compared with "waiver" exactly; anything else, or nothing, reads as a free agent.
   */
  playerStatus?: string;
  addPlayer?: Player;
  /** Of several, the first. */
  dropPlayer?: Player;
  /** Only for a claim in a league that bids. */
  bid?: number;
  /**
   * Seen only in a claim without a bid; a dash stands in when it is unknown.
   */
  waiverPosition?: number;
  sport: string;
  onBack: () => void;
}

/**
 * The status is looked at first, so a bid that comes with a free agent is ignored. A waiver with
 * position 4 and no bid gives "#4"; with a bid of 12 it gives "$12", and the position is not
 * shown.
 */
function getTexts({ playerStatus, bid, waiverPosition }: AddPlayerConfirmationModalProps) {
  if (playerStatus !== 'waiver') {
    return { description: 'Add player to your roster', title: 'FREE AGENCY' };
  }
  // Tested against undefined because 0 is a bid too: it must read "$0" under WAIVER BID and not
  // turn into a plain claim.
  return bid === undefined
    ? {
        description: 'Claim player from waivers',
        title: 'WAIVER CLAIM',
        figure: { label: 'WAIVER', sign: '#', value: waiverPosition ?? '–' },
      }
    : {
        description: 'Place waiver bid on player',
        title: 'WAIVER BID',
        figure: { label: 'BID', sign: '$', value: bid },
      };
}

/** Restates what the add sheet is about to send. */
export function AddPlayerConfirmationModal(props: AddPlayerConfirmationModalProps) {
  const { addPlayer, dropPlayer, sport, onBack } = props;
  const styles = themed.useThemedStyles();
  const { green, salmon, primaryText } = useAppTheme();
  // For a free agent the object has no `figure`, and the card then consists of the two columns
  // alone.
  const { description, title, figure } = getTexts(props);

  // A plain function called for both sides, not a component, so being made anew on each render
  // does not remount the players inside. A missing player gives NONE, which keeps the column in
  // its place.
  const column = (label: string, color: string, player?: Player) => (
    <View style={styles.column}>
      <AppText color={color} style={styles.label}>
        {label}
      </AppText>
      {player ? (
        <PlayerBrief
          detail={<PositionAndTeam player={player} />}
          player={player}
          sport={sport}
          width={24}
        />
      ) : (
        <AppText style={styles.none}>NONE</AppText>
      )}
    </View>
  );

  // The value is nested in the sign's text so that both sit on one line despite their different
  // sizes. The back button is last, which puts it above the panel's content.
  return (
    <View style={styles.panel}>
      <AppText role="heading" style={styles.title}>
        Confirm Transaction
      </AppText>
      <AppText style={styles.description}>{description}</AppText>
      <AppText style={styles.section}>{title}</AppText>
      <View style={styles.card}>
        {column('+ ADD', green, addPlayer)}
        {column('− DROP', salmon, dropPlayer)}
        {figure && (
          <View style={styles.figure}>
            <AppText style={styles.label}>{figure.label}</AppText>
            <AppText style={styles.sign}>
              {figure.sign}
              <AppText style={styles.value}>{figure.value}</AppText>
            </AppText>
          </View>
        )}
      </View>
      <IconButton
        color={primaryText}
        label={localize(KEYS.navigation.back)}
        name="chevron-back"
        onPress={onBack}
        size={24}
        style={styles.back}
      />
    </View>
  );
}

/**
 * The columns share the card's width equally, after the figure has taken what it needs. `back` is
 * absolute so that it does not push the centred title aside.
 */
const themed = createThemedStyleSheet((theme) => ({
  panel: { padding: 16, paddingTop: 20 },
  back: { position: 'absolute', top: 12, left: 4 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText, textAlign: 'center' },
  description: { ...Fonts.Styles.Body2, color: theme.secondaryText, textAlign: 'center' },
  section: { ...Fonts.Styles.Menu, color: theme.secondaryText, marginTop: 24, marginBottom: 8 },
  card: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  column: { flex: 1, gap: 8 },
  label: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  none: { ...Fonts.Styles.Body2Bold, lineHeight: 34, color: theme.secondaryText },
  figure: { alignItems: 'flex-end', gap: 8 },
  sign: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
  value: { ...Fonts.Styles.H4, color: theme.primaryText },
}));
