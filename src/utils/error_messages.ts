/**
 * Turns failures into texts for the user in two ways: a server's message is matched by its
 * beginning within one kind, and an error code is looked up exactly. Where nothing matches, the
 * first way returns the message itself and the second `undefined`.
 */
const FRIENDLIER_TEXTS = {
  invite: [
    ['Sorry, the league is full', 'Sorry, this league is full already.'],
    ['We could not find the league', 'Sorry, it looks like this league has been deleted.'],
    ['does_not_exist', 'Sorry, there was an error.'],
    ['We could find channel', 'Sorry, this channel has been deleted.'],
  ],
} satisfies Record<string, [beginning: string, text: string][]>;

/** A friendlier text for a server's message that is known by its beginning; else the message. */
export function getErrorMessage<Message extends string | null | undefined>(
  kind: keyof typeof FRIENDLIER_TEXTS,
  message: Message,
): Message | string {
  // Entries are tried in order and the first match wins. A `null` or `undefined` message matches
  // none and comes back as it is.
  return (
    FRIENDLIER_TEXTS[kind].find(([beginning]) => message?.startsWith(beginning))?.[1] ?? message
  );
}

const ERRORS_BY_CODE = new Map([
  [
    'daily_draft_insufficient_funds_bonus_batch',
    {
      type: 'Insufficient Funds',
      message: 'Please deposit additional funds to enter bonus contests',
    },
  ],
  [
    'canceled_no_eligible_picks',
    { type: 'Canceled Daily Draft', message: 'No Eligible Draft Picks' },
  ],
  ['canceled_not_enough_teams', { type: 'Canceled Daily Draft', message: 'Not Enough Teams' }],
]);

export const getErrorMessageByErrorCode = (code: string) => ERRORS_BY_CODE.get(code);
