import { useState } from 'react';
import { View } from 'react-native';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { formatLolSeasonText, getPreviousLolSeasons } from '@/rules/lol';
import { GradientButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { HorizontalSelectGroup, type Option, type OptionValue } from '@/ui/options';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import {
  createThemedStyleSheet,
  Fonts,
  getButtonGradientForSport,
  getMainColorForSport,
} from '@/ui/theme';
import { describeView, type LolView, type LolViewType, VIEW_NAMES } from './lol_view';

interface LolPlayerGridSettingsProps {
  sport: string;
  /** The league's split: the one before it is offered too. */
  currentSeason: string;
  view: LolView;
  onSettingsUpdate: (view: LolView) => void;
}

const DESCRIPTIONS: Record<LolViewType, string> = {
  total: 'Display total stats per split',
  avg: 'Display stat average per game',
  weekly: 'Display total stats per week',
};

const VIEW_TYPES = (['total', 'avg', 'weekly'] as const).map((value) => ({
  value,
  name: VIEW_NAMES[value],
  description: DESCRIPTIONS[value],
}));

/** Names the view of a list of players, and leads to the sheet that changes it. */
export function LolPlayerGridSettings(props: LolPlayerGridSettingsProps) {
  const { sport, currentSeason, view, onSettingsUpdate } = props;
  const styles = themed.useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);
  const [draft, setDraft] = useState(view);
  const color = getMainColorForSport(sport);
  // The last week belongs to the playoffs.
  const weeks = (getFantasyNumWeeksForSport(sport, draft.season) ?? 1) - 1;
  // The present week may be that last one, or another split's.
  const chosenWeek = Math.min(Math.max(draft.week, 1), weeks);

  const section = <Value extends OptionValue>(
    title: string,
    items: readonly Option<Value>[],
    selectedValue: Value,
    onSelected: (value: Value) => void,
  ) => (
    <View style={styles.section}>
      <AppText style={styles.label}>{title}</AppText>
      <HorizontalSelectGroup
        contentContainerStyle={styles.options}
        itemSelectedBackgroundColor={`${color}40`}
        itemSelectedBorderColor={color}
        items={items}
        selectedValue={selectedValue}
        onSelected={onSelected}
        label={title}
      />
    </View>
  );

  return (
    <>
      <Touchable
        aria-expanded={isOpen}
        onPress={() => {
          setDraft(view);
          setIsOpen(true);
        }}
        style={styles.trigger}
      >
        <AppText color={color} numberOfLines={1} style={styles.title}>
          {describeView(view).toUpperCase()}
        </AppText>
        <Icon color={color} name="chevron-down" size={16} />
      </Touchable>
      <BottomSheetModal
        {...SHEET_LOOK}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        title="Player Grid Settings"
      >
        <AppText style={styles.intro}>Select week/season and stat type</AppText>
        {section('View Type', VIEW_TYPES, draft.type, (type) => setDraft({ ...draft, type }))}
        {section(
          'Year/season',
          getPreviousLolSeasons(currentSeason, 2).map((value) => ({
            value,
            name: formatLolSeasonText(value),
          })),
          draft.season,
          (season) => setDraft({ ...draft, season }),
        )}
        {draft.type === 'weekly' &&
          section(
            'Week',
            Array.from({ length: weeks }, (_, index) => ({
              value: index + 1,
              name: `Week ${index + 1}`,
            })),
            chosenWeek,
            (week) => setDraft({ ...draft, week }),
          )}
        <GradientButton
          gradient={getButtonGradientForSport(sport)}
          height={48}
          onPress={() => {
            setIsOpen(false);
            onSettingsUpdate({ ...draft, week: chosenWeek });
          }}
          text="DONE"
        />
      </BottomSheetModal>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  trigger: { flexShrink: 1, height: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...Fonts.Styles.Menu, flexShrink: 1, letterSpacing: 1 },
  intro: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    marginBottom: 16,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  section: { gap: 8, marginHorizontal: -16, marginBottom: 20 },
  label: { ...Fonts.Styles.Menu, paddingHorizontal: 16, color: theme.secondaryText },
  options: { paddingHorizontal: 16 },
}));
