/*
 * Draws the last step before sending: one summary for each transfer, with the chosen players or
 * picks by name. The transfers come ready from the modal and the labels from the store, and
 * nothing here changes either. Which ends of a transfer have a team decides the wording.
 */
import { View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { DragScrollView } from '@/ui/drag';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { Transfer } from './flows';
import { getLabel } from './holdings';

/** Says in words what is about to be sent. */
export function ConfirmStep(props: { leagueId: string; transfers: readonly Transfer[] }) {
  const styles = themed.useThemedStyles();
  return (
    <DragScrollView contentContainerStyle={styles.content} tabIndex={0}>
      {props.transfers.map((transfer, index) => (
        <TransferSummary key={index} leagueId={props.leagueId} transfer={transfer} />
      ))}
    </DragScrollView>
  );
}

function TransferSummary({ leagueId, transfer }: { leagueId: string; transfer: Transfer }) {
  const { goods, from, to, chosen } = transfer;
  const styles = themed.useThemedStyles();
  // The mapping builds a new array at each run, so the labels are compared one by one; by identity
  // they would always look changed.
  const labels = useAppSelectorShallowEqual((state) =>
    chosen.map((item) => getLabel(state, leagueId, transfer, item)),
  );
  const stress = (text: string) => <AppText style={[styles.sentence, styles.bold]}>{text}</AppText>;
  const items = labels.map((label, index) => (
    <AppText key={index} style={styles.item}>
      {label}
    </AppText>
  ));

  // With a team at both ends the sentence leads and the items follow. Otherwise the items come
  // first: "Add Player" has no `from`, which gives "will be added to" the team's roster, and "Drop
  // Player" has no `to`, which gives "will be dropped from" it. No flow has free agency at both
  // ends.
  if (from && to) {
    return (
      <View style={styles.summary}>
        <AppText style={styles.sentence}>
          {`The following ${goods} will be moved from `}
          {stress(from.name)}
          {"'s roster to "}
          {stress(to.name)}
          {"'s roster:"}
        </AppText>
        {items}
      </View>
    );
  }
  return (
    <View style={styles.summary}>
      {items}
      <AppText style={styles.sentence}>
        {'will be '}
        {stress(to ? 'added' : 'dropped')}
        {to ? ` to ${to.name}'s roster.` : ` from ${from?.name}'s roster.`}
      </AppText>
    </View>
  );
}

/**
 * Growing to the full height lets a short summary sit in the middle, while a long one can still
 * exceed it and scroll.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { flexGrow: 1, justifyContent: 'center', gap: 32, padding: 24 },
  summary: { gap: 8 },
  sentence: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.secondaryText },
  bold: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
  item: { ...Fonts.Styles.Title, textAlign: 'center', color: theme.primaryText },
}));
