/*
 * Shows an array of strings as rows of a dialog, each behind a number or a bullet. The array
 * becomes one facet, and its length goes along to each row, which leaves a gap below itself only
 * while another row follows. The rows are readable items, so they also add their texts to what the
 * dialog says.
 */
import { Typography } from '@pallix/typography'
import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import styles from './Modal.module.css'
import { ReadableItem } from './ReadableItem'

export enum ModalListType {
  Ordered = 'ordered',
  Unordered = 'unordered',
}

export interface ModalListProps {
  items: FacetProp<readonly string[]>
  listType?: ModalListType
  /** Without effect: the items count from 0. */
  gamepadIndex?: number
}

export function ModalList({ items, listType = ModalListType.Unordered }: ModalListProps) {
  const list = useFacetWrap(items)
  const length = useFacetMap((items) => items.length, [], [list])
  return (
    <div>
      <Map array={list}>
        {(text, index) => (
          <Item text={text} index={index} length={length} isOrdered={listType === 'ordered'} />
        )}
      </Map>
    </div>
  )
}

export function ModalOrderedList(props: Omit<ModalListProps, 'listType'>) {
  return <ModalList {...props} listType={ModalListType.Ordered} />
}

interface ItemProps {
  text: Facet<string>
  index: number
  length: Facet<number>
  isOrdered: boolean
}

/**
 * A number is said along with its text, a bullet is only shown.
 */
function Item({ text, index, length, isOrdered }: ItemProps) {
  const prefix = isOrdered ? `${index + 1}.` : '•'
  const shownText = useFacetMap((text) => `${prefix} ${text}`, [prefix], [text])
  // Of three rows, indexes 0 and 1 are below 2 and get a gap, index 2 does not. The length is a
  // facet, so this follows a list that grows.
  const isFollowed = useFacetMap((length) => index < length - 1, [index], [length])
  return (
    <>
      <ReadableItem
        gamepadIndex={index}
        narrationText={isOrdered ? shownText : text}
        className={styles.text}
      >
        <div className={styles.wrapping}>
          <Typography type="captionLong" align="left">
            {shownText}
          </Typography>
        </div>
      </ReadableItem>
      <Mount when={isFollowed}>
        <Spacing size={2} />
      </Mount>
    </>
  )
}
