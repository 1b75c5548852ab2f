/**
 * Explains why a skin keeps the player from joining and offers to change it. The keys share the
 * prefix of the join errors, so names must not repeat there.
 */
export default {
  'hbui.JoinVantalsServerError.invalidMultiplayerSkin.title': 'Others can’t see your skin',
  'hbui.JoinVantalsServerError.invalidMultiplayerSkin.body':
    'The skin that you wear can’t be used with players on other devices. Choose another one to join.',
  'hbui.JoinVantalsServerError.invalidMultiplayerSkin.changeSkin': 'Change skin',
  'hbui.JoinVantalsServerError.invalidMultiplayerSkin.close': 'Close',
}
