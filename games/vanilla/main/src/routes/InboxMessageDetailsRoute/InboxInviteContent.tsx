/*
 * Explains an invitation in words that depend on its status and type. All texts are worked out in
 * one facet, and both the visible paragraphs and the narration read from it, so they can't drift
 * apart. While narration is enabled, the whole block becomes one focusable element that reads
 * everything out.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrationEnabled } from '@pallix/narrator'
import { Typography } from '@pallix/ui'
import { Focus, focusClass, InteractivePrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { InvitationStatus, InvitationType, type InboxMessage } from '@vanilla/engine'

const notes = ['.invitationNote1', '.invitationNote2', '.invitationNote3', '.invitationNote4']

/** What an invitation means. */
export function InboxInviteContent({ message }: { message: Facet<InboxMessage> }) {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const texts = useFacetMap(
    ({ invStatus, invType, sender }) => {
      // Any type other than GAME takes the general wording for the first paragraph.
      const isToGame = invType === InvitationType.GAME
      // A rejected invitation is settled first, whatever its type: it gets a second paragraph and
      // no notes.
      if (invStatus === InvitationStatus.REJECTED) {
        return {
          first: t(
            isToGame ? '.gameInvitationRejectedMessage' : '.vantalsInvitationRejectedMessage',
            [sender],
          ),
          second: t('.invitationRejectedMessageDetails'),
          notes: [],
        }
      }
      // For VANTALS this gives '.invitationNote0' and the four translated notes; for GAME only
      // '.gameInvitationNote0' and an empty list.
      return {
        first: t(isToGame ? '.gameInvitationNote0' : '.invitationNote0', [sender]),
        second: '',
        notes: invType === InvitationType.VANTALS ? notes.map((note) => t(note)) : [],
      }
    },
    [t],
    [message],
  )
  // Kept as a facet of its own because it serves twice, as the condition and as the text. An empty
  // string turns false, so the paragraph is not mounted.
  const second = useFacetMap(({ second }) => second, [], [texts])
  return (
    <InteractivePrimitive.Maybe
      isInteractive={useNarrationEnabled()}
      narrationText={useFacetMap(
        ({ first, second, notes }) => joinNarration(first, second, ...notes),
        [],
        [texts],
      )}
      classNameFocused={focusClass}
    >
      <Focus />
      <Typography type="paragraphs">{useFacetMap(({ first }) => first, [], [texts])}</Typography>
      <Spacing size={4} />
      <Mount when={useFacetMap(Boolean, [], [second])}>
        <Typography type="paragraphs">{second}</Typography>
      </Mount>
      <Typography.List items={useFacetMap(({ notes }) => notes, [], [texts])} />
    </InteractivePrimitive.Maybe>
  )
}
