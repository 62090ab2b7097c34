/*
 * Gives single features their colours, each as a pair of a dark and a light value. A small palette
 * comes first, and the table below only refers to it by name, so a changed pair changes all the
 * features that share it. The type at the end has the table's names with one value each, as they
 * are once a setting has been picked.
 */
import type { Gradient } from './gradient';

/**
 * Dark comes first. The labels are only for the reader: both places have the same type, so the
 * compiler won't notice two values that are swapped.
 */
type Pair<Value> = readonly [dark: Value, light: Value];

/**
 * In the dark setting the grounds get lighter from here over `surface` to `raised`. In the light
 * one they don't: `surface` is pure white, and `raised` is the darkest of the three.
 */
const base: Pair<string> = ['#18202F', '#f7f7f7'];
const surface: Pair<string> = ['#252F40', '#ffffff'];
const raised: Pair<string> = ['#2F3A4D', '#EEF2F7'];
/**
 * Sets one thing apart from its neighbours, such as the user's own chat messages, an active
 * reaction or the current box of a draft board.
 */
const selected: Pair<string> = ['#213F4C', '#E5FBF8'];
/**
 * Its dark value is that of `border`, but the light ones differ, so the two can't be merged.
 */
const avatar: Pair<string> = ['#404D63', '#E6EFFA'];
const border: Pair<string> = ['#404D63', '#D8E2ED'];
const text: Pair<string> = ['#FBFBFB', '#022047'];
const muted: Pair<string> = ['#A3BBD3', '#677897'];
/**
 * Equal values still have to be a pair. A plain string would get past `FeatureColors`, since `[0]`
 * of a string is a string too, but picking a place from it would give "#".
 */
const onAccent: Pair<string> = ['#FFFFFF', '#FFFFFF'];
const mint: Pair<string> = ['#00CEB8', '#00B7A4'];
const deepMint: Pair<string> = ['#0F5558', '#CCF5F1'];
/**
 * Only the light value is that of `raised`; the dark one is a little lighter. It is the default
 * beside `deepMint`, which marks what is active in the weekly reports.
 */
const slate: Pair<string> = ['#3A465B', '#EEF2F7'];
/**
 * For the score on a `blue` circle. The dark setting's blue is bright and takes navy, the light
 * one's is deeper and takes white, so the two pairs have to change together.
 */
const onBlue: Pair<string> = ['#022047', '#FFFFFF'];
/**
 * Both values are dark, because either `red` stands out more from a dark score than from a white
 * one.
 */
const onRed: Pair<string> = ['#022047', '#030616'];
const blue: Pair<string> = ['#01BAFF', '#056AE0'];
const purple: Pair<string> = ['#6E7DF5', '#6E7DF5'];
const orange: Pair<string> = ['#FFAE58', '#FE5D01'];
const red: Pair<string> = ['#FF6086', '#EB446F'];
const panel: Pair<string> = ['#15182D', '#FFFFFF'];
const lavender: Pair<string> = ['#B8BFFF', '#4A58D6'];
/**
 * The start of the mock draft's gradient, which ends in `night`: from #3D4590 down to almost black
 * in the dark setting, and from a pale violet to a light grey in the other.
 */
const dusk: Pair<string> = ['#3D4590', '#DDE1FF'];
const night: Pair<string> = ['#030616', '#F7F7F7'];
/**
 * The last two of the eight digits are the opacity, here none. The other six are those of
 * `shadowEnd`, so that the colour stays the same along the fade and only its strength changes.
 */
const shadowStart: Pair<string> = ['#00000000', '#02204700'];
/**
 * Hex 66 is 102 of 255, an opacity of 0.4, and 33 is 0.2: the light setting's shadow is half as
 * strong.
 */
const shadowEnd: Pair<string> = ['#00000066', '#02204733'];
/**
 * Here each place holds a start and an end colour. They are the values of `raised` and `base` for
 * dark, and of `surface` and `raised` for light, but written out, so a change to those pairs
 * doesn't reach them.
 */
const panelGradient: Pair<Gradient> = [
  ['#2F3A4D', '#18202F'],
  ['#FFFFFF', '#EEF2F7'],
];

