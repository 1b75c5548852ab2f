import type { ReactNode } from 'react'
import { joinNarration, NarrationEntry } from '@pallix/narrator'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { ScrollView, type ScrollViewProps } from '@pallix/ui-internal'
import { useFacetCallback, useFacetState } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Modal.module.css'
import { useModalBodyText, useModalTitleText } from './narration'

export interface ModalContentProps extends Pick<
  ScrollViewProps,
  'scrollbarBackgroundRole' | 'scrollbarClassName'
> {
  children?: ReactNode
  /** Names what takes the focus where nothing in the content can. */
  gamepadAlias?: string
  scrollable?: boolean
  role?: InheritableRole
  className?: string
}

/** What the dialog is about, with room around and between its parts. */
export function ModalContent({ children, ...props }: ModalContentProps) {
  return (
    <ModalContentArea {...props}>
      <div className={styles.parts}>{children}</div>
    </ModalContentArea>
  )
}

/** The area of the content alone, for dialogs whose content reaches its edges. */
export function ModalContentArea({
  children,
  gamepadAlias,
  scrollable = true,
  role = 'neutral80',
  scrollbarBackgroundRole,
  scrollbarClassName,
  className,
}: ModalContentProps) {
  const { background, text } = useSemanticColors(role)
  const [hasItems, setHasItems] = useFacetState(false)
  const getText = useFacetCallback(
    (title, body, hasItems) => (isFromNear: boolean) =>
      // A dialog begins with all of its texts. They are for those who come back to the content.
      isFromNear ? joinNarration(title, !hasItems && body) : '',
    [],
    [useModalTitleText(), useModalBodyText(), hasItems],
  )
  return (
    <NarrationEntry getText={getText}>
      <div
        className={clsx(
          styles.content,
          scrollable && styles.scrollable,
          background.base,
          text.base,
          className,
        )}
      >
        {scrollable ? (
          <ScrollView
            floating
            focusControlDisabled
            scrollbarBackgroundRole={scrollbarBackgroundRole}
            scrollbarClassName={scrollbarClassName}
            emptyFocusableGamepadAlias={gamepadAlias}
          >
            <ScrollView.SiblingState callback={setHasItems} />
            {children}
          </ScrollView>
        ) : (
          children
        )}
      </div>
    </NarrationEntry>
  )
}
