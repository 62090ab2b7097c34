/*
 * Lets the user start a league from scratch or copy the rules of a recent one of the same sport.
 * The choice is held as a league id, and no id means from scratch. With a league chosen, the
 * button creates the new one at once and the remaining questions are skipped; otherwise it leads
 * to the first of them. Meanwhile the drafts of the listed leagues are loaded, because each row
 * names its draft's type, which it reads from the store.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { LEAGUE_TYPE } from '@/constants/league';
import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { generateLeagueDescription, getLeagueTypeText } from '@/rules/league';
import { getUserDrafts } from '@/state/draft';
import { getRecentLeaguesForSport, type League } from '@/state/league';
import { AvatarDraftType, AvatarLeague, AvatarLeagueType } from '@/ui/avatars';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { OptionPressable, type OptionPressableProps } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useGetTheme } from '@/ui/theme';
import { upperFirst } from '@/utils/text';
import type { NewLeague } from '../create_league';
import { useChoiceLook } from './choice_look';
import { CreationStep } from './creation_step';
import { getFirstQuestion } from './first_question';
import { useCreation } from './use_creation';
import { useStepChoice } from './use_step_choice';

/** The league's record lacks the type of its draft. */
function useDraftsOf(leagues: readonly League[]): void {
  // A set, so that drafts are requested once for a season and not once for a league: three leagues
  // of 'nfl regular 2024' and one of 'nfl regular 2023' make two requests.
  const seasons = new Set(leagues.map((one) => `${one.sport} ${one.season_type} ${one.season}`));
  // A string keeps its value from render to render, where the set is a new object each time. It
  // serves as the load's key and is also what the requests are read from, as 'nfl regular 2024,nfl
  // regular 2023'. With no leagues it is empty and the last argument holds the load back.
  const asked = [...seasons].join();
  useLoadWhenMissing(
    `drafts of ${asked}`,
    (dispatch) =>
      Promise.all(
        asked.split(',').map((names) => {
          // Undoes the joining above, so the order of the three parts must be the same in both
          // places, and none of them may contain a space or a comma.
          const [sport, seasonType, season] = names.split(' ');
          // The hook hands nothing back; the rows look for their drafts in the store's draftsMap.
          return dispatch(getUserDrafts(sport, seasonType, season));
        }),
      ),
    asked !== '',
  );
}

/** Starts from scratch, or takes the rules of one of the user's leagues and is done. */
export function DuplicateLeagueSettingsScreen(choices: NewLeague) {
  const { navigate } = useAppNavigation();
  const styles = themed.useThemedStyles();
  const { sport } = choices;
  const leagues = useAppSelector((state) => getRecentLeaguesForSport(state, sport));
  // By its id: the record may change while it is chosen.
  const [copiedId, setCopiedId] = useStepChoice('copiedId', choices.copiedId);
  // Undefined when nothing is chosen, and also when the chosen league has left the list. Then the
  // card for a new league is marked and goOn asks the questions, so what is seen and what happens
  // agree.
  const copied = leagues.find(({ league_id }) => league_id === copiedId);
  const { create, isCreating } = useCreation();
  useDraftsOf(leagues);

  // The second argument of create is the league whose rules are taken. The undefined draftType
  // stands after the spread so that it overrides one from the params.
  const goOn = () => {
    // A draft's type may be left from another way of setting it up.
    if (copied) create({ ...choices, draftType: undefined }, copied);
    else navigate(getFirstQuestion(choices), choices);
  };
  // One card is always marked, as the first is whenever no league is copied, so the button needs
  // no disabled state. The loading state is tied to copying, the only path that creates a league
  // here.
  return (
    <CreationStep
      isList={leagues.length > 0}
      league={choices}
      loading={isCreating && !!copied}
      onNext={goOn}
      title="Set Up Your League"
    >
      <View accessibilityRole="radiogroup" style={styles.list}>
        <SectionHeaderRow containerStyle={styles.heading} title="Start from scratch" />
        <Card onPress={() => setCopiedId(undefined)} selected={!copied} sport={sport}>
          <View style={styles.texts}>
            <AppText style={styles.newLeague}>CREATE NEW LEAGUE</AppText>
            <AppText style={styles.description}>Pick your own settings</AppText>
          </View>
        </Card>
        {leagues.length > 0 && (
          <>
            <Row style={styles.divider}>
              <View style={styles.line} />
              <AppText style={styles.description}>OR</AppText>
              <View style={styles.line} />
            </Row>
            <SectionHeaderRow containerStyle={styles.heading} title="Copy existing league" />
            {leagues.map((league) => (
              <Card
                key={league.league_id}
                onPress={() => setCopiedId(league.league_id)}
                selected={league === copied}
                sport={sport}
              >
                <AvatarLeague avatar={league.avatar} name={league.name} sport={sport} />
                <View style={styles.texts}>
                  <AppText numberOfLines={1} style={styles.name}>
                    {league.name}
                  </AppText>
                  <LeagueRulesLine league={league} />
                </View>
              </Card>
            ))}
          </>
        )}
      </View>
    </CreationStep>
  );
}

