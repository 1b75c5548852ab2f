export default {
  'hbui.EditWorld.notificationToasts.addonPackActivated': '%1 is active now',
  'hbui.EditWorld.notificationToasts.addonPackDeactivated': '%1 is no longer active',

  'hbui.EditWorld.exportWorldFlow.clearPlayerDataTitle': 'Clear player data',
  'hbui.EditWorld.exportWorldFlow.exportLabel': 'Export as template',
}
