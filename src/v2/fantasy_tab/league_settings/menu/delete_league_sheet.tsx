/*
 * Fits the typed-name sheet to the deletion of one league: the kind of league chooses the wording,
 * and a confirmed name starts the request through `leave`, together with the sheet's own onErrors,
 * so that a refusal is reported back to the sheet.
 */
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { deleteLeague, type League } from '@/state/league';
import { TypedNameSheet } from './typed_name_sheet';
import type { LeagueExit } from './use_league_exit';

/**
 * Whatever isn't `league` or `leave` is handed on to the sheet unchanged.
 */
interface DeleteLeagueSheetProps extends LeagueExit {
  league: League;
  isVisible: boolean;
  onClose: () => void;
}

/** Deletes a league for everybody, once its name has been typed. */
export function DeleteLeagueSheet({ league, leave, ...sheet }: DeleteLeagueSheetProps) {
  const dispatch = useAppDispatch();
  const { linear } = KEYS.mainSettings.commish;
  const texts = isBracketLeague(league.sport, league.season_type)
    ? linear.deleteCbb
    : linear.delete;
  const title = localize(texts.title);
  return (
    <TypedNameSheet
      {...sheet}
      button={title.toUpperCase()}
      label={localize(texts.enterName)}
      name={league.name}
      onConfirm={(onErrors) =>
        leave({ request: () => dispatch(deleteLeague(league.league_id)), onErrors })
      }
      question={localize(texts.confirm)}
      title={title}
    />
  );
}
