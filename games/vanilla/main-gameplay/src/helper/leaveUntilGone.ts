const RETRY_INTERVAL = 1000

/**
 * Goes back from a screen whose reason has gone, until the caller ends it. The reason may come and
 * go once more before the page hears of it, and leave its screen; then the page has to go back again.
 */
export function leaveUntilGone(goBack: () => void, isOver: () => boolean) {
  goBack()
  const timer = setInterval(() => {
    if (isOver()) goBack()
  }, RETRY_INTERVAL)
  return () => clearInterval(timer)
}
