/**
 * Confirms in short toasts what has just happened to a world or a pack, and labels two export
 * choices. %1 takes the name of the thing concerned, so a world called Home gives "Home is saved".
 * The conversion and player-data toasts take no value.
 */
export default {
  'hbui.EditWorld.notificationToasts.addonPackActivated': '%1 is active now',
  'hbui.EditWorld.notificationToasts.addonPackDeactivated': '%1 is no longer active',
  'hbui.EditWorld.notificationToasts.saved': '%1 is saved',
  'hbui.EditWorld.notificationToasts.duplicated': '%1 is copied',
  'hbui.EditWorld.notificationToasts.deleted': '%1 is deleted',
  'hbui.EditWorld.notificationToasts.worldConverted': 'Your world has no end any more',
  'hbui.EditWorld.clearPlayerDataToast': 'The players’ data is cleared',

  'hbui.EditWorld.exportWorldFlow.clearPlayerDataTitle': 'Clear player data',
  'hbui.EditWorld.exportWorldFlow.exportLabel': 'Export as template',
}
