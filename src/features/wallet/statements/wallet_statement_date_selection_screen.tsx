/*
 * Lets the user choose the first and last day of a statement, then has a code requested for the
 * account's phone or email. Both rows open the same picker, and `selectingDate` tells which end
 * its answer belongs to. NEXT sends the request; on success the code screen opens with a callback
 * that carries the chosen days, the code and the address on to the generated statement.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useCodeRequest } from '@/features/sign_in';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { GradientButton, Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { PageFoot } from '@/ui/layout';
import { DatePickerModal } from '@/ui/pickers';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs, getNow } from '@/utils/dates';

/**
 * Gives the rows their order and the type `End` its members, so the two can't drift apart.
 */
const ENDS = ['start', 'end'] as const;

type End = (typeof ENDS)[number];

/** No statement reaches further back. */
const EARLIEST = new Date(2020, 0, 1);

/** Asks for the days that a statement of the wallet covers, and has a code sent for it. */
export function WalletStatementDateSelectionScreen() {
  const styles = themed.useThemedStyles();
  const { navigate } = useAppNavigation();
  // Phone comes before email. `||` rather than `??` also passes over an empty phone.
  const emailOrPhone = useAppSelector(({ auth }) => auth.user?.phone || auth.user?.email || '');
  const { requestCode, captchaView } = useCodeRequest();
  const { loading, send } = useSending();
  // Which end the picker is for, also while it closes.
  const [selectingDate, setSelectingDate] = useState<End>('start');
  // Kept apart from `selectingDate`, so that closing the picker doesn't change its title or
  // limits. The footer is gone while this is true.
  const [isPicking, setIsPicking] = useState(false);
  const [dates, setDates] = useState<Partial<Record<End, Date>>>({});
  const { start, end } = dates;

  // The end already chosen bounds the other one, which keeps the range in order. With March 10th
  // as the end, the start can be picked from January 1st, 2020 to March 10th; without an end, up
  // to now.
  const limits = {
    earliest: (selectingDate === 'end' && start) || EARLIEST,
    latest: (selectingDate === 'start' && end) || getNow().toDate(),
  };
  // Takes both dates as arguments, since `start` and `end` may be undefined in state and the press
  // has already checked them.
  const goOn = (from: Date, to: Date) =>
    send({
      request: () => requestCode(emailOrPhone),
      onSuccess({ success }, isHere) {
        // The answer may come after the user has left, and must not then pull him to the code
        // screen.
        if (!isHere) return;
        navigate('WalletVerifyCodeScreen', {
          emailOrPhone,
          maskedValue: success?.value,
          // Runs later, from the code screen, but still holds the dates and the address of the
          // press that asked for the code. March 7th picked for both ends gives 00:00:00 to
          // 23:59:59 of that day.
          onSubmitCode: (code) =>
            navigate('WalletStatementsGeneratedScreen', {
              // Whole days: the last one too, and one alone.
              startDateString: dayjs(from).startOf('day').toDate().toString(),
              endDateString: dayjs(to).endOf('day').toDate().toString(),
              code,
              emailOrPhone,
            }),
        });
      },
    });

  return (
    <CollapsingTitleScreen
      footer={
        !isPicking && (
          <PageFoot>
            <GradientButton
              disable={!start || !end}
              loading={loading}
              onPress={() => start && end && goOn(start, end)}
              text="NEXT"
            />
          </PageFoot>
        )
      }
      subtitle="Select the activity that your statement will cover"
      title="Pick a Date Range"
    >
      <View style={styles.content}>
        {ENDS.map((name) => (
          <DateRow
            date={dates[name]}
            key={name}
            name={name}
            onPress={() => {
              // The end is set along with opening, so the picker shows with the right title and
              // limits.
              setSelectingDate(name);
              setIsPicking(true);
            }}
          />
        ))}
        {captchaView}
      </View>
      <DatePickerModal
        {...limits}
        onClose={() => setIsPicking(false)}
        onConfirm={(day) => setDates({ ...dates, [selectingDate]: day })}
        title={selectingDate === 'end' ? 'End date' : 'Start date'}
        isVisible={isPicking}
      />
    </CollapsingTitleScreen>
  );
}

interface DateRowProps {
  name: End;
  date?: Date;
  onPress: () => void;
}

function DateRow({ name, date, onPress }: DateRowProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // Without a date the row invites to pick one: "pick start date", which a screen reader gets as
  // "START DATE: pick start date".
  const text = date?.toLocaleDateString() ?? `pick ${name} date`;
  const label = `${name.toUpperCase()} DATE`;
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{label}</AppText>
      <Touchable accessibilityLabel={`${label}: ${text}`} onPress={onPress} style={styles.pill}>
        <AppText style={[styles.date, !date && styles.missing]}>{text}</AppText>
        <Icon color={theme.secondaryText} name="calendar-outline" size={20} />
      </Touchable>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 24, paddingHorizontal: 16, paddingTop: 8 },
  row: { gap: 8 },
  label: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 20,
    borderRadius: 25,
    backgroundColor: theme.backgroundCard,
  },
  date: { ...Fonts.Styles.Body1, color: theme.primaryText },
  missing: { color: theme.secondaryText },
}));
