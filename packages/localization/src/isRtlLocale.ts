const RTL_LANGUAGES = new Set('ar arc ckb dv fa he iw ks nqo pnb ps sd syr ug ur yi'.split(' '))
const RTL_SCRIPTS = new Set('adlm arab hebr mand nkoo rohg samr syrc thaa'.split(' '))

/**
 * Whether the locale's language is written right to left. The game's view cannot tell, so the
 * script decides where the locale names one ("az_Arab"), the language otherwise ("ar-SA").
 */
export function isRtlLocale(locale: string): boolean {
  const [language = '', ...rest] = locale.toLowerCase().split(/[-_]/)
  const script = rest.find((part) => /^[a-z]{4}$/.test(part))
  return script ? RTL_SCRIPTS.has(script) : RTL_LANGUAGES.has(language)
}
