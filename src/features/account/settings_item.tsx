/*
 * Provides the building blocks of a settings list: a general row, a row with a switch, a round
 * mark for the end of a row, and a titled section. The switch row is the general row with its
 * `control` filled in, so layout and colours are decided in one place. Nothing here keeps state;
 * values come in as props and changes go out through callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

export interface SettingsItemProps {
  name: string;
  /**
   * Colours the icon as well as the name.
   */
  nameColor?: string;
  description?: string;
  descriptionColor?: string;
  icon?: IconName;
  /** Stands at the right end, and is pressed with the row. */
  rightIcon?: ReactNode;
  /** Stands beyond that, and is pressed by itself. */
  control?: ReactNode;
  onPress?: () => void;
  /**
   * Heard only when `onPress` is given too, because without that the row is a plain view.
   */
  onLongPress?: () => void;
}

/** A row of a menu or of settings. */
export function SettingsItem({ name, description, icon, onPress, ...props }: SettingsItemProps) {
  const styles = themed.useThemedStyles();
  const { primaryText, secondaryText } = useAppTheme();
  // These defaults come from the theme, so they can be filled in only after the hook has run, not
  // in the parameter list.
  const { nameColor = primaryText, descriptionColor = secondaryText } = props;
  // Built once and placed in either wrapper below, so a row looks the same whether or not it can
  // be pressed.
  const content = (
    <>
      {icon && <Icon color={nameColor} name={icon} size={24} />}
      <View style={styles.texts}>
        <AppText color={nameColor} style={styles.name}>
          {name}
        </AppText>
        {!!description && (
          <AppText color={descriptionColor} style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
      {props.rightIcon}
    </>
  );
  // The control is a sibling of the touchable, so pressing it does not also fire the row's
  // `onPress`.
  return (
    <View style={styles.row}>
      {onPress ? (
        <Touchable
          activeOpacity={0.6}
          onLongPress={props.onLongPress}
          onPress={onPress}
          style={styles.body}
        >
          {content}
        </Touchable>
      ) : (
        <View style={styles.body}>{content}</View>
      )}
      {props.control}
    </View>
  );
}

interface SwitchItemProps extends SettingsItemProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/**
 * Shows the value it is given and reports the one asked for; the caller has to pass the new value
 * back. Pressing the texts does not flip the switch, since only the control gets `onValueChange`.
 */
export function SwitchItem({ value, onValueChange, ...item }: SwitchItemProps) {
  const { mint, gray500 } = useAppTheme();
  // The name is drawn as a separate text, so the switch needs it as a label to be recognisable to
  // a screen reader.
  const control = (
    <ThemedSwitch
      accessibilityLabel={item.name}
      onValueChange={onValueChange}
      trackColor={{ true: mint, false: gray500 }}
      value={value}
    />
  );
  // The control comes after the spread, so it wins over a `control` passed in by the caller.
  return <SettingsItem {...item} control={control} />;
}

/** At the end of a row that acts at once, where others lead on. */
export function ActionMark({ icon }: { icon: IconName }) {
  // Both hooks are called inside the markup, which works because they run on every render. Putting
  // either behind a condition would break the order of hooks.
  return (
    <Center style={themed.useThemedStyles().mark}>
      <Icon color={useAppTheme().mint} name={icon} size={16} />
    </Center>
  );
}

export function SettingsSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <SectionHeaderRow containerStyle={themed.useThemedStyles().heading} title={title} />
      {children}
    </View>
  );
}

/**
 * The texts take all the free width, which pushes the right icon and the control to the end. The
 * mark is 32 wide with a radius of 16, which makes it a circle.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15 },
  description: { fontSize: 13, lineHeight: 18 },
  mark: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.backgroundCard },
  heading: { paddingHorizontal: 24, paddingTop: 20, paddingBottom: 4 },
}));
