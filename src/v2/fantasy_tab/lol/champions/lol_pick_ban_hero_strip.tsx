/*
 * Lays the candidates out as a horizontal radio group and reports a press through onChoose. It
 * keeps no choice of its own, so the mark moves only when the choice it is given changes. Its
 * props are also the base of the search's, so a change to them reaches both lists.
 */
import { ScrollView, View } from 'react-native';
import { OptionPressable } from '@/ui/options';
import { TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChosenMark } from './chosen_mark';
import { LolChampionFrame } from './lol_champion_frame';
import { type Candidate, type ChampionPlace, useCandidates } from './use_champion_choice';

export interface ChampionListProps extends ChampionPlace {
  sport: string;
  /** The split that the suggestions come from. */
  season: string;
  /** The side's. */
  color: string;
  choice: string | undefined;
  /**
   * Called for the champion that is already chosen as well; it is for the receiver to ignore that.
   */
  onChoose: (champion: Candidate) => void;
}

/**
 * The side of a picture. A tile is 20 higher, which is the line height of the name below it.
 */
const SIZE = 80;

/** The suggested champions side by side. */
export function LolPickBanHeroStrip({ choice, onChoose, ...list }: ChampionListProps) {
  const { sport, color, isPick } = list;
  const styles = themed.useThemedStyles();
  const { gray500 } = useAppTheme();
  const candidates = useCandidates(list);
  return (
    <ScrollView
      contentContainerStyle={styles.strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    >
      {candidates.map((champion) => {
        // A chosen champion gets the side's colour, and a stroke too if it is banned; the others
        // stay quiet.
        const isChosen = champion.heroId === choice;
        return (
          <OptionPressable
            key={champion.heroId}
            onPress={() => onChoose(champion)}
            selected={isChosen}
            style={styles.tile}
          >
            <LolChampionFrame
              color={isChosen ? color : undefined}
              heroId={champion.heroId}
              isCrossed={isChosen && !isPick}
              size={SIZE}
              sport={sport}
            />
            <View style={styles.mark}>
              <ChosenMark color={color} ground={gray500} isChosen={isChosen} size={16} />
            </View>
            <TightText style={[styles.name, isChosen && styles.chosen]}>
              {champion.heroName ?? champion.heroId}
            </TightText>
          </OptionPressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The style of a chosen name brings a font style of its own after that of the plain name, so it
 * sets the line height of 20 again to keep the name in its place.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  tile: { width: SIZE, height: SIZE + 20, alignItems: 'center' },
  mark: {
    position: 'absolute',
    top: 5,
    left: 5,
  },
  name: { ...Fonts.Styles.Body3, lineHeight: 20, textAlign: 'center', color: theme.secondaryText },
  chosen: { ...Fonts.Styles.Body3Bold, lineHeight: 20, color: theme.primaryText },
}));
