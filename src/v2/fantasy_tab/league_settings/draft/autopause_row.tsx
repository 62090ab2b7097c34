import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal } from '@/core/message_bus';
import { AUTOPAUSE_END_TIME_DEFAULT, AUTOPAUSE_START_TIME_DEFAULT } from '@/rules/draft';
import type { Draft } from '@/state/draft';
import { OutlineButton } from '@/ui/buttons';
import { CellSetting, CellSettingSwitch } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';
import {
  convertUtcMinutesToLocalTime,
  formatUtcMinutes,
  getTimeInTimezone,
} from '@/utils/time_zones';
import type { SettingViewProps } from '../form/setting_row';

/** When a slow draft rests every night. */
export function AutopauseRow({ subject, change, isEditable }: SettingViewProps<Draft>) {
  const styles = themed.useThemedStyles();
  const texts = KEYS.draftSettings.autopause;
  const title = localize(texts.title);
  const { mint, secondaryText } = useAppTheme();
  const { autopause_enabled: isOn, ...settings } = subject.settings ?? {};
  const zone = getTimeInTimezone(getServerTime()).format('z');
  const ends = [
    {
      key: 'autopause_start_time',
      explanation: texts.pauses,
      label: localize(texts.from),
      minutes: settings.autopause_start_time ?? AUTOPAUSE_START_TIME_DEFAULT,
    },
    {
      key: 'autopause_end_time',
      explanation: texts.resumes,
      label: localize(texts.to),
      minutes: settings.autopause_end_time ?? AUTOPAUSE_END_TIME_DEFAULT,
    },
  ];
  const heading = { title, titleColor: secondaryText, icon: 'timerDark' } as const;

  if (!isEditable) {
    if (!isOn) return null;
    const [from, to] = ends.map(({ minutes }) => `${formatUtcMinutes(minutes)} ${zone}`);
    return (
      <CellSetting
        {...heading}
        description={localize(texts.range, { from, to })}
        descriptionStyle={styles.value}
        onlyView
      />
    );
  }

  const ask = ({ key, explanation, minutes }: (typeof ends)[number]) =>
    openGlobalModal({
      modal: 'time_picker',
      modalParams: {
        modalTitle: title,
        modalDescription: localize(explanation, { zone }),
        selectedValue: convertUtcMinutesToLocalTime(minutes).toDate(),
        onValueChange: (time) =>
          change({ settings: { [key]: time.getUTCHours() * 60 + time.getUTCMinutes() } }),
      },
    });
  return (
    <>
      <CellSettingSwitch
        {...heading}
        description={localize(texts.description)}
        onValueChange={(value) => change({ settings: { autopause_enabled: Number(value) } })}
        value={!!isOn}
      />
      <View style={[styles.times, !isOn && styles.faded]}>
        {ends.map((end) => (
          <View key={end.key} style={styles.time}>
            <AppText style={styles.label}>{end.label}</AppText>
            <OutlineButton
              borderColor={isOn ? mint : secondaryText}
              disable={!isOn}
              height={40}
              onPress={() => ask(end)}
              style={styles.button}
              text={`${formatUtcMinutes(end.minutes)} ${zone}`}
              textStyles={styles.buttonText}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  value: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  times: { flexDirection: 'row', gap: 12, marginTop: 12, paddingHorizontal: 16 },
  faded: { opacity: 0.5 },
  time: { flex: 1, gap: 6 },
  // Most zones have a long name, such as "GMT+5:45".
  button: { paddingHorizontal: 4 },
  buttonText: { letterSpacing: 0 },
  label: { ...Fonts.Styles.Menu, color: theme.secondaryText },
}));
