/*
 * Turns an engine error into the text key and colour role of a tag, or into undefined when there
 * is nothing to show. A table picks the problem, then a filter holds back most of them until the
 * pack is active.
 */
import { PackActionError } from '@vanilla/engine'

/** What a tag says about a pack, and how badly. */
export interface PackProblem {
  /**
   * A translation key such as '.errorPackAccess', not finished text.
   */
  text: string
  role: 'noticeTint' | 'destructiveTint'
}

const warning = (text: string): PackProblem => ({ text, role: 'noticeTint' })
const error = (text: string): PackProblem => ({ text, role: 'destructiveTint' })

/**
 * Shared by the errors about a missing, malformed or duplicate part of the pack's files, so they
 * all show one message.
 */
const unreadable = error('.errorPackReading')
/**
 * Must stay a single object: the early warnings are matched by identity, and an equal copy in the
 * table would not be found.
 */
const wrongVersion = warning('.errorPackIncompatibleVersion')

/**
 * Partial on purpose of its type: an error without an entry yields undefined and shows no tag.
 */
const problems: { [E in PackActionError]?: PackProblem } = {
  [PackActionError.PackDependencyWarning]: warning('.errorPackMissingDependencies'),
  [PackActionError.ContentTierIncompatible]: error('.errorPackNotCompatible'),
  [PackActionError.ContentTierIncompatibleMemory]: error('.errorPackNotCompatibleMemory'),
  [PackActionError.ContentTierIncompatibleRayTracing]: error('.errorPackNotCompatibleRayTracing'),
  [PackActionError.NoPackAccess]: error('.errorPackAccess'),
  [PackActionError.UnsupportedFileFormat]: error('.errorPackUnsupportedFormat'),
  [PackActionError.NoManifest]: unreadable,
  [PackActionError.MissingProperty]: unreadable,
  [PackActionError.WrongTypeProperty]: unreadable,
  [PackActionError.EmptyProperty]: unreadable,
  [PackActionError.InvalidProperty]: unreadable,
  [PackActionError.MalformedPropertyUUID]: unreadable,
  [PackActionError.MalformedPropertyVERSION]: unreadable,
  [PackActionError.DuplicateUUID]: unreadable,
  [PackActionError.InvalidJSON]: unreadable,
  [PackActionError.MissingModules]: unreadable,
  [PackActionError.MultipleModules]: unreadable,
  [PackActionError.UnsupportedFormatVersion]: unreadable,
  [PackActionError.VersionTooHigh]: wrongVersion,
  [PackActionError.VersionTooLow]: wrongVersion,
  [PackActionError.IncompletePack]: warning('.errorPackIncomplete'),
}

/** Worth knowing before a pack is activated; the others matter once it is. */
const earlyWarnings: readonly (PackProblem | undefined)[] = [
  wrongVersion,
  problems[PackActionError.IncompletePack],
]

/**
 * Compares with null instead of testing for truth, so an error whose value is 0 is still looked
 * up. For an inactive pack, VersionTooLow gives the version warning, while NoPackAccess gives
 * undefined until isActive is true.
 */
export function getPackProblem(error: PackActionError | null | undefined, isActive: boolean) {
  const problem = error == null ? undefined : problems[error]
  return isActive || earlyWarnings.includes(problem) ? problem : undefined
}
