/*
 * Turns a table of rows into controls, or into text for readers. `SettingRows` drops the hidden
 * rows, gathers neighbouring typed numbers into cards and picks a drawing for each row. The
 * controls read their value from the subject, and a new one travels through `setValue` and
 * `writeSetting` to the caller's `change`. A choice therefore shows once the caller passes a
 * subject that holds it, and that subject also decides afresh which rows appear.
 */
import { type ReactNode, useRef } from 'react';
import { Animated, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useRevealOnPage } from '@/navigation';
import { useAnimatedFromZero } from '@/ui/motion';
import { HorizontalSelectGroup } from '@/ui/options';
import { CellSetting, CellSettingSwitch, SettingRowWithInput } from '@/ui/settings';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { readNumber } from '@/utils/numbers';
import {
  type ControlRow,
  describeSetting,
  isSwitchedOn,
  readSetting,
  type SettingRow,
  type SettingsSubject,
  type SettingViewProps,
  writeSetting,
} from './setting_row';

/**
 * The row is a `ControlRow`, so rows with their own `View` don't come through here.
 */
interface ControlProps<Subject> extends SettingViewProps<Subject> {
  row: ControlRow<Subject>;
}

const CARD = { alignLeft: true, itemWidth: 150, itemHeight: 140, itemBorderRadius: 12 } as const;
/** Small beside a title, and all titles of a page begin at one line. */
const ICON = 16;
const TILE = { itemMinWidth: 48, itemHeight: 48 } as const;

/**
 * Passes on the changed keys alone, with whatever `alsoChanges` derives from the subject of this
 * render. Choosing 2 for a plain row `max_keepers` gives `{ settings: { max_keepers: 2 } }`.
 */
const setValue = <Subject extends SettingsSubject>(
  { row, subject, change }: ControlProps<Subject>,
  value: string | number,
) => change(writeSetting(row, subject, value));

/** A setting in words. */
function ReadRow<Subject extends SettingsSubject>({
  row,
  subject,
}: Pick<ControlProps<Subject>, 'row' | 'subject'>) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Works from the same reading as the controls, so a missing key shows its fallback here too.
  const { text, note } = describeSetting(row, subject);
  return (
    <CellSetting
      description={text}
      descriptionStyle={styles.value}
      icon={row.icon}
      iconStyle={styles.icon}
      note={note}
      onlyView
      style={!row.icon && styles.aligned}
      title={row.title}
      titleColor={secondaryText}
      tooltipText={row.tooltip}
    />
  );
}

function TypedRow<Subject extends SettingsSubject>(props: ControlProps<Subject>) {
  const { row, subject } = props;
  const { backgroundDark } = useAppTheme();
  const update = (text: string) => {
    const value = readNumber(text, row.number);
    // Compared with `undefined` because 0 is a valid entry. `findFault` runs only on a number that
    // could be read, and `value!` below relies on an unreadable one having set a fault.
    const fault =
      value === undefined ? localize(KEYS.common.invalidEntry) : row.findFault?.(value, subject);
    if (fault) showToast({ icon: 'error', text: fault });
    else setValue(props, value!);
  };
  return (
    <SettingRowWithInput
      keyboardType="numeric"
      name={row.title}
      onUpdateValue={update}
      textInputBackgroundColor={backgroundDark}
      textInputText={row.description}
      textLabel={row.number?.prefix}
      tooltip={row.tooltip}
      value={readSetting(row, subject)}
    />
  );
}

function ChosenRow<Subject extends SettingsSubject>(props: ControlProps<Subject>) {
  const { row, subject } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // The chosen item's ground adds `40` to this, an opacity of 64/255 or about a quarter in
  // #RRGGBBAA, so the colour has to be written as #RRGGBB.
  const accent = getMainColorForSport(subject.sport);
  const value = readSetting(row, subject);
  const heading = {
    title: row.title,
    titleColor: secondaryText,
    icon: row.isSubordinate ? undefined : row.icon,
    iconStyle: styles.icon,
    tooltipText: row.tooltip,
  };
  // Whatever differs from `offValue` counts as on. With `offValue` 1 and `onValue` 0, a stored 0
  // is on, and a missing value without a fallback is off.
  if (row.control === 'switch')
    return (
      <CellSettingSwitch
        {...heading}
        description={row.description}
        onValueChange={(isOn) => setValue(props, isOn ? (row.onValue ?? 1) : (row.offValue ?? 0))}
        selectedColor={accent}
        value={isSwitchedOn(row, value)}
      />
    );
  // Cards take the row's own `cardWidth` before the usual 150; it is spread last so that it wins.
  // Tiles ignore it.
  const isCards = row.control === 'cards';
  return (
    <CellSetting
      {...heading}
      description={row.description}
      style={row.isSubordinate && styles.subordinate}
      titleStyle={row.isSubordinate && styles.caption}
    >
      <HorizontalSelectGroup
        {...(isCards ? { ...CARD, itemWidth: row.cardWidth ?? CARD.itemWidth } : TILE)}
        contentContainerStyle={styles.choices}
        defaultValue={row.defaultValue?.(subject)}
        descriptionStyle={isCards ? styles.explanation : styles.unit}
        flip={row.flip}
        itemSelectedBackgroundColor={`${accent}40`}
        itemSelectedBorderColor={accent}
        items={row.options?.(subject) ?? []}
        label={row.title}
        onSelected={(chosen) => setValue(props, chosen)}
        selectedValue={value}
        titleStyle={isCards && styles.cardTitle}
      />
    </CellSetting>
  );
}

