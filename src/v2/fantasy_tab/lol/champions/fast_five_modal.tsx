import { useEffect } from 'react';
import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { useAppDispatch } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getLolPositions, LCS_FAST_FIVE_STATS } from '@/rules/lol';
import { setHasSeenFastFive } from '@/state/native_popup';
import { GradientButton, IconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { closeThen, SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport } from '@/ui/theme';

const FULL_NAMES: Partial<Record<string, string>> = { JUN: 'JUNGLE', ADC: 'BOT', SUP: 'SUPPORT' };

/** Explains the bonus for the fastest player of each position. */
export function FastFiveModal({ leagueId, onClose }: { leagueId: string; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();
  useEffect(() => void dispatch(setHasSeenFastFive()), [dispatch]);

  const openScoring = () =>
    closeThen(onClose, () =>
      navigateMain('EditLeagueScoringSettingsScreen', { leagueId, defaultTab: 'Bonus' }),
    );
  return (
    <SheetCard
      footer={
        <Row style={styles.buttons}>
          <View style={styles.gear}>
            <IconButton label="Scoring settings" name="settings-outline" onPress={openScoring} />
          </View>
          <View style={styles.fill}>
            <GradientButton
              gradient={getButtonGradientForSport('lcs')}
              height={48}
              onPress={onClose}
              text="GOT IT"
            />
          </View>
        </Row>
      }
      onClose={onClose}
      title="New scoring bonuses"
    >
      <DragScrollView contentContainerStyle={styles.content} style={styles.scroller} tabIndex={0}>
        <View aria-label="Fast Five" role="img" style={styles.logo}>
          <Picture source={lolImages.fast_five_name} style={styles.name} />
        </View>
        <Row style={styles.frame}>
          <Picture size={40} source={lolImages.fast_five} />
          <AppText style={styles.text}>
            {'The fastest player to reach their target earns the '}
            <AppText style={styles.strong}>FAST FIVE</AppText>
            {' bonus'}
          </AppText>
        </Row>
        {getLolPositions().map((position) => (
          <Row key={position} style={styles.row}>
            <View style={styles.well}>
              <Picture size={20} source={getLolPositionIcon(position, true)} />
            </View>
            <View>
              <AppText style={styles.note}>{FULL_NAMES[position] ?? position}</AppText>
              <AppText style={styles.goal}>
                {'Fast '}
                <AppText style={styles.strong}>
                  {LCS_FAST_FIVE_STATS[position.toLowerCase()]?.description}
                </AppText>
              </AppText>
            </View>
          </Row>
        ))}
        <AppText style={[styles.note, styles.hint]}>
          {'You can edit the bonus points in the '}
          <AppText style={[styles.note, styles.settings]}>scoring settings</AppText>
        </AppText>
      </DragScrollView>
    </SheetCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  scroller: { flexGrow: 0 },
  content: { gap: 10, paddingHorizontal: 16, paddingBottom: 4 },
  logo: { alignItems: 'center', paddingVertical: 4 },
  name: { width: 208, height: 20 },
  frame: {
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.purple,
  },
  text: { ...Fonts.Styles.Body2, flex: 1, color: theme.primaryText },
  strong: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  row: { gap: 12 },
  well: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  goal: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  hint: { textAlign: 'center' },
  settings: { color: theme.aqua },
  buttons: { gap: 12 },
  gear: { borderRadius: 24, backgroundColor: theme.backgroundCard },
  fill: { flex: 1 },
}));
