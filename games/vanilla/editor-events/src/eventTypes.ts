/*
 * Messages between the editor's interface (the client) and the game's editor scripts (the server). A
 * message has one of these types; its payload names an operation of the enum given beside the type.
 */

export enum EditorServerEventType {
  /** `ServerActionEventType` */
  ServerActionEvents = 'Editor::ServerActionEvents',
  /** `ServerInputBindingEventType` */
  ServerInputBindingEvents = 'Editor::ServerInputBindingEvents',
  /** `ServerUXEventType` */
  ServerUXEvents = 'Editor::ServerUXEvents',
}

export enum EditorClientEventType {
  /** `ClientActionEventType` */
  ClientActionEvents = 'Editor::ClientActionEvents',
  /** `ClientUXEventPayloadTypes` */
  ClientUXEvents = 'Editor::ClientUXEvents',
  /** `EditorLifecycleEventsType`. The game leaves out "Events" here. */
  ClientLifecycleEvents = 'Editor::ClientLifecycle',
}
