/*
 * Lets the user pick one of the next 24 full hours and schedules a notification for it, or shows
 * the reminder already set with a button to cancel it. The reminder lives twice: in component
 * state, which decides which of the two views is drawn, and in a module variable, from which a
 * later mount takes it up again. Scheduling and cancelling both end in the one function that
 * changes the two together.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Button, Fonts, type MiniProps, Text, Theme } from 'tavolen-minis';
import { formatHour, listHours } from './hours';

interface Reminder {
  /**
   * What scheduling returned; cancelling needs it.
   */
  id: string;
  time: Date;
}

/** Outlives the mini's screen. The app lets go of it with the user. */
let held: Reminder | undefined;

interface ReminderPickerProps extends Pick<MiniProps, 'actions'> {
  leagueName: string;
}

/** Has the user reminded of his lineup at an hour of his choice. */
export function ReminderPicker({ actions, leagueName }: ReminderPickerProps) {
  // Read once on mounting. The hours are derived from it, so the chosen index keeps pointing to
  // the same hour across renders.
  const [now] = useState(Date.now);
  const hours = listHours(now);
  // An index into the hours. 0 is a real choice, the next full hour, so undefined stands for none
  // and tests must compare with it.
  const [chosen, setChosen] = useState<number>();
  // A reminder whose time has passed is left aside: one for 7 PM, seen again at 7:30 PM, brings
  // back the picker.
  const [reminder, setReminder] = useState(held && held.time.getTime() > now ? held : undefined);
  const [isSending, setIsSending] = useState(false);

  function keep(next: Reminder | undefined) {
    // Setting only the state would lose the reminder when the screen closes; setting only the
    // variable wouldn't redraw.
    held = next;
    setReminder(next);
  }

  async function remind(time: Date) {
    setIsSending(true);
    const id = await actions.scheduleNotification({
      title: 'Check your lineup',
      body: `${leagueName} is waiting for it.`,
      timestamp: time.getTime(),
    });
    setIsSending(false);
    // Without an id nothing is kept, so the picker stays with its choice and the user can try
    // again.
    if (id) keep({ id, time });
    else actions.showToast({ text: 'Your device doesn’t let the app notify you.' });
  }

  if (reminder) {
    // The label is relative to this mount: "Tomorrow 9 AM", set in the evening, reads "9 AM" when
    // the mini is opened after midnight.
    return (
      <View style={styles.foot}>
        <Text style={styles.title}>Reminder set for {formatHour(reminder.time, now)}</Text>
        <Button
          onPress={async () => {
            await actions.cancelNotification(reminder.id);
            // Comes after the await, so a cancellation that throws leaves the reminder and its id
            // in place.
            keep(undefined);
          }}
          text="Cancel reminder"
        />
      </View>
    );
  }
  return (
    <View style={styles.foot}>
      <Text style={styles.title}>When shall we remind you?</Text>
      <ScrollView
        accessibilityRole="radiogroup"
        contentContainerStyle={styles.hours}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {hours.map((time, index) => (
          <Pressable
            accessibilityRole="radio"
            aria-checked={index === chosen}
            aria-label={formatHour(time, now)}
            hitSlop={6}
            key={time.getTime()}
            onPress={() => setChosen(index)}
            style={[styles.hour, index === chosen && styles.chosen]}
          >
            <Text style={styles.label}>{formatHour(time, now)}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <Button
        disable={chosen === undefined}
        loading={isSending}
        onPress={() => chosen !== undefined && remind(hours[chosen])}
        text="Remind me"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    padding: 16,
    paddingBottom: 9,
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: Theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Body2Bold, color: Theme.primaryText },
  strip: { flexGrow: 0, marginHorizontal: -16 },
  hours: { gap: 8, paddingHorizontal: 16 },
  hour: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Theme.backgroundCard,
    backgroundColor: Theme.backgroundCard,
  },
  chosen: { backgroundColor: `${Theme.mint}40`, borderColor: Theme.mint },
  label: { ...Fonts.Styles.Body2, color: Theme.primaryText },
});
