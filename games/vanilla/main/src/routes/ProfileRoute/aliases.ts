/** Names that focus on the profile screen is moved by. */
export const PLAYER_CARD_SCROLL_VIEW = 'player-card-scroll-view'
export const PLAYER_CARD_ACTION_BUTTON = 'player-card-action-button'
export const OPTIONS_BUTTON = 'player-card-options-button'
export const PROFILE_TABS = 'profile-tabs'
export const OVERVIEW_LIST = 'profile-overview-list'
export const STATS_LIST = 'profile-stats-list'
