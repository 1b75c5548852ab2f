import { createContext, useContext, type ReactNode } from 'react'

/** Stops a sound that was asked for; a waiting one is never played. */
export type CancelSound = () => void

/** Asks the game for a sound by name. `delay` is in milliseconds; volume and pitch are 1 as recorded. */
export type PlaySound = (
  eventName: string,
  delay: number,
  volume: number,
  pitch: number,
) => CancelSound

export interface SoundDriver {
  play: PlaySound
}

/** A sound name that asks for silence, where leaving the name out would mean the role's own sound. */
export const NO_SOUND = '@pallix/sound-effect.NoSound'

const soundContext = createContext<PlaySound>(() => () => {})

export interface SoundProviderProps {
  driver: SoundDriver
  children?: ReactNode
}

export function SoundProvider({ driver, children }: SoundProviderProps) {
  return <soundContext.Provider value={driver.play}>{children}</soundContext.Provider>
}

export function usePlay(): PlaySound {
  return useContext(soundContext)
}
