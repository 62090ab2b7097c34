/*
 * Asks whether the league is redraft, keeper or dynasty, and carries the answer on to the choice
 * of its size. The params may bring a type already, or only a hint that a dynasty is wanted;
 * either sets the card marked at first.
 */
import { LEAGUE_TYPE } from '@/constants/league';
import { useAppNavigation } from '@/navigation';
import { AvatarLeagueType } from '@/ui/avatars';
import type { NewLeague } from '../create_league';
import { type Choice, ChoiceCards } from './choice_cards';
import { CreationStep } from './creation_step';
import { CHANGEABLE } from './texts';
import { useStepChoice } from './use_step_choice';

/**
 * The same for each sport, so it can be a constant; only the pictures and the tint depend on the
 * sport.
 */
const KINDS: Choice<number>[] = [
  {
    value: LEAGUE_TYPE.REDRAFT,
    title: 'REDRAFT',
    note: '(Default)',
    description:
      'This is the default and most popular mode, where teams may not keep players they rostered from the previous year.',
  },
  {
    value: LEAGUE_TYPE.KEEPER,
    title: 'KEEPER',
    description:
      'Each owner can designate a few players to keep on their roster for next season. The number of keepers is customizable.',
  },
  {
    value: LEAGUE_TYPE.DYNASTY,
    title: 'DYNASTY',
    description:
      'Owners retain most or all of their players from year to year.  Starting your second year, the league will conduct a rookie draft for new incoming players.',
  },
];

/**
 * isDynasty is taken out of the params here and not passed on. From this step the type alone says
 * what the league is.
 */
export function CreateLeagueTypeScreen({ isDynasty, ...choices }: NewLeague) {
  const { navigate } = useAppNavigation();
  const usual = isDynasty ? LEAGUE_TYPE.DYNASTY : LEAGUE_TYPE.REDRAFT;
  // With isDynasty and no type the start is DYNASTY. A type in the params wins over the hint, and
  // ?? lets even a type of 0 count as an answer.
  const [type, setType] = useStepChoice('type', choices.type ?? usual);
  const league = { ...choices, type };
  return (
    <CreationStep
      league={league}
      onNext={() => navigate('CreateLeagueTeamsScreen', league)}
      subtitle={CHANGEABLE}
      title="Choose League Type"
    >
      <ChoiceCards
        choices={KINDS}
        chosen={type}
        onChoose={setType}
        renderPicture={(value, isActive) => (
          <AvatarLeagueType
            height={80}
            isActive={isActive}
            leagueType={value}
            sport={choices.sport}
            width={80}
          />
        )}
        sport={choices.sport}
      />
    </CreationStep>
  );
}
