import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../buttons';
import { Icon, type IconName } from '../icons';
import { Center } from '../layout';
import { SectionHeaderRow } from '../rows';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

export interface SettingsMenuItemProps {
  title: string;
  /** Quietly behind the title. */
  note?: string;
  /** Of the title; without it, all of it shows. */
  numberOfLines?: number;
  description?: string;
  /** Of the title and its icon. */
  tintColor?: string;
  descriptionColor?: string;
  icon?: IconName;
  picture?: ReactNode;
  /** At the right, in place of the arrow that says that the row leads to a page. */
  mark?: ReactNode;
  /** Stands beyond that, and is pressed by itself. */
  control?: ReactNode;
  /** Its place in its list: all but the first have a line above them. */
  index?: number;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A row of settings, of a menu, or of people, teams and leagues. */
export function SettingsMenuItem({ title, description, onPress, ...props }: SettingsMenuItemProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, primaryText, secondaryText } = useAppTheme();
  const { icon, picture, control, tintColor = primaryText } = props;
  const arrow = onPress && <Icon color={secondaryText} name="chevron-forward" size={18} />;
  const { mark = arrow } = props;
  const content = (
    <>
      {icon && <Icon color={tintColor} name={icon} size={24} />}
      {picture && <View aria-hidden>{picture}</View>}
      <View style={styles.texts}>
        <AppText color={tintColor} numberOfLines={props.numberOfLines} style={styles.title}>
          {title}
          {!!props.note && <AppText style={styles.note}>{` ${props.note}`}</AppText>}
        </AppText>
        {!!description && (
          <AppText color={props.descriptionColor} style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
      {mark}
    </>
  );
  return (
    <View style={[styles.row, !!props.index && styles.divided]}>
      {onPress || props.onLongPress ? (
        <Touchable
          onLongPress={props.onLongPress}
          onPress={onPress}
          style={styles.body}
          underlayColor={backgroundCard}
        >
          {content}
        </Touchable>
      ) : (
        <View style={styles.body}>{content}</View>
      )}
      {control && <View style={styles.control}>{control}</View>}
    </View>
  );
}

/** At the end of a row that acts at once, where others lead on. */
export function ActionMark({ icon }: { icon: IconName }) {
  return (
    <Center style={themed.useThemedStyles().mark}>
      <Icon color={useAppTheme().mint} name={icon} size={16} />
    </Center>
  );
}

interface SettingsSectionProps {
  title?: string;
  /** What the section is about, where its title doesn't say. */
  note?: string;
  children: ReactNode;
}

export function SettingsSection({ title, note, children }: SettingsSectionProps) {
  const styles = themed.useThemedStyles();
  return (
    <View>
      {!!title && <SectionHeaderRow containerStyle={styles.heading} title={title} />}
      {!!note && <AppText style={[styles.description, styles.sectionNote]}>{note}</AppText>}
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  control: { paddingRight: 16 },
  texts: { flex: 1, gap: 2 },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15 },
  note: { fontFamily: Fonts.INTER_REGULAR, color: theme.secondaryText },
  description: { fontSize: 13, lineHeight: 18, color: theme.secondaryText },
  mark: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.backgroundCard },
  heading: { paddingTop: 24, paddingBottom: 8 },
  sectionNote: { paddingHorizontal: 16, paddingBottom: 12 },
}));
