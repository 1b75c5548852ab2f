import { NetworkWorldType } from '@vanilla/engine'

/** The tabs of the play screen. Their values stand in its path. */
export enum PlayScreenTabs {
  All = 'all',
  Vantals = 'vantals',
  Servers = 'servers',
}

/** What kind of network world a path names. */
export const networkWorldTypeToTabName = (type: NetworkWorldType): string =>
  networkWorldTypeNames[type]

const networkWorldTypeNames = {
  [NetworkWorldType.ThirdParty]: 'third-party',
  [NetworkWorldType.External]: 'external',
  [NetworkWorldType.Vantal]: 'vantal',
} satisfies Record<NetworkWorldType, string>

/** The tabs of the screen that starts worlds from templates, as they stand in its path. */
export enum StartFromTemplateTabValues {
  Trovel = 'trovel-pass',
  Featured = 'featured-creators',
  OwnedByMe = 'owned-by-me',
}

/** The play screen's name in telemetry. */
export const SCREEN_ANALYTICS_ID = 'Play'

export enum PlayScreenTelemetry {
  ServerTab = 'ServerTab',
}

export enum VantalsTabFocusAlias {
  VANTALS_SIDE_MENU = 'vantals-side-menu-focus-alias',
  VANTALS_PLAY_BUTTON = 'vantals-play-button-focus-alias',
}

export enum ServersTabFocusAlias {
  SERVER_SIDE_MENU = 'server-side-menu-focus-alias',
  SERVER_DESCRIPTION = 'server-description-focus-alias',
}