/** What single features of the older screens add to the base colours, in both settings. */
export const featureColors = {
  // avatars, links, general
  avatarBackgroundColor: avatar,
  inviteBannerColor: mint,
  leagueBackgroundColor: surface,
  playingBackgroundColor: selected,
  payoutOrangeyYellow: orange,
  searchTextInputBackgroundColor: raised,
  stickerBorderColor: border,
  createGameTitleTextColor: text,
  createGameSubtitleTextColor: muted,
  // modals
  modalBackgroundColor2: surface,
  modalBackgroundColor3: raised,
  modalBackgroundColor4: base,
  modalBackgroundColor5: selected,
  modalShadowColorStart: shadowStart,
  modalShadowColorEnd: shadowEnd,

  // chat and reactions
  chatBackgroundColor: base,
  chatCurrentUserBackgroundColor: selected,
  chatEmbedBackgroundColor: raised,
  chatEmbedBorderColor: border,
  chatInputContainerBackgroundColor: raised,
  chatInputTextBackgroundColor: raised,
  chatTopicBackgroundColor: surface,
  selectedChatColor: selected,
  reactionActiveBackgroundColor: selected,
  reactionActiveCountTextColor: mint,
  reactionBackgroundColor: raised,
  reactionCountTextColor: text,
  reactionEmojiBackgroundColor: raised,

  // drafts
  draftPanelBackgroundColor: surface,
  draftButtonAvailableColor: mint,
  draftButtonAvailableTextColor: onAccent,
  draftButtonUnavailableColor: raised,
  draftButtonUnavailableTextColor: muted,
  auctionDraftButtonAvailableColor: purple,
  autopickBannerActionTextColor: mint,
  autopickBannerBgColor: raised,
  autopickIndicatorBgColor: red,
  autopickIndicatorTextColor: onAccent,
  draftboardCurrentBoxColor: selected,
  draftboardEmptyBoxColor: surface,
  draftboardUserBoxColor: raised,
  draftboardTabActiveColor: mint,
  draftboardPlayersTabsColor: surface,
  draftboardPlayersTabsActiveColor: mint,
  dratfboardPlayersTabsTextColor: muted,
  dratfboardPlayersTabsActiveTextColor: onAccent,
  mockDraftBackgroundColor: panel,
  mockDraftButtonColor: lavender,
  mockDraftDraftingTextColor: mint,
  mockDraftGradientStart: dusk,
  mockDraftGradientEnd: night,
  mockDraftHeaderTextColor: text,
  mockDraftPrimaryTextColor: text,
  mockDraftSecondaryTextColor: muted,
  mockDraftStatusTextColor: muted,

  // transaction history
  transHistoryActionTextColor: text,
  transHistoryBodyTextColor: muted,
  transHistoryRowHighlightColor: selected,
  transHistoryViewAllColor: blue,
  transHistoryViewAllDivider: border,

  // weekly reports
  weeklyReportActiveColor: deepMint,
  weeklyReportDefaultColor: slate,
  weeklyReportTitleColor: text,

  // brackets
  bracketBackgroundColor: base,
  bracketBackgroundColor3: surface,
  bracketBackgroundColor4: raised,
  bracketMatchupBgColor: surface,
  bracketMatchupBorderColor: border,
  bracketTextColor: text,
  bracketTooltipBgColor: raised,
  bracketSelectionCardHeaderTextColor: text,
  bracketSelectionCardSeedLabelTextColor: muted,
  bracketSelectionCardSeedingTextColor: muted,
  bracketSelectionCardStatBarBgFill: raised,
  bracketSelectionCardTextColor: text,

  // mascots
  mascotChatBubble: raised,
  mascotChatColor: text,
  mascotTabGradientStart: purple,
  mascotTabGradientEnd: blue,
  mascotTauntPlaceholderColor: muted,
  mascotTauntSelectionColor: mint,
  mascotTauntTextColor: text,
  mascoutTauntTextBackgroundColor: surface,

  // League of Legends
  lolBackgroundColor: base,
  lolLabelTextColor: muted,
  lolPlayRateBackgroundColor: surface,
  lolFlyingIconBlueColor: blue,
  lolFlyingIconRedColor: red,
  lolFlyingScoreBlueCircleColor: blue,
  lolFlyingScoreBlueFontColor: onBlue,
  lolFlyingScoreRedCircleColor: red,
  lolFlyingScoreRedFontColor: onRed,
  lolHighlightsBackgroundColor: surface,
  lolHighlightsBackgroundGradient: panelGradient,
  lolHighlightsTextColor: text,
  lolMatchupButtonBackground: raised,
  lolMatchupCardBackground: surface,
  lolMatchupConfirmPickColor: mint,
  lolMatchupHeaderTextColor: text,
  lolMatchupLossColor: red,
  lolMatchupMainTextColor: text,
  lolMatchupNeutralScoreColor: muted,
  lolMatchupNoneSelectedColor: muted,
  lolMatchupOpponentScoreColor: red,
  lolMatchupPlayerBackgroundColor: surface,
  lolMatchupPlayerTextColor: text,
  lolMatchupPositionTextColor: muted,
  lolMatchupSubTextColor: muted,
  lolMatchupVictoryColor: mint,
  lolPickBanBackground: surface,
  lolPickBanSecondaryBackground: raised,
  lolPlayerCardSectionContentText: text,
  lolPlayerCardSectionTitleTextColor: muted,
  lolPlayerGameSummaryBackgroundGradient: panelGradient,
  lolPlayerVersusBackgroundGradient: panelGradient,
  lolPlayerVersusHeroNameTextColor: text,

  // basketball
  nbaSelectColor: orange,
  nbaStarterCardMatchupTextColor: muted,
  nbaStarterCardSecondaryText: muted,
  nbaPickScreenChartBackgroundLineColor: border,
  nbaPickScreenChartLabelColor: muted,
  nbaPickScreenChartLineColor: orange,
  nbaPickScreenHomeAwayAllGamesTextColor: text,
  nbaPickScreenHomeAwayBackground: surface,
  nbaPickScreenHomeAwayHeaderBackground: raised,
  nbaPickScreenHomeAwayPrimaryTextColor: text,
  nbaPickScreenHomeAwaySecondaryTextColor: muted,
  nbaPickScreenProjectionBackgroundColor: surface,
  nbaPickScreenProjectionDayColor: muted,
  nbaPickScreenProjectionHeaderBackgroundColor: raised,
  nbaPickScreenProjectionOpponentColor: muted,
  nbaPickScreenProjectionSecondaryBackgroundColor: raised,
  nbaPickScreenProjectionSeeMoreTextColor: blue,
  nbaPickScreenProjectionTextColor: text,
};

/** One setting of the table. */
export type FeatureColors = {
  /**
   * Both places of a pair have one type, so that of the first serves for either setting:
   * `Gradient` for the names that take `panelGradient`, `string` for the others. A name that is
   * added to the table appears here by itself.
   */
  [Name in keyof typeof featureColors]: (typeof featureColors)[Name][0];
};
