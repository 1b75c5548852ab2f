export default {
  'hbui.EditWorld.notificationToasts.addonPackActivated': '%1 is active now',
  'hbui.EditWorld.notificationToasts.addonPackDeactivated': '%1 is no longer active',
}
