/*
 * Keeps a draft of a trophy while it is edited on a full screen. The draft starts as the trophy
 * passed in, and the editor's partial changes are merged into it. The header ends the visit: one
 * button hands the draft to the caller, the other just goes back. Nothing is stored from here
 * directly.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { TrophyData, TrophyType } from '@/rules/history';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { EditLeagueTrophyContainer } from './edit_league_trophy_container';

interface LeagueEditTrophyModalScreenProps {
  type: TrophyType;
  trophyData: TrophyData;
  /**
   * Gets the whole draft, unchanged fields included. Its result is not awaited, so the caller has
   * to report a failure itself.
   */
  onSave: (edited: TrophyData) => void;
}

/** Holds a trophy's changes until "Save"; leaving any other way drops them. */
export function LeagueEditTrophyModalScreen(props: LeagueEditTrophyModalScreenProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const navigation = useAppNavigation();
  // The prop is only the starting value; if it changes later, the draft stays as it is.
  const [trophyData, setTrophyData] = useState(props.trophyData);

  // Both buttons end here, and without an argument nothing is saved. The focus check makes a
  // second press do nothing; otherwise it could go back one screen too many or save twice.
  const leave = (edited?: TrophyData) => {
    // It can still be pressed while it slides away.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // The timer moves the save to a later task, so going back has been requested before the
    // caller's work begins.
    if (edited) setTimeout(() => props.onSave(edited));
  };

  // In the merge below the changed fields come last and win, so a new banner text leaves the
  // chosen trophy and background as they were.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        centerContent={
          <>
            <AppText accessibilityRole="header" style={styles.title}>
              Customize Trophy
            </AppText>
            <AppText color={secondaryText} style={Fonts.Styles.Body3}>
              (Commissioner Only)
            </AppText>
          </>
        }
        leftContent={
          <DefaultHeader.TextButton color={secondaryText} onPress={() => leave()} text="Cancel" />
        }
        leftContentStyle={styles.side}
        rightContent={<DefaultHeader.TextButton onPress={() => leave(trophyData)} text="Save" />}
        rightContentStyle={[styles.side, styles.right]}
        style={styles.header}
      />
      <EditLeagueTrophyContainer
        onUpdate={(changed) => setTrophyData({ ...trophyData, ...changed })}
        trophyData={trophyData}
        type={props.type}
      />
    </View>
  );
}

/**
 * Both sides have the same least width, which helps keep the title centered between buttons of
 * different lengths.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  side: { minWidth: 56 },
  right: { justifyContent: 'flex-end' },
}));