/** A row that depends on another one comes gently. */
function Appearing({ children }: { children: ReactNode }) {
  // The hook lives in a component of its own because a hidden row is unmounted: when it comes
  // back, it starts from zero again.
  return <Animated.View style={{ opacity: useAnimatedFromZero(1, 150) }}>{children}</Animated.View>;
}

/** Brings what it holds into sight when the page opens. */
function Target({ children }: { children: ReactNode }) {
  // Revealing waits for `onLayout`, as the view has no position to scroll to before that. Layout
  // can happen more than once, and `reveal` is then called again.
  const view = useRef<View>(null);
  const reveal = useRevealOnPage();
  return (
    <View onLayout={() => view.current && reveal(view.current)} ref={view}>
      {children}
    </View>
  );
}

interface SettingRowsProps<Subject> extends SettingViewProps<Subject> {
  /**
   * Keys must be unique within the table, even between rows of different `place`, because they
   * serve as React keys.
   */
  rows: readonly SettingRow<Subject>[];
  /** The key of the row that the page was opened for. */
  scrollTarget?: string;
}

/** Typed numbers that follow each other share a card. */
function gather<Subject>(rows: readonly SettingRow<Subject>[], isEditable: boolean) {
  // Number, number, switch, number becomes three groups: the first two together, the switch, and
  // the last number in a card of its own. The order of the rows is kept.
  const groups: SettingRow<Subject>[][] = [];
  // For readers nothing counts as typed, so every row stands alone. A number that `isFixed` holds
  // back still counts, and is drawn as text inside the card.
  const isTyped = (row: SettingRow<Subject> | undefined) =>
    isEditable && !!row && !row.View && row.control === 'number';
  for (const row of rows) {
    // The group's first row is enough to check, since a group grows only with typed rows. On the
    // first round there is no group, which counts as not typed.
    const last = groups.at(-1);
    if (isTyped(row) && isTyped(last?.[0])) last!.push(row);
    else groups.push([row]);
  }
  return groups.map((group) => ({ group, isCard: isTyped(group[0]) }));
}

/** A form's settings: controls for whoever may change them, their values in words for all others. */
export function SettingRows<Subject extends SettingsSubject>({
  rows,
  scrollTarget,
  ...view
}: SettingRowsProps<Subject>) {
  const styles = themed.useThemedStyles();
  const { subject, isEditable } = view;

  const drawControl = (row: ControlRow<Subject>) => {
    // `isFixed` outranks the right to edit, so a commissioner gets the text as well.
    if (!isEditable || row.isFixed?.(subject)) return <ReadRow row={row} subject={subject} />;
    return row.control === 'number' ? (
      <TypedRow {...view} row={row} />
    ) : (
      <ChosenRow {...view} row={row} />
    );
  };
  const draw = (row: SettingRow<Subject>) => {
    // Such a row receives `isEditable` and sees to both forms itself; no footer is added.
    if (row.View) return <row.View {...view} />;
    const { Footer } = row;
    return (
      <>
        {drawControl(row)}
        {Footer && <Footer subject={subject} />}
      </>
    );
  };
  // The wrapper depends on whether the row has an `isShown`, not on its result, so it stays the
  // same type between renders and React keeps the row mounted.
  const place = (row: SettingRow<Subject>) => {
    const content = row.key === scrollTarget ? <Target>{draw(row)}</Target> : draw(row);
    return row.isShown ? (
      <Appearing key={row.key}>{content}</Appearing>
    ) : (
      <View key={row.key}>{content}</View>
    );
  };

  // Filtered before gathering, so a hidden row between two typed numbers doesn't split their card.
  const shown = rows.filter(({ isShown }) => !isShown || isShown(subject, isEditable));
  // A group that is no card holds exactly one row, which is why drawing `group[0]` loses nothing.
  return gather(shown, isEditable).map(({ group, isCard }) =>
    isCard ? (
      <View key={group[0].key} style={styles.card}>
        {group.map(place)}
      </View>
    ) : (
      place(group[0])
    ),
  );
}

/**
 * `aligned` stands in for a missing icon with 16 + 10 = 26 of padding in a reader's row.
 */
const themed = createThemedStyleSheet((theme) => ({
  value: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  icon: { width: ICON, height: ICON, marginTop: 1 },
  aligned: { paddingLeft: ICON + 10 },
  subordinate: { marginTop: 16 },
  caption: {
    ...Fonts.Styles.Body3,
    letterSpacing: 0,
    textTransform: 'none',
  },
  choices: { paddingHorizontal: 16 },
  cardTitle: { textTransform: 'none', letterSpacing: 0 },
  explanation: { ...Fonts.Styles.Body3, lineHeight: 16 },
  unit: { fontSize: 11, lineHeight: 13 },
  card: {
    gap: 1,
    marginTop: 12,
    marginHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
}));
