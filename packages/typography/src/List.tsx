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

function Item(props: { text: Facet<string>; index: number; length: Facet<number> }) {
  const text = useFacetMap((text) => `• ${text}`, [], [props.text])
  const isFollowed = useFacetMap(
    (length) => props.index < length - 1,
    [props.index],
    [props.length],
  )
  return (
    <>
      <Typography type="paragraphs" align="left">
        {text}
      </Typography>
      <Mount when={isFollowed}>
        <Spacing size={2} />
      </Mount>
    </>
  )
}
