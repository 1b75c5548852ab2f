/**
 * Provides the settings texts in two scopes, one for the player alone and one for the whole
 * server, followed by the wording for leaving. Both scopes have an additional member header beside
 * the general one. Leaving is described separately for owner and member because the effect
 * differs: an owner closes the stories for everybody, a member only drops out. The closing message
 * that nothing written gets lost has a single version for both roles. The coordinates text refers
 * to "Great moments", the title of the setting above it, so renaming that setting means rewording
 * this description too.
 */
export default {
  'hbui.VantalsStories.settings.header': 'Stories of %1',
  'hbui.VantalsStories.settings.inputLegend.select': 'Select',

  'hbui.VantalsStories.settings.personalSettings.header': 'For you',
  'hbui.VantalsStories.settings.personalSettings.member.header': 'Your settings',
  'hbui.VantalsStories.settings.personalSettings.description': 'Nobody else is affected.',
  'hbui.VantalsStories.settings.personalSettings.badgeNotifSwitch.title': 'Count unread stories',
  'hbui.VantalsStories.settings.personalSettings.badgeNotifSwitch.description':
    'Their number stands on the button that opens the stories.',

  'hbui.VantalsStories.settings.vantalWideSettings.header': 'For everybody on the server',
  'hbui.VantalsStories.settings.vantalWideSettings.member.header': 'Settings of the server',
  'hbui.VantalsStories.settings.vantalWideSettings.description': 'Only you can change these.',
  'hbui.VantalsStories.settings.vantalWideSettings.vantalEvents.title': 'Great moments',
  'hbui.VantalsStories.settings.vantalWideSettings.vantalEvents.description':
    'The server tells of finds, fights and other firsts.',
  'hbui.VantalsStories.settings.vantalWideSettings.storyCoordinates.title': 'Coordinates',
  'hbui.VantalsStories.settings.vantalWideSettings.storyCoordinates.description':
    'Great moments say where they happened.',
  'hbui.VantalsStories.settings.vantalWideSettings.playerTimeline.title': 'Timeline',
  'hbui.VantalsStories.settings.vantalWideSettings.playerTimeline.description':
    'Members can see who played when.',

  'hbui.VantalsStories.settings.optOut.title': 'Leave the stories',
  'hbui.VantalsStories.settings.optOut.vantalOwner.description':
    'This closes them for everybody on your server.',
  'hbui.VantalsStories.settings.optOut.vantalMember.description':
    'The others no longer see when you play.',
  'hbui.VantalsStories.settings.OptOutModal.vantalOwner.message':
    'Your server will have no stories, for you or anybody else.',
  'hbui.VantalsStories.settings.OptOutModal.vantalMember.message':
    'You will no longer see the stories, nor appear in them.',
  'hbui.VantalsStories.settings.OptOutModal.message': 'Nothing that was written gets lost.',
}
