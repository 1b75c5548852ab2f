/*
 * Gives the shared message the art and tab name of the servers tab, and leaves the text and the
 * loading state to its defaults.
 */
import small from '../../images/messages/under-construction-art-cropped-small.png'
import large from '../../images/messages/under-construction-art-cropped.png'
import type { MessageArt } from '../messageArt'
import { CustomUnderConstructionMessage } from './CustomUnderConstructionMessage'

const art: MessageArt = { large, small, format: 'low' }

/** For the servers tab. */
export function UnderConstructionMessage() {
  return <CustomUnderConstructionMessage art={art} tab="servers" />
}
