import adultSmall from '../../images/messages/online-safety-adult-small.png'
import adult from '../../images/messages/online-safety-adult.png'
import childSmall from '../../images/messages/online-safety-child-small.png'
import child from '../../images/messages/online-safety-child.png'
import type { MessageArt } from './useMessageArt'

/** For messages about online-safety settings, by who has to change them. */
export const onlineSafetyArts = {
  parental: { large: child, small: childSmall },
  online: { large: adult, small: adultSmall },
} satisfies Record<string, MessageArt>
