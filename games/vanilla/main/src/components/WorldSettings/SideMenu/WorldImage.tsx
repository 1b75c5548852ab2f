import { Border } from '@pallix/ui-internal'
import type { Facet } from '@pallix/vessa'
import { WorldPicture } from '@vanilla/ui'

/** What the world looks like. */
export function WorldImage({ worldPreviewImage }: { worldPreviewImage: Facet<string> }) {
  return (
    <div>
      <WorldPicture imageSrc={worldPreviewImage} />
      <Border role="neutral" />
    </div>
  )
}
