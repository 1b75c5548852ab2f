import { useIsMounting } from '@pallix/deferred-mount'
import { ScrollView, type ScrollViewProps } from '@pallix/ui-internal'
import { usePropMap } from '@pallix/vessa'

/** A scroll view that also counts as loading until what is in it has first mounted. */
export function ScrollViewContainer({ loading = false, ...props }: ScrollViewProps) {
  const isLoading = usePropMap(
    (loading, isMounting) => loading === true || isMounting,
    [],
    [loading, useIsMounting()],
  )
  return <ScrollView {...props} loading={isLoading} />
}
