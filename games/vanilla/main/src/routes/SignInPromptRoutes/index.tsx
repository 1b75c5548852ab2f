/*
 * Gives each prompt definition a component of its own for the route table, all of them drawing the
 * same modal with a different record of props. A further prompt needs its entry in the definitions
 * and a component here.
 */
import { signInPrompts } from './prompts'
import { SignInPrompt } from './SignInPrompt'

// The route table draws its screens without props.
export const SignInAchievementsRoute = () => <SignInPrompt {...signInPrompts.achievements} />
export const SignInAddFriendRoute = () => <SignInPrompt {...signInPrompts.addFriend} />
export const SignInPlayOnServerRoute = () => <SignInPrompt {...signInPrompts.playOnServer} />
export const SignInSavePurchasesRoute = () => <SignInPrompt {...signInPrompts.savePurchases} />
export const SignInDressingRoomRoute = () => <SignInPrompt {...signInPrompts.dressingRoom} />
export const SignInMarketplaceRoute = () => <SignInPrompt {...signInPrompts.marketplace} />
export const SignInWorldsFriendsServersRoute = () => (
  <SignInPrompt {...signInPrompts.worldsFriendsServers} />
)
export const FirstTimeSignInRoute = () => <SignInPrompt {...signInPrompts.firstTime} />
