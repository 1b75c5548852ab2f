import { useLocalization } from '@pallix/localization'
import { useCallback } from 'react'

type Translate = (key: string, parameters: string[]) => string

const STEP = 1024
const BYTES_DECIMALS = 2
const SIZES = ['.bytes', '.kilobytes', '.megabytes', '.gigabytes', '.terabytes', '.petabytes']

/** 1536 is "1.5 KB": at most two decimals, and no zeros at the end. */
export function formatBytes(bytes: number, t: Translate): string {
  if (bytes <= 0) return t(SIZES[0], ['0'])
  let unit = 0
  let value = bytes
  // Dividing is exact, which a logarithm is not at the limits between units.
  while (value >= STEP && unit < SIZES.length - 1) {
    value /= STEP
    unit++
  }
  return t(SIZES[unit], [String(Number(value.toFixed(BYTES_DECIMALS)))])
}

/** Writes a count of bytes the way the player's language does. */
export function useFormatBytes(): (bytes: number) => string {
  const { t } = useLocalization('StorageIndicator')
  return useCallback((bytes: number) => formatBytes(bytes, t), [t])
}
