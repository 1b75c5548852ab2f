/*
 * Collects the fixed values that the editor's interface refers to by name: default measures, keys
 * for saved settings, panel ids, and the ids and choices grouped in enums. It holds no logic, and
 * the empty key binding is its one object.
 */
import { InputModifier, KeyboardKey } from '@vanilla/editor-events'

export const DEFAULT_FONT_SIZE = 1.8
export const DEFAULT_MIN_TOP = 2.8
export const DEFAULT_PANE_LEFT = 8
export const DEFAULT_PANE_TOP = 14

export enum EDITOR_PANE_DEFAULTS {
  Width = 30,
}

/** Under these keys the interface keeps its settings in the settings facet. */
export const EDITOR_PANE_WINDOW_DATA_SAVE_KEY = 'Editor.UISettings.Window.Data'
/**
 * Data saved under one of these keys is found again only under the same string, so a renamed key
 * starts without its earlier value.
 */
export const EDITOR_DRAWER_PANEL_DATA_SAVE_KEY = 'Editor.UISettings.DrawerPanel.Data'
export const EDITOR_UI_ZOOM_KEY = 'Editor.UISettings.SessionScaleModifier'
export const EDITOR_LOGGING_DATA_KEY = 'Editor.UISettings.Logging.Data'

export const EDITOR_UI_SETTINGS_PANEL_ID = 'EditorUI.UISettingsPanel'
export const EDITOR_LOG_PANEL_ID = 'EditorUI.LogPanel'
export const EDITOR_STRUCTURE_PANEL_ID = 'EditorUI.StructurePanel'
export const EDITOR_STRUCTURE_DETAIL_PANEL_ID = 'EditorUI.StructureDetailPanel'

/** Followed by the name of a key, it makes a translation key. */
export const INPUT_LOCALIZATION_NAMESPACE = 'EditorInput.keyName.'

/**
 * A binding with this key never enters the lookup of `editorKeyBindingsSelector`, which skips
 * UNDEFINED. Its Unused modifier yields no key names and does not count as exclusive.
 */
export const EDITOR_EMPTY_KEY_BINDING = {
  key: KeyboardKey.UNDEFINED,
  modifier: InputModifier.Unused,
}

/**
 * String enums have no way back from value to member name, unlike the numeric enums further down.
 */
export enum EditorDrawerPanelId {
  ToolPane = 'Editor.Drawer.ToolPane',
  Logging = 'Editor.Drawer.Log',
  GlobalPane = 'Editor.Drawer.GlobalPane',
  StructureDetailPane = 'Editor.Drawer.StructureDetailPane',
}

export enum EDITOR_INPUT_CONTEXT_ID {
  GLOBAL_EDITOR = 'global.editor',
  GLOBAL_TOOLMODE = 'global.toolMode',
  LOCAL_TOOLMODE_VIEWPORT = 'local.toolMode.viewport',
}

/**
 * Free look has one event for its begin and one for its end. The hotbar ids count from 1 to 9, not
 * from 0.
 */
export enum EDITOR_EVENT_ID {
  TOGGLE_MODE = 'event.toggleMode',
  FREE_LOOK_BEGIN = 'event.freeLook.begin',
  FREE_LOOK_END = 'event.freeLook.end',
  OPEN_CONSOLE = 'event.openConsole',
  HOTBAR_1 = 'event.hotbar1',
  HOTBAR_2 = 'event.hotbar2',
  HOTBAR_3 = 'event.hotbar3',
  HOTBAR_4 = 'event.hotbar4',
  HOTBAR_5 = 'event.hotbar5',
  HOTBAR_6 = 'event.hotbar6',
  HOTBAR_7 = 'event.hotbar7',
  HOTBAR_8 = 'event.hotbar8',
  HOTBAR_9 = 'event.hotbar9',
}

export enum ActionItemCategory {
  Core = 'Core',
  Experimental = 'Experimental',
  Extension = 'Extension',
}

export enum ClientActionItemType {
  Reload = 'editor:actionItem:reload',
  CrosshairMode = 'editor:actionItem:crosshairMode',
  TriggerError = 'editor:actionItem:triggerError',
  InputMapping = 'editor:actionItem:inputMapping',
  /** An item of the action bar, unlike the others. */
  StructurePanel = 'editor:actionBarItem:structurePanel',
}

export enum EditorSelectionShape {
  None = 0,
  Rectangle = 1,
  Square = 2,
}

/**
 * Only the top and bottom have start and end variants, so the sides do not lie at even steps: Top
 * is 0, Right 3, Bottom 4 and Left 7.
 */
export enum EditorTooltipPosition {
  Top = 0,
  TopStart = 1,
  TopEnd = 2,
  Right = 3,
  Bottom = 4,
  BottomStart = 5,
  BottomEnd = 6,
  Left = 7,
}

export enum EditorStructureSortOption {
  Atoz = 0,
  Ztoa = 1,
  BySource = 2,
  ByTags = 3,
}

export enum EditorStructureIconSizeOption {
  Small = 0,
  Medium = 1,
  Large = 2,
}
