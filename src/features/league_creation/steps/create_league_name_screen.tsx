/*
 * Asks for the new league's name and decides where to go from there. A pool or a squad is created
 * at once; a league goes on to the copying step if the user has recent leagues of that sport,
 * otherwise straight to the first question. The button and the keyboard's submit key share one
 * handler.
 */
import { isBracketLeague } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getRecentLeaguesForSport } from '@/state/league';
import { AppTextInput } from '@/ui/inputs';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { NewLeague } from '../create_league';
import { CreationStep } from './creation_step';
import { getFirstQuestion } from './first_question';
import { CHANGEABLE } from './texts';
import { useCreation } from './use_creation';
import { useStepChoice } from './use_step_choice';

const LONGEST_NAME = 50;

/**
 * Not just wording: goOn compares the result with 'League' to choose the path, so a changed word
 * must change there as well.
 */
function nameKind({ sport, seasonType }: NewLeague) {
  if (sport === 'lounge') return 'Squad';
  return isBracketLeague(sport, seasonType) ? 'Pool' : 'League';
}

export function CreateLeagueNameScreen(choices: NewLeague) {
  const { navigate } = useAppNavigation();
  const styles = themed.useThemedStyles();
  const [typed, setTyped] = useStepChoice('name', choices.name ?? '');
  const { create, isCreating } = useCreation();
  // Reduced to a yes or no inside the selector, as the leagues themselves aren't needed here.
  const hasOthers = useAppSelector(
    (state) => getRecentLeaguesForSport(state, choices.sport).length > 0,
  );
  // Trimmed here and not in the field, where a space must be allowed to stand before the next word
  // is typed. ' Cup ' becomes 'Cup', and blanks alone become an empty name.
  const league = { ...choices, name: typed.trim() };
  const kind = nameKind(choices);
  const goOn = () => {
    // The disabled button doesn't cover the keyboard's submit, which calls this directly.
    if (!league.name) return;
    // A pool or a squad has no teams to decide about.
    if (kind !== 'League') create(league);
    else if (hasOthers) navigate('DuplicateLeagueSettingsScreen', league);
    // There are no rules to copy.
    else navigate(getFirstQuestion(league), league);
  };
  return (
    <CreationStep
      disabled={!league.name}
      isNaming
      league={league}
      loading={isCreating}
      onNext={goOn}
      subtitle={CHANGEABLE}
      title={`Name Your ${kind}`}
    >
      <AppTextInput
        accessibilityLabel={`${kind} name`}
        autoCapitalize="words"
        autoFocus
        maxLength={LONGEST_NAME}
        onChangeText={setTyped}
        onSubmitEditing={goOn}
        placeholder={`${kind} name`}
        returnKeyType="next"
        style={styles.field}
        submitBehavior="submit"
        value={typed}
      />
    </CreationStep>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  field: {
    height: 50,
    paddingHorizontal: 16,
    borderRadius: 12,
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 16,
    color: theme.primaryText,
    backgroundColor: theme.backgroundCard,
  },
}));
