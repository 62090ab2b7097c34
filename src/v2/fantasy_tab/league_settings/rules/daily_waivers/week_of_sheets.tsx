/*
 * Lists the week's days with what each allows, and edits one of them in a bottom sheet. Pressing a
 * day stores its index and opens the sheet; `DayChoice` keeps the pick to itself until Apply, when
 * `changeDay` builds the new week and `change` receives it. Cancelling or closing the sheet leaves
 * the settings as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DailyWaiversDayType } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { HorizontalSelectGroup } from '@/ui/options';
import { SettingsMenuItem } from '@/ui/settings';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { countUpTo } from '../../form/options';
import type { SettingViewProps } from '../../form/setting_row';
import { nameWeekday } from '../weekdays';
import { ReadWeek } from './read_week';
import { changeDay, DAY_TYPES, findWarning, readWeek } from './schedule';

const { common, leagueSettings: texts } = KEYS;

/** By a day's type. */
const NAMES = [common.freeAgency, common.Waivers, common.Locked, common.waiverfa];

/**
 * Builds the choices by index, so `DAY_TYPES`, `NAMES` and `descriptions` must run in the same
 * order. As a function it localises the texts at each render and not once when the module loads.
 */
function listOptions() {
  const { freeAgents, waivers, locked, waiverFa } = texts.continuousWaivers.descriptions;
  const descriptions = [freeAgents, waivers, locked, waiverFa];
  return DAY_TYPES.map((value, index) => ({
    value,
    name: localize(NAMES[index]),
    description: localize(descriptions[index]),
  }));
}

interface DayChoiceProps {
  current: DailyWaiversDayType;
  /**
   * Gets the pick when Apply is pressed, even if it equals `current`.
   */
  onApply: (type: DailyWaiversDayType) => void;
  onCancel: () => void;
}

function DayChoice({ current, onApply, onCancel }: DayChoiceProps) {
  // `current` counts only when the component mounts. The parent keys it by day, so opening another
  // day mounts a new one that starts from that day's type instead of the last pick.
  const [chosen, choose] = useState(current);
  return (
    <>
      <HorizontalSelectGroup
        alignLeft
        descriptionStyle={styles.explanation}
        itemBorderRadius={8}
        itemHeight={88}
        itemStyle={styles.option}
        items={listOptions()}
        onSelected={choose}
        selectedValue={chosen}
        titleStyle={styles.optionName}
        wrap
      />
      <Row style={styles.buttons}>
        <OutlineButton
          height={48}
          onPress={onCancel}
          style={styles.button}
          text={localize(common.Cancel)}
        />
        <View style={styles.button}>
          <GradientButton
            gradient={getButtonGradientForSport('nfl')}
            shadowHeight={0}
            height={48}
            onPress={() => onApply(chosen)}
            text={localize(common.Apply)}
          />
        </View>
      </Row>
    </>
  );
}

/** What each day of the week allows; a day is changed in a sheet that explains the choices. */
export function WeekOfSheets({ subject, change, isEditable }: SettingViewProps<League>) {
  // The hooks stand above the early return, so their order stays the same if `isEditable` changes.
  const themedStyles = themed.useThemedStyles();
  const { yellow, secondaryText } = useAppTheme();
  // Stays set when the sheet closes, as the title and `week[day]` still need a valid index.
  const [day, setDay] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  if (!isEditable) return <ReadWeek subject={subject} />;

  const { settings } = subject;
  // An array of digits, Monday first. The rows look up `NAMES` by the digit itself, so a type's
  // number must equal its place in `DAY_TYPES`: LOCKED, third in the list, is 2.
  const week = readWeek(settings);
  const close = () => setIsOpen(false);
  // Only the pressed day is replaced; the hour and the other days are carried over from the
  // settings.
  const apply = (type: DailyWaiversDayType) => {
    change({ settings: changeDay(settings, day, type) });
    close();
  };
  return (
    <View style={themedStyles.week}>
      <AppText style={themedStyles.heading}>{localize(texts.continuousWaiversDays.header)}</AppText>
      {countUpTo(6).map((index) => (
        <SettingsMenuItem
          description={findWarning(settings, index)}
          descriptionColor={yellow}
          index={index}
          key={index}
          mark={
            <Row style={styles.mark}>
              <AppText color={secondaryText} style={Fonts.Styles.Body2}>
                {localize(NAMES[Number(week[index])])}
              </AppText>
              <Icon color={secondaryText} name="chevron-forward" size={18} />
            </Row>
          }
          onPress={() => {
            setDay(index);
            setIsOpen(true);
          }}
          title={nameWeekday(index + 1)}
        />
      ))}
      <BottomSheetModal
        {...SHEET_LOOK}
        isVisible={isOpen}
        onClose={close}
        title={`${localize(texts.continuousWaiversDays.modalHeader)}: ${nameWeekday(day + 1)}`}
      >
        <DayChoice current={week[day]} key={day} onApply={apply} onCancel={close} />
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { gap: 8 },
  option: { flexGrow: 1, flexBasis: '40%' },
  optionName: { textTransform: 'none', letterSpacing: 0 },
  explanation: { ...Fonts.Styles.Body3, lineHeight: 16 },
  buttons: { gap: 12, marginTop: 16 },
  button: { flex: 1 },
});

const themed = createThemedStyleSheet((theme) => ({
  week: { marginTop: 16 },
  heading: { ...Fonts.Styles.Body3, paddingHorizontal: 16, color: theme.secondaryText },
}));
