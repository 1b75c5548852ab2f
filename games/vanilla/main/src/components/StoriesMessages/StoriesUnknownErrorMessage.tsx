/*
 * Shows an empty-state message with a button for another try, and narrates its title and text.
 * `pageName` may be a plain string or a facet, so title and narration are both mapped from it and
 * follow when it changes.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, Narration } from '@pallix/narrator'
import { EmptyStateMessage } from '@pallix/ui'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { useMemo } from 'react'
import error from '../../images/messages/error-small.png'
import { useVantalsEmptyStateImageClass } from '../messageArt'

export interface StoriesUnknownErrorMessageProps {
  /** Tries again. */
  onClick: () => void
  /** What could not be loaded. */
  pageName?: FacetProp<string>
}

/** Stands in place of what the game could not load of the stories. */
export function StoriesUnknownErrorMessage({
  onClick,
  pageName = '',
}: StoriesUnknownErrorMessageProps) {
  const { t } = useLocalization('VantalsStories')
  // An empty name, also the default, takes the title without an argument.
  const title = usePropMap(
    (name) => (name ? t('.messages.titleWithArg', [name]) : t('.messages.title')),
    [t],
    [pageName],
  )
  const text = t('.messages.unknownErrorBody')
  // The buttons are kept until `t` or `onClick` changes; an `onClick` created anew on each render
  // undoes that.
  return (
    <>
      <Narration text={usePropMap((title) => joinNarration(title, text), [text], [title])} />
      <EmptyStateMessage
        title={title}
        text={text}
        imgSrc={error}
        imgClass={useVantalsEmptyStateImageClass()}
        buttons={useMemo(
          () => [{ text: t('.messages.button'), inputLegend: t('.messages.button'), onClick }],
          [t, onClick],
        )}
      />
    </>
  )
}
