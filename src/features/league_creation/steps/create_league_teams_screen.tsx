/*
 * Asks how many teams the league is to have, as circles in rows of four. The sizes come from the
 * same options as the league settings form, turned into numbers and cut into rows. The chosen size
 * is merged into the params at each render, so the preview and the next step, the draft type, both
 * get it.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';
import { listTeamCounts } from '@/v2/fantasy_tab/league_settings/form/options';
import type { NewLeague } from '../create_league';
import { useChoiceLook } from './choice_look';
import { CreationStep } from './creation_step';
import { CHANGEABLE } from './texts';
import { useStepChoice } from './use_step_choice';

const ROW_LENGTH = 4;
/**
 * Chosen at the start if the params bring no size and the sport allows leagues that large.
 */
const USUAL_SIZE = 10;

export function CreateLeagueTeamsScreen(choices: NewLeague) {
  const { navigate } = useAppNavigation();
  const styles = themed.useThemedStyles();
  const diameter = useAppSelector(({ device }) => (device.isSmallScreen ? 70 : 80));
  // The options' values are made numbers so that they match numTeams by ===.
  const sizes = listTeamCounts(choices.sport).map(({ value }) => Number(value));
  // An index divisible by four starts a row and the others add nothing. Six sizes give slices at 0
  // and 4, so rows of four and two. The extra brackets are needed because flatMap removes one
  // level, which would otherwise merge the rows again.
  const rows = sizes.flatMap((_, index) =>
    index % ROW_LENGTH ? [] : [sizes.slice(index, index + ROW_LENGTH)],
  );
  // If the largest size is 8 this is 8; if it is 14 it stays 10. The list must have at least one
  // size, since Math.max of nothing is -Infinity.
  const usual = Math.min(USUAL_SIZE, Math.max(...sizes));
  const [numTeams, setNumTeams] = useStepChoice('numTeams', choices.numTeams ?? usual);
  const getLook = useChoiceLook(choices.sport);
  const league = { ...choices, numTeams };
  // Given to both the pressable and the face inside it, so the area to press is as round and as
  // large as what is seen.
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <CreationStep
      league={league}
      onNext={() => navigate('CreateLeagueDraftTypeScreen', league)}
      subtitle={CHANGEABLE}
      title="Choose League Size"
    >
      <View accessibilityRole="radiogroup" style={styles.sizes}>
        {rows.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map((size) => (
              <OptionPressable
                accessibilityLabel={counted(size, 'team')}
                key={size}
                onPress={() => setNumTeams(size)}
                selected={size === numTeams}
                style={circle}
              >
                <Animated.View style={[styles.circle, circle, getLook(size === numTeams)]}>
                  <AppText style={[styles.number, size === numTeams && styles.chosen]}>
                    {size}
                  </AppText>
                </Animated.View>
              </OptionPressable>
            ))}
          </View>
        ))}
      </View>
    </CreationStep>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  sizes: { gap: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  number: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 24, color: theme.secondaryText },
  chosen: { color: theme.primaryText },
}));
