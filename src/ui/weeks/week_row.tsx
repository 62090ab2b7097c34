/*
 * Lays out one week as an icon, a name with an optional suffix, and optional dates. The accent
 * decides most of the look: it fills the icon, colours the texts and makes the name bold.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { Row } from '../layout';
import { CHOICE_HEIGHT } from '../pickers';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

interface WeekRowProps {
  name: string;
  /** Follows the name, such as "(Round 1)". */
  suffix?: string;
  /** Stands at the right end. */
  dates?: string;
  /** Only the chosen week has one. */
  accent?: string;
  /**
   * Only quiets the name's colour. The row handles no presses, so refusing one is up to the list
   * around it.
   */
  disable?: boolean;
}

/** A week in a sheet's list. */
export function WeekRow({ name, suffix, dates, accent, disable }: WeekRowProps) {
  const theme = useGetTheme();
  // The accent wins over `disable`: a chosen week that can't be pressed is still drawn in the
  // accent colour.
  const quiet = accent ?? theme.secondaryTextColor;
  return (
    <Row style={styles.row}>
      <Icon color={quiet} name={accent ? 'calendar' : 'calendar-outline'} size={16} />
      <AppText
        color={disable || accent ? quiet : theme.primaryTextColor}
        style={[styles.name, !!accent && styles.chosen]}
      >
        {name}
        {!!suffix && <AppText color={quiet} style={Fonts.Styles.Body2}>{` ${suffix}`}</AppText>}
      </AppText>
      {!!dates && (
        <AppText color={quiet} style={Fonts.Styles.Body3}>
          {dates}
        </AppText>
      )}
    </Row>
  );
}

/**
 * The height is a minimum, so a name that wraps makes its row taller.
 */
const styles = StyleSheet.create({
  row: { minHeight: CHOICE_HEIGHT, gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  name: { ...Fonts.Styles.Body1, flex: 1 },
  chosen: { fontFamily: Fonts.INTER_BOLD },
});
