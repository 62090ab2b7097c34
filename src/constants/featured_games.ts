/** Games that have once been singled out. */
export const CFB_CHAMPIONSHIP_GAME_ID = '20220110_UGA_BAMA';
export const NFL_PLAYOFF_LAR_ARI_GAME_ID = '202130132';
export const NFL_PLAYOFF_KC_BUF_GAME_ID = '202130216';
export const NFL_SUPERBOWL_LAR_CIN_GAME_ID = '202130407';
