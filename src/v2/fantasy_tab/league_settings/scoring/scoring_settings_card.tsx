/*
 * Shows a league's scoring as a card that reads the league from the store by its id, and leaves
 * the list itself to ScoredRows. The commissioner also gets a pencil that opens the editing screen
 * with the same id; other members see the same rows without it. The icon line is a separate piece
 * for other overviews and shares nothing with the card but the stylesheet.
 */
import { View } from 'react-native';
import { leagueMenuImages } from '@/assets/catalogues/league_menu';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import { IconButton } from '@/ui/buttons';
import { Picture, type PictureSource } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { ScoredRows } from './scoring_summary';

/** A league's scoring among its other cards; the commissioner changes it from here. */
export function ScoringSettingsCard({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // Decides about the pencil alone, not about what the card lists.
  const isCommish = useIsCommish(leagueId);
  // Selects the whole league, because ScoredRows needs its sport and roster as well as its
  // scoring.
  const league = useLeagueValue(leagueId, (one) => one);
  // Until the store has the league there is no card at all, not even a header. The return has to
  // stay below the hooks, whose order must be the same on each render.
  if (!league) return null;
  return (
    <View style={styles.card}>
      <Row style={styles.header}>
        <Picture size={24} source={leagueMenuImages.leagueScoring} />
        <AppText style={styles.title}>{localize(KEYS.leagueScoringCard.header)}</AppText>
        {isCommish && (
          <IconButton
            color={primaryText}
            label="Edit the scoring"
            name="pencil"
            onPress={() => navigateMain('EditLeagueScoringSettingsScreen', { leagueId })}
            size={20}
          />
        )}
      </Row>
      <AppText style={styles.note}>{localize(KEYS.leagueScoringCard.description)}</AppText>
      <ScoredRows league={league} />
    </View>
  );
}

/** A line of a league's overview: what a setting is, beside its picture. */
export function SettingsIconLine(props: { source: PictureSource; text: string; color?: string }) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.line}>
      <Picture size={24} source={props.source} />
      <AppText color={props.color} style={styles.lineText}>
        {props.text}
      </AppText>
    </Row>
  );
}

/**
 * The title's flex of 1 takes the free width and so pushes the pencil to the far end. In the icon
 * line it makes a long text wrap beside the picture.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { paddingVertical: 16, borderRadius: 16, backgroundColor: theme.backgroundDark },
  header: { gap: 8, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.Subhead, flex: 1, color: theme.primaryText },
  note: { fontSize: 11, paddingTop: 4, paddingHorizontal: 16, color: theme.secondaryText },
  line: { gap: 8 },
  lineText: { fontSize: 12, letterSpacing: 0.33, flex: 1, color: theme.primaryText },
}));
