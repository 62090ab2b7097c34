import type { Failure } from '@/core/api';

/**
 * The whole state, and what each action carries beside its type. A state module adds to both:
 *
 *     declare module '@/core/store/types' {
 *       interface RootState { audio: AudioState }
 *       interface ActionPayloads {
 *         'audio/AUDIO_ENABLE': { enabled: boolean };
 *         'audio/PLAY_WOW': object; // carries nothing
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the state modules
export interface RootState {}

/**
 * "x/Y_COMPLETED" and "x/Y_SUCCESS" bring "x/Y_ERROR" and "x/Y_ERRORS" with them, as a bare
 * `Failure`. Declare a failure only when it carries more (`Failure & { leagueId: string }`), when it
 * has another name, or when a reducer hears of it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the state modules
export interface ActionPayloads {}

export type DeclaredType = keyof ActionPayloads;

type RequestName<Type, End extends string> = Type extends `${infer Name}_${End}` ? Name : never;

type ImpliedFailureType = `${Exclude<
  RequestName<DeclaredType, 'COMPLETED' | 'SUCCESS'>,
  RequestName<DeclaredType, 'ERROR' | 'ERRORS'>
>}_${'ERROR' | 'ERRORS'}`;

/** The domain, a slash and the action's name. */
export type ActionType = DeclaredType | ImpliedFailureType;

export type FailureType =
  | ImpliedFailureType
  | { [Type in DeclaredType]: ActionPayloads[Type] extends Failure ? Type : never }[DeclaredType];

export type PayloadOf<Type extends ActionType> = (ActionPayloads &
  Record<ImpliedFailureType, Failure>)[Type];

/** What any action may carry for the store itself. */
export interface ActionMarks {
  /** Files the time of the action under this path, for later freshness checks. */
  timeStampPath?: string | number | readonly (string | number | undefined)[];
  /** Entity tag of the answer that the action carries. */
  etag?: string;
  persistedReducer?: boolean;
  /** Changes nothing in other slices, and outside the store only if `EFFECTS` is among them. */
  onlyIn?: ReadonlySet<string>;
}

/** A message to the store: its type decides what else it carries. */
export type ActionOf<Type extends ActionType> = { type: Type } & PayloadOf<Type> & ActionMarks;

/**
 * Some action, made and checked elsewhere. It is no union of all of them: with a thousand members
 * the compiler gives up on every `?:` and list that holds one.
 */
export interface StoreAction extends ActionMarks {
  type: ActionType;
}

/** An action as the store's machinery sees it, which also meets those of its libraries. */
export interface AnyAction extends ActionMarks {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: only so does every declared payload fit
  [field: string]: any;
}

/**
 * What a callback gives as an action of that type, and no field beside the declared ones: the
 * compiler does not look for surplus fields in a callback's result by itself.
 */
export type ExactAction<Type extends ActionType, Given> = { type: Type } & Given &
  NoInfer<PayloadOf<Type> & ActionMarks & Record<SurplusField<Type, Given>, 'is not declared'>>;

type SurplusField<Type extends ActionType, Given> = Exclude<
  keyof Given,
  keyof PayloadOf<Type> | keyof ActionMarks | 'type'
>;

/** A failure as an operation names it; the answer's `errors` are added unless it has its own. */
export type FailedAction<Type extends FailureType> = { type: Type } & Omit<
  PayloadOf<Type>,
  'errors'
> &
  Partial<Failure>;

/** How an operation ended, for callers that only ask whether it failed. */
export interface ActionResult extends Partial<Failure> {
  type: ActionType;
}

/** The completed action or a failure. Once `errors` is ruled out, the payload is there. */
export type Outcome<Completed extends ActionType> =
  | (ActionOf<Completed> & { [Field in keyof Failure]?: undefined })
  | ({ type: FailureType } & Failure & Partial<PayloadOf<Completed>>);

export type GetState = () => RootState;

export interface AppDispatch {
  <Result>(operation: Operation<Result>): Result;
  <Action extends StoreAction>(action: ActionType extends Action['type'] ? Action : never): Action;
  <Type extends ActionType>(action: ActionOf<Type>): ActionOf<Type>;
}

/** An asynchronous action: the store calls it and returns what it returns. */
export type Operation<Result = Promise<ActionResult>> = (
  dispatch: AppDispatch,
  getState: GetState,
) => Result;

export type Reducer<State> = (state: State | undefined, action: AnyAction) => State;
