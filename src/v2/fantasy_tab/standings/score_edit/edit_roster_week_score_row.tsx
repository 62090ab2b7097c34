/*
 * Draws one team's line in the week's editor, with the score as a button that opens a text prompt.
 * The score goes from the store to the button and into the prompt as its starting text. What is
 * typed comes back through save, which checks it, asks for confirmation, sends it and then loads
 * the week's legs again. No copy of the score is kept here, so the button changes only when the
 * leg in the store does.
 */
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getRecordText } from '@/rules/teams';
import { getMultipleMatchupLegs, updateMatchupLegCustomPoints } from '@/state/league';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { TextPromptDialog } from '@/ui/dialogs';
import { useSending } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { readNumber } from '@/utils/numbers';
import { useOwnerName } from '../../rosters/use_owner_name';
import { useTeam } from '../../rosters/use_team';

/** Of the keys for numbers alone, iPhones have none for a score below zero. */
const KEYBOARD = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

interface EditRosterWeekScoreRowProps {
  leagueId: string;
  rosterId: number;
  week: number;
}

/** A team with its score of a week, which the commissioner overrides by pressing it. */
export function EditRosterWeekScoreRow({ leagueId, rosterId, week }: EditRosterWeekScoreRowProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { roster } = useTeam(leagueId, rosterId);
  // Undefined while the week's legs are not in the store or the team has none; the button then
  // shows 0.
  const leg = useAppSelector(
    ({ league }) => league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId],
  );
  const [isAsking, setIsAsking] = useState(false);
  const { loading, send } = useSending();
  const name = useOwnerName(leagueId, rosterId);
  // An override of 0 counts, since ?? passes over only null and undefined: with 98.5 points and an
  // override of 0, the score is 0.
  const points = leg?.custom_points ?? leg?.points;
  const shownScore = typeof points === 'number' ? formatPoints(points) : '0';

  // The prompt closes before the text is checked. After a refused text the score has to be pressed
  // again.
  function save(text: string) {
    setIsAsking(false);
    const score = readNumber(text);
    // Compared with undefined because 0 is a valid score that a plain falsy test would refuse. An
    // empty text is read as 0 too, while "12a" gives undefined.
    if (score === undefined) return showToast({ icon: 'error', text: 'Invalid score' });
    send({
      ask: {
        title: 'Are you sure?',
        message: `Update ${name}'s score for week ${week} to be ${score}.  This will generate a league chat message.`,
        confirm: 'OK',
      },
      request: () => dispatch(updateMatchupLegCustomPoints(leagueId, week, week, rosterId, score)),
      onSuccess: () => dispatch(getMultipleMatchupLegs(leagueId, [week])),
      toast: { icon: 'success', text: 'Saved!' },
    });
  }

  return (
    <Row style={styles.row}>
      <RosterOwnersAvatar avatarSize={38} leagueId={leagueId} rosterId={rosterId} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <AppText style={styles.record}>{getRecordText(roster)}</AppText>
      </View>
      <OutlineButton
        height={36}
        loading={loading}
        onPress={() => setIsAsking(true)}
        style={styles.score}
        subject={name}
        text={shownScore}
      />
      <TextPromptDialog
        defaultValue={shownScore}
        onCancel={() => setIsAsking(false)}
        onSubmit={save}
        placeholder="Enter score"
        textInputProps={{ keyboardType: KEYBOARD, autoCorrect: false }}
        title={`Edit score for week ${week}: ${name}`}
        visible={isAsking}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, paddingVertical: 10 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  record: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  score: { minWidth: 96 },
}));
