/*
 * Ties a text field to the story's body in the shared persistent data. Each change is written
 * straight to that data and the value is read back from it, so nothing is kept in the component.
 * The length is capped by the field itself, while the number of lines is limited by refusing the
 * Enter key.
 */
import { KeyboardKey } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { BaseTextField, type BaseTextFieldProps } from '@pallix/ui-internal'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalPersistentDataFacet } from '@vanilla/engine'
import { useEnumeration } from './useEnumeration'

/** As many as the frame around the field has room for. */
const NEW_LINE_LIMIT = 10

interface StoryTextFieldProps extends Pick<BaseTextFieldProps, 'onDown'> {
  disabled: Facet<boolean>
}

export function StoryTextField({ disabled, onDown }: StoryTextFieldProps) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const story = useSharedFacet(vantalPersistentDataFacet)
  const text = useFacetMap(({ postInProgressBody }) => postInProgressBody, [], [story])
  // Reads out what the field is and where it stands before the text itself; while there is no
  // text, a hint takes its place.
  const narration = useFacetMap(
    (text, position) =>
      joinNarration(
        t('.textBoxPlaceholder'),
        t('.inputField'),
        position,
        text || t('.inputFieldHint'),
      ),
    [t],
    [text, useEnumeration('text')],
  )
  const write = useFacetCallback(
    (story) => (text: string) => {
      // The same property feeds the post button and useEnumeration, so the first character typed
      // can enable posting and change the spoken positions.
      story.postInProgressBody = text
    },
    [],
    [story],
  )
  const refuseNewLine = useFacetCallback(
    (story) => (event: KeyboardEvent) => {
      // Splitting gives one more piece than there are breaks, so an empty text counts as one line.
      // With nine lines Enter still passes and makes the tenth; with ten it is cancelled before
      // the field acts on it.
      const lines = story.postInProgressBody.split('\n').length
      // The game's view knows keys by their codes only.
      if (event.keyCode === KeyboardKey.ENTER && lines >= NEW_LINE_LIMIT) event.preventDefault()
    },
    [],
    [story],
  )
  return (
    <BaseTextField
      value={text}
      onChange={write}
      placeholder={t('.textBoxPlaceholder')}
      rows={3}
      maxLength={350}
      disabled={disabled}
      onDown={onDown}
      narrationText={narration}
      onKeyDown={refuseNewLine}
    />
  )
}
