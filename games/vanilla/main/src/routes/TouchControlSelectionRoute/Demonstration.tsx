import { forwardRef, useImperativeHandle, useRef } from 'react'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Spinner } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import type { TouchControlSchemeEnum } from '@vanilla/engine'
import { clsx } from 'clsx'
import { choices, schemes } from './schemes'
import styles from './TouchControlSelection.module.css'

export interface DemonstrationHandle {
  /** Starts a scheme's clip from its beginning, and rests the others. */
  play: (scheme: TouchControlSchemeEnum) => void
}

/** The chosen scheme in use. All clips stay loaded, so that a change shows at once. */
export const Demonstration = forwardRef<
  DemonstrationHandle,
  { selected: Facet<TouchControlSchemeEnum> }
>(function Demonstration({ selected }, ref) {
  const { background } = useSemanticColors('neutral')
  const videos = useRef(new Map<TouchControlSchemeEnum, HTMLVideoElement>()).current
  useImperativeHandle(
    ref,
    () => ({
      play(chosen) {
        videos.forEach((video, scheme) => {
          if (scheme !== chosen) return video.pause()
          video.currentTime = 0
          // The clips have no sound, but a browser starts only muted ones before the first press.
          video.muted = true
          // It turns even those down while its tab is hidden; the first picture shows all the same.
          void video.play()?.catch(() => {})
        })
      },
    }),
    [videos],
  )
  return (
    <div className={clsx(styles.frame, background.base)}>
      <div className={styles.waiting}>
        <Spinner />
      </div>
      {choices.map((scheme) => (
        <Clip
          key={scheme}
          scheme={scheme}
          selected={selected}
          onMount={(video) => (video ? videos.set(scheme, video) : videos.delete(scheme))}
        />
      ))}
    </div>
  )
})

interface ClipProps {
  scheme: TouchControlSchemeEnum
  selected: Facet<TouchControlSchemeEnum>
  onMount: (video: HTMLVideoElement | null) => void
}

function Clip({ scheme, selected, onMount }: ClipProps) {
  // Without a size it is neither drawn nor taken down.
  const size = useFacetMap(
    (selected) => (selected === scheme ? '100%' : '0px'),
    [scheme],
    [selected],
  )
  return (
    <video
      ref={onMount}
      loop
      className={styles.clip}
      src={schemes[scheme].video}
      style={{ width: size, height: size }}
    />
  )
}
