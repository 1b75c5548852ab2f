import { useEffect } from 'react'
import {
  shallowArrayEqualityCheck,
  useFacetLayoutEffect,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'

/**
 * Loads pictures before they are shown, so that they appear together. True until all of them have
 * arrived or failed, or until the time is up; later lists are loaded too, but no longer waited for.
 */
export function useImagePreloading(
  imageUrls: FacetProp<readonly string[]>,
  timeoutMS?: number,
): Facet<boolean> {
  const [isPreloading, setIsPreloading] = useFacetState(true)

  useFacetLayoutEffect(
    (urls) => {
      const waitingFor = new Set(urls.filter((url) => url !== ''))
      if (waitingFor.size === 0) return

      // The view loads only pictures that are on the page.
      const container = document.createElement('div')
      container.style.visibility = 'hidden'
      container.style.position = 'absolute'
      for (const url of [...waitingFor]) {
        const image = document.createElement('img')
        const settle = () => {
          waitingFor.delete(url)
          if (waitingFor.size === 0) setIsPreloading(false)
        }
        image.addEventListener('load', settle)
        image.addEventListener('error', settle)
        image.src = url
        container.appendChild(image)
      }
      document.body.appendChild(container)
      return () => container.remove()
    },
    [setIsPreloading],
    [useFacetWrap(imageUrls, shallowArrayEqualityCheck)],
  )

  useEffect(() => {
    if (timeoutMS === undefined) return
    const timer = setTimeout(() => setIsPreloading(false), timeoutMS)
    return () => clearTimeout(timer)
  }, [timeoutMS, setIsPreloading])

  return isPreloading
}
