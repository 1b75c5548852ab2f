export default {
  'hbui.PlayScreen.errorOnLoadingTitle': '%1 couldn’t be loaded',
  'hbui.PlayScreen.errorOnLoadingText': 'Something went wrong. Try again in a while.',

  'hbui.PlayScreen.genericError.vantals.title': 'Your hosted worlds couldn’t be loaded',
  'hbui.PlayScreen.genericError.vantals.description': 'The service may be busy. Try again later.',
  'hbui.PlayScreen.genericError.vantalDetails.title': 'This world couldn’t be loaded',
  'hbui.PlayScreen.genericError.vantalDetails.description':
    'The service may be busy. Try again later.',
  'hbui.PlayScreen.genericError.servers.title': 'There are no servers to show',
  'hbui.PlayScreen.genericError.servers.description': 'Come back in a while and look again.',

  'hbui.PlayScreen.underConstructionTitle': 'We are still building here',
  'hbui.PlayScreen.underConstructionMessage':
    'This tab isn’t ready yet. You find everything in the old design.',
  'hbui.PlayScreen.underConstructionMessageVantalsAvailable':
    'You can already make a preview world from your subscription in the old design.',
  'hbui.PlayScreen.underConstructionMessageVantalsUnavailable':
    'Worlds that are always open aren’t available here yet.',

  'hbui.PlayScreen.guestAccountMessage.title': 'Sign in to play with others',
  'hbui.PlayScreen.guestAccountMessage.subtitlePlaystationServers':
    'Servers need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.subtitleNintendoServers':
    'Servers need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.subtitlePlaystationVantals':
    'Worlds that are always open need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.subtitleNintendoVantals':
    'Worlds that are always open need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.subtitlePlaystationFriends':
    'Friends on other devices need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.subtitleNintendoFriends':
    'Friends on other devices need a Halvern account beside the one for your console.',
  'hbui.PlayScreen.guestAccountMessage.buttonLogInHalvern': 'Sign in',
  'hbui.PlayScreen.guestAccountMessage.vantalsPlaystationGuest':
    'Sign in with a Halvern account to play in %1.',
  'hbui.PlayScreen.guestAccountMessage.vantalsNintendoGuest':
    'Sign in with a Halvern account to play in %1.',
  'hbui.PlayScreen.guestAccountMessage.vantalsNoPlatformAccountPlaystation':
    'Sign in to your console’s network to use %1.',
  'hbui.PlayScreen.guestAccountMessage.vantalsNoPlatformAccountNintendo':
    'Sign in to your console’s account to use %1.',
  'hbui.PlayScreen.guestAccountMessage.bannerLogInHalvern': 'Sign in',
}