/**
 * A pressable with the tinted face of a choice. The style comes after the spread, so one passed by
 * a caller would be replaced.
 */
function Card({ sport, children, ...option }: OptionPressableProps & { sport: string }) {
  const styles = themed.useThemedStyles();
  const getLook = useChoiceLook(sport);
  // The look comes last, adding the background and border colour that the card's own style leaves
  // open. The same `selected` reaches the pressable through the spread.
  const look: StyleProp<ViewStyle> = [styles.card, getLook(option.selected)];
  return (
    <OptionPressable {...option} style={styles.option}>
      <Animated.View style={look}>{children}</Animated.View>
    </OptionPressable>
  );
}

/** Its type, its draft's, and the rest in a few words. */
function LeagueRulesLine({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  const { isLight } = useGetTheme();
  const { sport, settings, draft_id: draftId } = league;
  // A league whose settings name no type counts as redraft; ?? leaves a type of 0 as it is.
  const type = settings.type ?? LEAGUE_TYPE.REDRAFT;
  // Undefined as long as the draft isn't in the map. The line then shows 'N/A' and no draft mark,
  // and fills in by itself once the draft arrives.
  const draftType = useAppSelector((state) => state.draft.draftsMap[draftId ?? '']?.type);
  // A 'snake' draft gives 'Snake' followed by the description after a dot. The description leaves
  // the league type out because, for sports with fantasy scoring, it already stands at the head of
  // the line.
  const words = [
    draftType ? upperFirst(draftType) : 'N/A',
    generateLeagueDescription(league, { hideLeagueType: true }),
  ];
  return (
    <FixedTextSize>
      <Row style={styles.rules}>
        {isFantasyScoringSupportedForSport(sport) && (
          <>
            <AvatarLeagueType height={16} isActive leagueType={type} sport={sport} width={16} />
            <AppText style={styles.description}>{`${getLeagueTypeText(type)} •`}</AppText>
          </>
        )}
        {!!draftType && (
          <AvatarDraftType
            draftType={draftType}
            height={16}
            isActive
            isLight={isLight}
            sport={sport === 'nba' ? sport : 'nfl'}
            width={16}
          />
        )}
        <AppText style={[styles.description, styles.rest]}>{words.join(' • ')}</AppText>
      </Row>
    </FixedTextSize>
  );
}

/**
 * The heading drops its side padding since the step's scrolling content already has 16 on each
 * side. The option and the card share one radius, so the pressable's corners match the face.
 */
const themed = createThemedStyleSheet((theme) => ({
  list: { gap: 8, paddingBottom: 16 },
  heading: { paddingHorizontal: 0 },
  option: { borderRadius: 16 },
  card: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1,
  },
  texts: { flex: 1, gap: 4 },
  newLeague: { ...Fonts.Styles.ButtonLarge, color: theme.primaryText },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  rules: { alignItems: 'flex-start', gap: 4 },
  // As high as the marks in its line.
  description: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  rest: { flex: 1 },
  divider: { gap: 12, marginTop: 8 },
  line: { flex: 1, height: 1, backgroundColor: theme.backgroundCard },
}));
