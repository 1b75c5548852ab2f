/*
 * Lays out a side menu entry with a label, an optional picture and an optional subtitle. Picture
 * and subtitle may be plain values or facets, and are wrapped so that the rest handles facets
 * alone. Selection and the other item props go straight to the list item, and the selected state
 * reaches the icon as well. Label and subtitle are joined for the narration, so the entry is read
 * as one.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { joinNarration } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { SideMenu, Typography, type SideMenuListItemProps } from '@pallix/ui'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import { IllustrativeMenuIcon } from '../IllustrativeMenuIcon'

export interface MenuItemLargeProps<T> extends Pick<
  SideMenuListItemProps<T>,
  'value' | 'selected' | 'onSelect' | 'inputLegend'
> {
  label: Facet<string>
  image?: FacetProp<string | undefined>
  subtitle?: FacetProp<string | undefined>
}

/** An entry of a side menu with a picture and a second line. */
export function MenuItemLarge<T>({
  label,
  image = '',
  subtitle = '',
  ...itemProps
}: MenuItemLargeProps<T>) {
  const { dimmer } = useSemanticVariants()
  // The defaults only stand in for props left out. A facet given here can still hold undefined,
  // which the mounts below treat like an empty string.
  const imageFacet = useFacetWrap(image)
  const subtitleFacet = useFacetWrap(subtitle)
  // The picture's cell is mounted only while there is an image, and the subtitle's line only while
  // there is a subtitle. hasSubtitle is set in either case, so the list item isn't told when the
  // second line is absent.
  return (
    <SideMenu.ListItem
      {...itemProps}
      hasSubtitle
      narrationText={useFacetMap(joinNarration, [], [label, subtitleFacet])}
    >
      <Mount when={useFacetMap(Boolean, [], [imageFacet])}>
        <SideMenu.ItemCell>
          <DeferredMount>
            <IllustrativeMenuIcon
              variant="large"
              border
              iconSrc={imageFacet}
              selected={itemProps.selected}
            />
          </DeferredMount>
        </SideMenu.ItemCell>
      </Mount>
      <SideMenu.ItemMain>
        <Typography type="body">
          <EllipsisPrimitive mayWrap>{label}</EllipsisPrimitive>
        </Typography>
        <Mount when={useFacetMap(Boolean, [], [subtitleFacet])}>
          <Typography type="captionShort" role="neutral" variant={dimmer}>
            <EllipsisPrimitive mayWrap>
              {useFacetMap((subtitle) => subtitle ?? '', [], [subtitleFacet])}
            </EllipsisPrimitive>
          </Typography>
        </Mount>
      </SideMenu.ItemMain>
    </SideMenu.ListItem>
  )
}
