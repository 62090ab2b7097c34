/**
 * Defines the English text for league and pool chat: command labels, the empty list, the greeting
 * prompt and the cards for drafts, invites and transactions. Brace tokens mark values the caller
 * inserts.
 */
export const chatCommand = {
  createPoll: 'Create poll',
  gif: 'GIF',
  shareDraftboard: 'Share draft board',
  shareRoster: 'Share roster',
};

/**
 * The cbb entries replace header and description for a pool chat. The typographic apostrophe does
 * not end the single-quoted string.
 */
export const chatList = {
  header: 'Welcome to your league chat',
  description: 'Messages, trades and waiver results all show up here.',
  cbbHeader: 'Welcome to your pool chat',
  cbbDescription: 'Compare picks and follow the tournament together.',
  empty: {
    header: 'No messages yet',
    description: 'It’s quiet in here.',
    cta: 'Be the first to say something',
  },
};

export const dmNav = {
  introMessage: 'Say hello!',
};

export const commentEmbedDraftOrder = {
  header: 'Draft order for {numTeams} teams',
};

/**
 * Only draft has a header, and only league has a confirmed label.
 */
export const commentEmbedInvite = {
  channel: {
    title: 'Channel invite',
    action: 'Join channel',
  },
  draft: {
    title: 'Draft invite',
    action: 'Join draft',
    header: '{user} invited you to a {numTeams}-team draft',
  },
  league: {
    title: 'League invite',
    action: 'Join league',
    confirmed: 'Go to league',
  },
};

export const commentEmbedLeagueTransaction = {
  bids: '{bids} bids',
  waivers: 'Waivers are being processed',
};
