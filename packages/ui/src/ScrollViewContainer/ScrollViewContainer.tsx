import { useIsDeferring, useIsPaused } from '@pallix/deferred-mount'
import { ScrollView, type ScrollViewProps } from '@pallix/ui-internal'
import { usePropMap } from '@pallix/vessa'

/** The scroll view of a list, which also counts as loading until its rows have first mounted. */
export function ScrollViewContainer({ loading = false, ...props }: ScrollViewProps) {
  const isPaused = useIsPaused()
  const isLoading = usePropMap(
    (loading, isDeferring) => loading === true || isDeferring || isPaused,
    [isPaused],
    [loading, useIsDeferring()],
  )
  return <ScrollView {...props} loading={isLoading} />
}
