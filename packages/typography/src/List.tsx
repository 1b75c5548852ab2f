/*
 * Draws each text of a changing list as a bulleted paragraph, with spacing between neighbours. The
 * length is derived once and shared, and each item compares it with its own index.
 */
import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import { Typography } from './Typography'

/** A bulleted list of texts, placed straight into the parent. */
export function List({ items }: { items: FacetProp<string[]> }) {
  const list = useFacetWrap(items)
  const length = useFacetMap((items) => items.length, [], [list])
  return (
    <Map array={list}>{(item, index) => <Item text={item} index={index} length={length} />}</Map>
  )
}

interface ItemProps {
  text: Facet<string>
  index: number
  length: Facet<number>
}

function Item({ text, index, length }: ItemProps) {
  // Of three items, 0 and 1 are followed and 2 is not; a fourth gives 2 its spacing.
  const isFollowed = useFacetMap((length) => index < length - 1, [index], [length])
  return (
    <>
      <Typography type="paragraphs" align="left">
        {useFacetMap((text) => `• ${text}`, [], [text])}
      </Typography>
      <Mount when={isFollowed}>
        <Spacing size={2} />
      </Mount>
    </>
  )
}
