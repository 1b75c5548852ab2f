export default {
  'hbui.PlayerAvatarWrapper.full': 'Full',
}
