import { IconExternalLinkWhite } from '@pallix/ui-icons'
import { MessageButtonActionType, type InboxButton } from '@vanilla/engine'

/** Marks the button of a message that leads out of the game. */
export const getExternalIcon = ({ action }: Pick<InboxButton, 'action'>) =>
  action === MessageButtonActionType.EXTERNAL ? IconExternalLinkWhite : null

/** Does what the message's author wants the button to do; `open` goes to a screen of the game. */
export function runMessageButton(button: InboxButton, open: (path: string) => void) {
  if (button.action === MessageButtonActionType.EXTERNAL) button.openExternalLink()
  else if (button.action === MessageButtonActionType.INTERNAL) open(button.link)
}
