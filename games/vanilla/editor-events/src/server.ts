export enum ServerActionEventType {
  Register = 1,
  Unregister = 2,
  /** While an action is disabled, the client does not report its execution. */
  UpdateEnablement = 3,
}

/** There is no 1. */
export enum ServerInputBindingEventType {
  RegisterMouseBinding = 2,
  Unregister = 3,
}

export enum ServerUXEventType {
  UpdatePropertyPane = 1,
  DestroyPropertyPane = 2,
  UpdateMenu = 3,
  DestroyMenu = 4,
  UpdateStatusBarItem = 5,
  DestroyStatusBarItem = 6,
  UpdateModalToolOption = 7,
  DestroyModalToolOption = 8,
  UpdateModalToolContainer = 9,
  DestroyModalToolContainer = 10,
  /** Has an element of the interface, named by its id, run an action. */
  BindActionToControl = 11,
  RemoveActionBindingFromControl = 12,
  UpdatePropertyItem = 13,
  DestroyPropertyItem = 14,
  /** To an `OutOfEditorDestination`. */
  OnNavigateFromEditor = 15,
  /** 18 has taken the place of this one and the next. */
  UpdateControlDemoVisibility_deprecated = 16,
  UpdateWelcomePanelVisibility_deprecated = 17,
  /** Shows or hides a `ClientPanel`. */
  UpdateClientPanelVisibility = 18,
}

export enum EditorStatusBarAlignment {
  Right = 0,
  Left = 1,
}

/** What a property pane can hold. */
export enum EDITOR_PANE_PROPERTY_ITEM_TYPE {
  Number = 'editorUI:Number',
  String = 'editorUI:String',
  Boolean = 'editorUI:Boolean',
  BlockPicker = 'editorUI:BlockPicker',
  ColorPicker = 'editorUI:ColorPicker',
  Dropdown = 'editorUI:Dropdown',
  Divider = 'editorUI:Divider',
  SubPane = 'editorUI:SubPane',
  Text = 'editorUI:Text',
  Action = 'editorUI:Action',
  Vec3 = 'editorUI:Vec3',
  Image = 'editorUI:Image',
  Table = 'editorUI:Table',
  BlockList = 'editorUI:BlockList',
}

export enum ColorPickerVariant {
  Default = 0,
  Inline = 1,
  Expanded = 2,
}

/** Of a property pane. */
export enum LayoutDirection {
  Vertical = 0,
  Horizontal = 1,
}

export enum PropertyItemPickerType {
  Block = 0,
  Entity = 1,
}

export enum OutOfEditorDestination {
  Documentation = 1,
  Feedback = 2,
  PauseScreen = 3,
}

export enum ClientPanel {
  ControlPanel = 1,
  WelcomePanel = 2,
  LogPanel = 3,
}
