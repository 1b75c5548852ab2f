import { palette } from './palette'

/**
 * The looks that a development host can choose from, each a list of classes that set style
 * variables. The components' own styles hold their values directly, so the lists are empty.
 */
export const themes: Record<string, readonly string[] | undefined> = {
  docs: [],
  legacy: [],
  vanilla: [],
}

/** The colours that a theme offers as style variables. */
export const palettes: Record<string, Readonly<Record<string, string>> | undefined> = {
  docs: {},
  testScreens: {},
  vanilla: palette,
}
