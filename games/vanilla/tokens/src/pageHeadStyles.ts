import { collectionToStyleElement } from '@pallix/semantic-tokens'
import { vanillaCollection, vantalsCollection } from './collections'

/**
 * The style elements that both page files carry in their head, ahead of every script. For the build
 * alone: the pages find these rules written and never make them.
 */
export const pageHeadStyles = (): string =>
  [vanillaCollection, vantalsCollection].map(collectionToStyleElement).join('\n')
