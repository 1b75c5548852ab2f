/*
 * Layers a hardcore frame, a heart and short effects over the world's picture, driven by the
 * isHardcoreMode facet. The frame and the heart follow its current value, whereas the flash and
 * the smoke wait until useHasChanged has seen a change. Once that has happened it stays true, so
 * later changes replay the smoke by giving it another key.
 */
import { Spritesheet } from '@pallix/ui'
import { Border } from '@pallix/ui-internal'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import { WorldPicture } from '@vanilla/ui'
import { clsx } from 'clsx'
import { useRef } from 'react'
import heart from '../../../images/worldSettings/hardcore-heart-animation.png'
import smoke from '../../../images/worldSettings/hardcore-smoke-animation.png'
import type { HardcoreProps, WorldSettingsProps } from '../props'
import styles from './WorldImage.module.css'

interface WorldImageProps extends HardcoreProps, Pick<WorldSettingsProps, 'worldPreviewImage'> {
  /**
   * Smoke is for a world being made; an existing one gets the flash alone.
   */
  isCreateWorld: boolean
}

/** What the world looks like. A hardcore one has a red frame and a beating heart. */
export function WorldImage({ isHardcoreMode, worldPreviewImage, isCreateWorld }: WorldImageProps) {
  const hasChanged = useHasChanged(isHardcoreMode)
  return (
    <div>
      <WorldPicture imageSrc={worldPreviewImage} />
      <Border role="neutral" />
      <fast-div
        className={useFacetMap(
          (isHardcore) => clsx(styles.hardcoreFrame, isHardcore && styles.shown),
          [],
          [isHardcoreMode],
        )}
      >
        <Mount when={hasChanged}>
          <fast-div className={styles.flash} />
        </Mount>
      </fast-div>
      <Spritesheet
        src={heart}
        frames={14}
        duration={2240}
        width={30}
        height={2}
        className={styles.heart}
        imageRendering="pixelated"
        disabled={useFacetMap((isHardcore) => !isHardcore, [], [isHardcoreMode])}
      />
      {isCreateWorld && (
        <Mount when={hasChanged}>
          <Smoke isHardcoreMode={isHardcoreMode} />
        </Mount>
      )}
    </div>
  )
}

/** Another puff for each change, out of which the heart comes or into which it goes. */
function Smoke({ isHardcoreMode }: HardcoreProps) {
  // Anything but true, NO_VALUE included, counts as off. The key below follows this flag, so a
  // switch mounts a new sprite and its single run starts again.
  const isHardcore = useFacetUnwrap(isHardcoreMode) === true
  return (
    <Spritesheet
      key={isHardcore ? 'hardcore-smoke-on' : 'hardcore-smoke-off'}
      src={smoke}
      frames={10}
      duration={1000}
      repeat={1}
      width={24.2}
      height={3.9}
      className={styles.smoke}
      imageRendering="pixelated"
    />
  )
}

/** Whoever opens the settings of a hardcore world sees no effect: nothing has happened yet. */
function useHasChanged(value: Facet<boolean>) {
  const [hasChanged, setHasChanged] = useFacetState(false)
  const isKnown = useRef(false)
  useFacetEffect(
    () => {
      // The first value merely marks the ref. A world that opens with true changes nothing; a
      // later false finds the ref set and turns hasChanged on.
      if (isKnown.current) setHasChanged(true)
      isKnown.current = true
    },
    [setHasChanged],
    [value],
  )
  return hasChanged
}
