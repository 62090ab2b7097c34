import { type ReactNode, useRef } from 'react';
import { ActivityIndicator, Platform, ScrollView, View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { AppTextInput, type AppTextInputProps } from '@/ui/inputs';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { CHIP_HEIGHT, CHIP_PICTURE_WIDTH, PersonChip } from './person_chip';
import type { PeopleChoice } from './use_people_choice';

const LONGEST_SEARCH = 500;
/** Three lines of chips and a bit. More scroll, so that the people to choose from stay in sight. */
const TALLEST = 176;

interface NameFieldProps extends AppTextInputProps {
  /** What a screen reader calls it, and its placeholder unless it is given another. */
  label: string;
  isSearching?: boolean;
  /** Chips, which stand before the input. */
  children?: ReactNode;
}

/** Where somebody's name is typed to find them. */
export function NameField({ label, isSearching, children, ...input }: NameFieldProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const field = useRef<ScrollView>(null);
  return (
    <ScrollView
      contentContainerStyle={styles.lines}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => field.current?.scrollToEnd()}
      ref={field}
      style={styles.field}
    >
      {children}
      <View style={[styles.typing, input.placeholder === '' && styles.withoutHint]}>
        <AppTextInput
          accessibilityLabel={label}
          isQuery
          maxLength={LONGEST_SEARCH}
          placeholder={label}
          style={styles.input}
          {...input}
        />
        {isSearching && <ActivityIndicator accessibilityLabel="Searching" color={theme.mint} />}
      </View>
    </ScrollView>
  );
}

interface PeopleFieldProps extends NameFieldProps {
  choice: PeopleChoice;
  /** Whether Backspace in the empty input takes the last person out. */
  hasBackspace?: boolean;
  shorten?: (name: string) => string;
}

const IS_IOS = Platform.OS === 'ios';
const keepWhole = (name: string) => name;

/** The same with a chip for each person chosen so far. */
export function PeopleField({
  choice,
  hasBackspace = !IS_IOS,
  shorten = keepWhole,
  children,
  ...field
}: PeopleFieldProps) {
  const last = choice.chosen.at(-1);
  return (
    <NameField
      onChangeText={choice.setText}
      onKeyPress={({ nativeEvent: { key } }) => {
        if (hasBackspace && key === 'Backspace' && !choice.text && last) choice.remove(last);
      }}
      placeholder={last ? '' : field.label}
      value={choice.text}
      {...field}
    >
      {children}
      {choice.chosen.map((person) => (
        <PersonChip
          key={person.user_id}
          name={shorten(person.display_name ?? '')}
          onRemove={() => choice.remove(person)}
          picture={
            <Avatar
              avatar={person.avatar}
              displayName={person.display_name}
              width={CHIP_PICTURE_WIDTH}
            />
          }
        />
      ))}
    </NameField>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  field: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: TALLEST,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  lines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  typing: { flexGrow: 1, flexBasis: 190, flexDirection: 'row', alignItems: 'center', gap: 8 },
  withoutHint: { flexBasis: 56 },
  input: { flex: 1, height: CHIP_HEIGHT, fontSize: 16, color: theme.primaryText },
}));
