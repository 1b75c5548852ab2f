/*
 * Shares the state of the editor's log through one facet and gives each field its own selector.
 * The values pass through untouched; no filtering happens here.
 */
import { sharedFacet, sharedSelector } from '@pallix/vessa'

/** Handed on as it comes. */
export interface EditorLoggingFacet {
  messageList: unknown
  tagList: unknown
  /** Bits of `LogLevelFilter`. */
  logLevelFilter: number
  tagFilter: unknown
}

export enum LogLevel {
  Info = 0,
  Warning = 1,
  Error = 2,
  Debug = 3,
}

/**
 * Each single flag is 1 shifted left by the `LogLevel` of the same name: Error is 2, so its flag
 * is 4. All is -1, which has every bit set.
 */
export enum LogLevelFilter {
  None = 0,
  Info = 1,
  Warning = 2,
  Error = 4,
  Debug = 8,
  All = -1,
}

export enum LogContext {
  Player = 0,
  Global = 1,
}

export const EDITOR_LOGGING_FACET = 'vanilla.editorLogging'
export const editorLoggingFacet = sharedFacet<EditorLoggingFacet>(EDITOR_LOGGING_FACET)

export const editorLogMessageListSelector = sharedSelector(
  ({ messageList }) => messageList,
  [editorLoggingFacet],
)
export const editorLogTagListSelector = sharedSelector(
  ({ tagList }) => tagList,
  [editorLoggingFacet],
)
export const editorLogLevelFilterSelector = sharedSelector(
  ({ logLevelFilter }) => logLevelFilter,
  [editorLoggingFacet],
)
export const editorLogTagFilterSelector = sharedSelector(
  ({ tagFilter }) => tagFilter,
  [editorLoggingFacet],
)
