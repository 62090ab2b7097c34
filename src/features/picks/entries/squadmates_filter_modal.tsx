import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { useKeyboardHeight } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { SearchHeader } from '@/ui/search';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';
import { compareNames } from '@/utils/text';
import { FilterSheet } from './filter_sheet';

interface Squadmate {
  /** His user id. */
  key: string;
  text: string;
  avatar?: string | null;
  selected: boolean;
}

type Counts = Readonly<Record<string, number>>;

export interface SquadmatesFilter {
  items: readonly Squadmate[];
  /** User id → how many of his entries are decided now, or later. */
  liveParlaysUserCount: Counts;
  upcomingParlaysUserCount: Counts;
  leagueId: string;
  onUpdateFilters: (userIds: readonly string[]) => void;
}

/** "2 live • 1 upcoming" */
const describeEntries = (live = 0, upcoming = 0) =>
  [live && `${live} live`, upcoming && `${upcoming} upcoming`].filter(Boolean).join(' • ');

/** Members of a squad, those with the most open entries first. */
export function SquadmatesFilterModal(props: SquadmatesFilter & { onClose: () => void }) {
  const { items, liveParlaysUserCount: live, upcomingParlaysUserCount: upcoming } = props;
  const styles = themed.useThemedStyles();
  const { backgroundDark, gray400, lilac, white } = useAppTheme();
  const windowHeight = useAppSelector(({ device }) => device.height);
  const { keyboardHeight } = useKeyboardHeight();
  const [isSearching, setIsSearching] = useState(false);
  const [searchText, setSearchText] = useState('');
  const [selected, setSelected] = useState(() =>
    items.filter((item) => item.selected).map(({ key }) => key),
  );
  const sorted = useMemo(() => {
    const count = ({ key }: Squadmate) => (live[key] ?? 0) + (upcoming[key] ?? 0);
    return [...items].sort(
      (one, other) => count(other) - count(one) || compareNames(one.text, other.text),
    );
  }, [items, live, upcoming]);
  const wanted = searchText.trim().toLowerCase();
  const shown = sorted.filter(({ text }) => text.toLowerCase().includes(wanted));

  const toggle = (key: string) => setSelected(toggleItem(selected, key));
  const height = isSearching ? 0.95 * windowHeight - keyboardHeight : 0.9 * windowHeight;

  return (
    <View style={{ height }}>
      <FilterSheet
        count={selected.length}
        hideButton={isSearching}
        onApply={() => props.onUpdateFilters(selected)}
        onClose={props.onClose}
        title="Filter squadmates"
      >
        <SearchHeader
          alwaysShowCancel
          backgroundColor={backgroundDark}
          isShowKeyboard={isSearching}
          onBlur={() => !searchText && setIsSearching(false)}
          onCancel={() => {
            setSearchText('');
            setIsSearching(false);
          }}
          onFocus={() => setIsSearching(true)}
          onSearch={setSearchText}
          paddingHorizontal={16}
          placeholder="Search"
          type="dark"
        />
        <DragScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
          {shown.map(({ key, text, avatar }) => {
            const isSelected = selected.includes(key);
            const entries = describeEntries(live[key], upcoming[key]);
            return (
              <OptionPressable
                key={key}
                kind="checkbox"
                onPress={() => toggle(key)}
                selected={isSelected}
                style={styles.row}
              >
                <Avatar
                  avatar={avatar}
                  displayName={text}
                  leagueId={props.leagueId}
                  showHepIndicator
                  userId={key}
                  width={36}
                />
                <View style={styles.texts}>
                  <AppText numberOfLines={1} style={styles.name}>
                    {text}
                  </AppText>
                  {!!entries && <AppText style={styles.count}>{entries}</AppText>}
                </View>
                <View
                  style={[
                    styles.mark,
                    { borderColor: isSelected ? lilac : gray400 },
                    isSelected && { backgroundColor: lilac },
                  ]}
                >
                  {isSelected && <Icon color={white} name="checkmark" size={16} />}
                </View>
              </OptionPressable>
            );
          })}
        </DragScrollView>
      </FilterSheet>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  count: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  mark: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
