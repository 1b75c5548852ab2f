/**
 * Holds the names of the editor's feature flags as plain strings. No flag is read here; whoever
 * changes a string asks for a different flag.
 */
export const ENABLE_EDITOR_UI_FEATURE_FLAG = 'vanilla.editor.enableUI'
export const EDITOR_WINDOW_UI_SCALING_FEATURE_FLAG = 'vanilla.editor.windowUIScaling'
export const EDITOR_EXPERIMENTAL_FEATURE_FLAG = 'vanilla.editor.experimentalFeature'
export const EDITOR_PANE_COLLAPSE_API_FEATURE_FLAG = 'vanilla.editor.paneCollapseAPI'
export const EDITOR_TOOL_GROUPING_FEATURE_FLAG = 'vanilla.editor.toolGrouping'
/** New worlds for the editor can choose their generator. */
export const EDITOR_GENERATOR_TYPE_DROPDOWN_FEATURE_FLAG = 'vanilla.editor.generatorTypeDropdown'
