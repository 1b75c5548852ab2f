/*
 * Each hook picks one field from the nearest provider, or the defaults.
 */
import { useLocalizationContext } from './LocalizationProvider'

export const useLocale = (): string => useLocalizationContext().locale

export const useIsLocaleRtl = (): boolean => useLocalizationContext().isRtl
