/*
 * Runs the branch actions through the reducer to check that link parameters merge and that each
 * clearing action removes only its own share.
 */
import { clearCode, clearReferringBranchData, setIsPicksInvite, setReferringBranchData } from '.';
import { initialState, reducer } from './reducer';

it('gathers a link’s parameters, and lets go of the code and the link one at a time', () => {
  // An empty link that gained a field would count as an invitation.
  expect(reducer(initialState, clearCode())).toBe(initialState);
  const invited = [
    setReferringBranchData({ type: 'picks_invite' }),
    setReferringBranchData({ code: 'abc' }),
    setIsPicksInvite(true),
    clearCode(),
  ].reduce(reducer, initialState);
  // clearCode leaves `code: undefined` behind; toEqual ignores undefined properties, so this still
  // matches.
  expect(invited.referringParams).toEqual({ type: 'picks_invite' });
  expect(reducer(invited, clearReferringBranchData())).toEqual({
    ...initialState,
    isPicksInvite: true,
  });
});
