/*
 * Asks for the draft type and then creates the league, where the earlier steps navigate onwards.
 * The answers given so far arrive as route params; the type chosen here is added to them in the
 * call to create. While that runs, isCreating puts the button in its loading state.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import type { DraftType } from '@/rules/draft';
import { AvatarDraftType } from '@/ui/avatars';
import { useGetTheme } from '@/ui/theme';
import type { NewLeague } from '../create_league';
import { type Choice, ChoiceCards } from './choice_cards';
import { CreationStep } from './creation_step';
import { CHANGEABLE } from './texts';
import { useCreation } from './use_creation';
import { useStepChoice } from './use_step_choice';

/**
 * Kept apart from the list because not every sport offers it.
 */
const AUCTION: Choice<DraftType> = {
  value: 'auction',
  title: 'Auction',
  duration: 'Long',
  description:
    'Managers draft players by bidding their Auction budget. Players are awarded to teams with the top bid for that player.',
};

/**
 * A function, since the list depends on the sport and the titles are localized when it is built.
 * For League of Legends it has two entries, otherwise three.
 */
const listDraftTypes = (sport: string): Choice<DraftType>[] => [
  {
    value: 'snake',
    title: localize(KEYS.draftSettings.draftType.snake.title),
    note: '(Default)',
    duration: 'Moderate',
    description:
      'Draft in a specified or randomized order. Each round, the order reverses. Most common way to draft.',
  },
  {
    value: 'linear',
    title: localize(KEYS.draftSettings.draftType.linear.title),
    duration: 'Moderate',
    description:
      'Draft in a specified or randomized order. Return back to the beginning of the order each round.',
  },
  ...(isLeagueOfLegends(sport) ? [] : [AUCTION]),
];

/** The last question: its answer makes the league. */
export function CreateLeagueDraftTypeScreen(choices: NewLeague) {
  const { isLight } = useGetTheme();
  // Starts from an answer already in the params, otherwise from 'snake', the one noted as the
  // default above.
  const [draftType, setDraftType] = useStepChoice('draftType', choices.draftType ?? 'snake');
  const { create, isCreating } = useCreation();
  // The pictures know it only as 'nba' or 'nfl': any sport but basketball gets the 'nfl' ones,
  // while the cards are still tinted for the real sport.
  const { sport } = choices;
  return (
    <CreationStep
      league={choices}
      loading={isCreating}
      next={localize(KEYS.common.done)}
      onNext={() => create({ ...choices, draftType })}
      subtitle={CHANGEABLE}
      title="Choose Draft Type"
    >
      <ChoiceCards
        choices={listDraftTypes(sport)}
        chosen={draftType}
        onChoose={setDraftType}
        renderPicture={(value, isActive) => (
          <AvatarDraftType
            draftType={value}
            height={80}
            isActive={isActive}
            isLight={isLight}
            sport={sport === 'nba' ? sport : 'nfl'}
            width={80}
          />
        )}
        sport={sport}
      />
    </CreationStep>
  );
}
