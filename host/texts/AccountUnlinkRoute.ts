/**
 * Holds the English wording for unlinking an account, in the order of its steps: the question with
 * its consequences, the progress heading, then success or failure. The consequences are three
 * entries, so that what is lost and what stays can stand apart. The failure text promises that the
 * account is still linked, so it fits only a failure that has changed nothing.
 */
export default {
  'hbui.AccountUnlinkRoute.header': 'Unlink your Halvern account?',
  'hbui.AccountUnlinkRoute.unlinkLine1':
    'The game on this device will no longer be tied to your account.',
  'hbui.AccountUnlinkRoute.unlinkLine2':
    'Friends, hosted servers and purchases that are kept with the account can’t be reached from here until you link it again.',
  'hbui.AccountUnlinkRoute.unlinkLine3': 'Worlds on this device stay where they are.',
  'hbui.AccountUnlinkRoute.unlinkButton': 'Unlink account',
  'hbui.AccountUnlinkRoute.cancelButton': 'Cancel',
  'hbui.AccountUnlinkRoute.progressHeader': 'Unlinking your account',
  'hbui.AccountUnlinkRoute.successHeader': 'Account unlinked',
  'hbui.AccountUnlinkRoute.successBody': 'You can link it again whenever you like.',
  'hbui.AccountUnlinkRoute.failHeader': 'That didn’t work',
  'hbui.AccountUnlinkRoute.failBody':
    'Your account is still linked. Check your connection and try again.',
  'hbui.AccountUnlinkRoute.closeResultsButton': 'Close',
}
