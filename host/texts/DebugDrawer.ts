/**
 * Tells a screen reader's listener that closing the drawer leads back to the screen behind.
 */
export default {
  'hbui.DebugDrawer.closeButtonNarrationHint': 'Goes back to the screen behind',
}
