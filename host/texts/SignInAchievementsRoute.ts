/**
 * Supplies the texts that ask a player to sign in for achievements, in two wordings. The plain
 * prompt ends in a colon and leads into the three list entries, while the 'alt' prompt is a full
 * sentence that stands without them. A header and a prompt should therefore come from the same
 * wording, and a rewritten plain prompt still has to lead into a list.
 */
export default {
  'hbui.SignInAchievementsRoute.signInHeader': 'Sign in to collect achievements',
  'hbui.SignInAchievementsRoute.altSignInHeader': 'Achievements need an account',
  'hbui.SignInAchievementsRoute.signInPrompt':
    'With a free Halvern account your achievements are kept for you:',
  'hbui.SignInAchievementsRoute.altSignInPrompt':
    'Sign in with a Halvern account to earn achievements and keep them on every device.',
  'hbui.SignInAchievementsRoute.signInList1': 'Earn achievements while you play',
  'hbui.SignInAchievementsRoute.signInList2': 'See how far you have come, on every device',
  'hbui.SignInAchievementsRoute.signInList3': 'Unlock rewards for your character',
  'hbui.SignInAchievementsRoute.laterButton': 'Maybe later',
  'hbui.SignInAchievementsRoute.signInButton': 'Sign in',
}
