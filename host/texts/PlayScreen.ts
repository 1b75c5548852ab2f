export default {
  'hbui.PlayScreen.designPreviewTitle': 'This is a first look at our new design',
  'hbui.PlayScreen.designPreviewDescription':
    'Tell us what you think of it, or go back to the screen that you know.',
  'hbui.PlayScreen.designPreviewShortDescription': 'This is a first look at our new design',
  'hbui.PlayScreen.designPreviewInputLegend': 'Select',
  'hbui.PlayScreen.feedbackButton': 'Give feedback',
  'hbui.PlayScreen.optOutButton': 'Use the old design',

  'hbui.PlayScreen.noInternetMessage.title': 'You are offline',

  'hbui.PlayScreen.zentroPermissionMessage.title': 'Your settings keep you offline',
  'hbui.PlayScreen.zentroPermissionMessage.text':
    'The online-safety settings of your account do not allow multiplayer. You can change them on the web.',
  'hbui.PlayScreen.zentroPermissionMessage.parentalText':
    'A parent has to allow multiplayer for your account. They can do so on the web.',
  'hbui.PlayScreen.zentroPermissionMessage.helpButton': 'How to change this',

  'hbui.PlayScreen.notLoggedInWarning.message.vantals':
    'Sign in to play in worlds that are always open.',
  'hbui.PlayScreen.notLoggedInWarning.message.vantals.PS_NS':
    'Sign in with a Halvern account to play in worlds that are always open.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers': 'Sign in to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers.PS_NS':
    'Sign in with a Halvern account to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers.NS':
    'Sign in with a Halvern account and a membership of your console to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.templates': 'Sign in to see all templates.',
  'hbui.PlayScreen.notLoggedInWarning.message.templates.PS_NS':
    'Sign in with a Halvern account to see all templates.',
  'hbui.PlayScreen.notLoggedInWarning.loginLink': 'Sign in',
}
