/** The classes that give these controls their variables in each theme; the tokens need none. */
export const themeVariables: Readonly<Record<'vanilla' | 'docs', readonly string[]>> = {
  vanilla: [],
  docs: [],
}
