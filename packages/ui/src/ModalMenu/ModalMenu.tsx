import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useOnComponentResize } from '@pallix/scaling'
import { SemanticRoleProvider, useSemanticColors } from '@pallix/semantic-tokens'
import type { DropdownOption } from '@pallix/ui-internal'
import { Map, Mount, useFacetMap, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Modal } from '../Modal'
import { ModalContentArea } from '../Modal/Content'
import styles from './ModalMenu.module.css'
import { ModalMenuItem } from './ModalMenuItem'
import { useModalContentHeight } from './useModalContentHeight'

export interface ModalMenuProps<Value> {
  isOpen: FacetProp<boolean>
  title: FacetProp<string>
  items: FacetProp<readonly DropdownOption<Value>[]>
  /** The menu stays open until its owner closes it. */
  onItemSelect: (value: Value) => void
  onClose: () => void
  /** What is said of the kind of row, where "option" does not fit. */
  itemTypeNarration?: string
  closeButtonNarrationSuffix?: string
}

/** The list takes the focus first. One of the options may have this name itself. */
const FIRST_FOCUS_ALIAS = 'modal-menu'

/** A list of choices in a dialog of its own. */
export function ModalMenu<Value>({ isOpen, ...props }: ModalMenuProps<Value>) {
  return (
    <Mount when={isOpen}>
      <Menu {...props} />
    </Mount>
  )
}

function Menu<Value>({
  title,
  items,
  onItemSelect,
  onClose,
  itemTypeNarration,
  closeButtonNarrationSuffix,
}: Omit<ModalMenuProps<Value>, 'isOpen'>) {
  const { t } = useLocalization('ModalMenu')
  return (
    <Modal
      defaultFocusAlias={FIRST_FOCUS_ALIAS}
      onOverlayClick={onClose}
      modalTypeNarrationHint={t('.modalTypeHint')}
    >
      <Modal.Header onClose={onClose} closeButtonNarrationSuffix={closeButtonNarrationSuffix}>
        {title}
      </Modal.Header>
      <ModalContentArea
        role="neutral100"
        scrollbarBackgroundRole="neutral80"
        className={styles.content}
        scrollbarClassName={styles.scrollbar}
      >
        <List items={items} onItemSelect={onItemSelect} itemTypeNarration={itemTypeNarration} />
      </ModalContentArea>
    </Modal>
  )
}

function List<Value>({
  items,
  onItemSelect,
  itemTypeNarration,
}: Pick<ModalMenuProps<Value>, 'items' | 'onItemSelect' | 'itemTypeNarration'>) {
  const listRef = useRef<HTMLDivElement>(null)
  const [maxHeight, adaptHeight] = useModalContentHeight(listRef)
  useOnComponentResize(listRef, adaptHeight)
  const end = useSemanticColors('neutral50').background.base
  return (
    <SemanticRoleProvider role="neutral60">
      <Landmark
        containerRef={listRef}
        alias={FIRST_FOCUS_ALIAS}
        delegateFocusByAlias={FIRST_FOCUS_ALIAS}
      >
        <fast-div ref={listRef} className={styles.list} style={{ maxHeight }}>
          <Map array={useOpenedItems(items)}>
            {(item, index) => (
              <ModalMenuItem
                item={item}
                gamepadIndex={index}
                onChange={onItemSelect}
                itemTypeNarration={itemTypeNarration}
              />
            )}
          </Map>
          <div className={clsx(styles.end, end)} />
        </fast-div>
      </Landmark>
    </SemanticRoleProvider>
  )
}

/**
 * The options that the menu has opened with stay in their places, or a press would meet another one
 * than the player saw. Only their ticks follow.
 */
function useOpenedItems<Value>(items: FacetProp<readonly DropdownOption<Value>[]>) {
  const opened = useRef<readonly DropdownOption<Value>[]>([])
  return useFacetMap(
    (items) => {
      if (opened.current.every(({ value }, index) => value === items[index]?.value)) {
        opened.current = items
        return items
      }
      return opened.current.map((option) => {
        const latest = items.find(({ value }) => value === option.value) ?? option
        return { ...option, isSelected: latest.isSelected }
      })
    },
    [],
    [useFacetWrap(items)],
  )
}
