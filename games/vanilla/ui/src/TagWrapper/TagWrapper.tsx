import type { Role } from '@pallix/semantic-tokens'
import { Tag } from '@pallix/ui'
import { Map, useFacetMap, type Facet } from '@pallix/vessa'
import styles from './TagWrapper.module.css'

/** A word about a world, in the colours of a role. */
export interface WorldTagItem {
  label: string
  role: Role
}

export interface TagWrapperProps {
  tags: Facet<readonly WorldTagItem[]>
}

/** Tags beside each other, on as many lines as they need. */
export function TagWrapper({ tags }: TagWrapperProps) {
  return (
    <div className={styles.tags}>
      <WorldTags tags={tags} />
    </div>
  )
}

/** The tags alone; what stands around them keeps them apart. */
export function WorldTags({ tags }: TagWrapperProps) {
  return <Map array={tags}>{(tag) => <WorldTag tag={tag} />}</Map>
}

function WorldTag({ tag }: { tag: Facet<WorldTagItem> }) {
  return (
    <Tag role={useFacetMap(({ role }) => role, [], [tag])}>
      {useFacetMap(({ label }) => label, [], [tag])}
    </Tag>
  )
}
