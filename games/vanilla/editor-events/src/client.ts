/**
 * Numeric operation codes for the three types of message that the client sends.
 */
export enum ClientActionEventType {
  ActionExecute = 1,
}

export enum ClientUXEventPayloadTypes {
  UpdatePropertyPane = 1,
  UpdateModalTool = 2,
  PropertyPaneVisibilityChanged = 3,
  PropertyPaneCollapsedStateChanged = 4,
}

export enum EditorLifecycleEventsType {
  OnInitialize = 1,
}
