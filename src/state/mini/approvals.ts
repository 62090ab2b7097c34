import { MiniCategory } from '@/core/services/mini_manifest';
import { type RootState, storeAction } from '@/core/store';
import type { Entitlements, Mini } from './reducer';

type Holder = Pick<Mini, 'id' | 'category'>;

/**
 * One that a developer's machine serves may call itself as it likes, and has no part in what a
 * published mini of that name was granted.
 */
const getKey = ({ id, category }: Holder) =>
  category === MiniCategory.LOCAL_DEVELOPER ? `developer/${id}` : id;

/** What the user has granted a mini; nothing before he was asked. */
export const getApprovedEntitlements = (
  { mini: { approvedEntitlements } }: Pick<RootState, 'mini'>,
  mini: Holder | undefined,
): Entitlements | undefined => (mini ? approvedEntitlements[getKey(mini)] : undefined);

/** Replaces all that the user has granted that mini. */
export const setEntitlements = (mini: Holder, entitlements: Entitlements) =>
  storeAction({ type: 'mini/SET_ENTITLEMENTS', miniId: getKey(mini), entitlements });
