/**
 * Warns the player before joining a server that others run. One text is for servers added by
 * address and the other for servers where strangers are met; title and buttons are shared. Both
 * end with the same advice on personal details, which has to be changed in both.
 */
export default {
  'hbui.PlayScreen.onlinePlayWarning.title': 'Playing online',
  'hbui.PlayScreen.onlinePlayWarning.external.header': 'Nobody has looked at this server for you',
  'hbui.PlayScreen.onlinePlayWarning.external.body':
    'You or a friend have added it by its address. Whoever runs it makes the rules there, sees what you write and decides who else comes in. Never tell anybody your password, your full name or where you live.',
  'hbui.PlayScreen.onlinePlayWarning.thirdParty.header': 'Others run this server',
  'hbui.PlayScreen.onlinePlayWarning.thirdParty.body':
    'You will meet players whom you don’t know, and they can write to you. The server may have rules of its own. Never tell anybody your password, your full name or where you live.',
  'hbui.PlayScreen.onlinePlayWarning.back': 'Back',
  'hbui.PlayScreen.onlinePlayWarning.proceed': 'Proceed',
}
