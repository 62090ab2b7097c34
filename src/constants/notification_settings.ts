/**
 * Holds the texts and keys of the push notification switches as one flat list. The rows are
 * written as short tuples grouped by scope; a helper turns each tuple into a full definition and
 * stamps the scope on it, and the groups are spread one after another. The order of the rows is
 * therefore the order of the finished list, and a new switch belongs at the place where it should
 * appear.
 */
export type NotificationScope = 'user' | 'channel' | 'league' | 'draft' | 'bracket' | 'dfs';

/** A switch is known by its scope and its tag together: tags repeat from scope to scope. */
export interface NotificationSettingDefinition {
  /**
   * Needed to tell switches apart: allow_pn occurs in all six scopes, and mention_pn in four of
   * them.
   */
  type: NotificationScope;
  /**
   * May be empty. The one switch of the user scope has only a description, so a reader of this
   * list has to cope with a blank name.
   */
  name: string;
  /** The key of the switch in the scope's settings. */
  pushTag: string;
  /**
   * Belongs to the pair of scope and tag, not to the tag alone: allow_pn speaks of this channel in
   * one scope and of all messages in another.
   */
  description: string;
}

/**
 * The tag comes first here, though the definition lists the name before it. All three parts are
 * strings, so the compiler does not notice two that are swapped.
 */
type Row = [pushTag: string, name: string, description: string];

const scope = (type: NotificationScope, rows: Row[]) =>
  rows.map(([pushTag, name, description]) => ({ type, name, pushTag, description }));

/** Every switch for push notifications, in the order in which the screens list them. */
export const NotificationSettingDefinitions: readonly NotificationSettingDefinition[] = [
  ...scope('user', [['allow_pn', '', 'Turn on/off all notifications']]),
  ...scope('channel', [
    ['allow_pn', 'Allow Notifications', 'Turn on/off notifications for this channel'],
    ['topic_reply_pn', 'Topic replies', 'Notify you of the next 5 replies to your message'],
    ['reaction_pn', 'User reactions', 'When someone reacts to your messages'],
    ['new_topic_pn', 'New Topics', 'All new topics'],
    ['new_message_pn', 'New Messages', 'All new messages'],
    ['mention_pn', 'Channel Mentions', 'Someone mentions you in channel'],
    ['new_hidden_topic_pn', 'Hidden Topics', 'When a hidden topic is created'],
  ]),
  ...scope('league', [
    ['allow_pn', 'Chat Messages', 'All messages'],
    ['user_message_pn', 'Leaguemate Messages', 'Messages sent by your leaguemates'],
    ['transaction_free_agent', 'Free Agent Transactions', 'All free agent transactions'],
    ['league_report_pn', 'Weekly Reports', 'Automated weekly league reports'],
    ['transaction_trade', 'Trade Transactions', 'All trade transactions'],
    ['trade_block_pn', 'Trade Block Messages', 'A player is placed on trade block'],
    ['player_like_pn', 'Player Interest', 'Someone is interested in your player'],
    ['transaction_waiver', 'Waiver Transactions', 'All waiver transactions'],
    [
      'transaction_commissioner',
      'Commissioner Transactions',
      'All forced transactions made by commissioner',
    ],
    ['player_nickname_update', 'Player Nickname Updates', 'All player nickname updates'],
    ['team_name_update', 'Team Name Updates', 'All team name updates'],
    ['mascot_message', 'Mascot Messages', 'Mascot taunts in chat'],
    ['mention_pn', '@mentions', 'Someone mentions you in chat'],
  ]),
  ...scope('draft', [
    ['allow_pn', 'Allow Notifications', 'Turn on/off notifications for this draft'],
    ['mention_pn', 'Draft Mentions', 'Someone mentions you in draft'],
  ]),
  ...scope('bracket', [['allow_pn', 'Chat Messages', 'All messages']]),
  ...scope('dfs', [
    ['allow_pn', 'Chat Messages', 'All messages'],
    ['user_message_pn', 'Squad Messages', 'Messages sent by your squad'],
    ['mention_pn', '@mentions', 'Someone mentions you in chat'],
  ]),
];
