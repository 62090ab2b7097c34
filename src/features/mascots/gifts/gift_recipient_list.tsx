/*
 * Lists people and leagues in titled sections and lets one of them be picked. Both kinds of row
 * are turned into the same recipient shape, which serves for the key, the name, the comparison and
 * the value handed back. The choice itself is owned by the parent: a press only reports the new
 * one, and the row is marked once it returns as selectedItem.
 */
import { Keyboard, SectionList } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Avatar, AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { Recipient } from './use_gift';

interface Person {
  user_id: string;
  display_name: string;
  avatar?: string | null;
}

interface ReceivingLeague {
  league_id: string;
  name: string;
  avatar?: string | null;
  sport: string;
}

export interface RecipientSection {
  title: string;
  data: readonly (Person | ReceivingLeague)[];
}

interface GiftRecipientListProps {
  data: readonly RecipientSection[];
  /** A search text; while there is one, the sections have no titles. */
  value: string;
  /**
   * An empty object means that nobody is chosen.
   */
  selectedItem: Partial<Recipient>;
  setSelectedItem: (recipient: Partial<Recipient>) => void;
}

/** So that the last rows scroll clear of what stands at the screen's foot. */
const END = 480;

/**
 * The two kinds are told apart by the mere presence of display_name. A person must therefore carry
 * that key, and a league must not, or its id would be read from user_id and come out undefined.
 */
const toRecipient = (item: Person | ReceivingLeague): Recipient =>
  'display_name' in item
    ? { id: item.user_id, name: item.display_name, type: 'friend' }
    : { id: item.league_id, name: item.name, type: 'league' };

/** People and leagues, of whom one gets the gift. Whoever is listed twice is also marked twice. */
export function GiftRecipientList({ data, value, ...props }: GiftRecipientListProps) {
  const { selectedItem, setSelectedItem } = props;
  const styles = themed.useThemedStyles();
  const { mint, gray500 } = useAppTheme();
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  // The selection goes in as extraData because the list is a pure component: with the sections
  // unchanged, it would otherwise not draw the rows again when the choice moves. Keyboard taps are
  // let through, so a row can be picked with one press while the keyboard is open. A section
  // without data gets no header.
  return (
    <SectionList
      contentContainerStyle={{ paddingBottom: END }}
      extraData={selectedItem}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(item) => toRecipient(item).id}
      onScrollBeginDrag={Keyboard.dismiss}
      renderItem={({ item }) => {
        // Made afresh on each render, so it can be compared by id only, never by identity.
        const recipient = toRecipient(item);
        const isSelected = recipient.id === selectedItem.id;
        // The user is left out at this point and not in the data, so a section's length still
        // counts them. Whoever builds the sections must allow for that, or a title may stand over
        // no rows. Before the user is known, ownId is undefined and hides nobody.
        if (recipient.id === ownId) return null;
        return (
          <OptionPressable
            onPress={() => setSelectedItem(isSelected ? {} : recipient)}
            selected={isSelected}
            style={styles.row}
          >
            {'display_name' in item ? (
              <Avatar avatar={item.avatar} displayName={item.display_name} width={40} />
            ) : (
              <AvatarLeague avatar={item.avatar} name={item.name} sport={item.sport} width={40} />
            )}
            <TightText style={styles.name}>{recipient.name}</TightText>
            <Icon
              color={isSelected ? mint : gray500}
              name={isSelected ? 'checkmark-circle' : 'ellipse-outline'}
              size={24}
            />
          </OptionPressable>
        );
      }}
      renderSectionHeader={({ section }) =>
        section.data.length && !value ? (
          <SectionHeaderRow containerStyle={styles.header} title={section.title} />
        ) : null
      }
      sections={data}
      stickySectionHeadersEnabled={false}
    />
  );
}

/**
 * The name takes the free width, which pushes the check mark to the row's right edge.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
  },
  name: { ...Fonts.Styles.Subhead, flex: 1, fontSize: 15, color: theme.primaryText },
}));
