/**
 * For hosts that let a theme be chosen: the classes that give these controls their variables in each
 * theme. There are none, since all of their look comes from the tokens.
 */
export const themeVariables: Readonly<Record<'vanilla' | 'ostrel' | 'docs', readonly string[]>> = {
  vanilla: [],
  ostrel: [],
  docs: [],
}
